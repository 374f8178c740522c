/*
 * Lists the notices for a resident's unit page by page and opens the one that is tapped.
 * `PagedList` asks `requestPage` for each page and `PagedListView` draws the rows, whose taps come
 * back to `open`. Surveys and ordinary notices part ways there, and both end in the web page route
 * for the platform.
 */
import type { ReactNode } from "react";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get, NO_REPLY } from "../../common/Requests";
import type { RefusalWording } from "../../common/refusals";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { isAndroid } from "../../phone/device";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { isURL } from "./isURL";
import { isSurvey, type NoticeRecord } from "./NoticeRecord";
import { NoticeRow } from "./NoticeRow";

const wording: RefusalWording = { first: "desc", otherwise: "服务异常，请稍后重试！", lost: NO_REPLY };

/** What the property office has published, the newest first. */
export class UniteNewsPage extends CommunityBasePage {
  override titleLabel = { title: "通知公告" };

  /**
   * The key is put together from what a notice shows, so two that agree in time, title and address
   * count as the same row.
   */
  private readonly notices = new PagedList<NoticeRecord>(current => this.requestPage(current), {
    // They have no ids.
    key: ({ publishTime, title, url }) => [publishTime, title, url].join(),
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.notices.reload();
    // The notices' ages have changed.
    whenSeenAgain(this.life, this.props.navigation, () => this.forceUpdate());
  }

  /**
   * Pages hold ten rows, and the rows go into the list as the server sends them.
   */
  private requestPage(current: number): Loading<NoticeRecord> {
    const { xid, unitId } = this.params;
    const query = { type: "announcement", unitId, current, size: 10, xid };
    const request = get(ServiceUrlTable.URL_WY2_SERVICE.custappNotice, query, any200);
    return this.rowsOf(request, rows => rows, wording);
  }

  /**
   * A notice without an address does nothing when tapped. A survey is looked at before `isURL`,
   * and gets the reader's `xid` as one more query field: with "x&1", `s?id=1` becomes
   * `s?id=1&xid=x%261`. Encoding keeps the "&" from starting another field. Other notices open
   * only if `isURL` accepts the address.
   */
  private readonly open = (notice: NoticeRecord): void => {
    const { url } = notice;
    if (!url) return;
    if (isSurvey(notice)) {
      this.openPage("满意度调查", `${url}&xid=${encodeURIComponent(this.params.xid ?? "")}`);
    } else if (isURL(url)) this.openPage("详情", url);
  };

  private openPage(title: string, uri: string): void {
    this.openFresh(isAndroid() ? "WebPageAndroid" : "WebPageScene", { title, uri });
  }

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.notices}
        row={notice => <NoticeRow notice={notice} onOpen={this.open} />}
        end="到底了~"
      />
    );
  }
}
