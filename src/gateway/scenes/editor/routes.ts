/*
 * Maps the names that `openScreen` uses to the scene editor's screens. Each screen comes from a
 * function, and those that need parameters have an `example` that builds some.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiSceneDeviceList } from "./adding/FeebiSceneDeviceList";
import { FeebiSceneDeviceSetPage } from "./adding/FeebiSceneDeviceSetPage";
import { FeebiSceneManagePage } from "./grid/FeebiSceneManagePage";
import { FeebiScenePanelConfigurePage } from "./keys/FeebiScenePanelConfigurePage";
import { SceneIconSelectPage } from "./keys/SceneIconSelectPage";
import { FeebiSceneConfigurePage } from "./scene/FeebiSceneConfigurePage";
import { FeebiSceneVm } from "./scene/FeebiSceneVm";

/**
 * Both fields are empty, which the configure page takes for a scene that the gateway doesn't have
 * yet.
 */
const newScene = { senceName: "", senceID: "" };
/**
 * A function, so that each example gets a store of its own: the store changes as devices are
 * added, and a shared one would carry that over.
 */
const adding = () => ({ senceName: "观影", senceVm: new FeebiSceneVm(newScene, true) });

export const editorRoutes = {
  FeebiSceneManagePage: { screen: () => FeebiSceneManagePage },
  FeebiSceneConfigurePage: { screen: () => FeebiSceneConfigurePage, example: () => newScene },
  FeebiSceneDeviceList: { screen: () => FeebiSceneDeviceList, example: adding },
  FeebiSceneDeviceSetPage: {
    screen: () => FeebiSceneDeviceSetPage,
    example: () => ({ ...adding(), deviceData: { deviceName: "书房灯", deviceId: 2, zoneType: 0, uId: 1 } }),
  },
  FeebiScenePanelConfigurePage: {
    screen: () => FeebiScenePanelConfigurePage,
    example: () => ({ sceneDevice: { deviceName: "玄关面板键1", deviceId: 4, zoneType: 0, uId: 1 } }),
  },
  SceneIconSelectPage: { screen: () => SceneIconSelectPage },
} satisfies RouteTable;
