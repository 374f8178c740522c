import { runInAction } from "mobx";
import type { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { events, HomeChange } from "../../../host/events";
import { FB } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { type BindingRoom, type HouseBindingStore, houseBinding, isBound } from "./HouseBindingStore";

interface Surroundings {
  screen: Pick<AIoTBasePage, "asks" | "submit" | "waitFor" | "showToast">;
  roomVM: HouseBindingStore;
  /** The group that houses are bound to. Its record is kept up to date. */
  groupInfo: FamilyGroupRecord;
  /** The group has got a house, or has none any more. Runs also when the screen has been left. */
  onChange?(bound: boolean): void;
}

/** Binds a house to a family group and ends such a binding, in the same way on every screen that offers it. */
export class HouseBinder {
  /** Whether the states of the houses have arrived. */
  private states = Promise.resolve(false);

  constructor(private readonly surroundings: Surroundings) {}

  /** Asks which houses are bound. */
  learnStates(): Promise<boolean> {
    this.states = this.surroundings.roomVM.getBindingRoomResult().then(known => {
      if (known) this.findOwnHouse();
      return known;
    });
    return this.states;
  }

  /** Whether the houses can be offered: one that looks free could belong to another group, so their states come first. */
  async knowsStates(): Promise<boolean> {
    const { screen } = this.surroundings;
    const known = (await screen.waitFor(this.states)) || (await screen.waitFor(this.learnStates()));
    if (!known) screen.showToast("加载失败，请重试");
    return known;
  }

  /** The button of a house's row. */
  async press(place: number): Promise<void> {
    const { screen, roomVM } = this.surroundings;
    const room = roomVM.roomList[place];
    if (!isBound(room)) {
      await this.bind(room);
      return;
    }
    const { village, buildingName, groupName, groupId } = room;
    const text = `确定将【${village}${buildingName}】与家庭组【${groupName}】解绑吗?`;
    if (await screen.asks({ title: "", text })) await this.release(groupId, room);
  }

  /** Ends the binding of a group, whose house may have no row here. */
  release(groupId: string, room?: BindingRoom): Promise<void> {
    const { roomVM, groupInfo, onChange } = this.surroundings;
    const released = () => {
      if (room) room.isBinding = "1";
      // Another group's house was in the way; this one keeps its own.
      if (groupId !== groupInfo.groupId) return;
      this.loseHouse();
      onChange?.(false);
    };
    return this.send(roomVM.cancelBindingFamilyGroup(groupId), released, "解绑失败，请重试");
  }

  /** The group has got or lost a house, and its record doesn't know: the answer to the change was lost. */
  private findOwnHouse(): void {
    const { roomVM, groupInfo } = this.surroundings;
    const own = roomVM.roomList.find(room => isBound(room) && room.groupId === groupInfo.groupId);
    // Nothing is told here of a house that isn't among the user's.
    if (own ? roomVM.roomState : roomVM.currentIndex === null) return;
    runInAction(() => (own ? this.takeHouse(own) : this.loseHouse()));
    events.emit("updateMain", HomeChange.families);
  }

  private loseHouse(): void {
    const { roomVM, groupInfo } = this.surroundings;
    roomVM.currentAddressNum = null;
    groupInfo.addressNum = undefined;
  }

  private takeHouse({ addressNum, communityId }: BindingRoom): void {
    const { roomVM, groupInfo } = this.surroundings;
    roomVM.currentAddressNum = addressNum;
    // The home's own record follows when the homes are loaded again, but its linkages need the community at once.
    const { currentHomeGroup: home } = FB();
    for (const group of [groupInfo, home])
      if (group?.groupId === groupInfo.groupId) Object.assign(group, { addressNum, communityId });
  }

  private bind(room: BindingRoom): Promise<void> {
    const { roomVM, groupInfo, onChange } = this.surroundings;
    const { groupId, groupName } = groupInfo;
    const bound = () => {
      this.takeHouse(room);
      // A later press has to name the group that the house now belongs to.
      Object.assign(room, { isBinding: "0", groupId, groupName });
      onChange?.(true);
    };
    return this.send(roomVM.bindingFamilyGroup(houseBinding(room, groupId)), bound, "绑定失败，请重试");
  }

  private async send(request: Promise<Answer<unknown>>, succeeded: () => void, text: string): Promise<void> {
    const done = () => {
      this.surroundings.roomVM.states.outdate();
      runInAction(succeeded);
    };
    const reload = () => events.emit("updateMain", HomeChange.families);
    // A change whose answer was lost may have been made all the same.
    const lookAgain = () => this.learnStates();
    await this.surroundings.screen.submit(request, { text, done, reload, lookAgain });
  }
}
