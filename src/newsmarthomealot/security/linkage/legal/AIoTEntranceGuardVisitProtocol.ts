/*
 * Shows the agreement on the entrance linkage, with the entrance's wording filled into the shared
 * text.
 */
import { DocumentPage } from "../../documents/DocumentPage";
import { agreementOn, entranceGuard } from "./linkageTerms";

export class AIoTEntranceGuardVisitProtocol extends DocumentPage {
  override titleLabel = { title: "小区物业门禁访问协议" };
  protected override readonly blocks = agreementOn(entranceGuard);
}
