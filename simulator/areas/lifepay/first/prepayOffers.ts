import { Refusal } from "../../../estate/service";
import { type Fee, owedOf } from "../../property/propertyPayment/fees";

/** An offer for fees that are paid some months ahead. */
interface PrepayOffer {
  id: number;
  name: string;
  /** 1: so many months are free. 2: tenths of the price are left to pay. */
  preType: 1 | 2;
  preTypeValue: number;
  preMonth: number;
  beginTimeDesc: string;
  endTimeDesc: string;
}

const year = new Date().getFullYear();
const term = { beginTimeDesc: `${year}-01-01`, endTimeDesc: `${year + 1}-12-31` };

export const prepayOffers: PrepayOffer[] = [
  { id: 31, name: "预存一年物业管理费，减免1个月", preType: 1, preTypeValue: 1, preMonth: 12, ...term },
  { id: 32, name: "预存半年物业管理费，享9.8折", preType: 2, preTypeValue: 9.8, preMonth: 6, ...term },
  { id: 33, name: "预存两年物业管理费，享9折", preType: 2, preTypeValue: 9, preMonth: 24, ...term },
];

const OFFERED = "物业管理费";

/** Fen off the price of a fee's months ahead. */
const discounted = (fees: Fee[], { preType, preTypeValue }: PrepayOffer): number =>
  preType === 1
    ? fees[0].owed * preTypeValue
    : Math.floor((owedOf(fees) * (100 - Math.round(preTypeValue * 10))) / 100);

/** What comes off the price of one fee, in fen. */
export interface Reduction {
  id: number;
  name: string;
  off: number;
}

/** What the resident may choose one of, for the months of a fee. */
export const choicesFor = (fees: Fee[]): Reduction[] =>
  prepayOffers
    .filter(({ preMonth }) => fees[0].dueName === OFFERED && fees.length >= preMonth)
    .map(offer => ({ id: offer.id, name: offer.name, off: discounted(fees, offer) }));

/** What comes off anyway. */
export const fixedFor = ([fee]: Fee[]): Reduction | undefined =>
  fee.cycle === "M" || fee.cycle === "Q" ? { id: 40, name: "线上预存立减", off: 500 } : undefined;

/** All that comes off a fee, with the resident's choice or none ("0"). */
export function reductionOf(fees: Fee[], choice = "0"): number {
  const chosen = choicesFor(fees).find(({ id }) => String(id) === choice);
  if (!chosen && choice !== "0") throw new Refusal("500", "优惠已失效，请重新选择");
  return (fixedFor(fees)?.off ?? 0) + (chosen?.off ?? 0);
}
