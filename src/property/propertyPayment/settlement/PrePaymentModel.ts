import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import type { Params } from "../../../common/Navigation";
import type { PromotionMatch } from "../../../common/payment/offers/matches";
import { any200, get, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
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
  /** As 2024年11月15日; null where there is nothing to pay ahead. Undefined until it has arrived. */
  prepayStartDate: string | null | undefined = undefined;
  promArr: PromotionMatch[] = [];
  /** The start didn't arrive, or else the promotions. `load` goes on from there. */
  hasFailed = false;
  /** 0 before a choice. */
  selectMonth = 0;

  constructor(private readonly params: PrePaymentParams) {
    makeStore(this, { plain: ["params"], ref: ["promArr"] });
  }

  get prepayEndDate(): string | undefined {
    return this.selectMonth ? periodEnd(this.prepayStartDate ?? "", this.selectMonth) : undefined;
  }

  /** A year, unless the resident has chosen. */
  get period(): { beginYm: string; endYm: string } {
    const start = this.prepayStartDate ?? "";
    return { beginYm: _fiexdDate(start), endYm: _fiexdDate(periodEnd(start, this.selectMonth || 12) ?? "") };
  }

  _monthItemPress(months: number): void {
    this.selectMonth = months;
  }

  /** Gives the refusal, if there was one. */
  async load(): Promise<Refused | undefined> {
    this.hasFailed = false;
    const known = this.prepayStartDate !== undefined;
    const refused = (known ? undefined : await this.loadStart()) ?? (await this.loadPromotions());
    runInAction(() => {
      this.hasFailed = refused !== undefined;
    });
    return refused;
  }

  async loadStart(): Promise<Refused | undefined> {
    const { xid, xqId, roomCode } = this.params;
    const answer = await get<string | null>(prepayParamsQuery, { xid, xqId, roomCode }, any200);
    if (!answer.ok) return answer;
    runInAction(() => {
      this.prepayStartDate = answer.data || null;
    });
    return undefined;
  }

  private async loadPromotions(): Promise<Refused | undefined> {
    const { xid, xqId } = this.params;
    const answer = await get<PromotionMatch[]>(promQuery, { xid, xqId }, any200);
    if (!answer.ok) return answer;
    runInAction(() => {
      this.promArr = listFrom(answer.data);
    });
    return undefined;
  }
}
