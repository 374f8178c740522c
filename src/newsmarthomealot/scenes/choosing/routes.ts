/*
 * Ties the names of four screens to their component, their title and a function that builds sample
 * parameters. Each component stands behind a function, so the table reads it when that function is
 * called and not while it is being built. `satisfies` checks the table against RouteTable and
 * still keeps its own keys in the type.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { ChoiceType } from "../automation/catalogues/catalogued";
import { THERMOSTAT_KEY } from "../automation/catalogues/productKeys";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { AIoTSceneAutomationSelectPage } from "./AIoTSceneAutomationSelectPage";
import { AIoTSceneDeviceSelectPage } from "./AIoTSceneDeviceSelectPage";
import { AIoTSceneFunctionSelectPage } from "./AIoTSceneFunctionSelectPage";
import { AIoTSceneModelSelectPage } from "./AIoTSceneModelSelectPage";

/**
 * Builds a new object at each call, so no two openings share one SceneEditorStore.
 */
const example = () => ({
  sceneManageVm: new SceneEditorStore(),
  type: ChoiceType.CONDITION,
  device: { deviceId: "thermostat", deviceName: "客厅温控", productKey: THERMOSTAT_KEY },
  deviceFunc: { statusCode: "mode" },
});

export const choosingRoutes = {
  AIoTSceneDeviceSelectPage: { screen: () => AIoTSceneDeviceSelectPage, title: "选择设备动作", example },
  AIoTSceneFunctionSelectPage: { screen: () => AIoTSceneFunctionSelectPage, title: "选择功能", example },
  AIoTSceneModelSelectPage: { screen: () => AIoTSceneModelSelectPage, title: "开关", example },
  AIoTSceneAutomationSelectPage: {
    screen: () => AIoTSceneAutomationSelectPage,
    title: "选择需要触发的场景",
    example,
  },
} satisfies RouteTable;
