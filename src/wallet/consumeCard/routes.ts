/*
 * Maps the names of the consume card's screens to their components, each with sample parameters to
 * open it with. The satisfies clause checks the table against RouteTable yet keeps its exact keys
 * for the type system.
 */
import type { RouteTable } from "../../common/RouteTable";
import { CardDetailType } from "../CardDetailType";
import { CardRechargeAndPayDetail } from "./CardRechargeAndPayDetail";
import { CardRechargeAndPayResult } from "./CardRechargeAndPayResult";
import { CardRechargeAndPayResultType } from "./CardRechargeAndPayResultType";
import { CardPay } from "./payment/CardPay";
import { CardRechargeCenter } from "./recharge/CardRechargeCenter";

export const consumeCardRoutes = {
  CardPay: {
    // A function, so the component is looked up when the route is used and not while the modules
    // are still loading.
    screen: () => CardPay,
    isShowHead: false,
    // The card travels as JSON text in the shape of ConsumeCardInfo, hence the stringify.
    example: () => ({
      cosumeCardJsonStr: JSON.stringify({
        list: [{ cardId: "udo-880012", cardName: "一卡通", merchantId: "shop-501", merchantName: "食堂" }],
      }),
    }),
  },
  CardRechargeCenter: {
    screen: () => CardRechargeCenter,
    example: () => ({ cardId: "udo-880012", cardName: "一卡通" }),
  },
  CardRechargeAndPayResult: {
    screen: () => CardRechargeAndPayResult,
    example: () => ({
      currentResultType: CardRechargeAndPayResultType.CardPaySuccessType,
      operateMoney: "12.5",
      remainMoney: "151.00",
    }),
  },
  CardRechargeAndPayDetail: {
    screen: () => CardRechargeAndPayDetail,
    example: () => ({ orderNo: "U20000002", currentDetailType: CardDetailType.CardPayDetailType }),
  },
} satisfies RouteTable;
