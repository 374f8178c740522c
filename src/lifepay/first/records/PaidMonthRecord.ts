import type { Yuan } from "../../../common/payment/money";
import { listFrom } from "../../../common/replies";

/** A payment as the list shows it. */
export interface PaymentRecord {
  /** Empty for what was paid at the office's counter: that has no order. */
  orderNo?: string;
  orderName: string;
  amount?: Yuan;
  timeStr?: string;
  /** 1: the property office hasn't got the money yet. */
  status?: number | string;
}

interface PaidHouse {
  roomName: string;
  roomCode?: string;
  list?: PaymentRecord[] | null;
}

/** What was paid in a month, by house. */
export interface PaidMonthRecord {
  month: string;
  amount?: Yuan;
  list?: PaidHouse[] | null;
}

export type RecordRow = Omit<PaidHouse, "list"> | PaymentRecord;

export interface MonthSection {
  month: string;
  amount?: Yuan;
  /** Each house, with its payments below it. */
  data: RecordRow[];
}

/** A month that comes twice keeps its first place and its later rows. */
export function monthSections(months?: PaidMonthRecord[] | null): MonthSection[] {
  const sections = new Map<string, MonthSection>();
  for (const { month, amount, list } of listFrom(months)) {
    const data = listFrom(list).flatMap<RecordRow>(({ list: payments, ...house }) => [
      house,
      ...listFrom(payments),
    ]);
    sections.set(month, { month, amount, data });
  }
  return [...sections.values()];
}
