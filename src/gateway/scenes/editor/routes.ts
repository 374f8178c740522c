import type { RouteTable } from "../../../common/RouteTable";
import { FeebiSceneDeviceList } from "./adding/FeebiSceneDeviceList";
import { FeebiSceneDeviceSetPage } from "./adding/FeebiSceneDeviceSetPage";
import { FeebiSceneManagePage } from "./grid/FeebiSceneManagePage";
import { FeebiScenePanelConfigurePage } from "./keys/FeebiScenePanelConfigurePage";
import { SceneIconSelectPage } from "./keys/SceneIconSelectPage";
import { FeebiSceneConfigurePage } from "./scene/FeebiSceneConfigurePage";
import { FeebiSceneVm } from "./scene/FeebiSceneVm";

const newScene = { senceName: "", senceID: "" };
const adding = () => ({ senceName: "观影", senceVm: new FeebiSceneVm(newScene, true) });

export const editorRoutes = {
  FeebiSceneManagePage: { screen: () => FeebiSceneManagePage, title: "场景管理" },
  FeebiSceneConfigurePage: {
    screen: () => FeebiSceneConfigurePage,
    title: "场景配置",
    example: () => newScene,
  },
  FeebiSceneDeviceList: { screen: () => FeebiSceneDeviceList, title: "设备列表", example: adding },
  FeebiSceneDeviceSetPage: {
    screen: () => FeebiSceneDeviceSetPage,
    title: "设定状态",
    example: () => ({ ...adding(), deviceData: { deviceName: "书房灯", deviceId: 2, zoneType: 0, uId: 1 } }),
  },
  FeebiScenePanelConfigurePage: {
    screen: () => FeebiScenePanelConfigurePage,
    title: "选择场景",
    example: () => ({ sceneDevice: { deviceName: "玄关面板键1", deviceId: 4, zoneType: 0, uId: 1 } }),
  },
  SceneIconSelectPage: { screen: () => SceneIconSelectPage, title: "场景图标" },
} satisfies RouteTable;
