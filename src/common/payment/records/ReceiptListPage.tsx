import { observer } from "mobx-react";
import type { ReactElement, ReactNode } from "react";
import {
  ActivityIndicator,
  RefreshControl,
  SectionList,
  type SectionListProps,
  StyleSheet,
  Text,
} from "react-native";
import { device } from "../../../phone/device";
import { colours } from "../../colours";
import { PagedList } from "../../lists/PagedList";
import { useKeepFull } from "../../lists/useKeepFull";
import type { Params } from "../../Navigation";
import { CommunityBasePage } from "../../pages/CommunityBasePage";
import { listFrom } from "../../replies";
import { ScreenUtil } from "../../ScreenUtil";
import { EmptyRecordView } from "../../views/EmptyRecordView";
import { NetworkErrorView } from "../../views/NetworkErrorView";
import { payWording } from "../payWording";
import { ReceiptRow } from "./ReceiptRow";
import { monthTitle, type ReceiptModel, type ReceiptRecord } from "./receipts";

export interface ReceiptListParams extends Params {
  xid: string;
  roomCode: string;
}

interface Month {
  key: string;
  data: ReceiptRecord[];
}

/** A house's payments and refunds by month. The services that keep such records differ in what is left open here. */
export abstract class ReceiptListPage<
  P extends ReceiptListParams = ReceiptListParams,
> extends CommunityBasePage<P> {
  override titleLabel = { title: "交易记录" };
  protected abstract readonly model: ReceiptModel;
  protected abstract readonly community: string;
  /** Whether no touch reaches the screen while it opens. */
  protected readonly blocking: boolean = true;
  /** What stands between two records of one month. */
  protected abstract readonly separator: () => ReactElement;

  private hasSlidIn?: Promise<void>;
  /** Pages have no fixed length, and one without any month is the end: the list counts them as rows. */
  private readonly list = new PagedList<Month>(page => this.loadPage(page), { pageNum: 1 });

  override componentDidMount(): void {
    super.componentDidMount();
    this.hasSlidIn = this.slidIn();
    this.waitFor(this.list.reload(), this.blocking);
  }

  private async loadPage(page: number) {
    await this.hasSlidIn;
    const { roomCode, xid } = this.params;
    const rows = await this.rowsOf(
      this.model.requestPayRecordList(roomCode, page, xid, this.community),
      months => Object.entries(months ?? {}).map(([key, records]) => ({ key, data: listFrom(records) })),
      payWording,
    );
    return Array.isArray(rows) ? { rows, more: rows.length > 0 } : rows;
  }

  private readonly retry = (): Promise<void> => {
    this.list.clear();
    return this.waitFor(this.list.reload());
  };

  protected abstract readonly openDetail: (record: ReceiptRecord) => void;

  /** A month that comes again keeps its place and takes the later records. */
  private get months(): Month[] {
    return [...new Map(this.list.listDataSource.map(month => [month.key, month])).values()];
  }

  override renderView(): ReactNode {
    const { list, months } = this;
    if (list.hasFailed || list.hasMoreFailed) return <NetworkErrorView _clickToRefresh={this.retry} />;
    return (
      <MonthList
        list={list}
        sections={months}
        renderSectionHeader={({ section }) => <Text style={styles.month}>{monthTitle(section.key)}</Text>}
        renderItem={({ item }) => <ReceiptRow record={item} onPress={this.openDetail} />}
        ItemSeparatorComponent={this.separator}
        contentContainerStyle={months.length === 0 && styles.fill}
        refreshControl={
          <RefreshControl refreshing={list.refreshing} onRefresh={list.refresh} title="Loading..." />
        }
        onEndReached={list.loadMore}
        onEndReachedThreshold={50 / device().height}
        ListEmptyComponent={list.loadingFirst ? null : <EmptyRecordView isAbsolute={false} text="暂无数据" />}
        ListFooterComponent={this.renderFooter()}
        ListFooterComponentStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
      />
    );
  }

  private renderFooter(): ReactElement | null {
    const { isLoadingData, haveMoreData, loadingFirst, listDataSource } = this.list;
    if (isLoadingData) return <ActivityIndicator style={styles.foot} />;
    const isEnd = listDataSource.length > 0 && !haveMoreData && !loadingFirst;
    return isEnd ? <Text style={styles.foot}>没有更多了</Text> : null;
  }
}

const MonthList = observer(function MonthList({
  list,
  ...rest
}: SectionListProps<ReceiptRecord, Month> & { list: PagedList<Month> }) {
  return <SectionList {...useKeepFull(list)} {...rest} />;
});

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  month: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 14,
    color: colours.greyDeep,
    backgroundColor: colours.ground,
  },
  foot: { marginVertical: 15, fontSize: 12, color: colours.grey, textAlign: "center" },
});
