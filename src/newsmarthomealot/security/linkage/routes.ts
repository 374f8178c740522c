/*
 * Ties five screens to the names they are opened by: the lab page and four documents on gates and
 * parking. Each entry hands over its component through a function, so the class is looked up when
 * the screen is wanted and not while the table is built.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { HomeInitStore } from "../../base/start/HomeInitStore";
import { AIoTSmartHomeLabPage } from "./lab/AIoTSmartHomeLabPage";
import { AIoTEntranceGuardVisitProtocol } from "./legal/AIoTEntranceGuardVisitProtocol";
import { AIoTEntranceGuardVisitRisk } from "./legal/AIoTEntranceGuardVisitRisk";
import { AIoTParkVisitProtocol } from "./legal/AIoTParkVisitProtocol";
import { AIoTParkVisitRisk } from "./legal/AIoTParkVisitRisk";

export const linkageRoutes = {
  AIoTSmartHomeLabPage: {
    screen: () => AIoTSmartHomeLabPage,
    title: "智能家居实验室",
    // The lab page needs a store among its params. Each call builds a new one, so two openings
    // don't share it.
    example: () => ({ initVm: new HomeInitStore() }),
  },
  AIoTEntranceGuardVisitProtocol: {
    screen: () => AIoTEntranceGuardVisitProtocol,
    title: "小区物业门禁访问协议",
  },
  AIoTEntranceGuardVisitRisk: {
    screen: () => AIoTEntranceGuardVisitRisk,
    title: "小区门禁联动服务风险及免责声明",
  },
  AIoTParkVisitProtocol: { screen: () => AIoTParkVisitProtocol, title: "小区车场访问协议" },
  AIoTParkVisitRisk: { screen: () => AIoTParkVisitRisk, title: "小区车场联动服务风险及免责声明" },
} satisfies RouteTable;
