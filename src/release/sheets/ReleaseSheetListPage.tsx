/*
 * Lists the release sheets of one unit and asks the server for them when the page mounts. A tap on
 * a row opens the detail page, and the add button opens the form. Both pages are given the list's
 * `reload` as their callback, with which they can refresh these rows.
 */
import type { ReactNode } from "react";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { officeRecords } from "../../property/details/officeRecords";
import { RecordList } from "../../property/details/RecordList";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { ReleaseSheetItemView } from "./ReleaseSheetItemView";
import type { ReleaseSheetModel } from "./ReleaseSheetModel";

/** What a resident has asked to carry out of this community. */
export class ReleaseSheetListPage extends CommunityBasePage {
  override titleLabel = { title: "放行申请" };
  /**
   * The parameters are read once, while the page is constructed; a reload asks again with the same
   * `xid` and `unitId`.
   */
  private readonly list = officeRecords<ReleaseSheetModel>(
    this,
    ServiceUrlTable.URL_WY2_SERVICE.releaseSheetList,
    { xid: this.params.xid, unitId: this.params.unitId },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
  }

  /**
   * Kept in a field so that it stays one reference; a new function at each render would defeat the
   * memoised rows.
   */
  private readonly open = (model: ReleaseSheetModel): void =>
    this.openFresh("ReleaseSheetDetailPage", { xid: this.params.xid, model, callback: this.list.reload });

  private readonly add = (): void => {
    const { xid, unitId, headImageUrl } = this.params;
    const { list } = this;
    this.openFresh("ReleaseSheetAddPage", { xid, unitId, headImageUrl, callback: list.reload, list });
  };

  override renderView(): ReactNode {
    return (
      <RecordList
        list={this.list}
        row={model => <ReleaseSheetItemView model={model} onOpen={this.open} />}
        footer={ListFooterView}
        addLabel="新增放行申请"
        onAdd={this.add}
      />
    );
  }
}
