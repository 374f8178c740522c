/*
 * Maps the scene editor's route name to its screen and title.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTSceneManagePage } from "./AIoTSceneManagePage";

export const editorRoutes = {
  AIoTSceneManagePage: { screen: () => AIoTSceneManagePage, title: "创建新场景" },
} satisfies RouteTable;
