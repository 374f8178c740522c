/*
 * Maps three route names to their screens, each handed over through a function; only
 * NewLifePayPage sets isShowHead, to false.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AliPayPage } from "./AliPayPage";
import { NewLifePayPage } from "./NewLifePayPage";
import { NewTotalPayList } from "./NewTotalPayList";

export const homeRoutes = {
  NewLifePayPage: { screen: () => NewLifePayPage, isShowHead: false },
  NewTotalPayList: { screen: () => NewTotalPayList },
  AliPayPage: { screen: () => AliPayPage },
} satisfies RouteTable;
