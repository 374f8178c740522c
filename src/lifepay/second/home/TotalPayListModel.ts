import { runInAction, when } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type BillPack, type YearlyBills, yearlyBills } from "../../../common/payment/bills/BillPack";
import { type Answer, askHost, type Refused } from "../../../common/Requests";

interface House {
  xid: string;
  /** The community. */
  unitId: string;
  roomCode: string;
}

/** All bills of a house. The server hands them out page by page, the newest years first, and tells of no end. */
export class TotalPayListModel {
  dataDict: YearlyBills = {};
  state: "loading" | "there" | "failed" = "loading";
  private pageNo = 0;
  private readonly looks = new NewestAnswer();

  constructor(private readonly house: House) {
    makeStore(this, { plain: ["house", "pageNo", "looks"], ref: ["dataDict"] });
  }

  get isEmpty(): boolean {
    return Object.keys(this.dataDict).length === 0;
  }

  /** Somebody may have paid what the newest page shows. */
  async lookAgain(): Promise<void> {
    await when(() => this.state !== "loading");
    const counts = this.looks.ask();
    const answer = await this.ask(0);
    if (answer.ok && counts(true)) this.add(answer.data);
  }

  /** Gives a refusal that the resident should hear of; the same page is asked for again then. */
  async loadNext(): Promise<Refused | undefined> {
    this.state = "loading";
    const answer = await this.ask(this.pageNo);
    runInAction(() => {
      this.state = answer.ok ? "there" : "failed";
    });
    if (!answer.ok) return answer;
    this.pageNo += 1;
    this.add(answer.data);
    return undefined;
  }

  private ask(pageNo: number): Promise<Answer<Record<string, BillPack[]>>> {
    const { xid, unitId, roomCode } = this.house;
    return askHost(
      "tessel-ecommunity-api/outapi/fee/bill/page",
      { pageNo, xqId: unitId, pageSize: 10, roomCode, unitId, xid },
      { suffix: "roomCode", way: "1", muteHost: true },
    );
  }

  /** A year that comes again is told anew, as a whole. */
  private add(years: Record<string, BillPack[]>): void {
    this.dataDict = { ...this.dataDict, ...yearlyBills(years) };
  }
}
