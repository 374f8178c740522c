import type { Yuan } from "../../common/payment/money";

/** A fee that a room still owes. */
export interface AccountStatementItem {
  id: string | number;
  name: string;
  /** What is to be paid, the discount taken off. */
  amount: Yuan;
  amountDiscount: Yuan;
  time?: string | number;
  formula?: string;
  calcText?: string;
  timeStr?: string;
  dosage?: string | number;
  checked: boolean;
}

export interface AccountStatementMonth {
  items: readonly AccountStatementItem[];
  /** The server's own sum, which may differ from that of the items. */
  amount: Yuan;
  /** Every item is. */
  checked: boolean;
}

/** By the month's text. A plain record would bring months such as "202405" into an order of its own. */
export type ResultData = ReadonlyMap<string, AccountStatementMonth>;
