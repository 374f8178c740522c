import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { type BillPack, type YearlyBills, yearlyBills } from "../../../common/payment/bills/BillPack";
import type { Refused } from "../../../common/Requests";
import { askLifePay } from "../../askLifePay";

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

  constructor(private readonly house: House) {
    makeStore(this, { plain: ["house", "pageNo"], ref: ["dataDict"] });
  }

  get isEmpty(): boolean {
    return Object.keys(this.dataDict).length === 0;
  }

  /** From the newest years on. */
  reload(): Promise<Refused | undefined> {
    this.pageNo = 0;
    return this.loadNext();
  }

  /** Gives a refusal that the resident should hear of; the same page is asked for again then. */
  async loadNext(): Promise<Refused | undefined> {
    this.state = "loading";
    const { xid, unitId, roomCode } = this.house;
    const answer = await askLifePay<Record<string, BillPack[]>>(
      "tessel-ecommunity-api/outapi/fee/bill/page",
      { pageNo: this.pageNo, xqId: unitId, pageSize: 10, roomCode, unitId, xid },
      { suffix: "roomCode", way: "1" },
    );
    runInAction(() => {
      this.state = answer.ok ? "there" : "failed";
      if (!answer.ok) return;
      this.pageNo += 1;
      // A year that comes again is told anew, as a whole.
      this.dataDict = { ...this.dataDict, ...yearlyBills(answer.data) };
    });
    return answer.ok ? undefined : answer;
  }
}
