import { observable } from "mobx";
import { HouseChoice } from "../../../common/houses/HouseChoice";
import { makeStore } from "../../../common/makeStore";
import { HouseDues } from "../../../common/payment/bills/HouseDues";
import type { Yuan } from "../../../common/payment/money";
import { type Answer, askHost } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import type { HouseRecord } from "../../../host/HouseRecord";
import { PAYMENT } from "../paymentService";
import {
  type PaymentConfig,
  type PaymentDiscountModel,
  type Prepayment,
  priceOf,
  timeSelection,
} from "./PaymentConfig";

/** The place of a year among the periods. */
const USUAL = 2;

interface PredepositItem {
  id: number | string;
  name: string;
  calAmount: Yuan;
}

interface PredepositDetail {
  /** The fee's. */
  id: number | string;
  paymentDiscountModels?: PaymentDiscountModel[] | null;
  comPaymentDiscountModel?: PaymentDiscountModel | null;
}

/** The fees of a house for one of the periods. */
interface PeriodFees {
  timeSelectionIndex: number;
  subConfig: PaymentConfig[];
}

/** What a house can pay in advance for some months, and what the resident has chosen of it. */
export class LifePaymentStore {
  readonly dues: HouseDues<PeriodFees>;
  /** The period that was last asked for. */
  private wanted = USUAL;

  constructor(private readonly params: { xid: string; unitId: string }) {
    this.dues = new HouseDues(new HouseChoice(params.unitId), house => this.askFees(house, this.wanted));
    makeStore(this, { plain: ["dues", "params", "wanted"] });
  }

  get houses(): HouseChoice {
    return this.dues.houses;
  }

  /** The period whose fees are shown, -1 for none. */
  get timeSelectionIndex(): number {
    return this.dues.data?.timeSelectionIndex ?? -1;
  }

  get subConfig(): PaymentConfig[] {
    return this.dues.data?.subConfig ?? [];
  }

  get chosen(): PaymentConfig[] {
    return this.subConfig.filter(({ isChoice }) => isChoice);
  }

  get total(): number {
    return priceOf(this.chosen);
  }

  /** The row that stands for all others. */
  get allConfig(): Pick<PaymentConfig, "showLable" | "isChoice"> {
    return { showLable: "可预存费用", isChoice: this.chosen.length === this.subConfig.length };
  }

  toggle(fee: PaymentConfig): void {
    fee.isChoice = !fee.isChoice;
  }

  toggleAll(): void {
    const isChoice = !this.allConfig.isChoice;
    for (const fee of this.subConfig) fee.isChoice = isChoice;
  }

  /** What is shown stays until the fees of the period have come. */
  _loadPaymentConfig(index: number): Promise<Answer<PeriodFees> | undefined> {
    this.wanted = index;
    return this.dues.load();
  }

  /** Nothing of the house before must be paid for this one, which begins with the period that was shown. */
  changeHouse(index: number): Promise<Answer<PeriodFees> | undefined> {
    this.houses.choose(index);
    this.wanted = this.dues.data?.timeSelectionIndex ?? this.wanted;
    this.dues.forget();
    return this.dues.load();
  }

  /** The chosen fees, with what comes off their price. */
  async askPrepayment(house: HouseRecord): Promise<Answer<Prepayment>> {
    const { chosen } = this;
    const { xid, unitId } = this.params;
    const time = timeSelection[this.timeSelectionIndex];
    const answer = await this.ask<PredepositDetail[] | null>("predeposit/detail", house, time.month, {
      ids: chosen.map(({ id }) => String(id)).join(),
    });
    if (!answer.ok) return answer;
    // In an order of the server's own.
    const paymentConfigs: PaymentConfig[] = chosen.map(fee => ({ ...fee }));
    for (const { id, paymentDiscountModels, comPaymentDiscountModel } of listFrom(answer.data)) {
      const fee = paymentConfigs.find(one => String(one.id) === String(id));
      if (fee) Object.assign(fee, { coupons: paymentDiscountModels, normalCoupons: comPaymentDiscountModel });
    }
    return { ...answer, data: { xid, unitId, house, time, paymentConfigs } };
  }

  private async askFees(house: HouseRecord, index: number): Promise<Answer<PeriodFees>> {
    const { month } = timeSelection[index];
    const answer = await this.ask<{ list?: PredepositItem[] } | undefined>("predeposits", house, month);
    if (!answer.ok) return answer;
    const fees = listFrom(answer.data?.list).map(({ id, name, calAmount }) => ({
      id,
      showLable: name,
      money: calAmount,
      isChoice: false,
    }));
    return { ...answer, data: { timeSelectionIndex: index, subConfig: observable(fees) } };
  }

  private ask<T>(path: string, { rid }: HouseRecord, month: number, more?: object): Promise<Answer<T>> {
    const { xid, unitId } = this.params;
    const parameters = { xid, unitId, roomCode: rid, month, ...more };
    return askHost(`${PAYMENT}/${path}`, parameters, { way: "1" });
  }
}
