import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import type { CatalogueValue } from "../automation/catalogues/CatalogueFunction";
import { ChoiceType } from "../automation/catalogues/catalogued";
import { SECURITY_KEY } from "../automation/catalogues/productKeys";
import type { ChosenFunction } from "../automation/editorRows";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { type ArmableSensor, isSensor } from "./ArmableSensor";
import { NumberPanel } from "./NumberPanel";
import type { NumberQuestion } from "./NumberQuestion";

export interface FunctionChoiceParams extends Params {
  /** The editor's store, which gets the choice. */
  sceneManageVm: SceneEditorStore;
  /** One of `ChoiceType`. */
  type: number;
  device: AIoTDeviceRecord | ArmableSensor;
}

interface State {
  /** The number that is being asked for. */
  question?: NumberQuestion;
  /** The value that was chosen, ticked while the screen slides away. */
  chosen?: CatalogueValue;
}

/** A step in choosing what a device is watched for, or told to do. The last one leads back to the editor. */
export abstract class FunctionChoicePage<P extends FunctionChoiceParams> extends AIoTBasePage<P, State> {
  override bottomLine = { hidden: true };
  override state: State = {};

  /** How many screens lie above the editor, with this one. */
  protected abstract readonly depth: number;
  protected abstract renderRows(): ReactNode;

  /** The device's key in the catalogues. */
  protected get productKey(): string {
    const { device } = this.params;
    return isSensor(device) ? SECURITY_KEY : (device.productKey ?? "");
  }

  protected readonly ask = (question?: NumberQuestion): void => this.setState({ question });

  protected readonly take = (func: ChosenFunction): void => {
    // A second tap may still reach a screen that slides away.
    if (!this.props.navigation.isFocused()) return;
    const { sceneManageVm, type, device } = this.params;
    const choice = {
      ...device,
      deviceName: isSensor(device) ? device.automaticName : device.deviceName,
      func,
    };
    if (type === ChoiceType.CONDITION) sceneManageVm.addConditionDevice(choice);
    else sceneManageVm.addActionTempDevice(choice);
    this.ask(undefined);
    this.closeScreen(this.depth);
  };

  override renderView(): ReactNode {
    const { question } = this.state;
    return (
      <View style={styles.page}>
        <ScrollView>{this.renderRows()}</ScrollView>
        {question && (
          <NumberPanel question={question} onAnswer={this.take} onCancel={() => this.ask(undefined)} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
