/*
 * Serves the list of payments made and the detail of a single order, both from the ledger's
 * receipts. The list is filtered by house and month, then nested by month and room with a total at
 * each level. The detail also works for an order that is not yet paid, by making a receipt from
 * the order itself. Sums stay in fen until yuan writes them out.
 */
import { payWays } from "../../../../src/common/payment/payTypes";
import { people } from "../../../estate/home/people";
import { yuan } from "../../../estate/replies/money";
import { answering, type Service } from "../../../estate/service";
import { type Fee, monthNumber } from "../../property/propertyPayment/fees";
import { orderOf } from "../../property/propertyPayment/orders";
import { type Receipt, receiptFor } from "../../property/propertyPayment/receipts";
import { itemOf, monthName } from "./feeItems";

const DAY = 86_400_000;

type Month = Pick<Fee, "year" | "month">;

/** "2024-5", and the month of "2024-05-12 10:20:00". */
function monthIn(time: string): Month {
  // Only the first two parts are used, so the day and time don't matter. "05" and "5" both give 5,
  // which lets the two forms be compared.
  const [year, month] = time.split("-").map(part => Number.parseInt(part, 10));
  return { year, month };
}

function groups<T>(items: T[], nameOf: (item: T) => string): [name: string, items: T[]][] {
  // A Map keeps insertion order, so groups stand in the order of their first item: names a, b, a
  // give a with two items, then b with one.
  const found = new Map<string, T[]>();
  for (const item of items) found.set(nameOf(item), [...(found.get(nameOf(item)) ?? []), item]);
  return [...found];
}

const total = (receipts: Receipt[]): string => yuan(receipts.reduce((sum, { amount }) => sum + amount, 0));

/** The office has the money a day after it was paid. */
const arrival = ({ time }: Receipt) =>
  Date.now() - new Date(time.replace(" ", "T")).getTime() < DAY
    ? { status: 1, statusStr: "未到账" }
    : { status: 2, statusStr: "已到账" };

/** What a payment is called in the list and on its own screen. */
function headOf(receipt: Receipt) {
  // Names the payment after the first of its ways, so a receipt needs at least one. The payType
  // stays undefined when no known way has that name.
  const [[payTypeStr]] = receipt.ways;
  return {
    orderNo: receipt.orderId ?? "",
    orderName: receipt.dueName,
    description: "",
    timeStr: receipt.time,
    payType: payWays.find(({ name }) => name === payTypeStr)?.payType,
    payTypeStr,
    userName: people.resident.username,
    userTypeStr: "业主",
    ...arrival(receipt),
  };
}

/** The payments of the first edition's records: of some houses, by the month in which they were made. */
export const records: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/wygl/payment/house/payed");

  const roomName = (roomCode: string): string => {
    const house = state().lifePay.houses.find(({ rid }) => rid === roomCode);
    // A house that isn't among the resident's shows its code instead of a name.
    return house ? `${house.building_name}${house.room_name}` : roomCode;
  };

  post("/list", ({ roomsStr, startMonth, endMonth }) => {
    // The codes come quoted and separated by commas: "r1","r2" becomes r1 and r2.
    const rooms = roomsStr.replaceAll('"', "").split(",");
    // A missing bound leaves that side open. Both bounds are inclusive, so a start of "2024-5"
    // keeps a payment of 2024-05-12.
    const first = startMonth ? monthNumber(monthIn(startMonth)) : 0;
    const last = endMonth ? monthNumber(monthIn(endMonth)) : Number.POSITIVE_INFINITY;
    const paid = state().ledger.receipts.filter(({ refund, roomCode, time }) => {
      const month = monthNumber(monthIn(time));
      return !refund && rooms.includes(roomCode) && month >= first && month <= last;
    });
    const list = groups(paid, ({ time }) => monthName(monthIn(time))).map(([month, inMonth]) => ({
      month,
      amount: total(inMonth),
      list: groups(inMonth, ({ roomCode }) => roomCode).map(([roomCode, ofRoom]) => ({
        roomCode,
        roomName: roomName(roomCode),
        amount: total(ofRoom),
        list: ofRoom.map(receipt => ({ ...headOf(receipt), amount: yuan(receipt.amount) })),
      })),
    }));
    return { list };
  });

  post("/detail", ({ orderNo }) => {
    const { ledger, lifePay } = state();
    const paid = ledger.receipts.find(({ orderId }) => orderId === orderNo);
    // An order without a receipt in the ledger has not been paid, and paid stays undefined to mark
    // that further down.
    const receipt = paid ?? receiptFor(orderOf(ledger, orderNo));
    const { amount, lines, roomCode, ways } = receipt;
    // Prices before discounts match the lines by position, so both must keep the same order. An
    // order with no recorded prices falls back to the line amounts.
    const prices = lifePay.prices.get(orderNo) ?? lines.map(line => line.amount);
    const price = prices.reduce((sum, fen) => sum + fen, 0);
    const items = lines.map((line, index) => ({
      ...itemOf(line),
      id: index + 1,
      month: monthName(line),
      amount: yuan(line.amount),
      amountShould: yuan(prices[index]),
      // Where a deposit has helped to pay, it went into the last fee.
      preDeposit: ways.length > 1 && index === lines.length - 1 ? 2 : 1,
    }));
    // The spread for unpaid orders must follow headOf to replace its status and time. With prices
    // of 10000 and 5000 fen and 14500 paid, amount is 150 yuan, amountDiscount 5 and transAt 145.
    return {
      ...headOf(receipt),
      ...(!paid && { status: 0, statusStr: "待支付", timeStr: "" }),
      amount: yuan(price),
      amountDiscount: yuan(price - amount),
      transAt: yuan(amount),
      recipient: "锦绣花园物业服务中心",
      roomName: roomName(roomCode),
      asList: groups(items, ({ month }) => month).map(([month, list]) => ({ month, list })),
    };
  });
};
