import type { ReactNode } from "react";
import type { ImageSourcePropType } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { events, HomeChange } from "../../../../host/events";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import type { AloTDevicesManageVm } from "../AloTDevicesManageVm";
import { type ManagedRoom, roomOf } from "../ManagedRoom";
import { DeviceForm } from "./DeviceForm";

export interface DeviceFormParams extends Params {
  device: AIoTDeviceRecord;
  /** The device has just been added: every way out leads to the first screen. */
  isAdd?: boolean;
  /** The screen before shows the device: it closes too when that is deleted. */
  isAlarm?: boolean;
  /** The device or the rooms have changed. */
  refreshList?(): void;
  /** The device has this new name, or has moved. */
  updateAutomaticInfo?(deviceName?: string): void;
  /** The screen was left with the device still there. */
  refreshAlarmList?(): void;
}

interface State {
  deviceName: string;
  room: ManagedRoom;
}

/** Lets the resident name a device, put it into a room, or delete it. How that is done is up to the screen. */
export abstract class DeviceFormPage<P extends DeviceFormParams = DeviceFormParams> extends AIoTBasePage<
  P,
  State
> {
  override titleLabel = { title: "修改设备信息" };
  override rightButton1 = { title: "完成" };
  override state: State = {
    deviceName: this.params.device.deviceName ?? "",
    room: roomOf(this.params.device),
  };
  /** Only what is changed from this is saved. The device's record follows meanwhile what others change. */
  protected began = this.state;

  protected abstract readonly vm: AloTDevicesManageVm;
  protected abstract readonly remove: () => Promise<void>;
  protected abstract get picture(): ImageSourcePropType | undefined;

  protected readonly loadRooms = (): Promise<void> => this.waitFor(this.vm.roomList.load(), false);

  protected readonly chooseRoom = (room: ManagedRoom): void => this.setState({ room });

  private readonly addRoom = (groupName: string): void => {
    const creation = this.vm.createDevGroup({ groupName }, () => {
      this.loadRooms();
      this.tellChange(HomeChange.rooms);
    });
    this.waitFor(creation);
  };

  protected tellChange(changed: HomeChange): void {
    events.emit("updateMain", changed);
    this.params.refreshList?.();
  }

  override _handleBackPress(): void {
    this.leave();
    this.params.refreshAlarmList?.();
  }

  protected leave(screens = 1): void {
    this.closeScreen(this.params.isAdd ? Number.POSITIVE_INFINITY : screens);
  }

  override renderView(): ReactNode {
    const { deviceName, room } = this.state;
    return (
      <DeviceForm
        vm={this.vm}
        picture={this.picture}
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
