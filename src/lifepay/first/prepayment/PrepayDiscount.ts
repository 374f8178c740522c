import type { Yuan } from "../../../common/payment/money";

/** An offer of the office for fees that are paid some months ahead. */
export interface PrepayDiscount {
  name: string;
  /** 1: so many months are free. 2: tenths of the price are left to pay. */
  preType: number;
  preTypeValue?: Yuan;
  /** For how many months one has to pay. */
  preMonth: number;
  beginTimeDesc?: string;
  endTimeDesc?: string;
}

const headlines: Record<number, ((value: Yuan) => string) | undefined> = {
  1: value => `减免${value}月`,
  2: value => `${value}折`,
};

/** What an offer saves; nothing for a kind that isn't known. */
export const savingOf = ({ preType, preTypeValue }: PrepayDiscount): string | undefined =>
  typeof preType === "number" && preTypeValue !== undefined ? headlines[preType]?.(preTypeValue) : undefined;

const dotted = (date = ""): string => date.replaceAll("-", ".");

export const termOf = ({ beginTimeDesc, endTimeDesc }: PrepayDiscount): string =>
  beginTimeDesc || endTimeDesc ? `${dotted(beginTimeDesc)} - ${dotted(endTimeDesc)}` : "";
