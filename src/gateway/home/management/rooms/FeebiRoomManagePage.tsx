/*
 * Shows the rooms of the house as a grid, in which a tap on a room renames it and edit mode offers
 * deletion instead. What is shown comes from FeebiRoomVm, and a single TextInputDialog asks for
 * the names of new and existing rooms alike. Additions, renamings and deletions all go through
 * `submit` with the shared `afterwards`, whose `reload` marks the rooms as changed and fetches the
 * list again.
 */
import { createRef, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { Touch } from "../../../../common/Touch";
import { TextInputDialog } from "../../../../common/textInput/TextInputDialog";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { WaitingView } from "../../../../common/views/WaitingView";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { FB } from "../../../../smartHome/FB";
import { GatewayChange, markChanged } from "../../../../smartHome/gatewayChanges";
import type { FeebiServerRoom } from "../../../base/records";
import { EditableButtonCell } from "./EditableButtonCell";
import { ADD_ROOM, FeebiRoomVm } from "./FeebiRoomVm";

interface RoomParams extends Params {
  /** The opener shows rooms, too. */
  refreshRoomList?(): void;
}

/** The rooms of the house: added, renamed and deleted. */
export class FeebiRoomManagePage extends CommunityBasePage<RoomParams> {
  override titleLabel = { title: "房间管理" };
  private readonly roomVm = new FeebiRoomVm(refused => this.tell(refused));
  private readonly nameDialog = createRef<TextInputDialog>();

  override componentDidMount(): void {
    super.componentDidMount();
    // This runs at each closing, whether or not anything was changed, so the opener may load its
    // rooms without need.
    this.life.whenClosed(() => {
      DevovuVazaroz.clearDelegate("room");
      this.params.refreshRoomList?.();
    });
    whenSeenAgain(this.life, this.props.navigation, this.roomVm.list.lookAgain);
  }

  protected override bar() {
    // `canEdit` stays true once there have been rooms. The button thus survives the deletion of
    // the last one, and edit mode can still be left.
    const { canEdit, isEdit } = this.roomVm;
    return canEdit ? { rightButton1: { title: isEdit ? "完成" : "编辑" } } : {};
  }

  override _rightBtnPress1(): void {
    this.roomVm.toggleEdit();
  }

  private readonly add = async (): Promise<void> => {
    // Only an explicit `false` leads to the question about devices. Any other value, such as one
    // that isn't known yet, opens the name dialog.
    if (FB().isAddMaster !== false) this.askName();
    else if (await this.asks({ text: "您还没有添加可分组设备，请先添加相关设备", yes: "前往添加" }))
      this.openScreen("FeebiDevicesAddPage");
  };

  /** The name of a new room, or the other name of one. */
  private askName(room?: FeebiServerRoom): void {
    // The callback keeps hold of `room`, which is how `take` later tells a renaming from an
    // addition.
    const onSure = (name: string) => this.take(name, room);
    this.nameDialog.current?.showByObj({ currValue: room?.name, onSure });
  }

  private async take(name: string, room?: FeebiServerRoom): Promise<void> {
    // A room's own name would count as taken, so a name left as it was skips the check. Renaming
    // 书房 to 客厅 while there is a 客厅 ends in the toast, and the dialog opens again with 书房, not with
    // the refused name.
    if (name !== room?.name && this.roomVm.isTaken(name)) {
      this.showToast("房间名称不能重复");
      this.askName(room);
    } else if (room) {
      await this.submit(this.roomVm.modifyRoomName(room, name), { text: "修改失败", ...this.afterwards });
    } else await this.submit(this.roomVm.addRoom(name), { text: "添加失败", ...this.afterwards });
  }

  private readonly delete = (room: FeebiServerRoom): Promise<unknown> =>
    this.submit(this.roomVm.deleteRoom(room), { text: "删除房间失败", ...this.afterwards });

  private readonly reload = (): void => {
    // This comes before the branch, so that the change is marked even if the screen has been left
    // in the meantime.
    markChanged(GatewayChange.rooms);
    // The opener loaded its rooms when this screen was left: too early for an answer that came later.
    if (this.life.closed) this.params.refreshRoomList?.();
    else this.lookAgain();
  };

  private readonly lookAgain = (): Promise<void> => this.waitFor(this.roomVm.list.load(), false);

  /**
   * Fields are set in the order in which they stand, so this one has to follow `reload` and
   * `lookAgain`; above them it would store undefined. `delete` may stand higher up, since it reads
   * `afterwards` only when it is called.
   */
  private readonly afterwards = { reload: this.reload, lookAgain: this.lookAgain };

  override renderView(): ReactNode {
    const { list, rooms, isEdit } = this.roomVm;
    // Waiting is shown only until there is a first outcome. After a failure without data, `rooms`
    // is empty, and the page shows the tile that adds a room with the error view below it.
    if (!list.data && !list.hasFailed) return <WaitingView />;
    return (
      <>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.grid}>
            {rooms.map(room => this.renderRoom(room))}
            {!isEdit && (
              <Touch onPress={this.add}>
                <EditableButtonCell isAdd buttonName={ADD_ROOM} />
              </Touch>
            )}
          </View>
          {list.hasFailed && <NetworkErrorView _clickToRefresh={list.load} />}
        </ScrollView>
        <TextInputDialog
          ref={this.nameDialog}
          title="房间名称"
          placeholder="请输入(最多6个字)"
          maxLength={6}
          maxLengthAlert={6}
          alertText="房间名称最多6个字"
        />
      </>
    );
  }

  private renderRoom(room: FeebiServerRoom): ReactNode {
    const { id, name } = room;
    // In edit mode the tile isn't wrapped in a Touch, so a tap beside the badge doesn't open the
    // name dialog.
    if (this.roomVm.isEdit)
      return <EditableButtonCell key={id} isEdit buttonName={name} deletePostion={() => this.delete(room)} />;
    return (
      <Touch key={id} onPress={() => this.askName(room)}>
        <EditableButtonCell buttonName={name} />
      </Touch>
    );
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  grid: { flexDirection: "row", flexWrap: "wrap", columnGap: 15, rowGap: 7, padding: 15 },
});
