import type { RouteTable } from "../../common/RouteTable";
import { CardRechargeAndPayDetail } from "./CardRechargeAndPayDetail";
import { CardRechargeAndPayResult } from "./CardRechargeAndPayResult";
import { CardRechargeAndPayResultType } from "./CardRechargeAndPayResultType";
import { CardPay } from "./payment/CardPay";
import { CardRechargeCenter } from "./recharge/CardRechargeCenter";

export const consumeCardRoutes = {
  CardPay: {
    screen: () => CardPay,
    title: "付款",
    isShowHead: false,
    example: () => ({
      cosumeCardJsonStr: JSON.stringify({
        list: [{ cardId: "udo-880012", cardName: "一卡通", merchantId: "shop-501", merchantName: "食堂" }],
      }),
    }),
  },
  CardRechargeCenter: {
    screen: () => CardRechargeCenter,
    title: "充值中心",
    example: () => ({ cardId: "udo-880012", cardName: "一卡通" }),
  },
  CardRechargeAndPayResult: {
    screen: () => CardRechargeAndPayResult,
    title: "付款结果",
    example: () => ({
      currentResultType: CardRechargeAndPayResultType.CardPaySuccessType,
      operateMoney: "12.5",
      remainMoney: "151.00",
    }),
  },
  CardRechargeAndPayDetail: { screen: () => CardRechargeAndPayDetail, title: "付款详情" },
} satisfies RouteTable;
