import type { DueItem } from "./bills/BillPack";
import { formatMoneyNumber, type Yuan } from "./money";

// By these names a payment is known again, whatever takes it: the same bill can be paid in each cashier.

/** A month's fee of a house. Not every server numbers them. */
export const bill = (
  roomCode: string,
  { dueId, dueName, dueTotalAmount }: Pick<DueItem, "dueId" | "dueName" | "dueTotalAmount">,
): string =>
  dueId === undefined || dueId === null
    ? `bill ${roomCode} ${dueName} ${formatMoneyNumber(dueTotalAmount)}`
    : `bill ${dueId}`;

/** A fee that is paid in advance keeps its number from one time to the next. */
export const feeInAdvance = (roomCode: string, dueName: string): string => `advance ${roomCode} ${dueName}`;

export const service = (entityId: string | number): string => `service ${entityId}`;

/** What the host sells. Only the host knows what that is, and makes another order for the same each time. */
export const hostOrder = (orderNo: string, amount: Yuan): string[] => [
  `order ${orderNo}`,
  `sale ${formatMoneyNumber(amount)}`,
];

/** What follows a card's last day, or 0 for the first card: that one begins on whatever day it is. */
export const parking = (plate: string, lastDay: number): string => `parking ${plate} ${lastDay}`;

/** Whatever it costs: who tries once more may well try another sum. */
export const purchase = (merchant: string): string => `purchase ${merchant}`;

export const rechargeOfCard = (cardId: string): string => `recharge ${cardId}`;
