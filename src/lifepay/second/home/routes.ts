import type { RouteTable } from "../../../common/RouteTable";
import { AliPayPage } from "./AliPayPage";

export const homeRoutes = {
  AliPayPage: { screen: () => AliPayPage, title: "支付宝缴费" },
} satisfies RouteTable;
