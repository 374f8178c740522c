import { ROOM } from "../../../estate/home/people";
import type { Scenario } from "../../../estate/state";
import { type Cycle, type Fee, monthAt, thisMonth } from "./fees";
import { type Receipt, titleOf } from "./receipts";

type Tariff = [dueName: string, fen: number, cycle?: Cycle];

const monthly: Tariff[] = [
  ["物业管理费", 28640, "M"],
  ["公摊电费", 1235],
  ["水费", 3870],
  ["停车费", 15000, "Q"],
  ["垃圾清运费", 1200],
  ["二次供水费", 980],
  ["公共维修费", 2500],
  ["电梯费", 6000],
];

/** Only ever paid in advance. */
const inAdvance: Tariff[] = [
  ["宽带费", 9900, "HY"],
  ["储藏室租金", 6000, "Y"],
  ["采暖费", 18000, "HQ"],
];

/** How far ahead houses can pay. */
const MONTHS_AHEAD = 120;

/** The months that a house has bills for, how many of them are unpaid, and its fees a month. */
const houses: Partial<Record<Scenario, Record<string, [months: number, unpaid: number, fees: number]>>> = {
  "lived-in": {
    [ROOM]: [14, 3, 4],
    "room-8栋-302": [6, 1, 2],
    "room-物业楼-101": [8, 0, 1],
    "room-6栋-503": [5, 2, 3],
    // In another community.
    "room-2栋-1503": [4, 2, 3],
  },
  large: { [ROOM]: [120, 120, 8] },
};

export function billedFees(household: Scenario): Fee[] {
  const now = thisMonth();
  const fees = Object.entries(houses[household] ?? {}).flatMap(([roomCode, [months, unpaid, count]]) => {
    const month = (number: number, tariffs: Tariff[]) =>
      tariffs.map(([dueName, fen, cycle]) => ({
        dueName,
        cycle,
        roomCode,
        discount: 0,
        ...monthAt(number),
        ...(number > now - unpaid ? { owed: fen, received: 0 } : { owed: 0, received: fen }),
      }));
    const tariffs = monthly.slice(0, count);
    const ahead = [...tariffs.filter(([, , cycle]) => cycle), ...inAdvance];
    return [
      ...Array.from({ length: months }, (_, ago) => month(now - ago, tariffs)),
      ...Array.from({ length: MONTHS_AHEAD }, (_, index) => month(now + 1 + index, ahead)),
    ].flat();
  });
  const numbered = fees.map((fee, index) => ({ dueId: index + 1, ...fee }));
  if (household === "lived-in") payInPart(numbered);
  return numbered;
}

/** Of the oldest unpaid month at home the water is paid, and a part of the parking; this month's parking is cheaper. */
function payInPart(fees: Fee[]): void {
  const month = thisMonth();
  const fee = (number: number, name: string) =>
    fees.find(
      one =>
        one.roomCode === ROOM &&
        one.dueName === name &&
        one.year === monthAt(number).year &&
        one.month === monthAt(number).month,
    );
  Object.assign(fee(month - 2, "水费") ?? {}, { owed: 0, received: 3870 });
  Object.assign(fee(month - 2, "停车费") ?? {}, { owed: 5000, received: 10000 });
  Object.assign(fee(month, "停车费") ?? {}, { discount: 1000 });
}

/** The parking is paid apart from the rest; this month's receipts are from its first day. */
export function pastReceipts(fees: Fee[]): Receipt[] {
  const paid = new Map<string, Fee[]>();
  for (const fee of fees.filter(({ received }) => received > 0)) {
    const month = `${fee.year}-${String(fee.month).padStart(2, "0")}`;
    const key = `${fee.roomCode} ${month}-${fee.dueName === "停车费" ? "01 09:05:00" : "01 08:40:00"}`;
    paid.set(key, [...(paid.get(key) ?? []), fee]);
  }
  const receipts = [...paid].map(([key, items], index): Receipt => {
    const amount = items.reduce((sum, { received }) => sum + received, 0);
    const prepaid = index % 4 === 2 ? 1000 : 0;
    return {
      recId: `R2${String(index).padStart(7, "0")}`,
      // Paid at the counter there is no order.
      orderId: index % 5 === 3 ? undefined : `P2${String(index).padStart(7, "0")}`,
      refund: false,
      roomCode: items[0].roomCode,
      dueName: titleOf(items),
      time: key.slice(key.indexOf(" ") + 1),
      amount,
      ways: [
        [index % 2 ? "支付宝" : "微信支付", amount - prepaid],
        ...(prepaid ? [["预存款抵扣", prepaid] as [string, number]] : []),
      ],
      lines: items.map(({ year, month, dueName, received }) => ({ year, month, dueName, amount: received })),
    };
  });
  return [...receipts, ...refunds(receipts)].sort((a, b) => b.time.localeCompare(a.time));
}

/** The office has given back a part of an earlier parking fee. */
function refunds(receipts: Receipt[]): Receipt[] {
  const parking = receipts.filter(({ roomCode, dueName }) => roomCode === ROOM && dueName === "停车费")[1];
  if (!parking) return [];
  const { time, lines } = parking;
  return [
    {
      ...parking,
      recId: `${parking.recId}T`,
      orderId: undefined,
      refund: true,
      time: `${time.slice(0, 8)}18 15:30:00`,
      amount: 5000,
      ways: [["微信支付", 5000]],
      lines: [{ ...lines[0], amount: 5000 }],
    },
  ];
}
