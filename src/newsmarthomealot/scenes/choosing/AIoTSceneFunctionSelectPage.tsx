/*
 * Shows the functions of the chosen device and decides what a tap leads to. The choice is either
 * complete and goes to the editor through `take`, or needs a number from the panel, or needs a
 * value from the next screen.
 */
import type { ReactNode } from "react";
import type { CatalogueFunction } from "../automation/catalogues/CatalogueFunction";
import { ChoiceType, functionsOf } from "../automation/catalogues/catalogued";
import { ChoiceRow } from "../deviceChoice/ChoiceRow";
import { isSensor } from "./ArmableSensor";
import { arming, eventCondition } from "./chosenFunctions";
import { FunctionChoicePage, type FunctionChoiceParams } from "./FunctionChoicePage";
import { limitQuestion } from "./NumberQuestion";

/** What the chosen device can be watched for, or told to do. */
export class AIoTSceneFunctionSelectPage extends FunctionChoicePage<FunctionChoiceParams> {
  override titleLabel = { title: "选择功能" };
  /**
   * The device list and this screen.
   */
  protected readonly depth = 2;

  /**
   * Sensors come first, as their functions are complete without a number or value. A hygrometer's
   * temperature then asks for a limit, a lock's tamper alarm is taken as an event, and a curtain's
   * switch opens its values.
   */
  private readonly choose = (func: CatalogueFunction): void => {
    const { type, device } = this.params;
    if (isSensor(device)) {
      this.take(arming(func));
      return;
    }
    const question = limitQuestion(this.productKey, func);
    if (question) this.ask(question);
    else if (type === ChoiceType.CONDITION && func.statusValues.length === 0) this.take(eventCondition(func));
    else this.openScreen("AIoTSceneModelSelectPage", { deviceFunc: func });
  };

  protected renderRows(): ReactNode {
    return functionsOf(this.params.type, this.productKey)?.map(func => (
      <ChoiceRow key={func.statusName} height={50} text={func.statusName} onPress={() => this.choose(func)} />
    ));
  }
}
