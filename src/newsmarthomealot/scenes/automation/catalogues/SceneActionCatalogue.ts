import { type CatalogueFunction, type CatalogueValue, product, values } from "./CatalogueFunction";
import { ROBOT_KEY, SECURITY_KEY, THERMOSTAT_KEY } from "./productKeys";

/** Values to choose from that are all sent as one attribute. */
const sentAs = (valueStatus: string, ...pairs: Parameters<typeof values>): CatalogueValue[] =>
  values(...pairs).map(value => ({ ...value, valueStatus }));

/** What each product can be told to do, in the order shown. */
export const SceneActionCatalogue: Record<string, CatalogueFunction[]> = {
  e7278228cff34087bd97ea9baf1a27fh: product("智能开关", {
    statusCode: "OnOff",
    statusName: "开关",
    statusValues: sentAs("status", [1, "开"], [0, "关"]),
  }),
  e7278228cff34087bd97ea9baf1a27fi: product("智能插座", {
    statusCode: "OnOff",
    statusName: "开关",
    statusValues: sentAs("status", [1, "开"], [0, "关"]),
  }),
  e7278228cff34087bd97ea9baf1a27fn: product("智能窗帘开关", {
    statusCode: "OnOffStop",
    statusName: "开关停",
    statusValues: sentAs("status", [1, "打开"], [0, "闭合"], [2, "停止"]),
  }),
  "99b571a6e5be46978aea31b0d0dfee68": product("智能彩灯泡", {
    statusCode: "OnOff",
    statusName: "开关",
    statusValues: sentAs("status", ["true", "打开"], ["false", "关闭"]),
  }),
  e0ee870c2b064da3a7ef4ce31f3fe1cf: product("LED灯带", {
    statusCode: "OnOff",
    statusName: "开关",
    statusValues: sentAs("status", ["true", "打开"], ["false", "关闭"]),
  }),
  e7278228cff34087bd97ea9baf1a27fy: product("空调遥控器", {
    statusCode: "IrCtrl",
    statusName: "开关状态",
    statusValues: [
      {
        value: "true",
        valueStatus: "status",
        valueName: "开",
        virId: "eKIPzIBjCXQJcdhc",
        airData: "19010201010102",
      },
      {
        value: "false",
        valueStatus: "status",
        valueName: "关",
        virId: "eKIPzIBjCXQJcdhc",
        airData: "19010201000102",
      },
    ],
  }),
  e7278228cff34087bd97ea9baf1a27fu: product("风扇遥控器", {
    statusCode: "IrCtrl",
    statusName: "开关状态",
    statusValues: [
      { value: "true", valueStatus: "status", valueName: "开", virId: "fDr5BxS2XRszwMdn" },
      { value: "false", valueStatus: "status", valueName: "关", virId: "HRgPLSkM3hTya9mv" },
    ],
  }),
  [THERMOSTAT_KEY]: product("温控器", {
    statusCode: "AirConditionerControl",
    statusName: "控制设备",
    statusValues: [
      {
        value: 3,
        valueStatus: "mode",
        valueName: "开启制冷模式",
        values: [
          { value: "true", valueStatus: "status" },
          { value: 21, valueStatus: "set_temperature" },
          { value: 3, valueStatus: "mode" },
        ],
      },
      {
        value: 4,
        valueStatus: "mode",
        valueName: "开启制热模式",
        values: [
          { value: "true", valueStatus: "status" },
          { value: 30, valueStatus: "set_temperature" },
          { value: 4, valueStatus: "mode" },
        ],
      },
      { value: "false", valueStatus: "status", valueName: "关闭" },
    ],
  }),
  [ROBOT_KEY]: product(
    "WiFi扫地机器人",
    {
      statusCode: "Mode",
      statusName: "切换扫地机器人清扫模式",
      statusValues: sentAs(
        "switchMode",
        [0, "开始沿边清扫"],
        [1, "开始定点清扫"],
        [2, "开始自动清扫"],
        [3, "返回充电桩"],
        [4, "开始拖地"],
      ),
    },
    {
      statusCode: "Suction",
      statusName: "切换扫地机器人吸力",
      statusValues: sentAs("switchMode", [0, "切换至正常吸力"], [1, "切换至强力吸力"], [2, "关闭风机"]),
    },
    {
      statusCode: "Move",
      statusName: "安全停止机器人",
      statusValues: sentAs("moveDirection", [4, "安全停止"]),
    },
    {
      statusCode: "Reboot",
      statusName: "重启机器人",
      statusValues: [{ value: null, valueStatus: null, valueName: "重启" }],
    },
  ),
  [SECURITY_KEY]: product(
    "自动化布撤防",
    { statusCode: 1, statusName: "布防", statusValues: [] },
    { statusCode: 0, statusName: "撤防", statusValues: [] },
  ),
};
