/*
 * Turns each operation on the rooms into one request and returns its answer as it is. No list is
 * kept here, so callers must check the answer and load again themselves.
 */
import type { Answer } from "../../../../common/Requests";
import type { FeebiServerRoom } from "../../base/records";
import { feibitRequest } from "../../base/requests/feibitRequest";

/** The rooms of a house, which only the estate's server knows. */
export class FeebiRoomModel {
  getAllRoomList(): Promise<Answer<FeebiServerRoom[]>> {
    return feibitRequest("rooms");
  }

  addRoomName(name: string): Promise<Answer<unknown>> {
    return feibitRequest("room/add", { name });
  }

  /**
   * The id goes out as text here, whereas `deleteRoom` sends it as it came.
   */
  modifyRoomName({ id, name }: Pick<FeebiServerRoom, "id" | "name">): Promise<Answer<unknown>> {
    return feibitRequest("room/update", { id: String(id), name });
  }

  deleteRoom(id: FeebiServerRoom["id"]): Promise<Answer<unknown>> {
    return feibitRequest("room/del", { id });
  }
}
