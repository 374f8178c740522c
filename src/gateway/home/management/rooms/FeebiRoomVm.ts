import { makeAutoObservable, runInAction } from "mobx";
import { Loaded } from "../../../../common/Loaded";
import type { Answer, Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { shared } from "../../../../common/shared";
import { GatewayChange, markChanged } from "../../../../newsmarthomealot/gatewayChanges";
import type { FeebiServerRoom } from "../../base/records";
import { FeebiRoomModel } from "./FeebiRoomModel";

/** The tile that adds a room, in the words that it shows. */
export const ADD_ROOM = "添加房间 +";

/** The rooms of the house. The home loads its own list anew after each change. */
export class FeebiRoomVm {
  isEdit = false;
  /** There have been rooms since the screen was opened. */
  canEdit = false;
  readonly list: Loaded<FeebiServerRoom[]>;
  private readonly roomModel = new FeebiRoomModel();

  constructor(refused: (answer: Refused) => void) {
    this.list = new Loaded(() => this.ask(), refused);
    makeAutoObservable<this, "roomModel">(this, { list: false, roomModel: false });
  }

  get rooms(): FeebiServerRoom[] {
    return this.list.data ?? [];
  }

  async getAllRoomList(): Promise<void> {
    await this.list.load();
    runInAction(() => {
      this.canEdit ||= this.rooms.length > 0;
    });
  }

  private async ask(): Promise<Answer<FeebiServerRoom[]>> {
    const answer = await this.roomModel.getAllRoomList();
    return answer.ok ? { ...answer, data: listFrom(answer.data).map(shared) } : answer;
  }

  toggleEdit(): void {
    this.isEdit = !this.isEdit && this.rooms.length > 0;
  }

  isTaken(name: string): boolean {
    return name === ADD_ROOM || this.rooms.some(room => room.name === name);
  }

  addRoom(name: string): Promise<Answer<unknown>> {
    return changing(this.roomModel.addRoomName(name));
  }

  modifyRoomName(room: FeebiServerRoom, name: string): Promise<Answer<unknown>> {
    return changing(this.roomModel.modifyRoomName({ id: room.id, name }), () => {
      room.name = name;
    });
  }

  deleteRoom(room: FeebiServerRoom): Promise<Answer<unknown>> {
    return changing(this.roomModel.deleteRoom(room.id), () => {
      this.list.data = this.rooms.filter(other => other !== room);
    });
  }
}

async function changing(request: Promise<Answer<unknown>>, show?: () => void): Promise<Answer<unknown>> {
  const answer = await request;
  if (!answer.ok) return answer;
  markChanged(GatewayChange.rooms);
  if (show) runInAction(show);
  return answer;
}
