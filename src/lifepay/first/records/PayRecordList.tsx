/*
 * Lists payments by month, for the houses that `askHouseList` returns or for those picked in a
 * filter. Mounting loads the list: `ask` settles which houses and months count, `askPayments`
 * fetches their records and turns them into sections, and `months` holds the outcome for
 * `renderView`. The filter screen hands its choice back through a callback that stores it in
 * `filter` and loads again. Pulling drops that choice, and tapping a payment opens its details by
 * order number.
 */
import type { ReactNode } from "react";
import { RefreshControl, SectionList, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { askHouseList } from "../../../common/houses/houses";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { payWording } from "../../../common/payment/payWording";
import { type Answer, askHost } from "../../../common/Requests";
import { CustomDefaultView } from "../../../common/views/CustomDefaultView";
import { LoadedView } from "../../../common/views/LoadedView";
import type { HouseRecord } from "../../../host/HouseRecord";
import noPayments from "../../images/noPayments.png";
import { PAYMENT } from "../paymentService";
import {
  type MonthSection,
  monthSections,
  type PaidMonthRecord,
  type PaymentRecord,
} from "./PaidMonthRecord";
import { PayRecordMonthCell } from "./PayRecordMonthCell";
import { PayRecordSectionCell } from "./PayRecordSectionCell";
import type { FilterResult } from "./RecordFilter";

/** What was paid for the resident's houses, by month. */
export class PayRecordList extends CommunityBasePage {
  override titleLabel = { title: "交易记录" };
  override rightButton1 = { title: "筛选" };

  /** Until the list is pulled. */
  private filter?: FilterResult;
  /**
   * The question reads `filter` when it runs, so a changed filter takes effect with the next load
   * and needs no new `Loaded`.
   */
  private readonly months = new Loaded(
    () => this.ask(),
    refused => this.tell(refused, payWording),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
  }

  private readonly load = (): Promise<void> => this.waitFor(this.months.load());

  private async ask(): Promise<Answer<MonthSection[]>> {
    // A filter already carries its houses, so the house list isn't asked for again. Without one,
    // no months go into the request.
    if (this.filter) {
      const { roomStr, startMonth, endMonth } = this.filter;
      return this.askPayments(roomStr, { startMonth, endMonth });
    }
    // A refused house list becomes the answer itself, and payments aren't asked for.
    const houses = await askHouseList();
    return houses.ok ? this.askPayments(houses.data) : houses;
  }

  private async askPayments(houses: HouseRecord[], months?: object): Promise<Answer<MonthSection[]>> {
    // House ids are quoted and joined by commas: 7 and 9 become `"7","9"`. No houses give a bare
    // pair of quotes, because the joined text is empty and so falsy. Keys set after the page's
    // parameters win over parameters of the same name.
    const answer = await askHost<{ list?: PaidMonthRecord[] } | undefined>(`${PAYMENT}/house/payed/list`, {
      ...this.params,
      roomsStr: houses.map(({ rid }) => `"${rid}"`).join() || '""',
      ...months,
    });
    if (!answer.ok) return answer;
    const data = monthSections(answer.data?.list);
    return { ...answer, data };
  }

  override _rightBtnPress1(): void {
    const needRefresh = this.life.whileOpen((confirmed: boolean, filter: FilterResult) => {
      if (!confirmed) return;
      // This must come before the load, which reads the field to choose its question.
      this.filter = filter;
      this.load();
    });
    this.openScreen("FilterScene", { title: "筛选", needRefresh });
  }

  /**
   * The filter goes first, so that the refresh asks for everything. It stays dropped even if the
   * refresh fails.
   */
  private readonly refresh = (): Promise<void> => {
    this.filter = undefined;
    return this.months.refresh();
  };

  /**
   * An arrow field keeps `this` when the cell calls it as a plain prop.
   */
  private readonly openPayment = ({ orderNo }: PaymentRecord): void =>
    this.openScreen("PayRecordDetailScene", { title: "交易详情", orderNo });

  override renderView(): ReactNode {
    const empty = (
      <View style={styles.empty}>
        <CustomDefaultView image={noPayments} defaultName="暂无未缴费用" textStyle={styles.hint} />
      </View>
    );
    return (
      <LoadedView of={this.months} empty={empty}>
        {months => this.renderMonths(months)}
      </LoadedView>
    );
  }

  private renderMonths(months: MonthSection[]): ReactNode {
    // Houses and payments share one list of rows, so a row's key is its place within its section.
    return (
      <SectionList
        sections={months}
        keyExtractor={(_, place) => String(place)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <PayRecordMonthCell month={section.month} amount={section.amount} />
        )}
        renderItem={({ item }) => <PayRecordSectionCell row={item} openPayment={this.openPayment} />}
        refreshControl={
          <RefreshControl refreshing={this.months.refreshing} onRefresh={this.refresh} title="Loading..." />
        }
      />
    );
  }
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: colours.lineFaint },
  hint: { color: colours.grey },
});
