import type { ReactNode } from "react";
import { indicate } from "../../common/indicator";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { events, HomeChange } from "../../host/events";
import { AloTDevicesManageVm } from "../../newsmarthomealot/devices/management/AloTDevicesManageVm";
import { DeviceForm } from "../../newsmarthomealot/devices/management/DeviceForm";
import { detailPicture } from "../../newsmarthomealot/devices/management/devicePicture";
import { type ManagedRoom, moveInto } from "../../newsmarthomealot/devices/management/ManagedRoom";
import { userInGroup } from "../../newsmarthomealot/home/base/FB";
import type { AIoTDeviceRecord } from "../../newsmarthomealot/home/base/records";
import { cameraKinds } from "../adding/cameraKinds";
import { XMDeviceModel } from "../adding/XMDeviceModel";
import { cameraAnswer } from "../askCamera";

interface InfoParams {
  /** From the cloud, or as the adding hands it on. */
  device: AIoTDeviceRecord;
  /** The device has just been added: every way out leads to the first screen. */
  isAdd?: boolean;
  /** The kind of a device that has just been added. */
  xmType?: number;
  /** The screen before shows the device: it closes too when that is deleted. */
  isAlarm?: boolean;
  /** The device or the rooms have changed. */
  refreshList?(): void;
  /** The screen was left with the device still there. */
  refreshAlarmList?(): void;
  /** The device has this new name, or has moved. */
  updateAutomaticInfo?(deviceName?: string): void;
}

interface State {
  deviceName: string;
  _currentGroup: ManagedRoom;
}

/** Names a camera, puts it into a room, or deletes it: each in the SDK's account and in the cloud. */
export class AIotCatEyeDevInfoPage extends AIoTBasePage<InfoParams, State> {
  override titleLabel = { title: "修改设备信息" };
  override rightButton1 = { title: "完成" };
  override state: State = {
    deviceName: this.params.device.deviceName ?? "",
    _currentGroup: {
      groupName: this.params.device.groupName || "",
      groupId: this.params.device.groupId || "",
    },
  };
  private readonly deviceVM = new AloTDevicesManageVm();
  private readonly deviceSdkVM = new XMDeviceModel();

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
    this.deviceVM.deviceModifyName({ ...userInGroup(), deviceName, deviceId }, () =>
      this.tellChange(HomeChange.devices),
    );
  }

  private readonly loadRooms = (): Promise<void> => this.deviceVM.queryGroupList(userInGroup());

  private readonly chooseRoom = (_currentGroup: ManagedRoom): void => this.setState({ _currentGroup });

  private readonly addRoom = (groupName: string): void => {
    const creation = this.deviceVM.createDevGroup({ groupName }, () => {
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
    const { deviceName, _currentGroup } = this.state;
    if (isAdd || deviceName !== device.deviceName) this.rename(deviceName);
    const { groupName } = _currentGroup;
    if ((!device.groupId && groupName) || (device.groupName && groupName !== device.groupName))
      this.move(_currentGroup);
    this._handleBackPress();
  }

  /** The indicator stays over the screen before, until that can show the name. */
  private async rename(deviceName: string): Promise<void> {
    const { device, updateAutomaticInfo } = this.params;
    const change = { ...userInGroup(), deviceName, deviceId: device.deviceId ?? "" };
    const endIndicator = indicate(this.host);
    const renamed = await cameraAnswer(answer =>
      this.deviceSdkVM.requestModifyXmDeviceNameInSdk(deviceName, device.sn, answer),
    );
    if (renamed.ok)
      await this.deviceVM.deviceModifyName(change, () => {
        this.tellChange(HomeChange.devices);
        updateAutomaticInfo?.(deviceName);
      });
    endIndicator();
    if (!renamed.ok) this.showToast(renamed.desc);
  }

  private move(room: ManagedRoom): void {
    const { device, updateAutomaticInfo } = this.params;
    this.deviceVM.deviceSetGroup(moveInto(room, device), () => {
      this.tellChange(HomeChange.rooms);
      updateAutomaticInfo?.();
    });
  }

  override _handleBackPress(): void {
    this.leave();
    this.params.refreshAlarmList?.();
  }

  private leave(screens = 1): void {
    this.closeScreen(this.params.isAdd ? Number.POSITIVE_INFINITY : screens);
  }

  /** First in the cloud, then in the SDK. What has begun is finished, also when the screen is left meanwhile. */
  private readonly remove = (): Promise<void> => {
    const deletion = { ...userInGroup(), deviceId: this.params.device.deviceId ?? "" };
    return this.waitFor(this.deviceVM.deviceDelete(deletion, this.removeFromSdk));
  };

  private readonly removeFromSdk = (): void => {
    const { device, isAlarm } = this.params;
    const removal = cameraAnswer(answer => this.deviceSdkVM.requestDeleteXmDeviceInSdk(device.sn, answer));
    const done = () => {
      this.leave(isAlarm ? 2 : 1);
      this.tellChange(HomeChange.devices);
    };
    this.submit(removal, { done });
  };

  override renderView(): ReactNode {
    const { deviceName, _currentGroup } = this.state;
    const { device, isAdd, xmType = 0 } = this.params;
    return (
      <DeviceForm
        vm={this.deviceVM}
        picture={isAdd ? cameraKinds[xmType]?.guide.picture : detailPicture(device)}
        deviceName={deviceName}
        room={_currentGroup}
        onName={typed => this.setState({ deviceName: typed })}
        onRoom={this.chooseRoom}
        onNewRoom={this.addRoom}
        onRetry={this.loadRooms}
        onDelete={this.remove}
      />
    );
  }
}
