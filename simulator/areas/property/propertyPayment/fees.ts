import type { BillPack, DueItem } from "../../../../src/common/payment/bills/BillPack";
import { yuan } from "../../../estate/replies/money";
import { Refusal } from "../../../estate/service";
import { houseOf } from "../../../host/houses";
import type { Ledger } from "./ledger";

/** How often a fee falls due: with the heating season, by half year, month, quarter or year. */
export type Cycle = "HQ" | "HY" | "M" | "Q" | "Y";

/** A fee of one month. All sums are whole fen. */
export interface Fee {
  dueId: number;
  dueName: string;
  roomCode: string;
  year: number;
  month: number;
  /** What is to be paid, after the office's own `discount`. */
  owed: number;
  received: number;
  discount: number;
  /** Set when the fee can be paid in advance. */
  cycle?: Cycle;
}

type Month = Pick<Fee, "year" | "month">;

/** Months as whole numbers, which can be counted on. */
export const monthNumber = ({ year, month }: Month): number => year * 12 + month - 1;

export const monthAt = (number: number): Month => ({
  year: Math.floor(number / 12),
  month: (number % 12) + 1,
});

export const thisMonth = (): number => {
  const now = new Date();
  return monthNumber({ year: now.getFullYear(), month: now.getMonth() + 1 });
};

export const owedOf = (fees: Fee[]): number => fees.reduce((sum, { owed }) => sum + owed, 0);

export const isOwed = ({ owed }: Fee): boolean => owed > 0;

interface House {
  roomCode: string;
  xqId?: unknown;
  unitId?: unknown;
}

/** The room that a request is about. A community that comes along, under one name or another, has to be the house's. */
export function roomOf({ roomCode, xqId, unitId = xqId }: House): string {
  const house = houseOf(roomCode);
  if (!house || (unitId !== undefined && house.uid !== String(unitId)))
    throw new Refusal("404", "该小区没有此房屋");
  return roomCode;
}

/** The newest month first. */
function byMonth(fees: Fee[]): Fee[][] {
  const months = new Map<number, Fee[]>();
  for (const fee of fees) {
    const number = monthNumber(fee);
    months.set(number, [...(months.get(number) ?? []), fee]);
  }
  return [...months].sort(([a], [b]) => b - a).map(([, month]) => month);
}

/** A house's bills by month: those up to now, and what has been paid in advance. */
export const monthsOf = ({ fees }: Ledger, roomCode: string): Fee[][] =>
  byMonth(
    fees.filter(fee => fee.roomCode === roomCode && (fee.received > 0 || monthNumber(fee) <= thisMonth())),
  );

/** What a house owes by now, month by month. */
export const unpaidMonths = (ledger: Ledger, roomCode: string): Fee[][] =>
  monthsOf(ledger, roomCode)
    .map(month => month.filter(isOwed))
    .filter(month => month.length > 0);

const payableAhead = ({ fees }: Ledger, roomCode: string): Fee[] =>
  fees.filter(fee => fee.roomCode === roomCode && isOwed(fee) && monthNumber(fee) > thisMonth());

/** What a house can pay in advance for some months, the first and the last included. */
export const monthsAhead = (ledger: Ledger, roomCode: string, first: number, last: number): Fee[][] =>
  byMonth(
    payableAhead(ledger, roomCode).filter(fee => monthNumber(fee) >= first && monthNumber(fee) <= last),
  ).reverse();

/** The first month for which something can still be paid in advance. */
export const firstAhead = (ledger: Ledger, roomCode: string): Month | undefined =>
  payableAhead(ledger, roomCode).sort((a, b) => monthNumber(a) - monthNumber(b))[0];

/** The next months of each fee that a house can pay in advance, fee by fee; only those of one cycle, if it is named. */
export function feesAhead(ledger: Ledger, roomCode: string, months: number, cycle?: Cycle): Fee[][] {
  const byName = new Map<string, Fee[]>();
  for (const fee of payableAhead(ledger, roomCode).filter(one => !cycle || one.cycle === cycle))
    byName.set(fee.dueName, [...(byName.get(fee.dueName) ?? []), fee]);
  return [...byName.values()].map(fees => fees.slice(0, months));
}

export const dueItemOf = ({ dueId, dueName, owed, received }: Fee): DueItem => ({
  dueId,
  dueName,
  dueTotalAmount: owed / 100,
  recAmount: received / 100,
});

/** A month as the services send it: some sums are texts, some numbers. Its total is what is to pay, or all of it. */
export const packOf = (fees: Fee[], total: "owed" | "whole" = "owed"): BillPack => ({
  year: fees[0].year,
  month: fees[0].month,
  packTotalMoney: yuan(
    fees.reduce((sum, { owed, received }) => sum + owed + (total === "whole" ? received : 0), 0),
  ),
  isPayTheFees: fees.some(isOwed) ? 1 : 0,
  dueList: fees.map(dueItemOf),
});

/** The fees behind a request's due items. */
export function feesIn({ fees }: Ledger, dueList: { dueId?: unknown }[] = []): Fee[] {
  const ids = new Set(dueList.map(({ dueId }) => String(dueId)));
  const found = fees.filter(({ dueId }) => ids.has(String(dueId)));
  if (found.length !== ids.size) throw new Refusal("404", "账单不存在，请刷新后重试");
  return found;
}
