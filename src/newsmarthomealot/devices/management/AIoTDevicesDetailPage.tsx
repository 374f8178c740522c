import { createRef, type ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { callBackKey } from "../../../common/Requests";
import { RowLine } from "../../../common/rows/RowLine";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import type { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { DoorBellManager } from "../../../host/DoorBellManager";
import { events, HomeChange } from "../../../host/events";
import { isAndroid } from "../../../phone/device";
import { AIoTDeviceType } from "../../home/base/devices/AIoTDeviceType";
import { AIoTUtils } from "../../home/base/devices/AIoTUtils";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { DoorbellRequestCode } from "../doorBell/DoorbellRequestCode";
import { RoundPicture } from "../RoundPicture";
import { AloTDevicesManageVm } from "./AloTDevicesManageVm";
import { isSameRoom, type ManagedRoom, moveInto } from "./ManagedRoom";
import { RoomGrid } from "./RoomGrid";
import { RoomNameDialog } from "./RoomNameDialog";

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
  private readonly sheet = createRef<ActionSheet>();
  private readonly nameDialog = createRef<AIoTTextInputDialog>();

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

  private readonly askForRoom = (): void => {
    this.nameDialog.current?.showByObj({
      onSure: groupName => {
        const creation = this.vm.createDevGroup({ groupName }, () => {
          this.loadRooms();
          this.tellChange(HomeChange.rooms);
        });
        this.waitFor(creation);
      },
    });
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
    const { vm } = this;
    const { deviceName, room } = this.state;
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        <RoundPicture />
        <TextInputRow
          title="设备名称"
          placeholder="请输入设备名称"
          textInputValue={deviceName}
          enableLineBottom={false}
          style={styles.row}
          onChangeText={typed => this.setState({ deviceName: typed })}
          onClearText={() => this.setState({ deviceName: "" })}
        />
        <RowLine start={15} />
        <View style={[styles.row, styles.roomTitle]}>
          <Text style={styles.label}>所属房间</Text>
        </View>
        <RowLine start={15} />
        {vm.hasFailed && vm.groupData.length === 0 ? (
          <NetworkErrorView _clickToRefresh={this.loadRooms} />
        ) : (
          <RoomGrid
            rooms={vm.groupsDataSource}
            chosen={room}
            onChoose={this.chooseRoom}
            onNew={this.askForRoom}
          />
        )}
        <RowLine start={15} />
        <GeneralButton
          text="删除设备"
          textColor={colours.greyDeep}
          btnStyle={styles.delete}
          onClick={() => this.sheet.current?.show()}
        />
        <ActionSheet ref={this.sheet} items={["删除"]} action={this.remove} />
        <RoomNameDialog ref={this.nameDialog} />
      </ScrollView>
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

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  row: { height: 44 },
  roomTitle: { justifyContent: "center", paddingHorizontal: 15 },
  label: { fontSize: 16, color: colours.ink },
  delete: {
    height: 44,
    marginVertical: 50,
    marginHorizontal: 15,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.greySoft,
  },
}));
