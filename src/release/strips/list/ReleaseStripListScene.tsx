/*
 * Shows the resident's strips page by page, with a header button to apply for a new one. A
 * `PagedList` holds the rows and calls `requestPage` for each page; the view draws from that same
 * list. The first load starts on mounting. The screens for applying and for details get
 * `reloadChanged`, through which they have the list loaded anew.
 */
import type { ReactNode } from "react";
import { RightButton } from "../../../common/bars/RightButton";
import { colours } from "../../../common/colours";
import { type Loading, PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { CustomDefaultView } from "../../../common/views/CustomDefaultView";
import { askStrips } from "../askStrips";
import applyForStrip from "../images/applyForStrip.png";
import noStrips from "../images/noStrips.png";
import type { ReleaseStrip } from "../ReleaseStrip";
import { ReleaseStripListCell } from "./ReleaseStripListCell";

/** What the resident, and whoever applies to them, wants to carry out of the estate. */
export class ReleaseStripListScene extends CommunityBasePage {
  override titleLabel = { title: "放行条" };
  protected override pageStyle = releaseStyle.greenBackground;
  /**
   * Rows are identified by id, as they are in the view's `keyExtractor`.
   */
  private readonly list = new PagedList<ReleaseStrip>(page => this.requestPage(page), {
    key: ({ id }) => id,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.reload();
  }

  protected override stackHeader() {
    return {
      right: (
        <RightButton
          image={applyForStrip}
          accessibilityLabel="申请放行条"
          callBackRightClick={this._handleApplyPress}
        />
      ),
    };
  }

  private readonly reload = (): Promise<void> => this.waitFor(this.list.reload());

  /**
   * A false flag leaves the list and its loaded pages as they are.
   */
  private readonly reloadChanged = (flag: boolean): void => {
    if (flag) this.reload();
  };

  private requestPage(page: number): Loading<ReleaseStrip> {
    // The page's own params come first, so status and paging can't be overridden by them. Paging
    // goes out as text: page 2 becomes `pageNo` "2", with ten strips to a page.
    const parameters = { ...this.params, status: "0", pageNo: String(page), pageSize: "10" };
    const request = askStrips<{ list?: ReleaseStrip[] }>("releasescrip/list", parameters);
    // The strips lie under `list` in the reply, and it may be absent.
    return this.rowsOf(request, ({ list }) => list);
  }

  /**
   * The form gets the list object itself, not a copy of its rows.
   */
  private readonly _handleApplyPress = (): void =>
    this.openScreen("ReleaseApplyDetail", {
      title: "放行条申请",
      needRefresh: this.reloadChanged,
      strips: this.list,
    });

  /**
   * One function for all rows, kept for the page's lifetime, so that the memoised cells aren't
   * redrawn for a new handler. Only the id is passed on; the detail page asks for the full record
   * itself.
   */
  private readonly open = ({ id }: ReleaseStrip): void =>
    this.openScreen("ReleaseStripDetail", { id, title: "放行条详情", refreshData: this.reloadChanged });

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        row={strip => <ReleaseStripListCell strip={strip} onOpen={this.open} />}
        keyExtractor={({ id }) => String(id)}
        empty={
          <CustomDefaultView image={noStrips} defaultName="暂无放行条" textStyle={{ color: colours.grey }} />
        }
        end=""
      />
    );
  }
}
