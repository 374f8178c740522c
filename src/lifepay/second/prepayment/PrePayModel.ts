import type { Params } from "../../../common/Navigation";
import type { DueItem } from "../../../common/payment/bills/BillPack";
import type { Yuan } from "../../../common/payment/money";
import { askOffers } from "../../../common/payment/offers/matches";
import type { Offers } from "../../../common/payment/offers/Offers";
import { type Answer, any200, get, NO_REPLY, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { askOrderFee, type OrderFeeCalc } from "../OrderFeeCalc";
import { allCalcCycles, type CalcCycle } from "./calcCycles";

const { queryPrePayment, queryPrePayPromAndEc, getPrePayMoney } = ServiceUrlTable.PREPAY_URL;

export interface PrePayParams extends Params {
  xid: string;
  /** The community. */
  unitId: string;
  roomCode: string;
  /** Never called: what is paid ahead was never owed. */
  paySuccessCallback?(): void;
}

/** A fee over the months that are to be paid ahead. */
export interface PrePayFeeItem {
  dueName: string;
  monthBegin: string;
  monthEnd: string;
  /** For one month, quarter or whatever its cycle is. */
  dueAmount: Yuan;
  packTotalMoney: Yuan;
  dueList?: DueItem[] | null;
}

export type FeesByCycle = ReadonlyMap<CalcCycle, readonly PrePayFeeItem[]>;

/** What is asked about paying ahead for one house. */
export class PrePayModel {
  /** As the services name it. */
  readonly house: { xid: string; xqId: string; roomCode: string };

  constructor({ xid, unitId, roomCode }: PrePayParams) {
    this.house = { xid, xqId: unitId, roomCode };
  }

  /** All fees, each for the time that its cycle begins with. */
  async requestPrePayment(): Promise<{ ok: true; data: FeesByCycle } | Refused> {
    const answers = await Promise.all(allCalcCycles.map(cycle => this.askFees(0, cycle)));
    const refusals = answers.filter(answer => !answer.ok);
    const lost = refusals.find(({ reply }) => !reply);
    if (lost) return lost;
    const data = new Map<CalcCycle, PrePayFeeItem[]>();
    allCalcCycles.forEach((cycle, place) => {
      // A house lacks some cycles, whatever code the server has for that.
      const fees = answers[place].reply?.data;
      if (Array.isArray(fees)) data.set(cycle, listFrom(fees));
    });
    return data.size === 0 && refusals.length > 0 ? refusals[0] : { ok: true, data };
  }

  async requestPrePaymentWithPeriod(
    monthNum: number,
    calcCycle: CalcCycle,
  ): Promise<Answer<PrePayFeeItem[]>> {
    const answer = await this.askFees(monthNum, calcCycle);
    return answer.ok && !Array.isArray(answer.data) ? { ok: false, desc: NO_REPLY } : answer;
  }

  private askFees(monthNum: number, calcCycle: CalcCycle): Promise<Answer<PrePayFeeItem[]>> {
    return get(queryPrePayment, { ...this.house, monthNum, calcCycle }, any200);
  }

  requestPrePayPromotionAndEc(dues: readonly DueItem[]) {
    return askOffers(queryPrePayPromAndEc, this.house, dues, any200);
  }

  /** The price of some fees, with the offers that are chosen for them. */
  requestPrePayMoney(dues: readonly DueItem[], offers?: Offers): Promise<Answer<OrderFeeCalc>> {
    const fees = {
      ...this.house,
      dueList: dues.map(({ dueId, dueTotalAmount }) => ({ dueId, dueTotalAmount })),
      ...(offers && choices(offers)),
    };
    return askOrderFee(getPrePayMoney, fees, "feePayAmount", any200);
  }
}

/** Where nothing is chosen, this service wants an empty entry. */
function choices({ selectProms: [promotion], selectECs: [eCoupon] }: Offers) {
  return {
    useProms: [{ promId: promotion?.promId, promGiveUnitAmount: promotion?.promGiveUnitAmount }],
    useEcards: [{ ...eCoupon }],
  };
}
