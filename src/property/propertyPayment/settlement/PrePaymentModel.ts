import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import type { Params } from "../../../common/Navigation";
import type { PromotionMatch } from "../../../common/payment/offers/matches";
import { any200, get, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { _fiexdDate, periodEnd } from "./prepayPeriod";

const { prepayParamsQuery, promQuery } = ServiceUrlTable.URL_WY2_PAY;

export interface PrePaymentParams extends Params {
  xid: string;
  /** The community. */
  xqId: string;
  roomCode: string;
  /** How many screens lie between this one and the hub, this one included. */
  popValue: number;
}

/** From when a house can pay ahead, for how long it wants to, and the promotions for that. */
export class PrePaymentModel {
  /** As 2024年11月15日; empty where there is nothing to pay ahead. */
  readonly start: Loaded<string>;
  readonly promotions: Loaded<PromotionMatch[]>;
  /** 0 before a choice. */
  selectMonth = 0;

  /** `refused` tells the resident. */
  constructor({ xid, xqId, roomCode }: PrePaymentParams, refused: (answer: Refused) => void) {
    this.start = new Loaded(async () => {
      const answer = await get<string | null>(prepayParamsQuery, { xid, xqId, roomCode }, any200);
      return answer.ok ? { ...answer, data: answer.data || "" } : answer;
    }, refused);
    this.promotions = new Loaded(
      () => listed(get<PromotionMatch[]>(promQuery, { xid, xqId }, any200)),
      refused,
    );
    makeStore(this, { plain: ["start", "promotions"] });
  }

  get prepayStartDate(): string {
    return this.start.data ?? "";
  }

  get prepayEndDate(): string | undefined {
    return this.selectMonth ? periodEnd(this.prepayStartDate, this.selectMonth) : undefined;
  }

  /** A year, unless the resident has chosen. */
  get period(): { beginYm: string; endYm: string } {
    const end = periodEnd(this.prepayStartDate, this.selectMonth || 12);
    return { beginYm: _fiexdDate(this.prepayStartDate), endYm: _fiexdDate(end ?? "") };
  }

  _monthItemPress(months: number): void {
    this.selectMonth = months;
  }

  async load(): Promise<void> {
    await this.start.load();
    await this.findPromotions();
  }

  /** Somebody may have paid for the first months. */
  async lookAgain(): Promise<void> {
    await this.start.lookAgain();
    await this.findPromotions();
  }

  private async findPromotions(): Promise<void> {
    if (this.start.data !== undefined) await this.promotions.lookAgain();
  }
}
