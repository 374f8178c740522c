import { Observer, observer } from "mobx-react";
import type { ComponentType, ReactElement, ReactNode } from "react";
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  RefreshControl,
  StyleSheet,
  Text,
} from "react-native";
import { colours } from "../colours";
import { ScreenUtil } from "../ScreenUtil";
import { Touch } from "../Touch";
import { EmptyRecordView } from "../views/EmptyRecordView";
import { NetworkErrorView } from "../views/NetworkErrorView";
import { WaitingView } from "../views/WaitingView";
import { LoadMoreStatus } from "./LoadMoreStatus";
import type { PagedList } from "./PagedList";
import { useKeepFull } from "./useKeepFull";

interface Props<T extends object>
  extends Omit<
    FlatListProps<T>,
    "data" | "renderItem" | "ListHeaderComponent" | "ListEmptyComponent" | "ListFooterComponent"
  > {
  list: PagedList<T>;
  /** Draws a row, which follows the stores that are read for it. */
  row(record: T, place: number): ReactElement;
  /** Stands above the rows, also while there are none. */
  head?: ReactNode;
  /** Shown when there is nothing. */
  empty?: ReactNode;
  /** Under the last row of all; an empty text for nothing. */
  end?: string;
  /** Stands under the rows in the place of `end`; `status` is a `LoadMoreStatus`. */
  footer?: ComponentType<{ status: string }>;
}

/**
 * A list that arrives page by page, or whole. It can be pulled at any time, also while it is empty; a page that didn't
 * arrive says so and can be asked for again.
 */
export const PagedListView = observer(function PagedListView<T extends object>(props: Props<T>) {
  const { list, row, head, empty = <EmptyRecordView isAbsolute={false} />, end, footer, ...rest } = props;
  const rows = list.listDataSource;
  const measures = useKeepFull(list);
  return (
    <FlatList
      data={rows}
      renderItem={({ item, index }) => <Observer>{() => row(item, index)}</Observer>}
      refreshControl={
        <RefreshControl
          refreshing={list.refreshing}
          onRefresh={list.refresh}
          title="下拉刷新"
          tintColor={colours.amberDeep}
          colors={[colours.amberDeep]}
        />
      }
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={
        <>
          {head}
          {rows.length > 0 && <Stale list={list} />}
        </>
      }
      // On an iPhone the last row can be scrolled out from under the home bar. A list over a foot takes this away.
      ListFooterComponentStyle={{ paddingBottom: ScreenUtil.getTabBarBottom() }}
      {...measures}
      {...rest}
      contentContainerStyle={[rest.contentContainerStyle, rows.length === 0 && styles.fill]}
      ListEmptyComponent={<Nothing list={list} empty={empty} />}
      ListFooterComponent={<Footer list={list} end={end} footer={footer} />}
    />
  );
});

/** The list without its rows. */
type ListState = Omit<PagedList<object>, "listDataSource" | "remove">;
type NothingProps = Pick<Props<object>, "empty"> & { list: ListState };
type FooterProps = Pick<Props<object>, "end" | "footer"> & { list: ListState };

const Nothing = observer(function Nothing({ list, empty }: NothingProps) {
  if (list.isWaiting && !list.refreshing) return <WaitingView />;
  return list.hasFailed ? <NetworkErrorView _clickToRefresh={list.reload} /> : empty;
});

/** Over rows that stayed because newer ones didn't arrive. */
const Stale = observer(function Stale({ list }: { list: ListState }) {
  return list.hasFailed && !list.isWaiting ? <Retry text="刷新失败" onPress={list.refresh} /> : null;
});

const Footer = observer(function Footer({ list, end = "没有更多记录啦~", footer: OwnFooter }: FooterProps) {
  if (list.hasMoreFailed) return <Retry text="加载失败" onPress={list.retryMore} />;
  if (OwnFooter) return <OwnFooter status={list.footer} />;
  if (list.isLoadingData) return <ActivityIndicator style={styles.more} />;
  return list.footer === LoadMoreStatus.NoMoreData && end ? <Text style={styles.end}>{end}</Text> : null;
});

const Retry = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch onPress={onPress}>
    <Text style={styles.end}>{text}，点击重试</Text>
  </Touch>
);

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  more: { marginVertical: 20 },
  end: { marginTop: 10, marginBottom: 20, fontSize: 12, color: colours.grey, textAlign: "center" },
});
