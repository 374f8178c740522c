import type { CashierParams } from "../../cashier/LifePayCashier";

/** Servers get all of these but the callbacks, with each order and each report. */
export interface PayCheckSceneParams extends CashierParams {
  /** What is paid: items of the statement, or fees in advance. */
  asIds?: (string | number)[];
  roomCode?: string;
  /** The host's order, and who pays it. */
  orderNo?: string;
  payUserId?: string;
  /** Fees are paid so many months in advance, each with its discount's id or 0. */
  preDeposit?: boolean;
  preDepositDiscountIds?: string;
  preDepositMonth?: number;
  /** For the record of the payment: called when it is left, together with all screens but `minus` of those counted. */
  paySuccess?(): void;
  /** Never called. */
  payFail?(): void;
}
