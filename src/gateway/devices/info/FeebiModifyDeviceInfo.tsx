/*
 * Shows one device's settings and carries each change through the same path: a request goes to
 * FeebiDeviceApi, `submit` runs it, and `done` and `reload` then update the shared record, mark
 * the gateway's devices as changed and call back the opener. The kind of the device decides which
 * rows appear and which helpers exist at all. Remotes and rooms live in the view model, while the
 * device's own room lives in the page's state, because the record often lacks it. The field
 * initializers build on one another, so their order matters.
 */
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { Image, ScrollView, View } from "react-native";
import { keepFresh } from "../../../common/keepFresh";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { SettingItemRow } from "../../../common/rows/SettingItemRow";
import { CircleOutline } from "../../../common/widgets/CircleOutline";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";
import { isServerOnly } from "../../base/devices/deviceState";
import { remoteUnder } from "../../base/devices/FeebiDeviceBean";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { toNumber } from "../../base/devices/kinds";
import { remotePage } from "../../base/devices/remotePage";
import { DeviceType } from "../../base/FeebiConstants";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import { DEFAULT_ROOM, type FeebiDevice, type FeebiServerRoom } from "../../base/records";
import { sdkRequest } from "../../base/requests/sdkRequest";
import { rowStyle } from "../../base/views/rowStyle";
import { IrOpener } from "../../ir/remote/irPage";
import type { FeebiIrRemote } from "../../ir/remotes/FeebiIrRemote";
import { FeebiDoorBellVolumeView } from "../bell/FeebiDoorBellVolumeView";
import { FeebiDeviceApi } from "../FeebiDeviceApi";
import { FeebiDeviceManageVm } from "../FeebiDeviceManageVm";
import { DeviceNameRow, NAME_LIMIT } from "./DeviceNameRow";
import { deleteQuestion } from "./deleteQuestion";
import { PushOption } from "./PushOption";
import { PushRow } from "./PushRow";
import { RemoteGrid } from "./RemoteGrid";
import { RoomRow } from "./RoomRow";
import { SceneKeyRow } from "./SceneKeyRow";

interface InfoParams extends Params {
  /** The opener's own record: what changes here shows there. */
  device: FeebiDevice;
  /** As the home calls the screen, which has a title of its own. */
  pageTitle?: string;
  /** All that the opener lists. */
  deviceList?: FeebiDevice[];
  /** The home's; a door lock needs its gateway. */
  houseVm?: FeebiHouseVm;
  /** The device has another name or room, or perhaps. */
  onModifyDevice?(device: FeebiDevice): void;
  /** It is gone, or perhaps. */
  onDeleteDevice?(device: FeebiDevice): void;
  /** A device that the gateway doesn't know has another name. */
  modifyName?(name: string): void;
  /**
   * The next three hand on what the screens of a remote report, after this page's own view model
   * has taken it in.
   */
  onAddIr?(remote: FeebiIrRemote): void;
  onUpdateIrDevice?(remote: FeebiIrRemote): void;
  onDeleteIrDevice?(remote: FeebiIrRemote): void;
}

/**
 * Narrow enough that both a whole device record and a bare pair of id and name fit.
 */
type Room = Pick<FeebiDevice, "roomId" | "roomName">;

interface State {
  /** Nothing until it is known. */
  room?: Room;
}

/** A device of the gateway's home: its name, its room, and what its kind has besides. */
export class FeebiModifyDeviceInfo extends CommunityBasePage<InfoParams, State> {
  override titleLabel = { title: "修改设备信息" };
  override rightButton1 = { title: "删除设备" };

  /**
   * Stands before the other fields because their initializers read it.
   */
  private readonly device = this.params.device;
  /**
   * Falls back to `deviceType` when `deviceId` is null or undefined; a `deviceId` of 0 would stay.
   */
  private readonly kind = this.device.deviceId ?? this.device.deviceType;
  /**
   * Holds the record itself at first, not a copy. findRoom compares rooms by identity, so each
   * later change has to put in another object.
   */
  override state: State = { room: this.device.roomName ? this.device : undefined };

  private readonly api = new FeebiDeviceApi();
  private readonly vm = new FeebiDeviceManageVm(refused => this.tell(refused));
  /**
   * Stays undefined for other kinds, which leaves out the row in renderView and turns the load
   * into nothing.
   */
  private readonly sceneKey = this.isKind(DeviceType.ID_SWITCH_SCENE)
    ? new Loaded(() => this.api.getSceneDeviceKeyState(this.device))
    : undefined;
  /**
   * The account is read here once; a houseBean that changes later doesn't reach the PushOption.
   */
  private readonly pushOption = this.isKind(DeviceType.ID_DOOR_LOCK)
    ? new PushOption(this.device, this.gateway)
    : undefined;

