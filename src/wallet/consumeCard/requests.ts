import type { Params } from "../../common/Navigation";
import type { Yuan } from "../../common/payment/money";
import { payByRequest } from "../../common/payment/outcome";
import { askHost, callBackKey } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { withData } from "./withData";

// The services of the card's issuer. Their sums are yuan.

const SERVICE = "tessel-ecommunity-api/outapi/switchapi/wygl/cardpayment";

interface CardPayment {
  xid: string;
  cardId: string;
  merchantId: string;
  amount: number;
  remark: string;
}

/** The card's balance is too low. */
export const LOW_BALANCE = "445";

export const payWithCard = (life: ScreenLife, paysFor: readonly string[], payment: CardPayment & Params) =>
  payByRequest<{ balance?: Yuan; orderNo?: string }>(
    life,
    paysFor,
    { requestUrl: `${SERVICE}/pay`, callBackKey: callBackKey(), way: "1", parameters: { ...payment } },
    { clearCode: LOW_BALANCE },
  );

interface RechargeOrder {
  orderNo: string;
  /** For the wallet that pays; nobody here reads it. */
  payInfo: string;
  balance?: Yuan;
}

/** Makes an order only: the money comes with its payment. */
export const orderRecharge = (order: { xid: string; cardId: string; amount: number; payType: 1 }) =>
  withData(askHost<RechargeOrder | undefined>(`${SERVICE}/recharge`, order, { way: "1" }));

/** A payment or a recharge. The texts are shown as they come. */
export interface CardTransferDetail {
  /** 3 once the money has come. */
  status?: number;
  orderNo?: string;
  amount?: Yuan;
  statusStr?: string;
  target?: string;
  typeStr?: string;
  timeStr?: string;
  remark?: string;
}

export const transferDetail = (params: Params, orderNo?: string) =>
  withData(
    askHost<CardTransferDetail | undefined>(
      `${SERVICE}/transfer/detail`,
      { ...params, orderNo },
      { way: "1" },
    ),
  );
