/*
 * Gets what is needed to pay an order that exists already, by the chosen way. Alipay and CCB are
 * asked at this service's own addresses, and their replies are brought into the shape that the
 * general order address is typed to give. For these two the order number is taken from the
 * parameters, not from the reply.
 */
import type { Params } from "../../../common/Navigation";
import { ORDER_PATH } from "../../../common/payment/cashier/CashierOrders";
import type { PayOrderInfo } from "../../../common/payment/orders";
import { PayConstants, type PayTypeCode } from "../../../common/payment/payTypes";
import { type Answer, askHost } from "../../../common/Requests";

const SERVICE = "tessel-app-api/app/payment";

/** Asks for what pays an order that the host has made. Each way to pay has an address of its own. */
export async function requestHostOrder(
  params: Params,
  payType: PayTypeCode,
  clientIp?: string,
): Promise<Answer<PayOrderInfo | undefined>> {
  const { orderNo = "", payUserId } = params;
  const forOrder = <T>(
    answer: Answer<T>,
    payInfoOf: (data: T) => string,
  ): Answer<PayOrderInfo | undefined> => {
    if (!answer.ok) return answer;
    // Success without data stays a success with undefined, so callers have to look at both ok and
    // data.
    return { ...answer, data: answer.data ? { orderNo, payInfo: payInfoOf(answer.data) } : undefined };
  };
  switch (payType) {
    case PayConstants.PayTypeAliPay: {
      const wanted = { ...params, payTypeId: payType, userId: payUserId };
      const answer = await askHost<{ sign: string }>(`${SERVICE}/addPaymentRecordClient`, wanted);
      return forOrder(answer, ({ sign }) => sign);
    }
    case PayConstants.PayTypeCCB: {
      const answer = await askHost<{ url: string }>(`${SERVICE}/addYueLife`, { ...params, clientIp });
      return forOrder(answer, ({ url }) => url);
    }
    default:
      // Standing after the spread, asIds and payType replace whatever the parameters hold under
      // these names.
      return askHost(ORDER_PATH, { ...params, asIds: "", payType });
  }
}
