/*
 * Shows a strip's log page by page, with a bar beneath that opens the comment screen. Mounting
 * starts the first load; the list then fetches its pages through requestPage, which takes the
 * strip from the route's params. The comment screen is handed the reload function, so that a new
 * comment can bring the log up to date.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { type Loading, PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import { askStrips } from "../askStrips";
import comment from "../images/comment.png";
import { ReleaseLogBottomView } from "../ReleaseLogBottomView";
import type { ReleaseStripLog } from "../ReleaseStrip";
import { ReleaseLogCell } from "./ReleaseLogCell";

interface LogParams extends Params {
  /** For a comment: what the resident seems to be to the strip's house. */
  userType?: number;
}

/** All that was done with a strip and said about it. */
export class ReleaseLog extends CommunityBasePage<LogParams> {
  override titleLabel = { title: "放行日志" };
  protected override pageStyle = releaseStyle.greenBackground;
  private readonly list = new PagedList<ReleaseStripLog>(page => this.requestPage(page), {
    key: ({ id }) => id,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.reload();
  }

  /**
   * An arrow property, so that it keeps its `this` when the comment screen calls it as
   * getNewComment.
   */
  private readonly reload = (): Promise<void> => this.waitFor(this.list.reload());

  /**
   * Page numbers travel as text: page 2 goes out as pageNo "2" with pageSize "10". The rows lie
   * under `list`, which an answer may lack.
   */
  private requestPage(page: number): Loading<ReleaseStripLog> {
    const { xid, id } = this.params;
    const parameters = { xid, id, pageSize: "10", pageNo: String(page) };
    const request = askStrips<{ list?: ReleaseStripLog[] }>("releasescrip/log/list", parameters);
    return this.rowsOf(request, ({ list }) => list);
  }

  private readonly comment = (): void =>
    this.openScreen("ReleaseListComment", { title: "评论", getNewComment: this.reload });

  override renderView(): ReactNode {
    return (
      <>
        <PagedListView
          list={this.list}
          row={entry => <ReleaseLogCell entry={entry} navigation={this.props.navigation} />}
          keyExtractor={({ id }) => String(id)}
          head={<View style={releaseStyle.separatorLineView} />}
          empty={null}
          end=""
          ListFooterComponentStyle={null}
        />
        <ReleaseLogBottomView sendImage={comment} bottomTitle="评论" onClick={this.comment} />
        <View style={releaseStyle.extraView} />
      </>
    );
  }
}
