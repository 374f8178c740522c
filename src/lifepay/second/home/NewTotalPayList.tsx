/*
 * Lists the bills of a house from a model that fetches them page by page. Opening and pulling both
 * ask for the next page, and a payment has the model look again. Bills are drawn as soon as there
 * are any; without them a failure brings a retry, and a good answer the word that there is
 * nothing.
 */
import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { LifeBillGroupList } from "../../../common/payment/bills/LifeBillGroupList";
import { whenPaid } from "../../../common/payment/whenPaid";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import type { LifePayParams } from "./NewLifePayViewModel";
import { TotalPayListModel } from "./TotalPayListModel";

interface Params extends LifePayParams {
  xid: string;
  roomCode: string;
  /** The house owes nothing. */
  showPrePay?: boolean;
}

/** Every bill that a house has had, by year. Pulling the list down brings earlier years. */
export class NewTotalPayList extends CommunityBasePage<Params> {
  override titleLabel = { title: "全部账单" };
  /**
   * The label and `_rightBtnPress1` go by the same parameter, so the button leads where it says.
   */
  override rightButton1 = { title: this.params.showPrePay ? "预缴" : "缴费" };
  private readonly model = new TotalPayListModel(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.load);
    whenPaid(this.life, () => this.model.lookAgain());
  }

  /**
   * Serves the opening, the pull and the retry alike. A refusal is told in a toast, with words of
   * its own for a lost answer.
   */
  private readonly load = async (): Promise<void> => {
    const refused = await this.waitFor(this.model.loadNext());
    if (refused) this.tell(refused, { lost: "网络异常，请检查网络！" });
  };

  override _rightBtnPress1(): void {
    if (this.params.showPrePay) this.openScreen("NewPrePayPage", { title: "预存优惠" });
    else this.openScreen("NewUnPayList", { title: "待缴账单" });
  }

  override renderView(): ReactNode {
    const { dataDict, isEmpty, state } = this.model;
    // Asked before the state, so bills that are already there stay in sight when a later page
    // fails.
    if (!isEmpty)
      return (
        <LifeBillGroupList
          data={dataDict}
          listType={1}
          isRefreshing={state === "loading"}
          _onRefresh={this.load}
        />
      );
    if (state === "failed") return <NetworkErrorView _clickToRefresh={this.load} />;
    // The host's indicator lies over it.
    return state === "there" && <EmptyView text="暂无数据" />;
  }
}
