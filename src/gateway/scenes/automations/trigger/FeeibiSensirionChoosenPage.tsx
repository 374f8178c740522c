/*
 * Lets the resident pick temperature or humidity and then a side and a value, and hands the result
 * to the opener's callback. The state starts from the happening in the parameters and changes
 * through two dialogs, of which asksFor opens one at a time. The kind comes first, because the
 * condition dialog needs it. 完成 checks both choices, closes the screens and only then reports the
 * device with its threshold.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { ChoiceRow } from "../../../../common/rows/ChoiceRow";
import { conditionWords, SensirionType, unitOf } from "../triggers";
import { FeebiOneConditionDialog } from "./FeebiOneConditionDialog";
import { FeebiTwoConditionDialog } from "./FeebiTwoConditionDialog";
import type { HappeningParams } from "./TriggerParams";

interface State {
  type?: SensirionType;
  /** "低于", and "18℃" */
  word?: string;
  value?: string;
  /** Both, as they stand in the row. */
  condition?: string;
  /**
   * The open dialog; undefined when none is. Each choice and each cancel resets it.
   */
  asksFor?: "type" | "condition";
}

const typeNames = { 温度: SensirionType.temperature, 湿度: SensirionType.humidity };
type TypeName = keyof typeof typeNames;

/**
 * Looks a name up by its number; an undefined type matches no entry, so the row shows its
 * placeholder.
 */
const nameOf = (type?: SensirionType): string | undefined =>
  Object.entries(typeNames).find(([, known]) => known === type)?.[0];

/** The threshold at which a temperature-humidity sensor sets an automation off. */
export class FeeibiSensirionChoosenPage extends CommunityBasePage<HappeningParams, State> {
  override titleLabel = { title: "温湿度传感器" };
  override rightButton1 = { title: "完成" };
  override state = this.start();

  private start(): State {
    // A missing condition becomes 0, which has no word, so the row stays unset.
    const { sensirionType: type, condition = 0, data } = this.params.passInfo;
    if (type === undefined) return {};
    const value = `${data}${unitOf(type)}`;
    // "等于" can't be chosen here.
    const word = condition === 2 ? undefined : conditionWords[condition];
    // With type 1, condition 1 and data 18 this gives "18℃", "低于" and "低于18℃". A condition of 2
    // leaves word and condition undefined, so 完成 asks for a choice.
    return { type, value, word, condition: word && word + value };
  }

  override _rightBtnPress1(): void {
    const { type, word, value, condition } = this.state;
    // Humidity is 0, so a plain truth test would take it for no choice.
    if (type === undefined) this.showToast("请选择温湿度");
    else if (!condition || !value) this.showToast("请选择条件");
    else {
      const { deviceInfo, getSelectDeviceInfo } = this.params;
      this.closeScreen(2);
      // The spread comes first so that the chosen threshold wins over fields of the same name in
      // the device. parseInt stops at the unit: "18℃" becomes 18.
      getSelectDeviceInfo({
        ...deviceInfo,
        condition: word === "低于" ? 1 : 3,
        data: Number.parseInt(value, 10),
        sensirionType: type,
      });
    }
  }

  private readonly askForCondition = (): void => {
    if (this.state.type === undefined) this.showToast("请先选择温湿度");
    else this.setState({ asksFor: "condition" });
  };

  private readonly setType = (name: TypeName): void =>
    this.setState({ type: typeNames[name], asksFor: undefined });

  private readonly setCondition = (word: string, value: string): void =>
    this.setState({ word, value, condition: `${word}   ${value}`, asksFor: undefined });

  private readonly stopAsking = (): void => this.setState({ asksFor: undefined });

  override renderView(): ReactNode {
    const { type, word, value, condition, asksFor } = this.state;
    return (
      <View style={{ marginTop: 16.5 }}>
        <ChoiceRow
          label="温湿度"
          value={nameOf(type)}
          placeholder="未设置"
          onPress={() => this.setState({ asksFor: "type" })}
        />
        <ChoiceRow label="选择条件" value={condition} placeholder="未选择" onPress={this.askForCondition} />
        {asksFor === "type" && (
          <FeebiOneConditionDialog
            options={Object.keys(typeNames) as TypeName[]}
            onSureClick={this.setType}
            onCancleClick={this.stopAsking}
          />
        )}
        {asksFor === "condition" && type !== undefined && (
          <FeebiTwoConditionDialog
            type={type}
            word={word}
            value={value}
            onSureClick={this.setCondition}
            onCancleClick={this.stopAsking}
          />
        )}
      </View>
    );
  }
}
