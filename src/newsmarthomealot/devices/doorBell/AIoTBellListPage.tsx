import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { events, HomeChange } from "../../../host/events";
import { bellRegistration, serialOf } from "../../../smartHome/doorBell/bellRegistration";
import type { DoorBellLanRecord } from "../../../smartHome/doorBell/DoorBellModel";
import { DoorBellVm } from "../../../smartHome/doorBell/DoorBellVm";
import { type BellRefusal, NearbyDoorBells, RESET_FIRST } from "../../../smartHome/doorBell/NearbyDoorBells";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";

/** Finds the wired door bells on the home's network and adds one to the family group. */
export class AIoTBellListPage extends AIoTBasePage {
  override titleLabel = { title: "添加智能可视门铃" };
  override rightButton1 = { title: "刷新" };
  private readonly vm = new DoorBellVm(this);

  override _rightBtnPress1(): void {
    this.vm.refreshBellList();
  }

  /** Goes on when the screen has closed: the bell has its new password, which nobody else will ever know. */
  private readonly add = async (bell: DoorBellLanRecord): Promise<BellRefusal | undefined> => {
    const given = {
      deviceId: bell.deviceId,
      password: ScreenUtil.rndNum(9),
      customId: bell.customID,
      macAddr: bell.macAddress,
    };
    const added = await this.vm.model.addDoorBell(given);
    if (!added) return { title: "添加门铃失败", messText: RESET_FIRST };
    const { deviceId, password } = { ...given, ...added };
    const reply = await this.vm.model.createVirtualDev(bellRegistration(deviceId, password));
    const code = String(reply?.code);
    if (code === "431")
      return { title: "添加失败", messText: "门铃已被绑定，请从设备列表删除门铃后再重新添加" };
    if (code !== "200") return { title: "添加失败", messText: RESET_FIRST };
    events.emit("updateMain", HomeChange.devices);
    const device = {
      ...bell,
      deviceId: reply?.data?.[0]?.deviceId ?? bell.deviceId,
      deviceType: AIoTDeviceType.ID_DOOR_BELL,
      sn: serialOf(deviceId),
    };
    if (!this.life.closed) this.openScreen("AIoTDevicesDetailPage", { isAdd: true, device });
    return undefined;
  };

  override navigationView(): ReactNode {
    return this.vm.isAndroidSearch ? null : super.navigationView();
  }

  override renderView(): ReactNode {
    return <NearbyDoorBells page={this} vm={this.vm} add={this.add} />;
  }
}
