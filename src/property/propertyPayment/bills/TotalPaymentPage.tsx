/*
 * Shows a house's bills for one year, between a row of years and the year's total. The page keeps
 * no data of its own: what it draws follows from the model's years, `state` and bills. Opening,
 * choosing a year and retrying all go through `loading`, which waits for the model and tells a
 * refusal.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payWording } from "../../../common/payment/payWording";
import { makeStyles } from "../../../common/perDevice";
import type { Refused } from "../../../common/Requests";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { EmptyView } from "../../../common/views/EmptyView";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { AnnualBillGroupList } from "./AnnualBillGroupList";
import { lineless } from "./lineless";
import { TotalPaymentModel } from "./TotalPaymentModel";
import { YearChips } from "./YearChips";

interface BillsParams extends Params {
  xid: string;
  xqId: string;
  roomCode: string;
  /** How many screens lie between this one and the hub, this one included. */
  popValue?: number;
}

/** Every bill that a house has had, one year at a time. */
export class TotalPaymentPage extends CommunityBasePage<BillsParams> {
  override titleLabel = { title: "全部账单" };
  protected override stackHeader = lineless;
  /**
   * The params serve as the model's `House`, having its three fields.
   */
  private readonly model = new TotalPaymentModel(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    this.loading(this.model.open());
  }

  /**
   * Gets a request that is already running. `undefined` means that there is nothing to tell: the
   * load went well, or a newer choice has overtaken it.
   */
  private async loading(request: Promise<Refused | undefined>): Promise<void> {
    const refused = await this.waitFor(request);
    if (refused) this.tell(refused, payWording);
  }

  override renderView(): ReactNode {
    // `choose`, like `retry` below, is taken off the model and called without it, so the model's
    // methods have to be bound.
    const { yearDic, selectIndex, choose } = this.model;
    return (
      <>
        {yearDic.length > 0 && (
          <YearChips years={yearDic} selected={selectIndex} onSelect={index => this.loading(choose(index))} />
        )}
        {this.bills()}
      </>
    );
  }

  /**
   * The order of the checks matters. `dataDict` is `undefined` during a load and after a failed
   * one too, and without the first two checks both would read as 暂无数据.
   */
  private bills(): ReactNode {
    const { dataDict, state, retry, year, moneyText } = this.model;
    if (state === "failed") return <NetworkErrorView _clickToRefresh={() => this.loading(retry())} />;
    // The host's indicator lies over it.
    if (state === "loading") return null;
    // The house has no years, or the answer brought no data. In the first case `year` is missing
    // as well, so the total is left out. An empty list of bills does keep its total.
    if (!dataDict) return <EmptyView text="暂无数据" />;
    return (
      <>
        {dataDict.length === 0 && <EmptyView text="暂无数据" />}
        {dataDict.length > 0 && (
          <View style={styles.bills}>
            <AnnualBillGroupList data={dataDict} listType={1} />
          </View>
        )}
        <Text style={styles.total}>
          {year}年总费用：¥{moneyText}
        </Text>
      </>
    );
  }
}

/**
 * The total lies at the bottom of the page, so its lower padding grows by what `getTabBarBottom`
 * gives: 34 would make 49, with 15 on the other sides. `flex: 1` leaves the remaining height to
 * the bills.
 */
const styles = makeStyles(() => ({
  bills: { flex: 1, marginTop: 10, paddingLeft: 15, backgroundColor: "white" },
  total: {
    padding: 15,
    paddingBottom: 15 + ScreenUtil.getTabBarBottom(),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    fontSize: 16,
    fontWeight: "bold",
    color: colours.ink,
    textAlign: "right",
    backgroundColor: "white",
  },
}));
