import type { ReactNode } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from "react-native";
import { RightButton } from "../../common/bars/RightButton";
import { ActionButton } from "../../common/buttons/ActionButton";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { whenPaid } from "../../common/payment/whenPaid";
import { ScreenUtil } from "../../common/ScreenUtil";
import { LoadedView } from "../../common/views/LoadedView";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { device } from "../../phone/device";
import { pictureAddress } from "../details/pictureAddress";
import { RecordCard } from "../details/RecordCard";
import { officeWording } from "../officeWording";
import { MessageBar } from "./MessageBar";
import { processOrder } from "./processOrder";
import { ServiceEvaluationView } from "./ServiceEvaluationView";
import {
  askOrder,
  awaitsConfirmation,
  awaitsPayment,
  canWithdraw,
  isRated,
  orderStatus,
  repairPayment,
  ServiceOpType,
  type ServiceOrder,
  type ServiceParams,
  takesMessages,
} from "./ServiceOrder";
import { ServiceProgressView } from "./ServiceProgressView";
import { serviceDetails } from "./serviceDetails";

/** A complaint, a repair or a report with its progress: the route tells which. */
export class ServiceDetailPage extends CommunityBasePage<ServiceParams> {
  private readonly kind = serviceDetails[this.props.route.name];
  override titleLabel = { title: this.kind.title };
  private readonly order = new Loaded(
    () => askOrder(this.params.xid, this.params.id),
    this.life.whileOpen(refused => {
      this.tell(refused, officeWording("获取详情失败"));
      // What was there stays, with a message that the resident may be writing.
      // The host may close the function, which comes after the word about it.
      if (!this.order.data) this.life.after(0, () => this.closeScreen());
    }),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
    if (!this.kind.isRepair) return;
    whenPaid(this.life, this.lookAgain);
    // That look may get lost, and a paid repair mustn't read as unpaid.
    this.afterOpening(() => whenSeenAgain(this.life, this.props.navigation, this.lookAgain));
  }

  private readonly load = (): Promise<void> => this.waitFor(this.order.load());

  /** The office mostly refuses what comes too late: the order has moved on, and its list should know, too. */
  private readonly lookAgain = async (): Promise<void> => {
    const before = this.order.data?.status;
    await this.order.lookAgain();
    if (this.order.data?.status !== before) this.params.onRefreshCallback?.();
  };

  protected override stackHeader() {
    const { data } = this.order;
    return { right: data ? this.headerButton(data) : null };
  }

  private headerButton(order: ServiceOrder): ReactNode {
    if (canWithdraw(order))
      return <RightButton title="撤销" callBackRightClick={() => this.withdraw(order)} />;
    if (this.kind.isRepair && awaitsPayment(order))
      return <RightButton title="缴费" callBackRightClick={() => this.pay(order)} />;
    return null;
  }

  private process(order: ServiceOrder, opType: number, content?: string) {
    const { xid } = this.params;
    const projectType = this.projectTypeOf(order);
    // A message may have opened an order in another estate than the host shows.
    return processOrder({ xid, cid: order.id, opType, areaId: order.areaId, projectType, content });
  }

  private async withdraw(order: ServiceOrder): Promise<void> {
    const { onRefreshCallback } = this.params;
    const withdrawn = await this.submit(this.process(order, ServiceOpType.withdraw), {
      ...officeWording("撤销失败"),
      reload: () => onRefreshCallback?.(),
      lookAgain: this.lookAgain,
    });
    if (!withdrawn) return;
    this.showToast("撤销成功");
    this.closeScreen();
  }

  private async send(order: ServiceOrder, message: string): Promise<boolean> {
    if (!message) {
      this.showToast("请输入回复内容");
      return false;
    }
    const request = this.process(order, ServiceOpType.comment, message);
    const how = { ...officeWording("发送失败"), lookAgain: this.lookAgain };
    if (!(await this.submit(request, how))) return false;
    this.showToast("发送成功");
    this.load();
    return true;
  }

  private pay(order: ServiceOrder): void {
    this.openFresh("PaymentCenterPage", repairPayment(order, this.params.xid));
  }

  /** Repairs inside and outside of the houses share a screen. */
  private projectTypeOf(order: ServiceOrder): number {
    return this.kind.projectType ?? order.projectType;
  }

  private confirm(order: ServiceOrder): void {
    const { xid, onRefreshCallback } = this.params;
    this.openFresh("ServiceConfirmPage", {
      xid,
      unitId: order.areaId,
      projectType: this.projectTypeOf(order),
      id: order.id,
      opType: ServiceOpType.confirm,
      ...(!this.kind.isRepair && { payStatus: 3 }),
      onServiceConfirmCallback: () => {
        this.keepConfirmed();
        onRefreshCallback?.();
      },
      // The form above is still in use: this screen neither blocks it nor closes beneath it.
      lookAgain: () => {
        this.lookAgain();
        onRefreshCallback?.();
      },
    });
  }

  /** Nobody is to rate an order twice, whatever a look from before tells. How it was rated comes with the next answer. */
  private keepConfirmed(): void {
    const { data } = this.order;
    if (data) this.order.take({ ...data, reviewRatingStatus: undefined });
    this.order.load();
  }

  override renderView(): ReactNode {
    return <LoadedView of={this.order}>{order => this.renderOrder(order)}</LoadedView>;
  }

  private renderOrder(order: ServiceOrder): ReactNode {
    const { kind } = this;
    const log = [...(order.processAndReviewDTOList ?? [])].reverse();
    return (
      <KeyboardAvoidingView
        behavior={device().os === "ios" ? "padding" : undefined}
        keyboardVerticalOffset={ScreenUtil.getNavHeight()}
        style={styles.page}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <RecordCard
            title={orderStatus(order, kind.isRepair).text}
            lines={kind.lines(order)}
            text={order.detail}
            pictures={this.picturesOf(order)}
            navigation={this.props.navigation}
          />
          <ServiceProgressView processArray={log} />
          {isRated(order) && (
            <ServiceEvaluationView contentText={order.reviewRatingInfo} score={order.reviewRating} />
          )}
        </ScrollView>
        {this.renderBar(order)}
      </KeyboardAvoidingView>
    );
  }

  /** An empty address ends the list. */
  private picturesOf({ imgUrls }: ServiceOrder): string[] {
    const all = imgUrls ?? [];
    const end = all.findIndex(address => !address);
    const shown = end < 0 ? all : all.slice(0, end);
    return this.kind.isRepair ? shown : shown.map(pictureAddress);
  }

  private renderBar(order: ServiceOrder): ReactNode {
    if (takesMessages(order)) return <MessageBar onSend={message => this.send(order, message)} />;
    if (!awaitsConfirmation(order)) return null;
    return (
      <View style={styles.bar}>
        <ActionButton text={this.kind.isRepair ? "评价" : "确认"} onPress={() => this.confirm(order)} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  bar: { height: 80, paddingTop: 10, paddingHorizontal: 15, backgroundColor: "white" },
});
