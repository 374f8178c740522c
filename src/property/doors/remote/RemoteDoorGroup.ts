import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import type { Answer, Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { askDoors } from "./askDoors";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

/** A community as the server lists it. The resident's own comes with its doors. */
export interface DoorCommunity {
  unitId: string;
  unitName: string;
  unitDoors?: RemoteDoorRecord[];
}

/** A community and its doors, which are asked for when the resident first looks. */
export class RemoteDoorGroup {
  readonly unitId: string;
  readonly title: string;
  readonly doors: Loaded<RemoteDoorRecord[]>;

  /** `refused` tells the resident. */
  constructor(
    { unitId, unitName, unitDoors }: DoorCommunity,
    private readonly xid: string | undefined,
    refused: (answer: Refused) => void,
    public expanded = false,
  ) {
    this.unitId = unitId;
    this.title = unitName;
    this.doors = new Loaded(() => this.requestUnitDoors(), refused);
    if (unitDoors) this.doors.data = idle(unitDoors);
    makeStore(this, { plain: ["unitId", "title", "doors", "xid"] });
  }

  toggleStatus(): void {
    this.expanded = !this.expanded;
    if (!this.doors.data?.length) this.doors.lookAgain();
  }

  private async requestUnitDoors(): Promise<Answer<RemoteDoorRecord[]>> {
    const { xid, unitId } = this;
    const answer = await askDoors<RemoteDoorRecord[]>("avalibledoor/list", { xid, unitId });
    if (!answer.ok) return answer;
    // Doors that are there stay as they are: one of them may just be opening.
    const { data } = this.doors;
    return { ...answer, data: data?.length ? data : idle(answer.data) };
  }
}

const idle = (doors: RemoteDoorRecord[]): RemoteDoorRecord[] =>
  listFrom(doors).map(door => shared({ ...door, doorStatus: DoorStatus.idle }));
