import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import { whileInHouse } from "../../../../smartHome/FB";
import type { FeebiServerRoom } from "../../../base/records";
import { serverRooms } from "../../../base/requests/houseLists";

const roomsOfHouse = () => new Loaded(() => whileInHouse(serverRooms()));

/** The rooms of the house. */
export class FeebiGroupVm {
  private rooms = roomsOfHouse();

  constructor() {
    makeStore(this, { ref: ["rooms"] });
  }

  get groupList(): FeebiServerRoom[] {
    return this.rooms.data ?? [];
  }

  /** They didn't arrive when they were last asked for. */
  get hasFailed(): boolean {
    return this.rooms.hasFailed;
  }

  getGroupList(): Promise<void> {
    return this.rooms.load();
  }

  /** An answer that is still on its way changes nothing any more. */
  clearAll(): void {
    this.rooms = roomsOfHouse();
  }
}
