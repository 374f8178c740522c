/*
 * Decides what a press on a device's control does: a toast, a refusal, a screen, a page of the
 * host or a switch command. `press` makes its checks in a fixed order, and the first that fits
 * ends it. Devices without a way of their own go to `use`, which opens a screen if there is one
 * and otherwise turns the device on or off. Switches and locks both go through `change`, which
 * sends the command and deals with the answer.
 */
import type { Answer } from "../../../../common/Requests";
import { refusalText } from "../../../../common/refusals";
import { whole } from "../../../../common/whole";
import { CameraXMManager } from "../../../../host/CameraXMManager";
import { DoorBellManager } from "../../../../host/DoorBellManager";
import { isAndroid } from "../../../../phone/device";
import { showSwitched } from "../../../../smartHome/switched";
import { isOffline, isServerOnly } from "../../../base/devices/deviceState";
import { toNumber } from "../../../base/devices/kinds";
import { remotePage } from "../../../base/devices/remotePage";
import { DeviceType } from "../../../base/FeebiConstants";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { isManager, memberRefusal, refusals } from "../../../base/rights";
import { IrOpener } from "../../../ir/remote/irPage";
import type { GatewayHome } from "../stores/GatewayHome";
import { isCamera, isRemote } from "./deviceFace";
import { deviceScreen } from "./deviceScreen";
import type { RoomDeviceVm } from "./RoomDeviceVm";

/** Their records can be read while they are away. */
const READ_OFFLINE: readonly number[] = [DeviceType.ID_SENSOR_ZLL, DeviceType.ID_SENSOR_THTB];

/** The home hears of changed remotes in another way. */
const unchanged = { onUpdateIrDevice: () => {}, onDeleteIrDevice: () => {} };

/** What the control at the end of a device's row does. */
export class DeviceOperation {
  constructor(
    private readonly home: GatewayHome,
    private readonly room: RoomDeviceVm,
  ) {}

  /**
   * A field and not a method, so that it can be passed on as a callback and keep its `this`.
   */
  readonly press = (device: FeebiDevice): unknown => {
    const { home } = this;
    const { houseBean } = home.houseVm;
    // Remotes are let through here because `openRemote` checks them itself, after looking for a
    // page. The sensors in `READ_OFFLINE` aren't stopped later either.
    const mustBeThere = !isRemote(device) && !READ_OFFLINE.includes(toNumber(device.deviceId));
    if (mustBeThere && isOffline(device)) return this.tellOffline();
    // Comes after the check above: somebody who hasn't joined and presses a switch that is away
    // reads that it is offline, not that they have to join.
    if (memberRefusal(houseBean)) return home.refuse(refusals.notJoined, "温馨提示");
    if (isRemote(device)) return this.openRemote(device);
    if (isServerOnly(device)) return openDoorBell(device);
    if (isCamera(device)) return openCamera(device);
    return this.use(device);
  };

  private tellOffline(): void {
    this.home.showToast("设备已离线");
  }

  private openRemote(device: FeebiDevice): void {
    const found = remotePage(device);
    // Stands before the offline check, so a remote without a page does nothing at all, whether it
    // can be reached or not.
    if (!found) return;
    if (isOffline(device)) {
      this.tellOffline();
      return;
    }
    // Worked out from the house at the moment of the press, so a changed role counts from the next
    // press on.
    const isAddMaster = isManager(this.home.houseVm.houseBean.house);
    const added = { device, mode: found.mode, type: IrOpener.home, isAddMaster, ...unchanged };
    this.home.openScreen(found.page, added);
  }

  private use(device: FeebiDevice): unknown {
    // Without a screen the empty array leaves `page` undefined, and the press becomes a switch
    // command.
    const [page, added] = deviceScreen(device) ?? [];
    if (!page) return this.turn(device);
    const { devices: deviceList, onAddIr } = this.room;
    // This one page also gets the room's devices and its `onAddIr`. For other pages `ofRepeater`
    // is false, and spreading false adds nothing.
    const ofRepeater = page === "FeebiModifyDeviceInfo" && { deviceList, onAddIr, ...unchanged };
    return this.home.openScreen(page, { ...added, ...ofRepeater });
  }

  private turn(device: FeebiDevice): Promise<void> {
    return this.change(device, command =>
      sdkRequest(FeebiRequestCode.SET_DEVICE_STATE, command, { defaultText: "控制设备失败" }),
    );
  }

  /** Opens a door lock, or closes an open one. The rooms lead to the lock's own screen instead. */
  switchDoorLock(device: FeebiDevice, pwd: string): Promise<void> {
    // The password is added here, so that `change` can treat locks and switches alike.
    return this.change(device, command => {
      const defaultText = command.newState === 1 ? "开门失败" : "关闭失败";
      return sdkRequest(FeebiRequestCode.SET_DOORLOCK_STATE, { ...command, pwd }, { defaultText });
    });
  }

  /** The device shows its new state once the gateway has confirmed it. */
  private async change(
    device: FeebiDevice,
    ask: (command: { device: FeebiDevice; newState: 0 | 1 }) => Promise<Answer<unknown>>,
  ): Promise<void> {
    // A state of 0 or "0" asks for 1, and 1 asks for 0. A missing state becomes NaN, which isn't
    // 0, and so asks for 0 as well.
    const newState = Number(device.deviceState) === 0 ? 1 : 0;
    // The copy is made before the answer comes, so the command keeps the old state: a closed lock
    // goes out with `deviceState` 0 and `newState` 1.
    const answer = await this.home.waitFor(ask({ device: { ...device }, newState }), false);
    // Gets the caller's own record and not the copy from the command, as it is the record that the
    // row shows.
    if (answer.ok) showSwitched(device, newState);
    // A slow gateway may have carried it out all the same.
    else this.home.deviceVm.followCommand();
    this.home.showToast(answer.ok ? "操作成功" : refusalText(answer));
  }
}

function openDoorBell(device: FeebiDevice): void {
  DoorBellManager.jumpToDoorBellNative(whole(device));
  // Called on phones other than Android alone, whereas `openCamera` hides the tab bar on both.
  if (!isAndroid()) DoorBellManager.hideTabbar();
}

/**
 * An undefined number is handed to the host as empty text.
 */
function openCamera({ deviceNo = "" }: FeebiDevice): void {
  CameraXMManager.jumpToCameraNative(deviceNo);
  CameraXMManager.hideTabbar();
}
