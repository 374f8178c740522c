/*
 * Lists the votes of one tab at a time, current or past, and opens a vote when its row is tapped
 * or a pushed message names it. The chosen tab lives in the state and the rows in a PagedList;
 * requestPage joins the two by reading the tab at the moment a page is asked for. A changed tab
 * therefore has to reach the state before the list reloads. An opened vote is handed the list's
 * reload, so that it can bring the rows up to date.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { type Loading, PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { askVotes } from "../askVotes";
import { communityVoteStyle } from "../communityVoteStyle";
import type { VoteListRow } from "../VoteRecord";
import { VoteListCell } from "./VoteListCell";
import { VoteTabButton } from "./VoteTabButton";

/** A vote of the list as the server sends it. */
type Entry = Pick<VoteListRow, "id" | "title" | "status" | "scope"> &
  Record<"content" | "beginTimeDesc" | "endTimeDesc" | "progressDesc", string>;

/**
 * The server's names become those of VoteListRow, while id, title, status and scope pass through:
 * content "A" arrives as subTitle "A".
 */
const rowFrom = ({
  content: subTitle,
  beginTimeDesc: beginTime,
  endTimeDesc: endTime,
  progressDesc: progress,
  ...row
}: Entry): VoteListRow => ({ ...row, subTitle, beginTime, endTime, progress });

/** The tabs, as the server calls them. */
const tabs = { "1": "当前投票", "2": "历史投票" };
type Tab = keyof typeof tabs;

/** The votes of the resident's estate: those that go on, and past ones. */
export class CommunityList extends CommunityBasePage<Params, { tab: Tab }> {
  override titleLabel = { title: "社区投票" };
  protected override pageStyle = communityVoteStyle.page;
  override state = { tab: "1" as Tab };
  private readonly list = new PagedList<VoteListRow>(page => this.requestPage(page), { key: ({ id }) => id });

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
    // A message is ignored while another screen covers the list. It brings no status, so the
    // vote's first loading doesn't reload the list; a later change of status does.
    this.life.listen("notifyJsToMessage", id => this.props.navigation.isFocused() && this.open({ id }));
  }

  private requestPage(page: number): Loading<VoteListRow> {
    const paging = { searchType: this.state.tab, pageNo: String(page), pageSize: String(this.list.pageNum) };
    // The paging comes last, so it wins over a page parameter of the same name.
    return this.rowsOf(askVotes<Entry[]>("list", { ...this.params, ...paging }), rows => rows.map(rowFrom));
  }

  private readonly choose = (tab: Tab): void => {
    if (tab === this.state.tab) return;
    this.list.clear();
    // The reload waits for setState's callback: any sooner, requestPage would still send the old
    // tab as searchType.
    this.setState({ tab }, this.list.reload);
  };

  private readonly open = ({ id, status }: Pick<VoteListRow, "id"> & Partial<VoteListRow>): void =>
    this.openScreen("CommunityDetailPage", { id, status, refreshList: this.list.reload });

  override renderView(): ReactNode {
    return (
      <>
        <View style={styles.tabs} accessibilityRole="tablist">
          {Object.entries(tabs).map(([tab, title]) => (
            <VoteTabButton
              key={tab}
              title={title}
              isSelect={tab === this.state.tab}
              onClick={() => this.choose(tab as Tab)}
            />
          ))}
        </View>
        <PagedListView
          list={this.list}
          row={vote => <VoteListCell rowData={vote} onOpen={this.open} />}
          keyExtractor={({ id }) => String(id)}
          empty={<EmptyRecordView isAbsolute={false} text="暂无投票" />}
          end=""
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  // The ground shows through as the line between the tabs.
  tabs: { flexDirection: "row", columnGap: 0.5, backgroundColor: colours.line },
});
