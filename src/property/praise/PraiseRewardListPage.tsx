/*
 * Lists the praise for one resident and community, and leads on to a single praise or to the form
 * for a new one. The list is made with the page and first loaded on mount. It is loaded again
 * after a `payResult` event, and its `reload` is handed to the form as `callback`.
 */
import type { ReactNode } from "react";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { officeRecords } from "../details/officeRecords";
import { RecordList } from "../details/RecordList";
import type { PraiseRewardItem } from "../orders/PraiseRewardItem";
import { ServiceProjectType } from "../orders/ServiceOrder";
import { PraiseRewardItemView } from "./PraiseRewardItemView";

/** The praise that a resident has given. */
export class PraiseRewardListPage extends CommunityBasePage {
  override titleLabel = { title: "表扬" };
  /**
   * The query is put together once, while the page is constructed, so `params` must be there by
   * then.
   */
  private readonly list = officeRecords<PraiseRewardItem>(
    this,
    ServiceUrlTable.URL_WY2_SERVICE.custappServiceList,
    { xid: this.params.xid, areaId: this.params.unitId, projectType: ServiceProjectType.praise },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
    // `reload` is passed without its list, here and in `add`, so it has to work when it is called
    // on its own.
    this.life.listen("payResult", this.list.reload);
  }

  private readonly open = ({ id }: PraiseRewardItem): void =>
    this.openFresh("PraiseRewardDetailPage", { xid: this.params.xid, id });

  private readonly add = (): void => {
    const { xid, unitId, realName, telephone } = this.params;
    const opening = { xid, unitId, realName, telephone, callback: this.list.reload, orders: this.list };
    this.openFresh("PraiseRewardAddPage", opening);
  };

  override renderView(): ReactNode {
    return (
      <RecordList
        list={this.list}
        row={praise => <PraiseRewardItemView model={praise} onOpen={this.open} />}
        footer={ListFooterView}
        addLabel="新增表扬"
        onAdd={this.add}
      />
    );
  }
}
