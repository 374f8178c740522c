/** A bank card of the wallet, as the card service lists it. */
export interface BankCard {
  bankName: string;
  cardType?: string;
  /** The whole number: it is sent with payments, and shown by its last four digits only. */
  bankCardNo: string;
  bankShortName?: string;
  logoUrl?: string;
  /** The phone number that the bank has on record. */
  phone: string;
  /** Tells cards apart: the id of their binding. */
  orderId: string;
  /** How much one payment may come to, as a text. */
  moneyQuota?: string;
}

/** What may be shown of a card's number; one of four characters or fewer stays whole. */
export const lastFour = (cardNo?: string): string => String(cardNo ?? "").slice(-4);
