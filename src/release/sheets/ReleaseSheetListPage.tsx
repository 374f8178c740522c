import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { endIndicator } from "../../common/indicator";
import { heldBack } from "../../common/lists/heldBack";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import { AddButton } from "../../property/details/AddButton";
import { officeTelling } from "../../property/officeTelling";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { ReleaseSheetItemView } from "./ReleaseSheetItemView";
import type { ReleaseSheetModel } from "./ReleaseSheetModel";

/** What a resident has asked to carry out of this community. */
export class ReleaseSheetListPage extends CommunityBasePage {
  override titleLabel = { title: "放行申请" };
  private readonly list = new PagedList<ReleaseSheetModel>(page => this.requestPage(page), {
    key: ({ id }) => id,
    unhurried: true,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    // The host may have put its own up while it opened the function.
    endIndicator(this.host);
    this.list.reload();
  }

  private requestPage(current: number): Promise<ReleaseSheetModel[] | undefined> {
    const { xid, unitId } = this.params;
    const { releaseSheetList } = ServiceUrlTable.URL_WY2_SERVICE;
    const request = get(releaseSheetList, { xid, unitId, current, size: 10 }, any200);
    return this.rowsOf(heldBack(request), ({ records }) => records, officeTelling("服务异常，请稍后重试！"));
  }

  private readonly open = (model: ReleaseSheetModel): void =>
    this.openFresh("ReleaseSheetDetailPage", { xid: this.params.xid, model, callback: this.list.reload });

  private readonly add = (): void => {
    const { xid, headImageUrl } = this.params;
    this.openFresh("ReleaseSheetAddPage", { xid, headImageUrl, callback: this.list.reload });
  };

  override renderView(): ReactNode {
    return (
      <>
        <PagedListView
          list={this.list}
          row={model => <ReleaseSheetItemView model={model} onOpen={this.open} />}
          keyExtractor={({ id }) => String(id)}
          footer={ListFooterView}
          contentContainerStyle={styles.content}
        />
        <AddButton label="新增放行申请" onPress={this.add} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  // The last card can be scrolled out from under the button.
  content: { paddingBottom: 100 },
});
