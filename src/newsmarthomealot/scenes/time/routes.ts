/*
 * Maps the three route names of the time screens to their pages and titles. Each `screen` is a
 * function, so the page class is looked up only when the route asks for it.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTSceneRepeatWeekSelectPage } from "./AIoTSceneRepeatWeekSelectPage";
import { AIoTSceneTimingSelectPage } from "./AIoTSceneTimingSelectPage";
import { AIoTSceneValidTimeSelectPage } from "./AIoTSceneValidTimeSelectPage";

export const timeRoutes = {
  AIoTSceneValidTimeSelectPage: { screen: () => AIoTSceneValidTimeSelectPage, title: "选择生效时间段" },
  AIoTSceneRepeatWeekSelectPage: { screen: () => AIoTSceneRepeatWeekSelectPage, title: "重复" },
  AIoTSceneTimingSelectPage: { screen: () => AIoTSceneTimingSelectPage, title: "设定启动时间" },
} satisfies RouteTable;
