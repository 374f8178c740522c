/*
 * Loads the years for which a house has bills, then the bills of one year, and holds both for a
 * screen to draw. `open` gets the years and goes on to `choose`, which later choices call
 * directly. Both send their requests through `latest`, which keeps `state` and drops an answer
 * that a newer question has overtaken. Refusals are returned, for the caller to tell.
 */
import { runInAction } from "mobx";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import { type BillPack, billPacks, packsTotal } from "../../../common/payment/bills/BillPack";
import type { Yuan } from "../../../common/payment/money";
import { type Answer, any200, get, post, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

const { billDate, billPage } = ServiceUrlTable.URL_WY2_PAY;

export interface House {
  roomCode: string;
  xid: string;
  xqId: string;
}

type Year = number | string;

interface BillYears {
  yearList?: Year[];
  /** The one to open first. */
  startYear?: Year;
}

/** All bills of a house, of which one year is shown. */
export class TotalPaymentModel {
  yearDic: Year[] = [];
  selectIndex = 0;
  /** The chosen year's months, once they are there. */
  dataDict: BillPack[] | undefined = undefined;
  state: "loading" | "there" | "failed" = "loading";
  private readonly questions = new LatestQuestion();

  constructor(private readonly house: House) {
    makeStore(this, { plain: ["house", "questions"], ref: ["dataDict"] });
  }

  /**
   * `undefined` as long as there are no years.
   */
  get year(): Year | undefined {
    return this.yearDic[this.selectIndex];
  }

  get moneyText(): Yuan {
    return packsTotal(this.dataDict ?? []);
  }

  /** Gives a refusal that the resident should hear of, as the other operations do. */
  async open(): Promise<Refused | undefined> {
    const { roomCode, xid, xqId } = this.house;
    const years = await this.latest(get<BillYears>(billDate, { xid, xqId, roomCode }, any200));
    // Stops for a refusal and also for an overtaken answer, which comes as `undefined`. The years
    // stay as they were.
    if (!years?.ok) return years;
    const { yearList, startYear } = years.data ?? {};
    runInAction(() => (this.yearDic = listFrom(yearList)));
    // Compared as text, since years come as numbers or strings: in [2019, "2020", 2021] a
    // `startYear` of 2020 is found at 1. If it isn't found, -1 is raised to 0 and the first year
    // opens.
    const start = this.yearDic.findIndex(year => String(year) === String(startYear));
    return this.yearDic.length > 0 ? this.choose(Math.max(start, 0)) : undefined;
  }

  async choose(index: number): Promise<Refused | undefined> {
    // Set before the request, which reads `year` through it. The old bills go at once, so that
    // they don't stand under the new year.
    this.selectIndex = index;
    this.dataDict = undefined;
    const { roomCode, xid, xqId } = this.house;
    const bills = await this.latest(
      post<BillPack[]>(billPage, { roomCode, year: this.year, xid, xqId }, any200),
    );
    if (!bills?.ok) return bills;
    // Without data `dataDict` stays `undefined` although `state` is "there"; the page then shows
    // no total.
    if (bills.data) runInAction(() => (this.dataDict = billPacks(bills.data)));
    return undefined;
  }

  /**
   * Without years the first step has to be repeated. With them, the bills of the chosen year are
   * enough.
   */
  retry(): Promise<Refused | undefined> {
    return this.yearDic.length > 0 ? this.choose(this.selectIndex) : this.open();
  }

  /** Gives nothing when the resident has gone on to another year meanwhile. */
  private async latest<T>(request: Promise<Answer<T>>): Promise<Answer<T> | undefined> {
    // Registered before the wait, so that a later call can overtake this one. If 2021 is asked for
    // and then 2019, the late answer for 2021 changes neither `state` nor the bills.
    const isLatest = this.questions.ask();
    this.state = "loading";
    const answer = await request;
    if (!isLatest()) return undefined;
    runInAction(() => (this.state = answer.ok ? "there" : "failed"));
    return answer;
  }
}
