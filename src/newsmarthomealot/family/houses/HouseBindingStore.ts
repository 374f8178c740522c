import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, post } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import type { HouseRecord } from "../../../host/HouseRecord";
import { VarnuUserType } from "../../../host/VarnuUserType";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import type { FamilyGroupRecord } from "../../../smartHome/records";

/** A house that the property office has certified for the user, and the family group that it is bound to. */
export interface BindingRoom {
  village: string;
  buildingName: string;
  /** The community's id followed by the room code: names the house to the servers. */
  addressNum: string;
  /** 0 or "0" while it is bound to some family group. */
  isBinding: string | number;
  type: number;
  groupName: string;
  mobile: string;
  communityId: string;
  /** Of the group that it is bound to. Before that the house's own. */
  groupId: string;
}

interface HouseBinding {
  userId: string;
  groupId: string;
  communityId: string;
  addressNum: string;
  addressNumType: 0 | 1;
  room: string;
  plot: string;
}

type BindingState = Pick<BindingRoom, "isBinding" | "groupId" | "groupName" | "mobile">;

const { GRUOP_URL } = ServiceUrlTable;

export const isBound = ({ isBinding }: Pick<BindingRoom, "isBinding">): boolean => String(isBinding) === "0";

/** The user's certified houses, and which of them is bound to the family group that a screen is about. */
export class HouseBindingStore {
  roomList: BindingRoom[] = [];
  /** The house of the screen's group. */
  currentAddressNum: string | null = null;
  /** To the questions which houses are bound. */
  readonly states = new NewestAnswer();

  constructor() {
    makeStore(this, { plain: ["states"], shallow: ["roomList"] });
  }

  get roomListSource(): BindingRoom[] {
    return this.roomList.slice();
  }

  /** The group has a house. */
  get roomState(): boolean {
    return Boolean(this.currentAddressNum);
  }

  /** Nothing, too, for a house that isn't among the user's certified ones. */
  get currentIndex(): number | null {
    const place = this.roomList.findIndex(({ addressNum }) => addressNum === this.currentAddressNum);
    return place < 0 ? null : place;
  }

  get roomName(): string | null {
    return this.currentRoom?.buildingName ?? null;
  }

  get villageName(): string | null {
    return this.currentRoom?.village ?? null;
  }

  /** Makes the rows of the user's houses. `group` is the one that the screen is about. */
  takeHouses(houses: HouseRecord[], { communityId, addressNum }: Partial<FamilyGroupRecord>): void {
    this.states.outdate();
    this.roomList = houses.map(house => shared(roomOf(house)));
    this.currentAddressNum = (communityId && addressNum) || null;
  }

  /** Learns which houses are bound. Answers whether that worked, and nothing has changed meanwhile. */
  async getBindingRoomResult(): Promise<boolean> {
    // Without a house there is nothing to ask for, and the servers refuse an empty question.
    if (this.roomList.length === 0) return true;
    const nums = this.roomList.map(({ communityId, addressNum }) => ({ communityId, addressNum }));
    const counts = this.states.ask();
    const answer = await post<(BindingState | null)[] | null>(GRUOP_URL.findIsAllBinding, {
      userId: aiotUserId(),
      nums,
    });
    if (!answer.ok || !counts(true)) return false;
    this.takeStates(answer.data ?? []);
    return true;
  }

  bindingFamilyGroup(body: HouseBinding): Promise<Answer<unknown>> {
    return post(GRUOP_URL.bindingFamilyGroup, body);
  }

  cancelBindingFamilyGroup(groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.cancelBindingFamilyGroup, { userId: aiotUserId(), groupId });
  }

  private get currentRoom(): BindingRoom | undefined {
    return this.currentIndex === null ? undefined : this.roomList[this.currentIndex];
  }

  /** The servers answer in the order of the rows, so no empty place may be left out. */
  private takeStates(states: (BindingState | null)[]): void {
    this.roomList.forEach((room, place) => {
      const state = states[place];
      if (!state) return;
      const { isBinding, groupId, groupName = "", mobile } = state;
      Object.assign(room, { isBinding }, isBound(state) && { groupId, groupName, mobile });
    });
  }
}

const roomOf = ({ unit_name, groupName, uid, rid, type, groupId }: HouseRecord): BindingRoom => ({
  village: unit_name ?? "",
  buildingName: groupName ?? "",
  addressNum: `${uid}${rid}`,
  isBinding: "1",
  type: Number(type),
  groupName: "",
  mobile: "",
  communityId: String(uid),
  groupId: String(groupId ?? rid),
});

export const houseBinding = (room: BindingRoom, groupId: string): HouseBinding => ({
  userId: aiotUserId(),
  groupId,
  communityId: room.communityId,
  addressNum: room.addressNum,
  addressNumType: room.type === VarnuUserType.OFFICIALER ? 1 : 0,
  room: room.buildingName,
  plot: room.village,
});
