import type { RouteTable } from "../../../common/RouteTable";
import { LifePayList } from "./LifePayList";
import { LifePayPage } from "./LifePayPage";
import { UnpayDetailItemList } from "./UnpayDetailItemList";

export const homeRoutes = {
  LifePayPage: { screen: () => LifePayPage, title: "生活缴费", isShowHead: false },
  LifePayList: { screen: () => LifePayList, title: "物业费" },
  UnpayDetailItemList: { screen: () => UnpayDetailItemList, title: "未缴费项" },
} satisfies RouteTable;
