/*
 * Shows a resident's orders of one kind in pages and leads on to their details, payment and the
 * form for a new one. The route's name picks the entry in serviceLists that sets the title, the
 * project type and the screens to open. The paged list is the shared state: the screens opened
 * from here get its refresh as their callback, so that a change made there shows up here.
 */
import type { ReactNode } from "react";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { whenPaid } from "../../common/payment/whenPaid";
import { any200, get } from "../../common/Requests";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { RecordList } from "../details/RecordList";
import { officeWording } from "../officeWording";
import { OrderCard } from "./OrderCard";
import { repairPayment, type ServiceOrder, type ServiceParams } from "./ServiceOrder";
import { serviceLists } from "./serviceLists";

/** A resident's complaints, repairs or reports: the route tells which. */
export class ServiceListPage extends CommunityBasePage<ServiceParams> {
  /**
   * Must stay above titleLabel, which reads it while the fields are being set up.
   */
  private readonly kind = serviceLists[this.props.route.name];
  override titleLabel = { title: this.kind.name };
  /**
   * Orders are told apart by their id.
   */
  private readonly list = new PagedList<ServiceOrder>(page => this.requestServiceList(page), {
    key: ({ id }) => id,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
    // Also what stands further down may have been paid, and a quiet look would leave that as it was.
    if (this.kind.isRepair) whenPaid(this.life, this.list.reload);
  }

  /**
   * Asks for ten orders at a time; the list supplies the page number, and rowsOf takes the rows
   * from the answer's records.
   */
  private requestServiceList(current: number): Loading<ServiceOrder> {
    const { xid, unitId } = this.params;
    const query = { xid, projectType: this.kind.projectType, current, size: 10, areaId: unitId };
    const request = get(ServiceUrlTable.URL_WY2_SERVICE.custappServiceList, query, any200);
    // The list itself tells that the network failed.
    return this.rowsOf(request, ({ records }) => records, {
      ...officeWording("获取服务列表失败"),
      lost: null,
    });
  }

  private readonly open = ({ id }: ServiceOrder): void => {
    const { xid, unitId } = this.params;
    this.openFresh(this.kind.detail, { xid, unitId, id, onRefreshCallback: this.list.refresh });
  };

  private readonly pay = (order: ServiceOrder): void =>
    this.openFresh("PaymentCenterPage", repairPayment(order, this.params.xid));

  /**
   * Besides the callback, the form gets the list itself: OrderDraft files the new order into it,
   * and compares type, text and house to recognise that order there.
   */
  private readonly add = (): void => {
    const { xid, unitId, realName, telephone } = this.params;
    const { refresh: onRefreshCallback } = this.list;
    const opening = { xid, unitId, realName, telephone, onRefreshCallback, orders: this.list };
    this.openFresh(this.kind.form, opening);
  };

  /**
   * Only repairs pass a pay handler, and OrderCard takes its presence as the sign of a repair.
   * Giving it to other kinds would change their status badges, too.
   */
  override renderView(): ReactNode {
    const { kind, open, pay } = this;
    return (
      <RecordList
        list={this.list}
        row={order => (
          <OrderCard order={order} time={kind.time} onOpen={open} onPay={kind.isRepair ? pay : undefined} />
        )}
        end="到底了~"
        addLabel={`新增${kind.name}`}
        onAdd={this.add}
      />
    );
  }
}
