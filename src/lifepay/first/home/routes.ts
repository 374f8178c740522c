/*
 * Maps route names to functions that return the screen classes, so a class is read only when its
 * route is used.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { LifePayList } from "./LifePayList";
import { LifePayPage } from "./LifePayPage";
import { UnpayDetailItemList } from "./UnpayDetailItemList";

/**
 * `satisfies` checks the entries but keeps the exact route names in the type.
 */
export const homeRoutes = {
  LifePayPage: { screen: () => LifePayPage, isShowHead: false },
  LifePayList: { screen: () => LifePayList },
  UnpayDetailItemList: { screen: () => UnpayDetailItemList },
} satisfies RouteTable;
