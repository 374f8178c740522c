import type { ImageSourcePropType } from "react-native";
import { indicate } from "../../common/indicator";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import { HomeChange } from "../../host/events";
import { XMRequestCode } from "../../host/XMRequestCode";
import { AloTDevicesManageVm } from "../../newsmarthomealot/devices/management/AloTDevicesManageVm";
import {
  DeviceFormPage,
  type DeviceFormParams,
} from "../../newsmarthomealot/devices/management/detail/DeviceFormPage";
import { detailPicture } from "../../newsmarthomealot/devices/management/devicePicture";
import {
  isSameRoom,
  type ManagedRoom,
  moveInto,
} from "../../newsmarthomealot/devices/management/ManagedRoom";
import { userInGroup } from "../../smartHome/FB";
import { cameraKinds } from "../adding/cameraKinds";
import { askCamera, UsedType } from "../askCamera";

interface InfoParams extends DeviceFormParams {
  /** The kind of a device that has just been added. */
  xmType?: number;
}

/** Names a camera, puts it into a room, or deletes it: each in the SDK's account and in the cloud. */
export class AIotCatEyeDevInfoPage extends DeviceFormPage<InfoParams> {
  protected readonly vm = new AloTDevicesManageVm(refused => this.tell(refused));
  /** Where the device is, whichever home becomes the current one meanwhile. */
  private readonly home = userInGroup();

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would lead back into the adding, and tell nobody.
    this.props.navigation.setOptions({ gestureEnabled: false });
    this.loadRooms();
    if (this.params.isAdd) this.saveProposedName();
  }

  /** It is to hold whichever way the resident leaves: the cloud has registered the device without it. */
  private saveProposedName(): void {
    const { deviceId = "", deviceName } = this.params.device;
    this.vm.deviceModifyName({ ...this.home, deviceName, deviceId }, () =>
      this.tellChange(HomeChange.devices),
    );
  }

  protected get picture(): ImageSourcePropType | undefined {
    const { device, isAdd, xmType = 0 } = this.params;
    return isAdd ? cameraKinds[xmType]?.guide.picture : detailPicture(device);
  }

  /** Saves and leaves, without waiting for the answers. */
  override _rightBtnPress1(): void {
    const { deviceName, room } = this.state;
    if (this.params.isAdd || deviceName !== this.began.deviceName) this.rename(deviceName);
    if (!isSameRoom(room, this.began.room)) this.move(room);
    this._handleBackPress();
  }

  /** The indicator stays over the screen before, until that can show the name. */
  private async rename(deviceName: string): Promise<void> {
    const { device, updateAutomaticInfo } = this.params;
    const change = { ...this.home, deviceName, deviceId: device.deviceId ?? "" };
    const endIndicator = indicate(this.host);
    const renamed = await askCamera(CatEyeXMManager, XMRequestCode.UPDATE_DEVICENAME, {
      newName: deviceName,
      sn: device.sn,
    });
    if (renamed.ok)
      await this.vm.deviceModifyName(change, () => {
        this.tellChange(HomeChange.devices);
        updateAutomaticInfo?.(deviceName);
      });
    endIndicator();
    if (!renamed.ok) this.showToast(renamed.desc);
  }

  private move(room: ManagedRoom): void {
    const { device, updateAutomaticInfo } = this.params;
    this.vm.deviceSetGroup({ ...moveInto(room, device), ...this.home }, () => {
      this.tellChange(HomeChange.rooms);
      updateAutomaticInfo?.();
    });
  }

  /** First in the cloud, then in the SDK. What has begun is finished, also when the screen is left meanwhile. */
  protected readonly remove = (): Promise<void> => {
    const deletion = { ...this.home, deviceId: this.params.device.deviceId ?? "" };
    return this.waitFor(this.vm.deviceDelete(deletion, this.removeFromSdk));
  };

  private readonly removeFromSdk = (): void => {
    const { device, isAlarm } = this.params;
    const camera = { sn: device.sn, usedType: UsedType.cloud };
    const removal = askCamera(CatEyeXMManager, XMRequestCode.DELETE_XMDEVICE, camera);
    const done = () => {
      this.leave(isAlarm ? 2 : 1);
      this.tellChange(HomeChange.devices);
    };
    this.submit(removal, { done });
  };
}
