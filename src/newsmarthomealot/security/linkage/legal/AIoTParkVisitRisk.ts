/*
 * Shows the risks of the parking linkage, built from the same text as the entrance's.
 */
import { DocumentPage } from "../../documents/DocumentPage";
import { carPark, risksOf } from "./linkageTerms";

export class AIoTParkVisitRisk extends DocumentPage {
  override titleLabel = { title: "小区车场联动服务风险及免责声明" };
  protected override readonly blocks = risksOf(carPark);
}
