/*
 * Keeps one list of coupons for each state behind a row of tabs and shows the chosen one. The
 * first list is loaded on mount, the others when their tab is chosen while they are empty.
 * `currentIndex` serves as the place of the tab, the place of the list and the state sent to the
 * server, all at once.
 */
import { makeObservable, observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payWording } from "../../../common/payment/payWording";
import { any200, get } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { CouponCard } from "./CouponCard";
import { type CouponRecord, type CouponStatus, couponTabs } from "./CouponRecord";
import { lineless } from "./lineless";
import { TopBarItems } from "./TopBarItems";

interface CouponParams extends Params {
  xid: string;
  xqId: string;
}

/** The resident's coupons, to look at. They are used where a payment is made. */
export class CouponListPage extends CommunityBasePage<CouponParams> {
  override titleLabel = { title: "优惠券" };
  protected override stackHeader = lineless;
  currentIndex = 0;
  /**
   * Built in the order of `couponTabs` but looked up by status. That works because each status
   * equals its place there: `lists[1]` asks for status 1. Putting the tabs in another order would
   * show coupons under the wrong title.
   */
  private readonly lists = couponTabs.map(
    ({ status }) => new PagedList<CouponRecord>(() => this.requestCouponList(status), { whole: true }),
  );

  /**
   * `makeObservable` has to come after `super`: the page's own fields get their values when that
   * returns, and MobX can annotate just a field that exists.
   */
  constructor(props: CommunityBasePage<CouponParams>["props"]) {
    super(props);
    makeObservable(this, { currentIndex: observable });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.lists[0].reload();
  }

  /**
   * Gives `undefined` for a refusal, once the resident has been told of it.
   */
  private async requestCouponList(status: CouponStatus): Promise<CouponRecord[] | undefined> {
    const { xid, xqId } = this.params;
    const address = ServiceUrlTable.URL_WY2_PAY.promList;
    const answer = await get<CouponRecord[]>(address, { xid, xqId, status }, any200);
    // A good answer without data keeps the coupons that are there. An empty array is truthy, so it
    // goes through `listFrom` instead and replaces them.
    if (answer.ok) return answer.data ? listFrom(answer.data) : this.lists[status].listDataSource;
    this.tell(answer, payWording);
    return undefined;
  }

  /** A list that has coupons is asked for again only by a pull. */
  private readonly select = (tag: number): void => {
    // The tab changes before any request, so a slow server doesn't hold up the switch.
    runInAction(() => (this.currentIndex = tag));
    if (this.lists[tag].listDataSource.length === 0) this.lists[tag].reload();
  };

  override renderView(): ReactNode {
    return (
      <>
        <View style={styles.tabs} accessibilityRole="tablist">
          {couponTabs.map(({ status, title }) => (
            <TopBarItems
              key={status}
              title={title}
              tag={status}
              select={status === this.currentIndex}
              onPress={this.select}
            />
          ))}
        </View>
        {this.lists.map((list, status) => (
          <View key={status} style={status === this.currentIndex ? styles.list : styles.hidden}>
            <PagedListView
              list={list}
              end=""
              row={coupon => <CouponCard coupon={coupon} isUsable={status === 0} />}
            />
          </View>
        ))}
      </>
    );
  }
}

/**
 * `display: "none"` takes a list out of the layout without unmounting it, so the chosen one gets
 * all the room below the tabs.
 */
const styles = StyleSheet.create({
  tabs: { height: 46, flexDirection: "row", backgroundColor: "white" },
  list: { flex: 1 },
  hidden: { display: "none" },
});
