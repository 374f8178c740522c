/*
 * Builds the messages that change the cashier and the unpaid statement. A creator wraps its inner
 * action in an outer one whose type names the half of the state it is meant for, so that the root
 * reducer can choose by the outer type and hand on just the inner action. Nothing changes here: a
 * message takes effect when the store dispatches it.
 */
import type { PayTypeCode } from "../../common/payment/payTypes";
import type { ResultData } from "./AccountStatement";

interface OrderInfo {
  payType: PayTypeCode;
  payInfo?: string;
  orderNo?: string;
}

/** What a change of the selection starts from: the total and the count that the resident has before them. */
interface Selected {
  /**
   * The state that is wanted, not the one that was: asking for what already holds is ignored by
   * the reducer.
   */
  checked: boolean;
  /**
   * Goes back to the reducer as text, and the new total is worked out from it and not from the
   * items.
   */
  sum: string;
  sumNum: number;
}

export interface SectionCheck extends Selected {
  /** The month's text. */
  sectionID: string;
}

export interface RowCheck extends SectionCheck {
  /** The item's place in its month. */
  rowID: number;
}

/**
 * `ChangePayType` takes any number, because the reducer turns one without a channel into the
 * unchosen way.
 */
export type CashierAction =
  | { type: "InitPayScene" }
  | { type: "QuitPayScene" }
  | { type: "ChangePayType"; data: number }
  | { type: "GetClientIp"; data: string }
  | { type: "RetrieveOrderInfo"; data: OrderInfo }
  | { type: "StartPay"; data?: unknown }
  | { type: "PayStatusChange"; data: { payType: PayTypeCode; payStatus: number } }
  | { type: "ChangeAlert"; data: { payType: PayTypeCode; alertAlready: boolean } }
  | { type: "ExitConfirm"; data?: unknown }
  | { type: "ClearOrderNo"; data?: { payType: PayTypeCode } };

export type StatementAction =
  | { type: "InitUnpayDetailListScene"; data: { resultData: ResultData } }
  | { type: "QuitUnpayDetailListScene" }
  | { type: "AllCheckToggle"; data: { checked: boolean } }
  | { type: "SectionCheckToggle"; data: SectionCheck }
  | { type: "RowCheckToggle"; data: RowCheck };

export type PayAction =
  { type: "PayScene"; data: CashierAction } | { type: "UnpayDetailListScene"; data: StatementAction };

const payScene = (data: CashierAction): PayAction => ({ type: "PayScene", data });
const statement = (data: StatementAction): PayAction => ({ type: "UnpayDetailListScene", data });

/**
 * Finds the payload that belongs to an action's type. `data` is optional in the pattern because
 * otherwise `ClearOrderNo`, which may come without it, would not be extracted.
 */
type Payload<Type extends (CashierAction | StatementAction)["type"]> = Extract<
  CashierAction | StatementAction,
  { type: Type; data?: unknown }
>["data"];

/**
 * The store binds each key to its own dispatch, `payScene` included, so a screen can also send a
 * cashier action that it has built itself.
 */
export const PaySceneActions = {
  initPayScene: () => payScene({ type: "InitPayScene" }),
  quitPayScene: () => payScene({ type: "QuitPayScene" }),
  changePayType: (data: Payload<"ChangePayType">) => payScene({ type: "ChangePayType", data }),
  getClientIp: (data: Payload<"GetClientIp">) => payScene({ type: "GetClientIp", data }),
  retrieveOrderInfo: (data: Payload<"RetrieveOrderInfo">) => payScene({ type: "RetrieveOrderInfo", data }),
  startPay: (data: unknown) => payScene({ type: "StartPay", data }),
  changePayStatus: (data: Payload<"PayStatusChange">) => payScene({ type: "PayStatusChange", data }),
  changeAlert: (data: Payload<"ChangeAlert">) => payScene({ type: "ChangeAlert", data }),
  exitConfirm: (data?: unknown) => payScene({ type: "ExitConfirm", data }),
  // Starts the cashier afresh. With a `payType` that way is chosen again at once; without one,
  // none is.
  clearOrderNo: (data?: Payload<"ClearOrderNo">) => payScene({ type: "ClearOrderNo", data }),
  payScene,
  initUnpayDetailListScene: (data: Payload<"InitUnpayDetailListScene">) =>
    statement({ type: "InitUnpayDetailListScene", data }),
  quitUnpayDetailListScene: () => statement({ type: "QuitUnpayDetailListScene" }),
  allCheckChange: (data: Payload<"AllCheckToggle">) => statement({ type: "AllCheckToggle", data }),
  sectionCheckChange: (data: Payload<"SectionCheckToggle">) =>
    statement({ type: "SectionCheckToggle", data }),
  rowCheckChange: (data: Payload<"RowCheckToggle">) => statement({ type: "RowCheckToggle", data }),
};
