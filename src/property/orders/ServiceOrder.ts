import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import type { PaymentCenterParams, ServiceFeeOrderBody } from "../../common/payment/orders";
import { service } from "../../common/payment/paidThings";
import { type Answer, any200, get } from "../../common/Requests";
import { whole } from "../../common/whole";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { Badge } from "../details/ListCard";
import type { ServiceProcessEntry } from "../details/ProgressList";

const { custappServiceDetail } = ServiceUrlTable.URL_WY2_SERVICE;

/** What a resident turns to the property office with. */
export const ServiceProjectType = {
  complaint: 2,
  praise: 3,
  /** A repair outside of the houses. */
  publicRepair: 4,
  repair: 5,
  report: 6,
} as const;

/** What a resident does with an order. */
export const ServiceOpType = { withdraw: 4, comment: 6, confirm: 12 } as const;

/** What the office's services are opened with. */
export interface ServiceParams extends Params {
  xid: string;
  /** The community. */
  unitId: string;
  /** The list is out of date. */
  onRefreshCallback?(): void;
}

/** An order as the platform keeps it. Sums are yuan, and times texts that are shown as they are. */
export interface ServiceOrder {
  id: number | string;
  projectType: number;
  /** The names of what is kept as a code. */
  transMap?: { projectSecondType?: string };
  status: number;
  payStatus?: number;
  reviewRatingStatus?: number;
  reviewRating?: number;
  reviewRatingInfo?: string;
  detail?: string;
  submitTime?: string;
  /** The appointment for a repair. */
  startExpectDate?: string;
  /** Whom the resident has asked for. */
  expectPersonName?: string;
  /** Who does the work. */
  acceptUserName?: string;
  totalPrice?: number | string;
  humanFee?: number | string;
  materialFee?: number | string;
  areaId: string;
  areaName?: string;
  buildingName?: string;
  roomName?: string;
  roomCode: string;
  imgUrls?: string[] | null;
  /** The oldest first. */
  processAndReviewDTOList?: ServiceProcessEntry[] | null;
}

const DONE = 5;

/** Nobody has taken it up yet. */
export const canWithdraw = ({ status }: ServiceOrder): boolean => status === 1 || status === 2;
export const takesMessages = ({ status }: ServiceOrder): boolean => [1, 2, 3].includes(status);
export const awaitsPayment = ({ status, payStatus }: ServiceOrder): boolean =>
  status === DONE && payStatus === 1;
export const awaitsConfirmation = ({ status, reviewRatingStatus }: ServiceOrder): boolean =>
  status === DONE && reviewRatingStatus === 1;
export const isRated = ({ status, reviewRatingStatus }: ServiceOrder): boolean =>
  status === DONE && reviewRatingStatus === 2;

export const hasFee = ({ totalPrice }: ServiceOrder): boolean => Number(totalPrice) > 0;

const { amberDeep, green, blue, grey } = colours;

/** How far an order is. Only repairs can have a fee to pay. */
export function orderStatus(order: ServiceOrder, isRepair = false): Badge {
  if (canWithdraw(order)) return { text: "待受理", colour: amberDeep };
  if (order.status === 3) return { text: "处理中", colour: green };
  if (isRepair && awaitsPayment(order)) return { text: "待支付", colour: blue };
  if (awaitsConfirmation(order)) return { text: "待确认", colour: blue };
  if (order.status === DONE) return { text: "已完成", colour: grey };
  return { text: order.status === 9 ? "已撤销" : "无效关闭", colour: grey };
}

function yuanOf(fee: unknown): number | null {
  const amount = Number.parseFloat(String(fee));
  return Number.isNaN(amount) ? null : amount;
}

export const askOrder = (xid: string, id: Params["id"]): Promise<Answer<ServiceOrder>> =>
  get(custappServiceDetail, { xid, id }, any200);

/** Refused once somebody has paid a repair, or the office has changed its fee. */
async function askFee({ id, totalPrice }: ServiceOrder, xid: string): Promise<Answer<ServiceOrder>> {
  const answer = await askOrder(xid, id);
  if (!answer.ok) return answer;
  const now = answer.data ?? {};
  const isOwed = awaitsPayment(now) && Number(now.totalPrice) === Number(totalPrice);
  const desc = "费用已支付或已变更，请返回查看";
  return isOwed ? answer : { ok: false, desc, reply: { desc } };
}

/** What the cashier is opened with to take the fee of a repair. */
export function repairPayment(order: ServiceOrder, xid: string): PaymentCenterParams {
  const { id, areaId: xqId, roomCode, humanFee, materialFee, totalPrice } = whole(order);
  const body: ServiceFeeOrderBody = {
    xid,
    roomCode,
    xqId,
    humanAmount: yuanOf(humanFee),
    materialAmount: yuanOf(materialFee),
    entityId: id,
  };
  return {
    title: "支付中心",
    xid,
    xqId,
    amount: totalPrice ?? 0,
    body,
    askFee: () => askFee(order, xid),
    paysFor: () => [service(id)],
    popValue: 1,
  };
}