  /**
   * Goes through toNumber because a `deviceId` may also come as a string, such as "4".
   */
  private isKind(kind: number): boolean {
    return toNumber(this.device.deviceId) === kind;
  }

  private get gateway() {
    const { username = "", pwd = "" } = this.params.houseVm?.houseBean ?? {};
    return { gatewayName: username, gatewayPwd: pwd };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // The answer is of no use here.
    if (this.isKind(DeviceType.ID_IR_CONTROL_FEEBI))
      sdkRequest(FeebiRequestCode.IR_FEEBI_GET_VERSION, { deviceId: String(this.device.uId) });
    // The arrow function `load` can be handed over as it is, both here and to afterOpening.
    this.life.listen("refreshDeviceListener", this.load);
    // `load` leaves the push state out, so this is what asks for it, again when the resident comes
    // back to the app.
    if (this.pushOption) keepFresh(this, this.pushOption.getSensorConditionedState);
    this.afterOpening(this.load);
  }

  /**
   * Nothing is awaited, so a slow answer doesn't hold up the others. A device that the server
   * alone knows stops before the rooms, since it can't be moved.
   */
  private readonly load = (): void => {
    this.loadRemotes();
    this.sceneKey?.load();
    if (isServerOnly(this.device)) return;
    this.loadRooms();
    this.findRoom();
  };

  private readonly loadRemotes = (): Promise<void> => this.vm.getAllIrDevice(this.device);
  private readonly loadRooms = (): Promise<void> => this.waitFor(this.vm.roomData.load(), false);

  /** The gateway knows no rooms, so most openers don't either. */
  private async findRoom(): Promise<void> {
    // Kept to notice a choice made during the request. If the resident moves the device from 书房 to
    // 主卧 meanwhile, `state.room` is another object by then and the late answer is dropped.
    const before = this.state.room;
    const room = await this.life.until(this.vm.roomOf(this.device));
    // By now the resident may have chosen another one.
    if (room && this.state.room === before) this.setState({ room });
  }

  /**
   * The result goes back to DeviceNameRow, which keeps the typed text as the saved one only on
   * true. A name of 11 characters is turned down before any request.
   */
  private readonly rename = async (name: string): Promise<boolean> => {
    const { device } = this;
    if (name.length > NAME_LIMIT) {
      this.showToast(`设备名称最多${NAME_LIMIT}个字`);
      return false;
    }
    // The record changes only after success, so a refused name never shows at the opener. For a
    // device of the server alone, `modifyName` takes the place of the toast.
    const done = () => {
      runInAction(() => {
        device.deviceName = name;
      });
      if (isServerOnly(device)) this.params.modifyName?.(name);
      else this.showToast("修改成功");
    };
    // Whoever doesn't want to hear of a gateway's device lists none.
    const isListed = isServerOnly(device) || this.params.onModifyDevice;
    // With no onModifyDevice, a gateway device's rename leaves no mark, so no list is loaded anew
    // for it.
    const how = { done, reload: () => isListed && this.reloadLists() } as const;
    return Boolean(await this.submit(this.api.modifyDeviceName(device, name), how));
  };

  /**
   * The mark is set before the opener is called, so its handler already finds it.
   */
  private readonly reloadLists = (): void => {
    markChanged(GatewayChange.devices);
    this.params.onModifyDevice?.(this.device);
  };

  private readonly moveInto = async (room: FeebiServerRoom): Promise<void> => {
    const { device } = this;
    // The list of rooms and the device name the same things differently: { id: 3, name: "主卧" }
    // becomes { roomId: 3, roomName: "主卧" }.
    const place = { roomId: room.id, roomName: room.name };
    const done = () => {
      // One action for both fields, so that no observer sees the new id with the old name.
      runInAction(() => Object.assign(device, place));
      this.setState({ room: place });
      this.showToast("修改成功");
    };
    const reload = () => {
      this.findRoom();
      this.reloadLists();
    };
    // Somebody else may have deleted the room.
    const how = { text: "设置房间失败", done, reload, lookAgain: this.loadRooms };
    await this.submit(this.api.setDeviceRoom(device, room.id), how);
  };

  private readonly editRooms = (): void => {
    // Called from the room screen while this page lies beneath it; the sheet's list and the row's
    // own value come from different requests, so both are asked for.
    const refreshRoomList = () => {
      this.loadRooms();
      // Its own room may have another name.
      this.findRoom();
    };
    this.openScreen("FeebiRoomManagePage", { refreshRoomList });
  };

