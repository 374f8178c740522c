import { runInAction } from "mobx";
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import type { Answer, Refused } from "../../../../common/Requests";
import { mayHaveGateway } from "../../../base/houseKnown";
import type { FeebiServerRoom } from "../../../base/records";
import { feibitRequest } from "../../../base/requests/feibitRequest";
import { serverRooms } from "../../../base/requests/houseLists";

/** The tile that adds a room, in the words that it shows. */
export const ADD_ROOM = "添加房间 +";

/** The rooms of the house: none without a gateway, since there is nothing to put into them. */
export class FeebiRoomVm {
  isEdit = false;
  /** There have been rooms since the screen was opened. */
  canEdit = false;
  readonly list: Loaded<FeebiServerRoom[]>;

  constructor(refused: (answer: Refused) => void) {
    this.list = new Loaded(async () => {
      if (!(await mayHaveGateway())) return { ok: true, data: [], reply: {} };
      const answer = await serverRooms();
      if (answer.ok && answer.data.length > 0) runInAction(() => (this.canEdit = true));
      return answer;
    }, refused);
    makeStore(this, { plain: ["list"] });
  }

  get rooms(): FeebiServerRoom[] {
    return this.list.data ?? [];
  }

  toggleEdit(): void {
    this.isEdit = !this.isEdit && this.rooms.length > 0;
  }

  isTaken(name: string): boolean {
    return name === ADD_ROOM || this.rooms.some(room => room.name === name);
  }

  addRoom(name: string): Promise<Answer<unknown>> {
    return feibitRequest("room/add", { name });
  }

  modifyRoomName(room: FeebiServerRoom, name: string): Promise<Answer<unknown>> {
    return feibitRequest("room/update", { id: String(room.id), name });
  }

  deleteRoom(room: FeebiServerRoom): Promise<Answer<unknown>> {
    return feibitRequest("room/del", { id: room.id });
  }
}
