/*
 * Shows the sheet in which a scene's conditions are picked: a tap on its icon, a timer and
 * devices. The conditions themselves are read from the store, while a ConditionChoice holds
 * whether the sheet is visible and whether the device option is on. A parent opens it with show,
 * and the timer and device screens are reached through the props. Drawing inside an Observer makes
 * changes from those screens appear here when they reach the store.
 */
import { Observer } from "mobx-react";
import { Component, type ReactNode } from "react";
import { ScrollView } from "react-native";
import { rowKey } from "../../../common/rows/rowKey";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { SlideUpSheet } from "../widgets/SlideUpSheet";
import { AddEntry } from "./sheets/AddEntry";
import { ChosenEntry } from "./sheets/ChosenEntry";
import { ConditionChoice } from "./sheets/ConditionChoice";
import { SheetOption } from "./sheets/SheetOption";

interface Props {
  sceneManageVm: SceneEditorStore;
  /** Opens the screen that sets the timer. */
  selectTiming(): void;
  /** Opens the screens that add a device. */
  selectDevice(): void;
}

/** The sheet of conditions that set a scene off. Closing it applies what is chosen. */
export class SceneConditionSelectView extends Component<Props> {
  private readonly choice = new ConditionChoice(this.props.sceneManageVm);

  show(): void {
    this.choice.open();
  }

  /**
   * Calls the choice's hide, not the close that the sheet runs through onClose.
   */
  hide(): void {
    this.choice.hide();
  }

  override render() {
    return <Observer>{() => this.renderSheet()}</Observer>;
  }

  private renderSheet(): ReactNode {
    const { sceneManageVm: store, selectTiming, selectDevice } = this.props;
    // These functions are taken off their object, so ConditionChoice has to keep them bound.
    const { visible, deviceSelected, toggleScene, toggleDevices, close } = this.choice;
    // A combinationType of 1 means that any one condition is enough; every other value is worded
    // as needing all of them.
    const which = store.combinationType === 1 ? "满足任意一个条件即触发场景" : "满足以下所有条件即触发场景";
    return (
      <SlideUpSheet visible={visible} title="选择条件" hint={`可选择多个条件，${which}`} onClose={close}>
        <ScrollView>
          <SheetOption title="当按下场景图标时" isOn={store.conditionScene} onPress={toggleScene} />
          <SheetOption
            title="定时"
            value={store.conditionTimer}
            isOn={Boolean(store.conditionTimer)}
            onPress={selectTiming}
            onCheck={() => store.setConditionTimer()}
          />
          <SheetOption title="设备" isOn={deviceSelected} onPress={toggleDevices}>
            {store.conditionDeviceData.map(device => (
              <ChosenEntry
                key={rowKey(device)}
                name={device.deviceName}
                does={device.func.statusName}
                onPress={selectDevice}
                onDelete={() => store.removeConditionDevice(device)}
              />
            ))}
            <AddEntry label="添加设备" onPress={selectDevice} />
          </SheetOption>
        </ScrollView>
      </SlideUpSheet>
    );
  }
}
