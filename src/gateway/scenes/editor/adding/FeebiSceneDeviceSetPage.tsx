/*
 * Offers 开 and 关 as two rows that share one flag, and 完成 passes that flag with the device to
 * addToScene.
 */
import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import type { FeebiDevice } from "../../../base/records";
import { TickRow } from "../../../base/views/TickRow";
import { type AddingParams, addToScene } from "../scene/addToScene";

interface SetParams extends AddingParams {
  deviceData: FeebiDevice;
}

/** Whether the scene switches a device on or off. */
export class FeebiSceneDeviceSetPage extends CommunityBasePage<SetParams, { isOn: boolean }> {
  override titleLabel = { title: "设定状态" };
  override rightButton1 = { title: "完成" };
  /**
   * Exactly one row is ticked from the start, so 完成 without a tap adds the device as switched on.
   */
  override state = { isOn: true };

  override _rightBtnPress1(): Promise<void> {
    // The promise is returned, so the caller can follow the adding to its end.
    return addToScene(this, this.params.deviceData, this.state.isOn);
  }

  override renderView(): ReactNode {
    const { isOn } = this.state;
    return (
      <>
        <TickRow text="开" selected={isOn} onPress={() => this.setState({ isOn: true })} />
        <TickRow text="关" selected={!isOn} onPress={() => this.setState({ isOn: false })} />
      </>
    );
  }
}
