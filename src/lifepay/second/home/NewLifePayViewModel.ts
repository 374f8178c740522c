import { runInAction } from "mobx";
import { dataEntries } from "../../../common/dataEntries";
import { HouseChoice } from "../../../common/houses/HouseChoice";
import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import type { Params } from "../../../common/Navigation";
import { HouseDues } from "../../../common/payment/bills/HouseDues";
import { toThousands, type Yuan } from "../../../common/payment/money";
import type { PromotionMatch } from "../../../common/payment/offers/matches";
import { type Answer, askHost, type Refused } from "../../../common/Requests";
import { listed } from "../../../common/replies";

/** The host's parameters. Their data goes along with every request. */
export interface LifePayParams extends Params {
  /** The community. */
  unitId: string;
}

interface UnpaidStatistics {
  totalDueAmount: Yuan;
  /** How many months aren't fully paid. */
  cycleCount?: number;
}

/** The house that the resident pays for, and what it owes; for one that owes nothing, reasons to pay ahead. */
export class NewLifePayViewModel {
  readonly houses: HouseChoice;
  promotions = this.noPromotions();
  private readonly dues: HouseDues<UnpaidStatistics | undefined>;
  private asking = true;

  /** `refused` tells the resident. */
  constructor(
    private readonly params: LifePayParams,
    private readonly refused: (answer: Refused) => void,
  ) {
    this.houses = new HouseChoice(params.unitId);
    this.dues = new HouseDues(this.houses, ({ rid }) =>
      this.ask("fee/unpaid-statistics/query", { roomCode: rid }),
    );
    makeStore(this, { plain: ["houses", "dues", "params", "refused"], ref: ["promotions"] });
  }

  get networkError(): boolean {
    return this.dues.networkError && !this.asking && !this.houses.hasNone;
  }

  /** Nothing for a house that owes nothing, and before its answer. */
  get unPayDict(): UnpaidStatistics | undefined {
    return this.isKnown ? (this.dues.data ?? undefined) : undefined;
  }

  /** Missing while it isn't known. */
  get moneyText(): string | undefined {
    if (this.unPayDict) return toThousands(this.unPayDict.totalDueAmount);
    return this.houses.hasNone ? "0.00" : undefined;
  }

  /** The house owes nothing. */
  get showPrePay(): boolean {
    return this.isKnown && !this.dues.data;
  }

  private get isKnown(): boolean {
    return this.dues.isCurrent && !this.dues.networkError;
  }

  async open(): Promise<void> {
    if (await this.findHouses()) await this.load();
  }

  /** Answers whether there is any. */
  async findHouses(): Promise<boolean> {
    this.asking = true;
    const hasTold = await this.houses.load();
    runInAction(() => {
      this.asking = false;
      if (!hasTold) this.dues.fail();
    });
    return this.houses.current !== undefined;
  }

  async load(hasPaid = false): Promise<void> {
    if (!this.houses.current) return;
    this.asking = true;
    const answer = await this.dues.load(hasPaid);
    // A later question has overtaken this one.
    if (!answer) return;
    runInAction(() => (this.asking = false));
    // Right after paying, a refusal would read as if the payment had failed.
    if (!answer.ok && this.dues.networkError && !hasPaid) this.refused(answer);
    if (answer.ok && !answer.data) await this.promotions.lookAgain();
  }

  choose(index: number): Promise<void> {
    this.houses.choose(index);
    this.promotions = this.noPromotions();
    return this.load();
  }

  private noPromotions(): Loaded<PromotionMatch[]> {
    return new Loaded(
      () => listed(this.ask<PromotionMatch[]>("prom/query")),
      answer => this.refused(answer),
    );
  }

  private ask<T>(path: string, house?: { roomCode: string }): Promise<Answer<T>> {
    const parameters = { ...dataEntries(this.params), ...house, xqId: this.params.unitId };
    return askHost(`tessel-ecommunity-api/outapi/${path}`, parameters, {
      suffix: "roomCode",
      muteHost: true,
    });
  }
}
