/*
 * Shows the values of the function chosen on the screen before. A thermostat's temperatures and
 * modes first ask for a number, whose answer goes to `take` from the panel. Any other value is
 * ticked and taken at once, as a condition or a command depending on `type`.
 */
import type { ReactNode } from "react";
import tick from "../../images/groupTick.png";
import type { CatalogueFunction, CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import { ChoiceType, findFunction } from "../automation/catalogues/catalogued";
import { ChoiceRow } from "../deviceChoice/ChoiceRow";
import { command, valueCondition } from "./chosenFunctions";
import { FunctionChoicePage, type FunctionChoiceParams } from "./FunctionChoicePage";
import { temperatureQuestion } from "./NumberQuestion";

interface ValueChoiceParams extends FunctionChoiceParams {
  deviceFunc: CatalogueFunction;
}

/** The values of the chosen function. */
export class AIoTSceneModelSelectPage extends FunctionChoicePage<ValueChoiceParams> {
  override titleLabel = { title: "开关" };
  /**
   * The device list, the functions and this screen.
   */
  protected readonly depth = 3;

  private readonly choose = (chosen: CatalogueValue): void => {
    const { type, deviceFunc } = this.params;
    const question = temperatureQuestion(this.productKey, deviceFunc, chosen);
    if (question) {
      this.ask(question);
      return;
    }
    // Set before `take`, which starts to close the screens. The tick compares objects by identity,
    // so `chosen` has to be the very value that its row was drawn from.
    this.setState({ chosen });
    const isCondition = type === ChoiceType.CONDITION;
    this.take(isCondition ? valueCondition(deviceFunc, chosen) : command(deviceFunc, chosen));
  };

  protected renderRows(): ReactNode {
    const { type, deviceFunc } = this.params;
    return findFunction(type, this.productKey, deviceFunc.statusCode)?.statusValues.map(value => (
      <ChoiceRow
        key={`${value.value} ${value.valueName}`}
        height={50}
        text={value.valueName}
        mark={value === this.state.chosen ? tick : null}
        onPress={() => this.choose(value)}
      />
    ));
  }
}
