/*
 * Shows the devices of one room in a two-column grid, with the store's virtual devices below it.
 * The store holds rooms and devices, while the tab holds the chosen room and asks for its devices
 * through getDeviceByRoom. A choice arrives from the room panel, and a changed room list arrives
 * through a MobX reaction; both end in _roomClick, which sets currentRoom before it asks. The tab
 * and the panel both write isSelected on the store's room records, so the marks have to be set
 * again whenever new records come in.
 */
import { computed, makeObservable, observableRef, reaction, runInAction } from "mobx";
import { createRef, type ReactElement, type ReactNode } from "react";
import { FlatList, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { placeInWindow } from "../../../common/layers/placeInWindow";
import { oneAtATime } from "../../../common/oneAtATime";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import { AIoTManager } from "../../../host/AIoTManager";
import type { AIoTDeviceRecord, RoomRecord } from "../../../smartHome/records";
import { HomeDeviceStore } from "../../base/devices/HomeDeviceStore";
import { LazyTabPage, type TabPageProps } from "../../base/tabs/LazyTabPage";
import arrow from "../../images/arrowDown.png";
import plus from "../../images/deviceAdd.png";
import noDevice from "../../images/noDevice.png";
import type { HomeController } from "../HomeController";
import { HomeDeviceTile, tileSize } from "./HomeDeviceTile";
import { hasPage, openDevice } from "./openDevice";
import { RoomSelectDialog } from "./RoomSelectDialog";

interface Props extends TabPageProps {
  viewHomeCL: HomeController;
  deviceVm?: HomeDeviceStore;
}

/**
 * Stands in while the store has no rooms, so that currentRoom is always a record. Once real rooms
 * arrive without an id of -1 among them, followRooms moves on to the first of them.
 */
const allRooms: RoomRecord = { groupId: -1, groupName: "全部" };
/** The id of "默认分组", which every home has. */
const NO_ROOM = "0";

/**
 * Used both for the margin under a row and in rowHeight; the two must agree, or getItemLayout
 * reports wrong offsets.
 */
const GAP = 8;
const rowHeight = (): number => tileSize.height + GAP;

/** Stands after the last device. */
const ADD = "add";
/**
 * The string is told apart from the records by comparison with ADD, which also narrows the type.
 */
type Cell = AIoTDeviceRecord | typeof ADD;

/** The family group's devices, of one room at a time. */
export class HomeDevicesTab extends LazyTabPage<Props> {
  /**
   * A store passed in by the parent keeps its rooms and devices when this tab goes; without one
   * the tab makes its own. It must stay above currentRoom, whose initial value reads it.
   */
  readonly vm = this.props.deviceVm ?? new HomeDeviceStore();
  currentRoom: RoomRecord = this.vm.allFamilyRoom[0] ?? allRooms;
  /**
   * Set by the ref in renderView and null while the panel is not mounted, hence the optional
   * calls.
   */
  private roomSelect: RoomSelectDialog | null = null;
  /**
   * Attached only while renderNoDevice offers the add button, so current is null at other times.
   */
  private readonly firstDevice = createRef<View>();

  constructor(props: Props) {
    super(props);
    // The type arguments name the private getters, which TypeScript would otherwise refuse as
    // keys. For currentRoom just the replacement of the record is tracked, not a change within it.
    makeObservable<this, "mayAdd" | "cells">(this, {
      currentRoom: observableRef,
      mayAdd: computed,
      cells: computed,
    });
  }

  override componentDidMount(): void {
    this.showTabbar();
    this.life.listen("getDeviceCompepete", this.getDeviceCompepete);
    // A reaction does not run when it is set up, only when its value changes later, so the first
    // load needs the direct call at the end of this method.
    this.life.whenClosed(reaction(() => this.vm.allFamilyRoom, this.followRooms));
    this.life.listen("closeHomeLists", () => this.roomSelect?.hide());
    this.life.whenClosed(reaction(() => this.props.viewHomeCL.showGuide.isShowGuide, this.placeGuide));
    // The store outlives the tab, and may still hold the room that an earlier one chose.
    this.getDeviceCompepete();
  }

  override viewWillAppear(): void {}

  /**
   * The owner may add regardless of the group's setting. For others an allowAddDevice of exactly 1
   * forbids it, and any other value, undefined included, permits it. A groupVm given in the props
   * goes before the controller's.
   */
  private get mayAdd(): boolean {
    const { viewHomeCL, groupVm = viewHomeCL.groupVm } = this.props;
    return viewHomeCL.isOwner() || groupVm.allowAddDevice !== 1;
  }

  /**
   * ADD is appended only behind real devices: in an empty room it would make the list non-empty,
   * and ListEmptyComponent with its own add button would not appear. Three devices give four
   * cells, thus two full rows.
   */
  private get cells(): Cell[] {
    const { roomDevices } = this.vm;
    return roomDevices.length > 0 && this.mayAdd ? [...roomDevices, ADD] : roomDevices;
  }

  readonly getDeviceCompepete = (): void => {
    this.vm.getDeviceByRoom(this.currentRoom);
  };

  /** Takes the chosen room's new record. A room that is gone, perhaps with its whole home, gives way to all. */
  private readonly followRooms = (rooms: RoomRecord[]): void => {
    // Ids are compared as strings, since both numbers (-1 above) and strings (NO_ROOM) occur.
    const id = String(this.currentRoom.groupId);
    const known = rooms.find(({ groupId }) => String(groupId) === id);
    // With room 7 chosen and a new list of rooms 1 and 2, nothing matches and room 1 is taken,
    // which also asks for its devices. With room 0 chosen and absent from the list, the choice
    // stays as it is.
    if (known || id !== NO_ROOM) this._roomClick(known ?? rooms[0] ?? allRooms);
    this.markRoom();
  };

  /** The first-use guide points at the button that adds the first device, where that is in sight. */
  private readonly placeGuide = (): void => {
    // The reaction fires when the guide appears and when it goes, and also while another tab is in
    // front; only the front tab may report a position.
    const { isCurrent, viewHomeCL } = this.props;
    if (isCurrent()) placeInWindow(this.firstDevice.current, viewHomeCL.showGuide.setAddLayout);
  };

  /**
   * The marks are set before the panel opens, so that it shows the current room at once. The panel
   * opens even without rooms and fills when they arrive.
   */
  readonly _selectRoom = (): void => {
    this.markRoom();
    this.roomSelect?.show(this.vm);
    if (!this.vm.hasRooms) this.awaitRooms();
  };

  private readonly awaitRooms = oneAtATime(async () => {
    // The outcome is judged by whether the store has rooms after the wait, not by what the wait
    // returns.
    await this.waitFor(this.props.viewHomeCL.loads.rooms.join(), false);
    if (!this.vm.hasRooms) this.showToast("房间加载失败，请重试");
  });

  /**
   * Writes to the store's own records, in one action so that observers react once. It compares
   * ids, so it also works when currentRoom is an older record of the same room.
   */
  private markRoom(): void {
    runInAction(() => {
      for (const room of this.vm.allFamilyRoom)
        room.isSelected = String(room.groupId) === String(this.currentRoom.groupId);
    });
  }

  /**
   * Called by the panel and by followRooms. Changing currentRoom also changes the key of the
   * FlatList, which mounts a new grid.
   */
  readonly _roomClick = (room: RoomRecord): void => {
    runInAction(() => {
      this.currentRoom = room;
    });
    this.vm.getDeviceByRoom(room);
  };

  readonly renderRowClick = (device: AIoTDeviceRecord): void => {
    openDevice(device, this.props.openFromHome);
  };

  readonly onAddDeviceClick = (): void => {
    AIoTManager.setMobclickEvent("EnterAddSmartHomeScene", "");
    this.props.openFromHome("AIoTDevicesAddPage");
  };

  /** By then a device has reported what it was told to do. */
  private readonly reloadSoon = (): void => void this.life.after(500, this.reload);

  readonly reload = (): Promise<void> => this.props.viewHomeCL.loads.devices.renew();

  /**
   * Unlike reloadSoon, which reloads without it, a retry by hand runs under the controller's
   * indicator.
   */
  private readonly retry = (): Promise<void> => this.props.viewHomeCL.indicator.standFor(this.reload());

  /**
   * The retry line above the grid needs isLoaded, and the one in renderEmpty needs the opposite,
   * so the two never show together.
   */
  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>我的设备</Text>
          <Touch hitSlop={8} style={styles.room} onPress={this._selectRoom}>
            <Text numberOfLines={1} style={styles.roomName}>
              {this.currentRoom.groupName}
            </Text>
            <Image source={arrow} style={styles.arrow} />
          </Touch>
        </View>
        {this.vm.isLoaded && this.vm.hasFailed && this.renderRetry()}
        {this.renderDeviceView()}
        <RoomSelectDialog
          ref={dialog => {
            this.roomSelect = dialog;
          }}
          selectRoom={this._roomClick}
        />
      </View>
    );
  }

  /** The grid starts at its top again when another room is chosen. */
  renderDeviceView(): ReactNode {
    // With two columns the index given to getItemLayout counts rows, not devices: row 3 starts at
    // 3 × (tile height + 8). Each cell must therefore keep the height of tileSize.
    return (
      <FlatList
        key={this.currentRoom.groupId}
        data={this.cells}
        numColumns={2}
        keyExtractor={cell => (cell === ADD ? ADD : (cell.deviceId ?? cell.deviceName))}
        renderItem={({ item }) => (item === ADD ? this.renderFootView() : this.renderRow(item))}
        getItemLayout={(_, index) => ({ length: rowHeight(), offset: index * rowHeight(), index })}
        initialNumToRender={6}
        windowSize={7}
        bounces={false}
        columnWrapperStyle={styles.row}
        ListEmptyComponent={this.renderEmpty()}
        ListFooterComponent={this.renderDemonstration()}
      />
    );
  }

  /**
   * Serves the grid and the virtual devices. A device without a page gets no onPress. The key
   * matters for the virtual devices, which come from a plain map; the name steps in where there is
   * no id.
   */
  renderRow(device: AIoTDeviceRecord): ReactElement {
    return (
      <HomeDeviceTile
        key={device.deviceId ?? device.deviceName}
        rowData={device}
        deviceVm={this.vm}
        onPress={hasPage(device) ? this.renderRowClick : undefined}
        onControlResult={this.reloadSoon}
      />
    );
  }

  renderFootView(): ReactElement {
    return (
      <Touch style={styles.add} onPress={this.onAddDeviceClick}>
        <Image source={plus} style={styles.plus} />
        <Text style={styles.addText}>添加设备</Text>
      </Touch>
    );
  }

  /**
   * Three cases: nothing known yet gives a blank space, a finished load gives the no-device view,
   * and a failed first load gives the retry line. After a later failure the no-device view stays,
   * with the retry line above the grid.
   */
  private renderEmpty(): ReactElement {
    const { isLoaded, hasFailed } = this.vm;
    // Before the devices have arrived nobody knows whether there are any.
    if (!isLoaded && !hasFailed) return <View style={styles.waiting} />;
    return (
      <View style={styles.empty}>
        <Image source={noDevice} style={styles.emptyPicture} />
        {isLoaded && this.renderNoDevice()}
        {!isLoaded && this.renderRetry()}
      </View>
    );
  }

  /** Over devices it says that they may have been switched since. */
  private renderRetry(): ReactElement {
    return <RetryLine text="加载失败" onRetry={this.retry} />;
  }

  /**
   * The outer View exists to be measured for the guide. Without collapsable={false} Android may
   * flatten a view that merely wraps another, and there would be nothing to measure.
   */
  private renderNoDevice(): ReactElement {
    if (!this.mayAdd) return <Text style={styles.emptyText}>暂无设备</Text>;
    return (
      <View ref={this.firstDevice} collapsable={false}>
        <Touch style={styles.firstDevice} onPress={this.onAddDeviceClick}>
          <Text style={styles.firstDeviceText}>立即添加+</Text>
        </Touch>
      </View>
    );
  }

  /**
   * As the list's footer it shows under an empty room too.
   */
  private renderDemonstration(): ReactElement {
    return (
      <>
        <View style={styles.titleRow}>
          <Text style={styles.title}>虚拟体验</Text>
        </View>
        <View style={[styles.row, styles.lastRow]}>
          {this.vm.virtualDevice.map(device => this.renderRow(device))}
        </View>
      </>
    );
  }
}

