/*
 * Shows the sheet that offers a delay, a push message, devices or automations as a scene's action.
 * An ActionChoice holds which option is selected, the delay, the push text and what is visible,
 * while the chosen devices and automations are lists in the store. A parent calls show through a
 * ref; taps then go to the choice, removals go to the store, and the screens for adding more are
 * opened through the props. The whole sheet is drawn inside an Observer, so changes in either
 * place redraw it.
 */
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { ScrollView } from "react-native";
import { PickerSheet } from "../../../common/pickers/PickerSheet";
import { SceneNumberWheel } from "../../../common/pickers/SceneNumberWheel";
import { rowKey } from "../../../common/rows/rowKey";
import { device } from "../../../phone/device";
import type { EditorActionRow, SceneDeviceChoice } from "../automation/editorRows";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { SlideUpSheet } from "../widgets/SlideUpSheet";
import { ActionChoice, ActionOption } from "./sheets/ActionChoice";
import { AddEntry } from "./sheets/AddEntry";
import { ChosenEntry } from "./sheets/ChosenEntry";
import { PushPanel } from "./sheets/PushPanel";
import { SheetOption } from "./sheets/SheetOption";

interface Props {
  sceneManageVm: SceneEditorStore;
  /** Opens the screens that add a device to those chosen here. */
  selectDevice(chosen: SceneDeviceChoice[]): void;
  /** Opens the screen that adds an automation. It is told the last one chosen here. */
  selectAutomation(lastAutomaticId: string | null): void;
}

/** The sheet in which an action is added or changed. Closing it applies what is chosen. */
export class SceneActionSelectView extends Component<Props> {
  /**
   * Made once with the store of the first render. The lists below read the store from the props
   * each time, so the parent has to keep passing the same one.
   */
  private readonly choice = new ActionChoice(this.props.sceneManageVm);

  /** With a row and its place, to change that one. */
  show(row?: EditorActionRow, index?: number): void {
    // Without arguments the sheet is opened to add an action.
    this.choice.open(row, index);
  }

  override render() {
    // The class isn't an observer itself. Observable values must be read while this callback runs,
    // which is why the sheet and its parts are built by plain method calls inside it.
    return <Observer>{() => this.renderSheet()}</Observer>;
  }

  private renderSheet(): ReactNode {
    // The choice's close, setPushContent and cancelPush are passed on as bare functions, so they
    // must work without being called on their object.
    const { choice } = this;
    const { selectIndex, delayTime, pushContent } = choice;
    // Only the selected option shows its value: with a delay of 5 chosen its line reads "5秒", and
    // once another option is selected the value is undefined.
    const isDelay = selectIndex === ActionOption.delay;
    const isPush = selectIndex === ActionOption.push;
    return (
      <SlideUpSheet
        visible={choice.visible}
        title="选择动作"
        hint="当条件满足时，执行这些动作"
        onClose={choice.close}
      >
        <ScrollView>
          <SheetOption
            title="延时"
            value={isDelay ? `${delayTime}秒` : undefined}
            isOn={isDelay}
            onPress={() => choice.showDelay(true)}
          />
          <SheetOption
            title="推送"
            value={isPush ? pushContent : undefined}
            isOn={isPush}
            onPress={() => choice.showPush()}
          />
          {this.renderDevices()}
          {this.renderAutomations()}
        </ScrollView>
        {this.renderDelayPicker()}
        <PushPanel
          visible={choice.pushShow}
          text={pushContent}
          onChange={choice.setPushContent}
          onSure={() => choice.choose(ActionOption.push)}
          onCancel={choice.cancelPush}
        />
      </SlideUpSheet>
    );
  }

  private renderDevices(): ReactNode {
    const { sceneManageVm: store, selectDevice } = this.props;
    // The option and each entry under it share this handler, so a tap on a device selects the
    // device option too. Deleting an entry goes straight to the store and leaves the selection to
    // others.
    const choose = () => this.choice.choose(ActionOption.device);
    return (
      <SheetOption title="设备" isOn={this.choice.selectIndex === ActionOption.device} onPress={choose}>
        {store.actionTempDeviceData.map(entry => (
          <ChosenEntry
            key={rowKey(entry)}
            name={entry.deviceName}
            does={entry.func.statusName}
            onPress={choose}
            onDelete={() => store.removeActionTempDevice(entry)}
          />
        ))}
        <AddEntry label="添加设备" onPress={() => selectDevice(store.actionTempDeviceData)} />
      </SheetOption>
    );
  }

  private renderAutomations(): ReactNode {
    const { sceneManageVm: store, selectAutomation } = this.props;
    const choose = () => this.choice.choose(ActionOption.automation);
    // An empty list gives undefined here, which becomes the null that selectAutomation expects
    // when none is chosen.
    const last = store.actionTempAutomaticData.at(-1)?.automaticId ?? null;
    return (
      <SheetOption
        title="智能场景"
        isOn={this.choice.selectIndex === ActionOption.automation}
        onPress={choose}
      >
        {store.actionTempAutomaticData.map(entry => (
          <ChosenEntry
            key={rowKey(entry)}
            name={entry.automaticName}
            does="执行"
            warning={entry.automaticState === 0 ? "该场景处于禁用状态，请稍后先启用本场景" : undefined}
            onPress={choose}
            onDelete={() => store.removeActionTempAutomatic(entry)}
          />
        ))}
        <AddEntry label="添加智能场景" onPress={() => selectAutomation(last)} />
      </SheetOption>
    );
  }

  private renderDelayPicker(): ReactNode {
    const { choice } = this;
    // Cancelling and tapping outside do the same: they hide the picker without choosing the delay
    // option. The wheel runs from 1 to 300 seconds and reports text, hence the conversion to a
    // number before setDelayTime.
    const close = () => choice.showDelay(false);
    return (
      <PickerSheet
        visible={choice.delayShow}
        title="延时"
        onCancel={close}
        onOutsideTap={close}
        onSure={() => choice.choose(ActionOption.delay)}
      >
        <SceneNumberWheel
          minCount={1}
          maxCount={300}
          value={choice.delayTime}
          units="秒"
          width={device().width}
          accessibilityLabel="延时"
          onSelect={text => choice.setDelayTime(Number(text))}
        />
      </PickerSheet>
    );
  }
}
