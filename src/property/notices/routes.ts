/*
 * Makes the notices page available under its route name.
 */
import type { RouteTable } from "../../common/RouteTable";
import { UniteNewsPage } from "./UniteNewsPage";

export const noticeRoutes = {
  UniteNewsPage: { screen: () => UniteNewsPage },
} satisfies RouteTable;
