/*
 * Ties the help list and the web page to their route names.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTHelpCenterPage } from "./AIoTHelpCenterPage";
import { helpTopics } from "./helpTopics";
import { WebViewPage } from "./WebViewPage";

/**
 * One entry for both names keeps them alike. The example topic has the `url` and `title` that the
 * page reads.
 */
const webPage = { screen: () => WebViewPage, example: () => helpTopics[0] };

export const helpRoutes = {
  AIoTHelpCenterPage: { screen: () => AIoTHelpCenterPage, title: "帮助中心" },
  WebViewPage: webPage,
  WebViewPageAndroid: webPage,
} satisfies RouteTable;
