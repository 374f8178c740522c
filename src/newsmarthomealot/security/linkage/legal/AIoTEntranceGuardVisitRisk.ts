/*
 * Shows the risks of the entrance linkage, with the entrance's wording filled into the shared
 * text.
 */
import { DocumentPage } from "../../documents/DocumentPage";
import { entranceGuard, risksOf } from "./linkageTerms";

export class AIoTEntranceGuardVisitRisk extends DocumentPage {
  override titleLabel = { title: "小区门禁联动服务风险及免责声明" };
  protected override readonly blocks = risksOf(entranceGuard);
}
