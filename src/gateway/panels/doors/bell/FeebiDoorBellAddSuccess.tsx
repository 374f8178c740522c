/*
 * Shows a door bell that has just been added and leads to the screen where it can be renamed.
 * `asListed` turns the search's record into a device of the home, and that object is what the
 * renaming screen gets. The new name comes back through `modifyName` into the state, from which
 * the finish view is drawn.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { shared } from "../../../../common/shared";
import { DeviceType } from "../../../base/FeebiConstants";
import type { DoorBell } from "../../../devices/bell/DoorBell";
import { FeebiDevicesAddFinishView } from "../../../home/adding/joining/FeebiDevicesAddFinishView";

interface SuccessParams extends Params {
  device: DoorBell;
}

const NAME = "智能可视门铃";

/** A door bell has been added, and can be given a name. */
export class FeebiDoorBellAddSuccess extends CommunityBasePage<SuccessParams, { deviceName: string }> {
  override titleLabel = { title: "添加智能可视门铃" };
  override rightButton1 = { title: "完成" };
  override state = { deviceName: NAME };
  /**
   * Without a `deviceNo` the bell's `deviceId` becomes its number: "80012345" moves to `deviceNo`,
   * and `deviceId` is dropped.
   */
  private readonly device = asListed(this.params.device);

  protected override stackHeader() {
    return { ownBack: true };
  }

  override _rightBtnPress1(): void {
    this.closeScreen();
  }

  /** To the home, not to the search. */
  override _handleBackPress(): void {
    this.props.navigation.popToTop();
  }

  private readonly editDevice = (): void =>
    this.openScreen("FeebiModifyDeviceInfo", {
      device: this.device,
      modifyName: (deviceName: string) => this.setState({ deviceName }),
    });

  override renderView(): ReactNode {
    // An empty name falls back to `NAME`, so the bell isn't listed without one.
    const bell = { deviceType: DeviceType.GW_DOOR_BELL, deviceName: this.state.deviceName || NAME };
    return <FeebiDevicesAddFinishView vm={{ devicesAdd: [bell] }} rightViewClick={this.editDevice} />;
  }
}

/** The bell as the home lists it, where `deviceId` is a kind. */
const asListed = ({ deviceId, deviceNo = String(deviceId), ...bell }: DoorBell): DoorBell =>
  shared({ ...bell, deviceNo, srcType: 3, deviceType: DeviceType.GW_DOOR_BELL });
