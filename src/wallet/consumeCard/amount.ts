// What residents type as an amount in yuan, for a payment with the card and for its recharge.

/** A lone point begins an amount below one yuan. */
const numeric = /^\s*(?:\.|[+-]?(?:\d+\.?\d*|\.\d+)\s*)?$/;

export const NOT_A_NUMBER = "输入内容不是数值类型";

/** Also true while nothing is typed yet. */
export const isNumeric = (text: string): boolean => numeric.test(text);

/** The amount as the field shows it: ".5" as "0.5", "05" as "5", and with two decimals at most. */
export const cleanAmount = (text: string): string =>
  text
    .replace(/^\s*\./, "0.")
    .replace(/^0(\d+)$/, "$1")
    .replace(/[^\d.]+$/, "")
    .replace(/(\.\d?)\.+/, "$1")
    .replace(/(\.\d\d).+$/, "$1");

/** Why an amount can't be paid; nothing if it can. */
export function amountFault(text: string): string | undefined {
  if (!isNumeric(text)) return NOT_A_NUMBER;
  if (Number(text) > 1000) return "金额不能超过1000，请重新输入";
  if (Number(text) < 0.01) return "金额不能为0，请重新输入";
  return undefined;
}
