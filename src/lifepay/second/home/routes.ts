import type { RouteTable } from "../../../common/RouteTable";
import { AliPayPage } from "./AliPayPage";
import { NewLifePayPage } from "./NewLifePayPage";
import { NewTotalPayList } from "./NewTotalPayList";

export const homeRoutes = {
  NewLifePayPage: { screen: () => NewLifePayPage, title: "生活缴费", isShowHead: false },
  NewTotalPayList: { screen: () => NewTotalPayList, title: "全部账单" },
  AliPayPage: { screen: () => AliPayPage, title: "支付宝缴费" },
} satisfies RouteTable;
