/*
 * Lists the user's family groups and lets them add, rename, delete or leave one. `groups` holds
 * the loaded list, and each change goes to the server through `submit`. The `reload` given with it
 * emits `updateMain`, which this page listens to as well, so the home and the list are refreshed
 * by the same event. Making a group, or losing the last one, leads back to the home.
 */
import { createRef, type ReactNode } from "react";
import { FlatList } from "react-native";
import { Creation } from "../../../common/Creation";
import { Loaded } from "../../../common/Loaded";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { NO_REPLY } from "../../../common/Requests";
import { listed, listFrom } from "../../../common/replies";
import { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { events, HomeChange } from "../../../host/events";
import { aiotUserId } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { FamilyGroupStore, noteLeft, queryGroups } from "../../base/family/FamilyGroupStore";
import { forgetRedDots } from "../../base/family/redDots";
import { FirstUseGuide } from "../../components/FirstUseGuide";
import { FamilyGroupGuideView } from "./FamilyGroupGuideView";
import { FamilyGroupRow } from "./FamilyGroupRow";

const NAME_LENGTH = 10;

/**
 * The user id is read at each call, not once when the page opens. The list and `creation` share
 * this query and so work on the same records.
 */
const askGroups = () => listed(queryGroups(aiotUserId()));

/**
 * Identity 0 marks the leader. `Number` accepts it as a string too, and a missing identity gives
 * NaN, which is no leader.
 */
const leads = ({ identity }: FamilyGroupRecord): boolean => Number(identity) === 0;

/** The home and this screen load the groups anew. */
const tellHome = (): void => events.emit("updateMain", HomeChange.families);

/** The family groups that the user leads or has joined: made, named, deleted, left. */
export class AIoTFamilyGroupManagePage extends AIoTBasePage {
  override titleLabel = { title: "家庭组管理" };
  override rightButton1 = { title: "添加家庭组" };
  override bottomLine = { hidden: true };
  private readonly store = new FamilyGroupStore();
  private readonly groups = new Loaded(askGroups);
  private readonly guide = new FirstUseGuide("hasShowFamilyManageGuidView");
  /**
   * Lives as long as the page, so that a later try can still find a group whose answer was lost.
   * The id tells the records apart.
   */
  private readonly creation = new Creation<FamilyGroupRecord>(askGroups, ({ groupId }) => groupId);
  private readonly nameDialog = createRef<AIoTTextInputDialog>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.listen("updateMain", this.lookAgain);
    whenSeenAgain(this.life, this.props.navigation, this.lookAgain);
  }

  private readonly lookAgain = async (): Promise<void> => {
    // The list has to be there first, because `isEmpty` reads it. A list that hasn't arrived
    // counts as empty, so the guide doesn't open over a failed load either.
    await this.life.until(this.groups.lookAgain());
    // Over another screen it would explain nothing.
    if (!this.isEmpty && this.props.navigation.isFocused()) this.guide.offer();
  };

  /** "添加家庭组" */
  override _rightBtnPress1(): void {
    this.nameDialog.current?.showByObj({ title: "请输入新家庭组的名称", onSure: this.create });
  }

  private readonly create = async (name: string): Promise<void> => {
    // Takes the request, the test by which the new group is recognised, and the groups known so
    // far. When an answer was lost, another try with the same name can end in finding that group
    // instead of making a second one.
    const request = this.creation.make(
      () => this.store.creatGroup(name, aiotUserId()),
      ({ groupName }) => groupName === name,
      this.groups.data,
    );
    // Gives the new name to the home, which shows a hint on how to get to the group.
    const done = () => events.emit("showGuideView", name);
    const how = { text: "创建家庭失败", lost: NO_REPLY, done, reload: tellHome };
    // Goes back through the settings to the home, not just one screen. After a failure the page
    // stays open.
    if (await this.submit(request, how)) this.closeScreen(Infinity);
  };

  private readonly askForName = ({ groupId }: FamilyGroupRecord): void =>
    this.nameDialog.current?.showByObj({
      title: "编辑家庭组名称",
      // The id is fixed when the dialog opens, so a list that reloads meanwhile can't turn the new
      // name to another group.
      onSure: name => this.rename(groupId, name),
    });

  private async rename(groupId: string, name: string): Promise<void> {
    const request = this.store.updateFamilyGroupName(name, aiotUserId(), groupId);
    const { lookAgain } = this;
    // The row isn't changed here; the new name appears once the groups have been loaded again.
    await this.submit(request, { text: "修改失败", lost: NO_REPLY, reload: tellHome, lookAgain });
  }

  /** Deletes the group, or leaves it. One group of their own stays with every leader. */
  private readonly remove = async (group: FamilyGroupRecord): Promise<void> => {
    // Only led groups count. Someone who leads two and has joined one may delete one of the two;
    // the next attempt finds a single led group and stops before the question. Leaving a joined
    // group isn't limited, even if it is the last.
    if (leads(group) && listFrom(this.groups.data).filter(leads).length <= 1) {
      this.showToast("暂不支持删除所有组长身份的家庭组");
      return;
    }
    const text = leads(group) ? "确定删除该家庭组吗？" : "确定退出该家庭组吗？";
    if (!(await this.asks({ title: "确定删除", text }))) return;
    // One call serves both cases, which is why it gets the whole record and not just the id; for a
    // joined group it sends `quitGroup`.
    const request = this.store.deleteGroup(group, aiotUserId());
    const done = () => this.forget(group.groupId);
    const how = { done, reload: tellHome, lookAgain: this.lookAgain };
    // Has to come after the answer: `done` has taken the group out of the list by then, so
    // `isEmpty` tells whether it was the last.
    if ((await this.submit(request, how)) && this.isEmpty) this.closeScreen(Infinity);
  };

  /**
   * Takes the row away at once without waiting for the reload, and clears what the phone keeps for
   * this group alone. A list that was never loaded stays undefined and doesn't turn into an empty
   * one.
   */
  private forget(groupId: string): void {
    this.groups.take(this.groups.data?.filter(group => group.groupId !== groupId));
    forgetRedDots(groupId);
    noteLeft(groupId);
  }

  private readonly open = (groupInfo: FamilyGroupRecord): void =>
    this.openScreen("AIoTFamilyMemberManagePage", { groupInfo });

  /**
   * Also true while no list has arrived. The guide, the closing after a removal and the length
   * limit of the dialog all depend on it.
   */
  private get isEmpty(): boolean {
    return !this.groups.data?.length;
  }

  /**
   * The dialog and the guide stand outside `LoadedView`, so the dialog is also there when the list
   * is empty and the first group is to be made.
   */
  override renderView(): ReactNode {
    return (
      <>
        <LoadedView of={this.groups} empty={this.renderEmpty()}>
          {groups => (
            <FlatList
              data={groups}
              keyExtractor={({ groupId }) => String(groupId)}
              renderItem={({ item }) => (
                <FamilyGroupRow
                  group={item}
                  leads={leads(item)}
                  onOpen={this.open}
                  onRename={this.askForName}
                  onRemove={this.remove}
                />
              )}
            />
          )}
        </LoadedView>
        <AIoTTextInputDialog
          ref={this.nameDialog}
          placeholder="请输入名称"
          // A longer name can be typed and shortened, except for the first group.
          maxLength={this.isEmpty ? NAME_LENGTH : 2 * NAME_LENGTH}
          maxLengthAlert={NAME_LENGTH}
          alertText="家庭组名称不能超过10个字"
        />
        <FamilyGroupGuideView visible={this.guide.isShown} onClose={this.guide.close} />
      </>
    );
  }

  /**
   * Meant for a list that arrived empty; a failed load offers another try instead.
   */
  private renderEmpty(): ReactNode {
    return (
      <CommonNoDataView
        startText="您当前暂无家庭组，快去"
        middleText="创建"
        middleTextClick={this._rightBtnPress1}
        endText="吧"
      />
    );
  }
}
