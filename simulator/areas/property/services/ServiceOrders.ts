import { makeAutoObservable } from "mobx";
import { yuan } from "../../../estate/replies/money";
import { timeText } from "../../../estate/replies/timeText";
import { Refusal } from "../../../estate/service";
import { dictionary } from "./dictionary";

export const ProjectType = { complaint: 2, praise: 3, publicRepair: 4, repair: 5, report: 6 } as const;

/** `closed`: the office has found nothing to do. */
export const OrderStatus = { filed: 1, read: 2, working: 3, done: 5, closed: 8, withdrawn: 9 } as const;

/** Whether an order has a fee, and whether the resident has paid it. */
export const Payment = { none: 0, awaited: 1, received: 2 } as const;

/** The resident's confirmation that the work is done. */
export const Review = { none: 0, awaited: 1, given: 2 } as const;

/** What a resident asks for, by the names under which the service keeps it. */
export interface OrderWish {
  xid: string;
  areaId: string;
  areaName: string;
  projectType: number;
  projectSecondType: string;
  detail: string;
  imgUrls: string[];
  buildingCode?: string;
  buildingName?: string;
  roomCode?: string;
  roomName?: string;
  userName?: string;
  userTel?: string;
  startExpectDate?: string;
  expectPersonName?: string;
  praisePersonAccount?: string | number;
  praisePersonName?: string;
}

export interface StoredOrder extends OrderWish {
  id: number;
  transMap: { projectSecondType: string };
  status: number;
  payStatus: number;
  reviewRatingStatus: number;
  reviewRating?: number;
  reviewRatingInfo?: string;
  submitTime: string;
  acceptUserName?: string;
  /** Yuan. */
  totalPrice: number | string;
  humanFee?: string;
  materialFee?: string;
  /** Oldest first. */
  processAndReviewDTOList: { content: string; createDate: string }[];
}

/** The name of a kind of order. Repairs outside of the houses have the kinds of those inside. */
function kindOf({ projectType, projectSecondType }: OrderWish): string {
  const parent = String(projectType === ProjectType.publicRepair ? ProjectType.repair : projectType);
  const item = dictionary.find(one => one.itemCode === projectSecondType && one.parentItemCode === parent);
  if (!item) throw new Refusal("500", "请选择正确的类型");
  return item.itemName;
}

/** What residents have asked of the property office, and how far it is; the newest first. */
export class ServiceOrders {
  all: StoredOrder[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  file(wish: OrderWish, id = 90_001 + this.all.length, at = Date.now()): StoredOrder {
    this.all.unshift({
      ...wish,
      id,
      transMap: { projectSecondType: kindOf(wish) },
      status: OrderStatus.filed,
      payStatus: Payment.none,
      reviewRatingStatus: Review.none,
      submitTime: timeText(at),
      totalPrice: 0,
      processAndReviewDTOList: [],
    });
    const [order] = this.all;
    this.note(order, "您已提交，等待物业受理", at);
    return order;
  }

  note(order: StoredOrder, content: string, at = Date.now()): void {
    order.processAndReviewDTOList.push({ content, createDate: timeText(at) });
  }

  withdraw(order: StoredOrder, at?: number): void {
    if (!this.isWaiting(order)) throw new Refusal("500", "物业已受理，不能撤销");
    order.status = OrderStatus.withdrawn;
    this.note(order, "您已撤销", at);
  }

  comment(order: StoredOrder, content: string): void {
    if (!this.isOpen(order)) throw new Refusal("500", "服务已结束，不能补充信息");
    this.note(order, `补充信息：${content}`);
  }

  /** The resident agrees that the work is done. */
  confirm(order: StoredOrder, star: number, content = "", at?: number): void {
    if (order.reviewRatingStatus !== Review.awaited) throw new Refusal("500", "该服务无需确认");
    if (![1, 2, 3, 4, 5].includes(star)) throw new Refusal("500", "请选择评分");
    order.reviewRatingStatus = Review.given;
    order.reviewRating = star;
    order.reviewRatingInfo = content;
    this.note(order, "您已确认并评价", at);
  }

  /** The office sends somebody. */
  accept(order: StoredOrder, name: string, at?: number): void {
    order.status = OrderStatus.working;
    order.acceptUserName = name;
    this.note(order, `${name}已受理，正在处理`, at);
  }

  /** The work is done; its fees are in fen. */
  finish(order: StoredOrder, human = 0, material = 0, at?: number): void {
    order.status = OrderStatus.done;
    order.reviewRatingStatus = Review.awaited;
    this.charge(order, human, material);
    this.note(order, human + material > 0 ? `处理完成，费用${order.totalPrice}元` : "处理完成，请确认", at);
  }

  charge(order: StoredOrder, human: number, material: number): void {
    if (human + material === 0) return;
    order.humanFee = yuan(human);
    order.materialFee = yuan(material);
    order.totalPrice = yuan(human + material);
    if (order.status === OrderStatus.done) order.payStatus = Payment.awaited;
  }

  /** The office sees nothing to do. */
  close(order: StoredOrder, at?: number): void {
    order.status = OrderStatus.closed;
    this.note(order, "经核实无需处理，已关闭", at);
  }

  paid(order: StoredOrder, at?: number): void {
    order.payStatus = Payment.received;
    this.note(order, "费用已支付", at);
  }

  /** Takes note of the fees that have been paid at the cashier. */
  settle(isPaid: (id: number) => boolean): void {
    for (const order of this.all)
      if (order.payStatus === Payment.awaited && isPaid(order.id)) this.paid(order);
  }

  isWaiting({ status }: StoredOrder): boolean {
    return status === OrderStatus.filed || status === OrderStatus.read;
  }

  isOpen(order: StoredOrder): boolean {
    return this.isWaiting(order) || order.status === OrderStatus.working;
  }
}
