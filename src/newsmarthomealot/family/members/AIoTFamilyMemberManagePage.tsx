/*
 * Shows a group's leader and members and carries out what the user may do there. The list lives in
 * one GroupMemberStore, whose `lookAgain` is handed to the member-status event, to
 * `whenSeenAgain`, to a removal and to the invitation pages. `isManeger` picks the branch: a
 * leader gets the edit button, the removal crosses and the add tile, while others can be offered
 * the button to leave. Removing and leaving both ask first and then send their request through
 * `submit`.
 */
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { Touch } from "../../../common/Touch";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { events, HomeChange } from "../../../host/events";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { noteLeft } from "../../base/family/FamilyGroupStore";
import memberAdd from "../../images/memberAdd.png";
import { FamilyMemberRow } from "./FamilyMemberRow";
import { type GroupMember, isAddMarker } from "./GroupMember";
import { GroupMemberStore } from "./GroupMemberStore";
import { memberTile } from "./memberTile";
import { PersonCard } from "./PersonCard";

interface MemberParams extends Params {
  groupInfo: FamilyGroupRecord;
}

/** The people of a family group. Its leader invites and removes them and decides on their rights; others can leave. */
export class AIoTFamilyMemberManagePage extends AIoTBasePage<MemberParams> {
  override titleLabel = { title: this.params.groupInfo.groupName };
  override bottomLine = { hidden: true };
  /**
   * Built once, from the group in the parameters at that time. The arrow function looks up `tell`
   * only when a load is refused.
   */
  private readonly store = new GroupMemberStore(this.params.groupInfo.groupId, refused => this.tell(refused));
  private readonly alert = createRef<CustomAlertView>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.listen("kNotify_refreshMemberStatus", this.store.people.lookAgain);
    whenSeenAgain(this.life, this.props.navigation, this.store.people.lookAgain);
  }

  /**
   * The label names what the next press does: "完成" while the crosses are shown, "编辑" otherwise.
   * Whoever isn't the leader gets an empty object and so no right button.
   */
  protected override bar() {
    const { isManeger, showDelete } = this.store;
    return isManeger ? { rightButton1: { title: showDelete ? "完成" : "编辑" } } : {};
  }

  /** "编辑" and "完成" */
  override _rightBtnPress1(): void {
    this.store.toggleDelete();
  }

  /**
   * Only opens the dialog; the request starts from its confirm button. The id is captured here, so
   * the dialog acts on the person it names even if the list is reloaded while it is open.
   */
  private readonly askToRemove = ({ userId, username }: GroupMember): void =>
    this.alert.current?.show({
      title: `确定将【${username}】移出家庭组吗？`,
      headContainerStyle: styles.head,
      headStyle: styles.atLeft,
      messText: "温馨提示:移出后将回收TA的所有控制权限",
      messStyle: styles.atLeft,
      buttons: [
        { txt: "取消", txtStyle: { color: colours.greyDeep } },
        { txt: "确定", txtStyle: { color: colours.green }, onPress: () => this.remove(userId) },
      ],
    });

  /**
   * By the time `submit` gets a good answer, the store has already taken the member out of its
   * list, so the tile needn't wait for a reload. If that was the last one, `members` goes from 2
   * entries to 1, just the add marker, and the store ends the edit mode as well.
   */
  private remove(userId: GroupMember["userId"]): void {
    const { lookAgain } = this.store.people;
    this.submit(this.store.deleteMember(this.params.groupInfo.groupId, userId), {
      done: lookAgain,
      lookAgain,
    });
  }

  /**
   * Each step depends on the one before: a declined question sends nothing, and a falsy result of
   * `submit` leaves the screen open without a toast. `done` and `reload` are only handed over
   * here, not called.
   */
  private readonly leave = async (): Promise<void> => {
    const { groupId, groupName } = this.params.groupInfo;
    const title = `确定退出 ${groupName} 吗?`;
    if (!(await this.asks({ title, text: "温馨提示: 退出后将无法控制此家庭的设备" }))) return;
    const done = () => noteLeft(groupId);
    const reload = () => events.emit("updateMain", HomeChange.families);
    if (!(await this.submit(this.store.quitFamilyGroup(groupId), { done, reload }))) return;
    this.closeScreen();
    this.showToast(`已退出用户组 （${groupName}）`);
  };

  /**
   * Passes on the leader as the list knows them at the moment of the tap.
   */
  private readonly openRights = (member: GroupMember): void => {
    const { groupInfo } = this.params;
    this.openScreen("AIoTFamilyMemberDetailPage", { groupInfo, member, manager: this.store.manager });
  };

  /**
   * Gives the list's `lookAgain` along as `inviteSuccess`, so that the detail page, two screens
   * further on, can have the members here loaded again.
   */
  private readonly invite = (): void => {
    const { groupInfo } = this.params;
    this.openScreen("AIoTAddMemberPage", { groupInfo, inviteSuccess: this.store.people.lookAgain });
  };

  override renderView(): ReactNode {
    // Either source can hide the button to leave. A record with `identity` 0 hides it before the
    // list has arrived, and `isManeger` hides it when the record says 1 but the list names the
    // user as leader. `Number` makes the text "0" count like the number.
    const { manager, isManeger, people } = this.store;
    // Until the list has told, the group's own record tells who leads it.
    const canLeave = !isManeger && Number(this.params.groupInfo.identity) !== 0;
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <PersonCard person={manager} leads />
          <View style={styles.header}>
            <View style={styles.bar} />
            <Text style={styles.title}>成员</Text>
          </View>
          <LoadedView of={people}>{() => <View style={styles.grid}>{this.renderMembers()}</View>}</LoadedView>
        </ScrollView>
        {canLeave && (
          <Touch style={styles.leave} onPress={this.leave}>
            <Text style={styles.leaveText}>退出用户组</Text>
          </Touch>
        )}
        <CustomAlertView ref={this.alert} />
      </View>
    );
  }

  /**
   * Turns the store's entries into tiles. The marker, which only a leader's list ends with,
   * becomes the add tile, so a leader with two members sees three tiles. `itemPress` is given only
   * to a leader outside the edit mode; while the crosses are shown, a tap on the tile itself does
   * nothing and can't open the rights by accident.
   */
  private renderMembers(): ReactNode {
    const { members, isManeger, showDelete } = this.store;
    return members.map(entry =>
      isAddMarker(entry) ? (
        <Touch key="add" accessibilityLabel="添加成员" style={memberTile.tile} onPress={this.invite}>
          <Image source={memberAdd} style={memberTile.picture} />
        </Touch>
      ) : (
        <FamilyMemberRow
          key={entry.userId}
          data={entry}
          showDelete={showDelete}
          itemPress={isManeger && !showDelete ? this.openRights : undefined}
          onDeletePress={this.askToRemove}
        />
      ),
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { flexGrow: 1 },
  header: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderTopWidth: 0.5,
    borderTopColor: colours.line,
  },
  bar: { width: 3, height: 14, marginRight: 8, borderRadius: 1.5, backgroundColor: colours.green },
  title: { fontSize: 16, color: colours.ink },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 10 },
  leave: {
    height: 44,
    margin: 15,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 22,
    backgroundColor: colours.lineFaint,
  },
  leaveText: { fontSize: 16, color: colours.greyDeep },
  head: { width: 240, paddingHorizontal: 0 },
  atLeft: { alignSelf: "stretch", textAlign: "left" },
});
