import type { ImageSourcePropType } from "react-native";
import { askSdk, callBackKey } from "../../../../common/Requests";
import { DoorBellManager } from "../../../../host/DoorBellManager";
import { events, HomeChange } from "../../../../host/events";
import { isAndroid } from "../../../../phone/device";
import { DoorbellRequestCode } from "../../../../smartHome/doorBell/DoorbellRequestCode";
import { userInGroup } from "../../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { AIoTUtils } from "../../../base/devices/AIoTUtils";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import { deletionQuestion } from "../../gateways/GatewayVm";
import { AloTDevicesManageVm } from "../AloTDevicesManageVm";
import { detailPicture } from "../devicePicture";
import { isSameRoom, moveInto, roomOf } from "../ManagedRoom";
import { DeviceFormPage, type DeviceFormParams } from "./DeviceFormPage";

/** Others are reached through them. */
const carriers: string[] = [AIoTDeviceType.ID_GATEWAY, AIoTDeviceType.ID_IR_CONTROL];

interface DetailParams extends DeviceFormParams {
  /** The store of the screen before, whose lists then follow. */
  deviceVM?: AloTDevicesManageVm;
}

/** Names a device, puts it into a room, or deletes it. */
export class AIoTDevicesDetailPage extends DeviceFormPage<DetailParams> {
  protected readonly vm = this.params.deviceVM ?? new AloTDevicesManageVm(refused => this.tell(refused));

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would lead back into the adding that has ended.
    if (this.params.isAdd) this.props.navigation.setOptions({ gestureEnabled: false });
    this.vm.device = this.params.device;
    this.loadRooms();
    // Such a screen's record may lack its room.
    if (this.params.isAlarm) this.loadRoomOfDevice();
  }

  protected get picture(): ImageSourcePropType | undefined {
    return detailPicture(this.params.device);
  }

  private loadRoomOfDevice(): void {
    const { device } = this.params;
    const before = this.state.room;
    this.vm.queryDeviceDetail({ ...userInGroup(), deviceId: device.deviceId ?? "" }, detail => {
      const room = roomOf(detail);
      Object.assign(device, room);
      this.began = { ...this.began, room };
      // By now the resident may have chosen another one.
      if (this.state.room === before) this.chooseRoom(room);
    });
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
    if (deviceName !== this.began.deviceName)
      this.vm.deviceModifyName({ ...userInGroup(), deviceName, deviceId }, () => {
        knownName = deviceName;
        this.tellChange(HomeChange.devices);
        updateAutomaticInfo?.(knownName);
      });
    if (!isSameRoom(room, this.began.room))
      this.vm.deviceSetGroup(moveInto(room, device), () => {
        this.tellChange(HomeChange.rooms);
        updateAutomaticInfo?.(knownName);
      });
  }

  protected readonly remove = async (): Promise<void> => {
    const { device, isAlarm } = this.params;
    if (!device.deviceId) {
      this.closeScreen();
      return;
    }
    if (carriers.includes(device.deviceType) && !(await this.asks(deletionQuestion(device)))) return;
    const deletion = this.vm.deviceDelete({ ...userInGroup(), deviceId: device.deviceId }, () => {
      forgetBell(device);
      this.leave(isAlarm ? 2 : 1);
      this.tellChange(HomeChange.devices);
    });
    await this.waitFor(deletion);
  };
}

/** The host no longer listens for the calls of a deleted door bell. iPhones hear of them by push. */
function forgetBell({ deviceType, sn }: AIoTDeviceRecord): void {
  const deviceID = sn?.split("-")[1];
  if (deviceType !== AIoTDeviceType.ID_DOOR_BELL || !deviceID || !isAndroid()) return;
  const requestId = DoorbellRequestCode.DELETE_ALARM_CALL_LISTEN;
  askSdk(DoorBellManager, { requestId, callBackKey: callBackKey(), parameters: { deviceID } });
}
