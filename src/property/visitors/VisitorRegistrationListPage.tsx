/*
 * Lists the announced visitors page by page and leads to the detail screen, either to add one or
 * to view one. Both ways go through `openForm`, which also passes the list and its reload, so that
 * a new registration can be filed and shown on return.
 */
import type { ReactNode } from "react";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { officeRecords } from "../details/officeRecords";
import addVisitor from "./images/addVisitor.png";
import { VisitorRegistrationItemView } from "./VisitorRegistrationItemView";
import { VisitorFormType, type VisitorRegistrationModel } from "./VisitorRegistrationModel";

/** The visitors whom a resident has announced in this community. */
export class VisitorRegistrationListPage extends CommunityBasePage {
  override titleLabel = { title: "访客登记" };
  override rightButton1 = { image: addVisitor, label: "添加访客" };
  /**
   * Built once from the opening parameters. It asks for nothing here; the first request follows in
   * `componentDidMount`.
   */
  private readonly list = officeRecords<VisitorRegistrationModel>(
    this,
    ServiceUrlTable.URL_WY2_SERVICE.visitorList,
    { xid: this.params.xid, unitId: this.params.unitId },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
  }

  /**
   * `model` is left out when adding. `callback` and `list` belong to the same list, so the detail
   * screen reloads the very rows that are shown here.
   */
  private openForm(nextTitle: string, fromType: number, model?: VisitorRegistrationModel): void {
    const { xid, unitId, unitName } = this.params;
    const { list } = this;
    const opening = { xid, unitId, unitName, nextTitle, fromType, model, callback: list.reload, list };
    this.openFresh("VisitorRegistrationDetailPage", opening);
  }

  override _rightBtnPress1(): void {
    this.openForm("添加访客", VisitorFormType.add);
  }

  /**
   * A field and not a method, so that each render gives the rows the same function and their
   * `memo` holds.
   */
  private readonly open = (model: VisitorRegistrationModel): void =>
    this.openForm("访客登记", VisitorFormType.view, model);

  /**
   * Keys come from the record's `id`, turned into a string, so rows keep their identity when the
   * list is reloaded.
   */
  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        row={model => <VisitorRegistrationItemView model={model} onOpen={this.open} />}
        keyExtractor={({ id }) => String(id)}
        footer={ListFooterView}
      />
    );
  }
}
