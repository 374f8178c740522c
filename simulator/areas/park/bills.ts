import { timeText } from "../../estate/replies/timeText";

const MINUTE = 60_000;

/** What was paid for a plate, by the names under which the list and the detail have it. */
export interface Bill {
  /** 1 a monthly card, 2 parking for a while. */
  cartype: 1 | 2;
  plate: string;
  /** Yuan. */
  change: number;
  depositdate: string;
  serialNumber: string;
  detail: Record<string, string | number | undefined>;
}

/** The months that were paid, or how long the car stood. */
type Paid =
  { carType: string; validStartDate: string; validEndDate: string } | { carType: string; minutes: number };

const ways = ["微信支付", "支付宝", "瑞丰银行"];

export function createBill(
  at: number,
  plate: string,
  change: number,
  paid: Paid,
  serialNumber = `TC${at}`,
): Bill {
  const depositdate = timeText(at);
  const period =
    "minutes" in paid
      ? { enterTime: timeText(at - paid.minutes * MINUTE), outTime: timeText(at + 2 * MINUTE) }
      : { validStartDate: paid.validStartDate, validEndDate: paid.validEndDate };
  return {
    cartype: "minutes" in paid ? 2 : 1,
    plate,
    change,
    depositdate,
    serialNumber,
    detail: {
      plate,
      carType: paid.carType,
      ...period,
      depositDate: depositdate,
      depositType: ways[new Date(at).getDate() % ways.length],
      depositMoney: change,
      orderStatus: 2,
      serialNumber,
    },
  };
}
