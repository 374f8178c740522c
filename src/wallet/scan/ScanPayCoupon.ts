/** A discount for a scanned order, as the payment service offers it. */
export interface ScanPayCoupon {
  ticketId: string;
  ticketName?: string;
  /** 1 and 3: `ticketValue` fen less. 2: that many ten-thousandths are to pay. Others take nothing off. */
  ticketRuleTp: number | string;
  ticketValue: number | string;
  selected?: boolean;
}

/** What is charged of an amount, both in whole fen: never more than it, nor less than nothing. */
export function chargedWith(coupon: ScanPayCoupon | undefined, amount: number): number {
  const value = Number.parseInt(String(coupon?.ticketValue), 10);
  const charged = { 1: amount - value, 2: Math.floor((amount * value) / 10_000), 3: amount - value };
  const due = charged[Number(coupon?.ticketRuleTp) as keyof typeof charged] ?? amount;
  // A value that can't be read takes nothing off.
  return Number.isNaN(due) ? amount : Math.min(Math.max(due, 0), amount);
}
