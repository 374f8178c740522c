import { parsed } from "../../../common/replies";

/** A stored-value card of an outside issuer, and whom it pays. */
export interface ConsumeCard {
  cardId: string;
  cardName: string;
  merchantId: string;
  merchantName: string;
}

/** What the host hands over, as JSON text. */
export interface ConsumeCardInfo {
  list?: ConsumeCard[];
}

export const firstCard = (json: string | undefined): ConsumeCard | undefined =>
  (parsed(json) as ConsumeCardInfo | null | undefined)?.list?.[0];
