/*
 * Shows the entries for the members and the house of a group, and decides at each press which way
 * leads on. The store's `roomState` steers this: with a house, a press opens the services; without
 * one, the states of the houses are learnt first and then the list is offered. HouseBinder makes
 * the changes, writes them into the store and the shared `groupInfo`, and tells `cards` of them.
 * Each change of `roomState` makes the page ask again whether a service runs.
 */
import { makeObservable, observable, reaction, runInAction } from "mobx";
import type { ReactNode } from "react";
import { View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { SwipeToDelete } from "../../../common/rows/SwipeToDelete";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { clearRedDot, hasRedDot, type RedDot } from "../../base/family/redDots";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";
import type { HomeInitStore } from "../../base/start/HomeInitStore";
import memberIcon from "../../images/ic_manage_member.png";
import securityIcon from "../../images/securityService.png";
import { FamilyEntry } from "./FamilyEntry";
import { HouseBinder } from "./HouseBinder";
import { BindingCards, HouseBindingListView } from "./HouseBindingListView";
import { HouseBindingStore } from "./HouseBindingStore";

interface ManageParams extends Params {
  groupInfo: FamilyGroupRecord;
  initVm: HomeInitStore;
}

/** What the leader of a family group looks after: its members, its house, and the estate's services for it. */
export class AIoTFamilyManagePage extends AIoTBasePage<ManageParams> {
  override titleLabel = { title: "家庭管理" };
  private readonly groupInfo = this.params.groupInfo;
  private readonly roomVM = new HouseBindingStore();
  private readonly securityVM = new SecurityServiceStore();
  private readonly cards = new BindingCards();
  /**
   * Has to stay below the store, the record and the cards, as fields are set from top to bottom
   * and the binder takes all three when it is made.
   */
  private readonly binder = new HouseBinder({
    screen: this,
    roomVM: this.roomVM,
    groupInfo: this.groupInfo,
    onChange: this.cards.tell,
  });
  redThree = false;
  redFour = false;

  constructor(props: AIoTFamilyManagePage["props"]) {
    super(props);
    makeObservable(this, { redThree: observable, redFour: observable });
    // Done before mounting, because componentDidMount already chooses by `roomState`.
    this.roomVM.takeHouses(this.params.initVm.currentAuthHouseList, this.groupInfo);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.findRedDots();
    // A reaction doesn't run for the value it starts with, so the first question is asked
    // separately below. It compares true with false: a direct change from one house to another
    // wouldn't set it off.
    this.life.whenClosed(reaction(() => this.roomVM.roomState, this.askRunning));
    // Without a house the states are asked for early, so that a later press can wait for the
    // question already under way.
    if (this.roomVM.roomState) this.askRunning();
    else this.binder.learnStates();
  }

  private readonly askRunning = (): Promise<void> => this.securityVM.getIsRunning(this.groupInfo.groupId);

  private async findRedDots(): Promise<void> {
    const { groupId } = this.groupInfo;
    const redThree = await this.life.until(hasRedDot(groupId, "redThree"));
    // With a house this is false without a lookup, so the services get no dot.
    const redFour = !this.roomVM.roomState && (await this.life.until(hasRedDot(groupId, "redFour")));
    runInAction(() => Object.assign(this, { redThree, redFour }));
  }

  /**
   * Clears the stored mark as well as the field, which takes the dot off the screen at once.
   * `redFive` is excluded because the page has no such field.
   */
  private forget(dot: Exclude<RedDot, "redFive">): void {
    clearRedDot(this.groupInfo.groupId, dot);
    runInAction(() => {
      this[dot] = false;
    });
  }

  private readonly openMembers = (): void => {
    this.forget("redThree");
    this.openScreen("AIoTFamilyMemberManagePage", { groupInfo: this.groupInfo });
  };

  private readonly openServices = (): void => {
    const { securityVM, groupInfo } = this;
    this.openScreen("AIoTSecurityServicesPage", { securityVM, groupInfo });
  };

  private readonly openSecurity = async (): Promise<void> => {
    this.forget("redFour");
    const { roomVM, binder, cards } = this;
    // The binder itself shows the message when the states can't be learnt, so the press simply
    // ends.
    if (!roomVM.roomState && !(await binder.knowsStates())) return;
    // Read afresh after the wait: the states may have shown that the group has a house after all,
    // and then there is nothing to offer.
    if (roomVM.roomState) this.openServices();
    else cards.offer();
  };

  private readonly releaseHouse = async (): Promise<void> => {
    const { roomVM, groupInfo } = this;
    // With no house to release, the button takes the way to binding one.
    if (!roomVM.roomState) {
      await this.openSecurity();
      return;
    }
    const agreed = await this.asks({
      title: "确定解除房屋绑定吗？",
      text: "解除房屋绑定后，您将无法使用该小区的安全服务",
      yes: "解除绑定",
      danger: true,
    });
    // A house that isn't among the user's own has no index. Place -1 then yields no room, and the
    // binding is ended by the group's id alone.
    if (agreed) await this.binder.release(groupInfo.groupId, roomVM.roomList[roomVM.currentIndex ?? -1]);
  };

  /**
   * The order counts: a missing house outweighs whatever the service store holds, and while that
   * is asking the hint stays empty instead of claiming that nothing runs.
   */
  private get status(): string {
    const { roomVM, securityVM } = this;
    if (!roomVM.roomState) return "需先绑定认证房屋";
    if (securityVM.state === "asking") return "";
    if (securityVM.state === "failed") return "加载失败，点击重试";
    return securityVM.runs ? "正在运行1项服务" : "暂无运行的安全服务前往查看";
  }

  override renderView(): ReactNode {
    const { roomVM, securityVM, cards, binder } = this;
    // Only then does the hint become a button of its own that asks again. Otherwise a tap on it
    // counts as one on the entry.
    const failed = roomVM.roomState && securityVM.state === "failed";
    return (
      <View style={{ flex: 1, backgroundColor: colours.ground }}>
        <FamilyEntry
          icon={memberIcon}
          title="成员管理"
          hint="邀请家人/朋友"
          red={this.redThree}
          onPress={this.openMembers}
        />
        <SwipeToDelete
          text="解除绑定"
          colour={colours.blue}
          style={{ marginTop: 10 }}
          onDelete={this.releaseHouse}
        >
          <FamilyEntry
            icon={securityIcon}
            title="小区安全服务"
            lines={[roomVM.roomName, roomVM.villageName]}
            hint={this.status}
            red={this.redFour}
            onHint={failed ? this.askRunning : undefined}
            onPress={this.openSecurity}
          />
        </SwipeToDelete>
        <HouseBindingListView
          cards={cards}
          roomSource={roomVM.roomListSource}
          onSelectIndex={place => binder.press(place)}
          onPress={this.openServices}
        />
      </View>
    );
  }
}
