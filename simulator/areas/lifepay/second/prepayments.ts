import { answering, type Service } from "../../../estate/service";
import {
  type Cycle,
  dueItemOf,
  type Fee,
  feesAhead,
  owedOf,
  roomOf,
} from "../../property/propertyPayment/fees";

/** How many months one count of a cycle has, and how many are offered to begin with. */
const cycles: Record<Cycle, [months: number, first: number]> = {
  HQ: [12, 36],
  HY: [6, 12],
  M: [1, 12],
  Q: [3, 12],
  Y: [12, 12],
};

const monthName = ({ year, month }: Fee): string => `${year}-${String(month).padStart(2, "0")}`;

/** What a house can pay in advance, by the cycle in which each fee falls due. A cycle without fees has no list. */
export const prepayments: Service = (app, state) => {
  answering(app, "/tessel-ecommunity-api/outapi/fee/prepay").get("/due/match/v2", query => {
    const cycle = query.calcCycle as Cycle;
    const [perCount, first] = cycles[cycle];
    const ahead = feesAhead(state().ledger, roomOf(query), Number(query.monthNum) || first, cycle);
    if (ahead.length === 0) return undefined;
    return ahead.map(fees => ({
      dueName: fees[0].dueName,
      monthBegin: monthName(fees[0]),
      monthEnd: monthName(fees[fees.length - 1]),
      dueAmount: (fees[0].owed * perCount) / 100,
      packTotalMoney: owedOf(fees) / 100,
      dueList: fees.map(dueItemOf),
    }));
  });
};
