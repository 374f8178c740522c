import { ROOM } from "../../../estate/home/people";
import { Refusal } from "../../../estate/service";
import type { Scenario } from "../../../estate/state";

/** A fee of one month. All sums are whole fen. */
export interface Fee {
  dueId: number;
  dueName: string;
  roomCode: string;
  year: number;
  month: number;
  owed: number;
  received: number;
}

export interface FeeOrder {
  orderNo: string;
  /** The text by which wallets know it. */
  payInfo: string;
  payType: number;
  fees: Fee[];
  amount: number;
  paid: boolean;
}

/**
 * What the houses owe and have paid. All services that take payments for bills write here, so that a fee paid in one is
 * gone in the others.
 */
export interface Ledger {
  fees: Fee[];
  orders: FeeOrder[];
}

const monthly: [dueName: string, fen: number][] = [
  ["物业管理费", 28640],
  ["公摊电费", 1235],
  ["水费", 3870],
  ["停车费", 15000],
  ["垃圾清运费", 1200],
  ["二次供水费", 980],
  ["宽带费", 9900],
  ["储藏室租金", 6000],
];

/** The months that a house has bills for, how many of them are unpaid, and its fees a month. */
const houses: Partial<Record<Scenario, Record<string, [months: number, unpaid: number, fees: number]>>> = {
  "lived-in": { [ROOM]: [14, 3, 4], "room-8栋-302": [6, 1, 2] },
  large: { [ROOM]: [120, 120, 8] },
};

export function createLedger(household: Scenario, now = new Date()): Ledger {
  const fees = Object.entries(houses[household] ?? {}).flatMap(([roomCode, [months, unpaid, count]]) =>
    Array.from({ length: months }, (_, ago) => {
      const begin = new Date(now.getFullYear(), now.getMonth() - ago, 1);
      const date = { year: begin.getFullYear(), month: begin.getMonth() + 1 };
      return monthly.slice(0, count).map(([dueName, fen]) => ({
        ...date,
        dueName,
        roomCode,
        ...(ago < unpaid ? { owed: fen, received: 0 } : { owed: 0, received: fen }),
      }));
    }).flat(),
  );
  return { fees: fees.map((fee, index) => ({ dueId: index + 1, ...fee })), orders: [] };
}

const total = (fees: Fee[]): number => fees.reduce((sum, { owed }) => sum + owed, 0);

/** The fees of a house by month, the newest first. */
export function monthsOf({ fees }: Ledger, roomCode: string): Fee[][] {
  const months = new Map<string, Fee[]>();
  for (const fee of fees.filter(one => one.roomCode === roomCode)) {
    const name = `${fee.year}-${fee.month}`;
    months.set(name, [...(months.get(name) ?? []), fee]);
  }
  return [...months.values()];
}

export const unpaidMonths = (ledger: Ledger, roomCode: string): Fee[][] =>
  monthsOf(ledger, roomCode).filter(fees => total(fees) > 0);

/** A month as the property platform sends it: some sums are texts, some numbers. */
export const packOf = (fees: Fee[]) => ({
  year: fees[0].year,
  month: fees[0].month,
  packTotalMoney: (total(fees) / 100).toFixed(2),
  isPayTheFees: total(fees) === 0 ? 0 : 1,
  dueList: fees.map(({ dueId, dueName, owed, received }) => ({
    dueId,
    dueName,
    dueTotalAmount: owed / 100,
    recAmount: received / 100,
  })),
});

/** An order for fees that are still owed, and for exactly their sum. */
export function placeOrder(ledger: Ledger, ids: number[], amount: number, payType: number): FeeOrder {
  const fees = ledger.fees.filter(({ dueId }) => ids.includes(dueId));
  if (fees.length === 0 || fees.some(({ owed }) => owed === 0))
    throw new Refusal("500", "账单已缴清，请刷新后重试");
  if (amount !== total(fees)) throw new Refusal("500", "订单金额有误，请刷新后重试");
  const orderNo = `P${Date.now()}${ledger.orders.length}`;
  const order = { orderNo, payInfo: `wallet:${orderNo}`, payType, fees, amount, paid: false };
  ledger.orders.push(order);
  return order;
}

export function settle(order: FeeOrder): void {
  order.paid = true;
  for (const fee of order.fees) {
    fee.received += fee.owed;
    fee.owed = 0;
  }
}
