import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import type { BasePage } from "../../../common/pages/BasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { askDoors, ifUnreached } from "./askDoors";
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
  readonly doors = new Loaded(
    () => this.requestUnitDoors(),
    answer => this.page.tell(answer, ifUnreached(answer)),
  );

  constructor(
    { unitId, unitName, unitDoors }: DoorCommunity,
    private readonly page: Pick<BasePage, "tell" | "params">,
    public expanded = false,
  ) {
    this.unitId = unitId;
    this.title = unitName;
    if (unitDoors) this.doors.data = idle(unitDoors);
    makeStore(this, { plain: ["unitId", "title", "doors", "page"] });
  }

  /** Doors that are there stay as they are: one of them may just be opening. */
  toggleStatus(): void {
    this.expanded = !this.expanded;
    if (!this.doors.data?.length) this.doors.load();
  }

  private async requestUnitDoors(): Promise<Answer<RemoteDoorRecord[]>> {
    const { xid } = this.page.params;
    const answer = await askDoors<RemoteDoorRecord[]>("avalibledoor/list", { xid, unitId: this.unitId });
    return answer.ok ? { ...answer, data: idle(answer.data) } : answer;
  }
}

const idle = (doors: RemoteDoorRecord[]): RemoteDoorRecord[] =>
  listFrom(doors).map(door => shared({ ...door, doorStatus: DoorStatus.idle }));
