import type { ReactNode } from "react";
import { endIndicator } from "../../common/indicator";
import { heldBack } from "../../common/lists/heldBack";
import { ListFooterView } from "../../common/lists/ListFooterView";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { officeTelling } from "../officeTelling";
import addVisitor from "./images/addVisitor.png";
import { VisitorRegistrationItemView } from "./VisitorRegistrationItemView";
import { VisitorFormType, type VisitorRegistrationModel } from "./VisitorRegistrationModel";

/** The visitors whom a resident has announced in this community. */
export class VisitorRegistrationListPage extends CommunityBasePage {
  override titleLabel = { title: "访客登记" };
  override rightButton1 = { image: addVisitor, label: "添加访客" };
  private readonly list = new PagedList<VisitorRegistrationModel>(page => this.requestPage(page), {
    key: ({ id }) => id,
    unhurried: true,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    // The host may have put its own up while it opened the function.
    endIndicator(this.host);
    this.list.reload();
  }

  private requestPage(current: number): Promise<VisitorRegistrationModel[] | undefined> {
    const { xid, unitId } = this.params;
    const { visitorList } = ServiceUrlTable.URL_WY2_SERVICE;
    const request = get(visitorList, { xid, unitId, current, size: 10 }, any200);
    return this.rowsOf(heldBack(request), ({ records }) => records, officeTelling("服务异常，请稍后重试！"));
  }

  private openForm(nextTitle: string, fromType: number, model?: VisitorRegistrationModel): void {
    const { xid, unitId, unitName } = this.params;
    const opening = { xid, unitId, unitName, nextTitle, fromType, model, callback: this.list.reload };
    this.openFresh("VisitorRegistrationDetailPage", opening);
  }

  override _rightBtnPress1(): void {
    this.openForm("添加访客", VisitorFormType.add);
  }

  private readonly open = (model: VisitorRegistrationModel): void =>
    this.openForm("访客登记", VisitorFormType.view, model);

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
