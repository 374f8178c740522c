import type { ReactNode } from "react";
import { systemAlert } from "../../../../common/dialogs/SystemAlert";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { isAndroid } from "../../../../phone/device";
import type { DoorBellLanRecord } from "../../../../smartHome/doorBell/DoorBellModel";
import { DoorBellVm } from "../../../../smartHome/doorBell/DoorBellVm";
import {
  type BellRefusal,
  NearbyDoorBells,
  RESET_FIRST,
  UNHEARD,
} from "../../../../smartHome/doorBell/NearbyDoorBells";
import { DeviceType } from "../../../base/FeebiConstants";
import { houseIds } from "../../../base/requests/feibitRequest";
import type { DoorBell } from "../../../devices/bell/DoorBell";

/** Finds the wired door bells on the home's network and adds one to the house. */
export class FeebiDoorBellDeviceList extends CommunityBasePage {
  override titleLabel = { title: "添加智能可视门铃" };
  override rightButton1 = { title: "刷新" };
  private readonly vm = new DoorBellVm(this, { isShown: isAndroid(), resultDelay: 0 });

  override _rightBtnPress1(): void {
    this.vm.refreshBellList();
  }

  /**
   * Goes on when the screen has closed: only the server's record keeps the bell's new password. The bell belongs to the
   * house of this moment.
   */
  private readonly add = async (bell: DoorBellLanRecord): Promise<BellRefusal | undefined> => {
    const house = houseIds();
    const added = await this.vm.addDoorBell({ deviceId: bell.deviceId });
    if (!added) return this.refusal();
    const isRegistered = await this.vm.model.deviceSendToServer({
      ...house,
      deviceNo: added.deviceId,
      deviceName: added.deviceName,
      deviceType: DeviceType.GW_DOOR_BELL,
      deviceTypeName: added.deviceTypeName,
      gatewayFlag: "false",
      pwd: added.password,
      deviceTypeSub: added.deviceSubtype,
      srcType: 3,
    });
    if (!isRegistered) return this.refusal(isRegistered === undefined);
    const device: DoorBell = { ...bell, pwd: added.password, isNoEncrypt: true };
    // Nothing waits for that: the indicator would lie over an alarm, too.
    this.inFront().then(() => this.openScreen("FeebiDoorBellAddSuccess", { device }));
    return undefined;
  };

  /** Whoever has left reads it, too: the bell may have a new password by now, which nobody knows. */
  private refusal(isLost = false): BellRefusal {
    const title = "添加失败";
    if (this.life.closed) {
      const message = isLost ? `若设备列表中没有门铃，${RESET_FIRST}` : RESET_FIRST;
      systemAlert({ title: isLost ? UNHEARD.title : title, message, buttons: [{ text: "知道了" }] });
    }
    return isLost ? UNHEARD : { title, messText: RESET_FIRST };
  }

  override renderView(): ReactNode {
    return <NearbyDoorBells page={this} vm={this.vm} add={this.add} />;
  }
}
