/*
 * Registers the screens for car and resident linkages under their route names, each with a title
 * and, where the screen needs parameters, a function that makes sample ones.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { HomeInitStore } from "../../base/start/HomeInitStore";
import { AIoTCarGuidePage } from "./AIoTCarGuidePage";
import { AIotCarPage } from "./AIotCarPage";
import { AIotCarScenePage } from "./AIotCarScenePage";
import { AIotDoorPage } from "./AIotDoorPage";
import { IoType } from "./passages/passages";

/**
 * Each call makes a new store, so two examples never share state.
 */
const example = () => ({ initVm: new HomeInitStore() });

export const linkagePagesRoutes = {
  AIotCarPage: { screen: () => AIotCarPage, title: "车辆进出联动", example },
  AIotDoorPage: { screen: () => AIotDoorPage, title: "用户进出联动", example },
  AIotCarScenePage: {
    screen: () => AIotCarScenePage,
    title: "选择联动场景",
    example: () => ({ ioType: IoType.RESIDENT_BACK }),
  },
  AIoTCarGuidePage: { screen: () => AIoTCarGuidePage, title: "车场联动使用帮助" },
} satisfies RouteTable;
