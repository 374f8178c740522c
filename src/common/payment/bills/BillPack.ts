import { listFrom } from "../../replies";
import { shared } from "../../shared";
import { whole } from "../../whole";
import { sumOf, type Yuan } from "../money";

/** A month of a house's bills. */
export interface BillPack {
  year?: number | string;
  month?: number | string;
  /** The month's name in the second edition of life payment, which has no `year` and `month`. */
  monthBegin?: string;
  packTotalMoney: Yuan;
  /** 0: everything is paid. */
  isPayTheFees?: number;
  dueList: DueItem[];
  /** Chosen for payment. It goes along to the next screen. */
  isSelected?: boolean;
}

/** One fee of a month. It goes back to the server with every field that came, named here or not. */
export interface DueItem {
  dueName: string;
  /** Still owed. */
  dueTotalAmount: Yuan;
  /** Already received. */
  recAmount?: Yuan;
  dueId?: number | string;
  /** Set only where single fees can be chosen. */
  isSelected?: boolean;
  [field: string]: unknown;
}

/** Fees as their server wants them back. */
export const dueItems = (sent: DueItem[] | null | undefined): DueItem[] => whole(listFrom(sent));

/**
 * A pack as a server sent it, made observable: whoever chooses a month or a fee changes that record, and its row alone
 * is drawn again.
 */
const billPack = (sent: BillPack): BillPack =>
  shared({ ...sent, dueList: dueItems(sent.dueList).map(shared) });

export const billPacks = (data: BillPack[] | null | undefined): BillPack[] => listFrom(data).map(billPack);

/** The same month among other bills: those from before know what of it the resident has left out. */
export const sameMonth = (packs: readonly BillPack[], { year, month, monthBegin }: BillPack) =>
  packs.find(one => one.year === year && one.month === month && one.monthBegin === monthBegin);

/** Months by year. Their keys are the server's, or their places in its list. */
export type YearlyBills = Record<string, Record<string, BillPack>>;

/** The same for a reply that tells months by year. */
export const yearlyBills = (data: Record<string, BillPack[] | Record<string, BillPack>> | null | undefined) =>
  Object.fromEntries(
    Object.entries(data ?? {}).map(([year, packs]) => {
      const months = Object.entries(packs ?? {}).filter(([, pack]) => pack);
      return [year, Object.fromEntries(months.map(([key, pack]) => [key, billPack({ year, ...pack })]))];
    }),
  ) as YearlyBills;

export const packsTotal = (packs: readonly BillPack[]): Yuan =>
  sumOf(packs.map(({ packTotalMoney }) => packTotalMoney));
