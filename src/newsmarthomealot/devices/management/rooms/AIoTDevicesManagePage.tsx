/*
 * Shows the devices by room and carries out moves, new rooms and deletions. The store holds the
 * lists and sends the requests; the page's state holds just the device being moved. Each change
 * made here ends in `tellChange`, which reloads the lists and tells the home. Chooser, guide,
 * sheet and name dialog are drawn beside the list, so they don't depend on what it shows.
 */
import { when } from "mobx";
import { createRef, type ReactNode } from "react";
import { View } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { AIoTBasePage } from "../../../../common/pages/AIoTBasePage";
import { ActionSheet } from "../../../../common/sheets/ActionSheet";
import type { AIoTTextInputDialog } from "../../../../common/textInput/AIoTTextInputDialog";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { WaitingView } from "../../../../common/views/WaitingView";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { events, HomeChange } from "../../../../host/events";
import { userInGroup } from "../../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import { FirstUseGuide } from "../../../components/FirstUseGuide";
import { AloTDevicesManageVm } from "../AloTDevicesManageVm";
import { type ManagedRoom, moveInto } from "../ManagedRoom";
import { RoomNameDialog } from "../RoomNameDialog";
import type { PlacedDevice } from "./DeviceTile";
import { RoomChooser } from "./RoomChooser";
import { RoomDeviceList } from "./RoomDeviceList";
import { RoomGuide } from "./RoomGuide";

interface State {
  /** The device whose new room is being chosen. */
  placed?: PlacedDevice;
}

/** The family group's devices by room, which can be moved, and the rooms, which can be made and deleted. */
export class AIoTDevicesManagePage extends AIoTBasePage<Params, State> {
  override titleLabel = { title: "设备管理" };
  override rightButton1 = { title: "新建分组" };
  override bottomLine = { hidden: true };
  override state: State = {};
  private readonly vm = new AloTDevicesManageVm(refused => this.tell(refused));
  private readonly guide = new FirstUseGuide("isShowDeviceManageGuide");
  /** The room whose actions are open. */
  private room?: ManagedRoom;
  private readonly sheet = createRef<ActionSheet>();
  private readonly nameDialog = createRef<AIoTTextInputDialog>();

  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.vm.lookAgain);
    // Waits until the lists are complete before it offers the guide. `when` returns its disposer,
    // so closing the screen earlier ends the waiting.
    this.life.whenClosed(when(() => this.vm.isComplete, this.guide.offer));
  }

  /**
   * An answer may come after the screen has closed. The reload is then skipped, but the home must
   * still hear of the change. `false` keeps the screen usable while it loads.
   */
  private readonly tellChange = (): void => {
    if (!this.life.closed) this.waitFor(this.vm.load(), false);
    events.emit("updateMain", HomeChange.rooms);
  };

  /**
   * The detail works on this screen's own store, so its changes act on the same lists. The cat
   * eye's screen gets only the callback.
   */
  private readonly openDevice = (device: AIoTDeviceRecord): void => {
    const refreshList = this.life.whileOpen(this.vm.load);
    if (device.deviceType === AIoTDeviceType.ID_CAT_EYE)
      this.openScreen("AIotCatEyeDevInfoPage", { isAdd: false, device, refreshList });
    else this.openScreen("AIoTDevicesDetailPage", { deviceVM: this.vm, device, refreshList });
  };

  private readonly chooseRoom = (placed?: PlacedDevice): void => this.setState({ placed });

  private readonly moveTo = (room: ManagedRoom): void => {
    // Read before the chooser closes, because closing it clears `placed`. `move` keeps this device
    // for the time the name dialog is open.
    const { device } = this.state.placed ?? {};
    this.chooseRoom(undefined);
    if (!device) return;
    const move = (target: ManagedRoom) =>
      void this.waitFor(this.vm.deviceSetGroup(moveInto(target, device), this.tellChange));
    // The last entry is recognised by identity, so `room` has to be the very object from the
    // store's list. A new room is passed with its name alone, which makes `moveInto` send an empty
    // id.
    if (room === this.vm.groupsDataSource.at(-1))
      this.nameDialog.current?.showByObj({ onSure: groupName => move({ groupName }) });
    else move(room);
  };

  /** "新建分组" */
  override _rightBtnPress1(): void {
    this.nameDialog.current?.showByObj({
      onSure: groupName => void this.waitFor(this.vm.createDevGroup({ groupName }, this.tellChange)),
    });
  }

  private readonly openActions = (room: ManagedRoom): void => {
    // Has to be set before the sheet opens, as `askToDelete` reads it. Nothing drawn depends on
    // it, so it is no state.
    this.room = room;
    this.sheet.current?.show();
  };

  private readonly askToDelete = async (): Promise<void> => {
    // Taken before the question, so the answer applies to the room it was asked about.
    const groupId = this.room?.groupId;
    if (!groupId) this.showToast("默认分组无法删除");
    else if (await this.asks({ text: "确认删除该分组？" }))
      await this.waitFor(this.vm.deleteDevGroup({ ...userInGroup(), groupId }, this.tellChange));
  };

  private renderRooms(): ReactNode {
    const { vm } = this;
    // Completeness is checked first: a reload that fails later doesn't replace lists that are
    // already there with the error view.
    if (!vm.isComplete)
      return vm.hasFailed ? <NetworkErrorView _clickToRefresh={vm.load} /> : <WaitingView />;
    return (
      <RoomDeviceList vm={vm} onOpen={this.openDevice} onMove={this.chooseRoom} onMore={this.openActions} />
    );
  }

  override renderView(): ReactNode {
    const { vm } = this;
    return (
      <View style={{ flex: 1, backgroundColor: "white" }}>
        {this.renderRooms()}
        <RoomChooser
          placed={this.state.placed}
          rooms={vm.groupsDataSource}
          onChoose={this.moveTo}
          onClose={() => this.chooseRoom(undefined)}
        />
        <RoomGuide visible={this.guide.isShown} onClose={this.guide.close} />
        <ActionSheet ref={this.sheet} items={["删除"]} action={this.askToDelete} />
        <RoomNameDialog ref={this.nameDialog} />
      </View>
    );
  }
}
