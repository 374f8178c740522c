/*
 * Shows the agreement on the parking linkage, built from the same text as the entrance's.
 */
import { DocumentPage } from "../../documents/DocumentPage";
import { agreementOn, carPark } from "./linkageTerms";

export class AIoTParkVisitProtocol extends DocumentPage {
  override titleLabel = { title: "小区车场访问协议" };
  protected override readonly blocks = agreementOn(carPark);
}
