import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { callBackKey } from "../../../common/Requests";
import { DoorBellManager } from "../../../host/DoorBellManager";
import { events, HomeChange } from "../../../host/events";
import { isAndroid } from "../../../phone/device";
import { AIoTDeviceType } from "../../home/base/devices/AIoTDeviceType";
import { AIoTUtils } from "../../home/base/devices/AIoTUtils";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { DoorbellRequestCode } from "../doorBell/DoorbellRequestCode";
import { AloTDevicesManageVm } from "./AloTDevicesManageVm";
import { DeviceForm } from "./DeviceForm";
import { detailPicture } from "./devicePicture";
import { isSameRoom, type ManagedRoom, moveInto } from "./ManagedRoom";

interface DetailParams {
  device: AIoTDeviceRecord;
  /** The store of the screen before, whose lists then follow. */
  deviceVM?: AloTDevicesManageVm;
  /** The device has just been added: every way out leads to the first screen. */
  isAdd?: boolean;
  /** The record may lack its room, and the screen before shows the device: it closes too when that is deleted. */
  isAlarm?: boolean;
  /** The device or the rooms have changed. */
  refreshList?(): void;
  /** The device has moved, or has this new name. */
  updateAutomaticInfo?(deviceName: string): void;
  /** The screen was left with the device still there. */
  refreshAlarmList?(): void;
}

const roomOf = (device?: Partial<AIoTDeviceRecord> | null): ManagedRoom => ({
  groupName: device?.groupName || "",
  groupId: device?.groupId || "",
});

interface State {
  deviceName: string;
  room: ManagedRoom;
}

/** Names a device, puts it into a room, or deletes it. */
export class AIoTDevicesDetailPage extends AIoTBasePage<DetailParams, State> {
  override titleLabel = { title: "修改设备信息" };
  override rightButton1 = { title: "完成" };
  override state: State = {
    deviceName: this.params.device.deviceName ?? "",
    room: roomOf(this.params.device),
  };
  private readonly vm = this.params.deviceVM ?? new AloTDevicesManageVm();

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would lead back into the adding that has ended.
    if (this.params.isAdd) this.props.navigation.setOptions({ gestureEnabled: false });
    this.vm.device = this.params.device;
    this.loadRooms();
    if (this.params.isAlarm) this.loadRoomOfDevice();
  }

  private readonly loadRooms = (): Promise<void> =>
    this.waitFor(this.vm.queryGroupList(userInGroup()), false);

  private loadRoomOfDevice(): void {
    const { device } = this.params;
    const before = this.state.room;
    this.vm.queryDeviceDetail({ ...userInGroup(), deviceId: device.deviceId ?? "" }, detail => {
      const room = roomOf(detail);
      Object.assign(device, room);
      // By now the resident may have chosen another one.
      if (this.state.room === before) this.chooseRoom(room);
    });
  }

  private readonly chooseRoom = (room: ManagedRoom): void => this.setState({ room });

  private readonly addRoom = (groupName: string): void => {
    const creation = this.vm.createDevGroup({ groupName }, () => {
      this.loadRooms();
      this.tellChange(HomeChange.rooms);
    });
    this.waitFor(creation);
  };

  private tellChange(changed: HomeChange): void {
    events.emit("updateMain", changed);
    this.params.refreshList?.();
  }

  /** Saves and leaves, without waiting for the answers. */
  override _rightBtnPress1(): void {
    const { device, isAdd } = this.params;
    if (!device.deviceId) {
      this.closeScreen();
      return;
    }
    this.save(device.deviceId);
    if (isAdd && AIoTUtils.isSensor(device.deviceType)) events.emit("showAddSecurityGuideView");
    this.leave();
    if (!isAdd) this.params.refreshAlarmList?.();
  }

  private save(deviceId: string): void {
    const { device, updateAutomaticInfo } = this.params;
    const { deviceName, room } = this.state;
    let knownName = device.deviceName ?? "";
    if (deviceName !== knownName)
      this.vm.deviceModifyName({ ...userInGroup(), deviceName, deviceId }, () => {
        knownName = deviceName;
        this.tellChange(HomeChange.devices);
        updateAutomaticInfo?.(knownName);
      });
    if (!isSameRoom(room, roomOf(device)))
      this.vm.deviceSetGroup(moveInto(room, device), () => {
        this.tellChange(HomeChange.rooms);
        updateAutomaticInfo?.(knownName);
      });
  }

  override _handleBackPress(): void {
    this.leave();
    this.params.refreshAlarmList?.();
  }

  private leave(screens = 1): void {
    this.closeScreen(this.params.isAdd ? Number.POSITIVE_INFINITY : screens);
  }

  private readonly remove = async (): Promise<void> => {
    const { device, isAlarm } = this.params;
    if (!device.deviceId) {
      this.closeScreen();
      return;
    }
    const deletion = this.vm.deviceDelete({ ...userInGroup(), deviceId: device.deviceId }, () => {
      forgetBell(device);
      this.leave(isAlarm ? 2 : 1);
      this.tellChange(HomeChange.devices);
    });
    await this.waitFor(deletion);
  };

  override renderView(): ReactNode {
    const { deviceName, room } = this.state;
    return (
      <DeviceForm
        vm={this.vm}
        picture={detailPicture(this.params.device)}
        deviceName={deviceName}
        room={room}
        onName={typed => this.setState({ deviceName: typed })}
        onRoom={this.chooseRoom}
        onNewRoom={this.addRoom}
        onRetry={this.loadRooms}
        onDelete={this.remove}
      />
    );
  }
}

/** The host no longer listens for the calls of a deleted door bell. iPhones hear of them by push. */
function forgetBell({ deviceType, sn }: AIoTDeviceRecord): void {
  const deviceID = sn?.split("-")[1];
  if (deviceType !== AIoTDeviceType.ID_DOOR_BELL || !deviceID || !isAndroid()) return;
  const requestId = DoorbellRequestCode.DELETE_ALARM_CALL_LISTEN;
  DoorBellManager.request({ requestId, callBackKey: callBackKey(), parameters: { deviceID } });
}