/**
 * The margin under row is the GAP that rowHeight counts, and add takes its size from tileSize, so
 * that the last cell fits the computed layout.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.groundCool },
  titleRow: {
    height: 40,
    paddingHorizontal: 24,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
  },
  title: { fontSize: 16, fontWeight: "bold", color: "black" },
  room: {
    minWidth: 80,
    maxWidth: "60%",
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
  },
  roomName: { flexShrink: 1, fontSize: 12, color: colours.greyDeep },
  arrow: { width: 10, height: 5, marginLeft: 5 },
  row: { flexDirection: "row", gap: GAP, marginBottom: GAP, paddingHorizontal: 15 },
  lastRow: { marginBottom: 30 },
  add: {
    ...tileSize,
    borderRadius: 7,
    gap: 8,
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: "white",
  },
  plus: { width: 20, height: 20 },
  addText: { fontSize: 13, color: "black" },
  waiting: { height: 216 },
  empty: { alignItems: "center", paddingTop: 30, paddingBottom: 30, gap: 20 },
  emptyPicture: { width: 102, height: 102 },
  emptyText: { fontSize: 14, color: colours.grey },
  firstDevice: {
    width: 142,
    height: 34,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 17,
    borderColor: colours.green,
  },
  firstDeviceText: { fontSize: 14, color: colours.green },
}));
