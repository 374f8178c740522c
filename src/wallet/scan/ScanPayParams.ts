import type { Params } from "../../common/Navigation";

/** What the host read from a merchant's code. All but the first two only travel on to the payment service. */
export interface ScanPayParams extends Params {
  /** In fen; set when the code fixes the sum. */
  amount?: number | string;
  /** Who is paid. */
  mchntNm?: string;
  xid?: string;
  mchntCd?: string;
  transSeq?: string;
  orderId?: string;
  payeeInfo?: string;
  qrCode?: string;
}
