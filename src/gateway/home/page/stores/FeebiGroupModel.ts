/*
 * Asks for the rooms through feibitRequest and hands the answer on as it comes.
 */
import type { Answer } from "../../../../common/Requests";
import type { FeebiServerRoom } from "../../base/records";
import { feibitRequest } from "../../base/requests/feibitRequest";

export class FeebiGroupModel {
  getAllRoomList(): Promise<Answer<FeebiServerRoom[]>> {
    return feibitRequest("rooms");
  }
}
