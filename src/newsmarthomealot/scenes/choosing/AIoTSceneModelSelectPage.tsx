import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { CatalogueFunction, CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import { ChoiceType } from "../automation/catalogues/catalogued";
import { command, valueCondition } from "./chosenFunctions";
import { FunctionChoicePage, type FunctionChoiceParams } from "./FunctionChoicePage";
import { temperatureQuestion } from "./NumberQuestion";
import { SceneValueRow } from "./SceneValueRow";

interface ValueChoiceParams extends FunctionChoiceParams {
  deviceFunc: CatalogueFunction;
}

/** The values of the chosen function. */
export class AIoTSceneModelSelectPage extends FunctionChoicePage<ValueChoiceParams> {
  override titleLabel = { title: "开关" };
  protected readonly depth = 3;

  override componentDidMount(): void {
    super.componentDidMount();
    const { type, deviceFunc } = this.params;
    this.store.getSceneDeviceModel(
      { type, productKey: this.productKey, statusCode: deviceFunc.statusCode },
      () => {},
      () => {},
    );
  }

  private readonly choose = (chosen: CatalogueValue): void => {
    const { type, deviceFunc } = this.params;
    const question = temperatureQuestion(this.productKey, deviceFunc, chosen);
    if (question) {
      this.ask(question);
      return;
    }
    runInAction(() => {
      for (const value of this.store.deviceModelList) value.isSelect = value === chosen;
    });
    const isCondition = type === ChoiceType.CONDITION;
    this.take(isCondition ? valueCondition(deviceFunc, chosen) : command(deviceFunc, chosen));
  };

  protected renderRows(): ReactNode {
    return this.store.deviceModelList.map(value => (
      <SceneValueRow
        key={`${value.value} ${value.valueName}`}
        value={value}
        onPress={() => this.choose(value)}
      />
    ));
  }
}
