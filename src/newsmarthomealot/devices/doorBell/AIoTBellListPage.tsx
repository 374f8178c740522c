import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { isUnanswered, type Refused } from "../../../common/Requests";
import { events, HomeChange } from "../../../host/events";
import { bellRegistration, serialOf } from "../../../smartHome/doorBell/bellRegistration";
import type { DoorBellLanRecord } from "../../../smartHome/doorBell/DoorBellModel";
import { DoorBellVm } from "../../../smartHome/doorBell/DoorBellVm";
import {
  type BellRefusal,
  NearbyDoorBells,
  RESET_FIRST,
  UNHEARD,
} from "../../../smartHome/doorBell/NearbyDoorBells";
import { userInGroup } from "../../../smartHome/FB";
import { devicesIn } from "../../base/devices/devicesIn";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";

/** Finds the wired door bells on the home's network and adds one to the family group. */
export class AIoTBellListPage extends AIoTBasePage {
  override titleLabel = { title: "添加智能可视门铃" };
  override rightButton1 = { title: "刷新" };
  private readonly vm = new DoorBellVm(this);
  /** A tapped message may make another home current before the bell has its password. */
  private readonly home = userInGroup();

  override _rightBtnPress1(): void {
    this.vm.refreshBellList();
  }

  /**
   * Goes on when the screen has closed: the bell has its new password, which nobody else will ever know. One that the home
   * has already keeps the password that the home knows.
   */
  private readonly add = async (bell: DoorBellLanRecord): Promise<BellRefusal | undefined> => {
    const { deviceId, customID: customId, macAddress: macAddr } = bell;
    const sn = serialOf(deviceId);
    const devices = await devicesIn(this.home);
    if (!devices.ok) return { title: FAILED, messText: devices.desc };
    const known = devices.data.filter(device => device.sn === sn);
    if (known.length > 0 && !this.vm.hasTried(bell)) return { title: FAILED, messText: BOUND };
    const added = await this.vm.addDoorBell({ deviceId, customId, macAddr });
    if (!added) return { title: "添加门铃失败", messText: RESET_FIRST };
    // An earlier try may have registered it, though no answer came.
    const answer =
      known.length > 0
        ? { ...devices, data: known }
        : await this.vm.model.createVirtualDev(bellRegistration(this.home, deviceId, added.password));
    if (!answer.ok) return refusal(answer);
    events.emit("updateMain", HomeChange.devices);
    const device = {
      ...bell,
      deviceId: answer.data?.[0]?.deviceId ?? deviceId,
      deviceType: AIoTDeviceType.ID_DOOR_BELL,
      sn,
    };
    this.inFront().then(() => this.openScreen("AIoTDevicesDetailPage", { isAdd: true, device }));
    return undefined;
  };

  override navigationView(): ReactNode {
    return this.vm.isAndroidSearch ? null : super.navigationView();
  }

  override renderView(): ReactNode {
    return <NearbyDoorBells page={this} vm={this.vm} add={this.add} />;
  }
}

const FAILED = "添加失败";
const BOUND = "门铃已被绑定，请从设备列表删除门铃后再重新添加";

function refusal(answer: Refused): BellRefusal {
  if (isUnanswered(answer)) return UNHEARD;
  return { title: FAILED, messText: answer.reply?.code === "431" ? BOUND : RESET_FIRST };
}
