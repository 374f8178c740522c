/*
 * Lists the paid bills page by page. Mounting starts the first load; the paged list calls
 * `requestPage` for its pages, the list view draws each bill as a card, and a tap opens the detail
 * with that bill as parameter. The footer watches the same list and decides between a spinner,
 * blank space and a closing word.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { ActivityIndicator, Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { EmptyRecordView } from "../../common/views/EmptyRecordView";
import records from "../../images/community_vote_default.png";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { carWording, postCar, succeededText } from "../carRequests";
import noBills from "../images/noBills.png";
import { BillCard } from "./BillCard";
import type { ParkBill } from "./ParkBill";

/**
 * Used as the list's page length, as the size asked of the service and as the footer's limit, so
 * these three stay equal.
 */
const PAGE = 15;

/** What the resident has paid in the car park: for monthly cards, and at the barrier. */
export class MyCarBills extends CommunityBasePage {
  override titleLabel = { title: "账单信息" };
  private readonly list = new PagedList<ParkBill>(page => this.requestPage(page), {
    pageNum: PAGE,
    key: ({ serialNumber }) => serialNumber,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.waitFor(this.list.reload());
  }

  /**
   * Pages 1, 2 and 3 go out as `pos` 0, 2 and 3. `charges` may be missing from the answer, which
   * is why the rows are picked by a function of their own.
   */
  private requestPage(page: number): Loading<ParkBill> {
    const { xid, park } = this.params;
    // The service calls its first page 0, and the next one 2.
    const pos = page === 1 ? 0 : page;
    const body = { xid, park, pageSize: PAGE, pos, device: "0" };
    const request = postCar<{ charges?: ParkBill[] }>(
      ServiceUrlTable.CAR_URL.CarBillLsit,
      body,
      succeededText,
    );
    return this.rowsOf(request, ({ charges }) => charges, carWording);
  }

  private readonly open = (bill: ParkBill): void => this.openScreen("MyCardBillDetail", { bill });

  /**
   * A bill without a serial number gets its place in the list as key.
   */
  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        row={bill => <BillCard bill={bill} onOpen={this.open} />}
        keyExtractor={({ serialNumber }, place) => serialNumber ?? String(place)}
        empty={<EmptyRecordView isAbsolute={false} picture={noBills} text="您当前没有账单记录" />}
        footer={this.Footer}
      />
    );
  }

  /** A list that never had a second page needs no word about its end. */
  private readonly Footer = observer(() => {
    // Kept in a field, the footer remains the same component over all renders; one made inside
    // `renderView` would be mounted anew each time.
    const { isLoadingData, haveMoreData, listDataSource } = this.list;
    if (isLoadingData) return <ActivityIndicator style={styles.footer} />;
    // With nothing more to load, 14 bills end in blank space, while 15 or more get the closing
    // word.
    if (haveMoreData || listDataSource.length < PAGE) return <View style={styles.footer} />;
    return (
      <View style={styles.footer}>
        <Image source={records} style={styles.mark} />
        <Text style={styles.end}>暂无更多内容</Text>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  footer: { minHeight: 50, flexDirection: "row", justifyContent: "center", alignItems: "center" },
  mark: { width: 18, height: 18, marginRight: 6 },
  end: { fontSize: 12, color: colours.grey },
});