  override async _rightBtnPress1(): Promise<void> {
    const { device } = this;
    const text = deleteQuestion(device, this.params.deviceList);
    if (!(await this.asks({ title: "删除设备", text }))) return;
    // Serves both outcomes: after a success through `done`, and after a refusal as `lookAgain`.
    const reload = () => {
      markChanged(GatewayChange.devices);
      this.params.onDeleteDevice?.(device);
    };
    const done = () => {
      this.showToast("删除成功");
      // With the screen beneath, which led to the device.
      this.closeScreen(2);
      // The opener hears of the deletion after both screens have been told to close.
      reload();
    };
    // The gateway refuses what is gone already.
    await this.submit(this.api.deleteDevice(device), { done, lookAgain: reload });
  }

  private readonly chooseScene = (): void =>
    this.openScreen("FeebiScenePanelConfigurePage", {
      sceneDevice: this.device,
      // Choosing a scene doesn't change `sceneKey` here; the row shows the new one through this
      // reload.
      refreshKeyState: () => this.sceneKey?.load(),
    });

  private readonly addRemote = (): void => {
    // The room found later is only in the state, not in the record, so it is laid over a copy.
    // Without a room the spread adds nothing.
    const device = remoteUnder({ ...this.device, ...this.state.room });
    this.openScreen("AddIrStep1Page", { device, onAddIr: this.onAddIr });
  };

  private readonly openRemote = (remote: FeebiIrRemote): void => {
    const found = remotePage(remote);
    // A remote for which remotePage finds no page can be pressed without effect.
    if (!found) return;
    const { onUpdateIrDevice, onDeleteIrDevice } = this;
    const told = { onUpdateIrDevice, onDeleteIrDevice };
    this.openScreen(found.page, { device: remote, mode: found.mode, type: IrOpener.settings, ...told });
  };

  private readonly onAddIr = (remote: FeebiIrRemote): void => {
    this.vm.onAddIrDeviceSuccess(remote);
    this.params.onAddIr?.(remote);
    markChanged(GatewayChange.devices);
  };

  private readonly onUpdateIrDevice = (remote: FeebiIrRemote): void => {
    this.vm.onUpdateIrDeviceSuccess(remote);
    markChanged(GatewayChange.devices);
    this.params.onUpdateIrDevice?.(remote);
  };

  private readonly onDeleteIrDevice = (remote: FeebiIrRemote): void => {
    this.vm.onDeleteIrDeviceSuccess(remote);
    markChanged(GatewayChange.devices);
    this.params.onDeleteIrDevice?.(remote);
  };

  override renderView(): ReactNode {
    const { device, kind, vm, sceneKey, pushOption } = this;
    const { room } = this.state;
    // A device that can't be moved shows the default room when it has none of its own. A movable
    // one shows an empty value instead, since its room may still be on the way.
    const isMovable = !isServerOnly(device);
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.head}>
          <Image source={FeebiUtils.getDeviceTypeImg(kind, device.zoneType)} style={styles.picture} />
          <CircleOutline width={80} height={80} />
        </View>
        <DeviceNameRow name={device.deviceName ?? ""} onSave={this.rename} />
        <RoomRow
          value={isMovable || room ? room?.roomName : DEFAULT_ROOM.roomName}
          rooms={vm.roomData}
          hasChoice={isMovable}
          canMove={isMovable && FeebiUtils.isCanChgRoom(kind)}
          onLoad={this.loadRooms}
          onChoose={this.moveInto}
          onEdit={this.editRooms}
        />
        {pushOption && <PushRow option={pushOption} />}
        <SettingItemRow title="类型" value={FeebiUtils.getDeviceType(kind, device.zoneType)} {...rowStyle} />
        {FeebiUtils.isRrReperter(device.deviceId) && (
          <RemoteGrid
            repeater={device}
            vm={vm}
            onAdd={this.addRemote}
            onOpen={this.openRemote}
            onRetry={this.loadRemotes}
          />
        )}
        {sceneKey && <SceneKeyRow binding={sceneKey} onChoose={this.chooseScene} />}
        {toNumber(device.deviceType) === DeviceType.GW_DOOR_BELL && (
          <FeebiDoorBellVolumeView volume={0} deviceInfo={device} />
        )}
      </ScrollView>
    );
  }
}

/**
 * The picture's radius is half its side, which makes it a circle as wide as the outline drawn over
 * it.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  head: { width: 80, height: 80, marginVertical: 30, alignSelf: "center" },
  picture: { width: 80, height: 80, borderRadius: 40 },
}));
