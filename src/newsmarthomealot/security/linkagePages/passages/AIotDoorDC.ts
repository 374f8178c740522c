/*
 * Asks for the linkages that run when the resident passes a gate, and gives the inherited stop
 * request the address that belongs to them; the request for their latest run comes unchanged from
 * the base class.
 */
import { type Answer, any200, post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../../smartHome/FB";
import { LinkageDC } from "./LinkageDC";
import { type GarageLinkage, residentAtGate } from "./passages";

const { SCENE_URL, GRUOP_URL } = ServiceUrlTable;

/** The requests for what runs when the resident passes the community's gates. */
export class AIotDoorDC extends LinkageDC {
  protected override readonly switchUrl = GRUOP_URL.cancelEntranceGuardLinkage;

  _requestDoorAutoInfo(): Promise<Answer<GarageLinkage[] | null>> {
    return post(SCENE_URL.getGateLinkage, { ...userInGroup(), ...residentAtGate() }, any200);
  }
}
