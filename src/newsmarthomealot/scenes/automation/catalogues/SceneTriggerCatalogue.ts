/*
 * Lists, under each product key, what that product can be watched for in a condition.
 * `functionsOf` picks this table for `ChoiceType.CONDITION`, and `findFunction` returns the first
 * entry whose code is strictly equal, so order counts where a code repeats: "temperature" under
 * `HUMITURE_KEY` finds the GREATER entry, not the LESS one. A function either offers values, or is
 * a threshold with a `compareType` and an empty list, or is marked `isEvent`, with or without
 * values. The thermostat's two temperature functions instead put a `compareType` on each value.
 * Values keep their type: "0" under `door_status` is text, 0 under `isDoorOpen` a number.
 */
import { WIFI_LOCK_KEY } from "../../../base/deviceTypes/DeviceTypeCatalog";
import { Comparison } from "../AutomationRecord";
import { type CatalogueFunction, product, values } from "./CatalogueFunction";
import { HUMITURE_KEY, ROBOT_KEY, THERMOSTAT_KEY } from "./productKeys";

/** How the Wi-Fi lock tells of a low battery, unlike its other events. */
const LOW_BATTERY = "LowBattery";

/**
 * One function object serves switches, lamps, remote controls and the thermostat. `product`
 * spreads it into a new object per product, so each entry has its own `deviceName`, but the copy
 * is shallow: the `statusValues` array and its value objects are the same ones everywhere.
 * Changing them in place for one product would change them for all the others, so a product that
 * needs other wording gets its own function, as the door sensor does with the same code "status"
 * but 打开 and 闭合. The values are the texts "true" and "false", not booleans, and a strict
 * comparison with `true` would fail.
 */
const power = {
  statusCode: "status",
  statusName: "开关状态",
  statusValues: values(["true", "开"], ["false", "关"]),
};

/**
 * Builds a function with the code "alarm", so that sensors differ only in wording and in the
 * values they offer. Unlike `power`, each call makes a new object and a new list. The smoke
 * sensor's call, with the one pair "true" and 有烟, gives a single value to choose, so the end of
 * the smoke cannot be picked; the infrared sensor also passes "false" and offers both. No
 * `isEvent` is set here, which keeps these apart from the Wi-Fi lock's events: they are states
 * with a value. `Parameters<typeof values>` holds the pairs to the same tuple type that `values`
 * takes.
 */
const alarm = (statusName: string, ...pairs: Parameters<typeof values>) => ({
  statusCode: "alarm",
  statusName,
  statusValues: values(...pairs),
});

/** What each product can be watched for, in the order shown. */
export const SceneTriggerCatalogue: Record<string, CatalogueFunction[]> = {
  e7278228cff34087bd97ea9baf1a27fh: product("智能开关", power),
  e7278228cff34087bd97ea9baf1a27fi: product("智能插座", power),
  e7278228cff34087bd97ea9baf1a27fn: product("智能窗帘开关", power),
  e7278228cff34087bd97ea9baf1a27fd: product("门磁传感器", {
    statusCode: "status",
    statusName: "监测到开合变化",
    statusValues: values(["true", "打开"], ["false", "闭合"]),
  }),
  e7278228cff34087bd97ea9baf1a27fe: product(
    "人体红外传感器",
    alarm("监测到有人", ["true", "有人"], ["false", "没人"]),
  ),
  e7278228cff34087bd97ea9baf1a27fc: product("烟雾传感器", alarm("监测到烟雾", ["true", "有烟"])),
  e7278228cff34087bd97ea9baf1a27fq: product("CO探测器", alarm("监测到CO气体", ["true", "有CO气体"])),
  e7278228cff34087bd97ea9baf1a27fp: product(
    "可燃气体传感器",
    alarm("监测到可燃气体", ["true", "有可燃气体"]),
  ),
  e7278228cff34087bd97ea9baf1a27fo: product("水浸探测器", alarm("监测到有水", ["true", "有水"])),
  e7278228cff34087bd97ea9baf1a27fg: product("SOS", alarm("监测到被按下", ["true", "被按下"])),
  "99b571a6e5be46978aea31b0d0dfee68": product("智能彩灯泡", power),
  e0ee870c2b064da3a7ef4ce31f3fe1cf: product("LED灯带", power),
  "62f9869ce93b47cc9d9a356a8a9be4bd": product(
    "智能门锁",
    { statusCode: "door_allow", statusName: "门锁亮屏状态", statusValues: values(["true", "被触摸点亮"]) },
    {
      statusCode: "door_status",
      statusName: "门锁开关状态",
      statusValues: values(["0", "门锁被成功解锁了"], ["2", "远程输入密码错误"]),
    },
    {
      statusCode: "door_alarm",
      statusName: "门锁发生报警",
      statusValues: values(
        ["0", "发生取消报警"],
        ["1", "发生防拆报警"],
        ["2", "发生未关锁报警"],
        ["3", "发生胁迫报警"],
        ["4", "发生假锁报警"],
        ["5", "发生非法操作报警(如连续5次输入密码错误)"],
        ["6", "发生刷非法卡报警"],
        ["7", "发生解除防拆报警"],
        ["8", "发生解除未关锁报警"],
        ["9", "发生解除胁迫报警"],
        ["10", "发生解除假锁报警"],
        ["11", "发生解除非法操作报警"],
      ),
    },
  ),
  [HUMITURE_KEY]: product(
    "温湿度传感器",
    {
      statusCode: "temperature",
      statusName: "温度大于x值",
      compareType: Comparison.GREATER,
      statusValues: [],
    },
    { statusCode: "temperature", statusName: "温度小于x值", compareType: Comparison.LESS, statusValues: [] },
    { statusCode: "humidity", statusName: "湿度大于x值", compareType: Comparison.GREATER, statusValues: [] },
    { statusCode: "humidity", statusName: "湿度小于x值", compareType: Comparison.LESS, statusValues: [] },
  ),
  e7278228cff34087bd97ea9baf1a27fx: product("电视遥控器", power),
  e7278228cff34087bd97ea9baf1a27fy: product("空调遥控器", power),
  e7278228cff34087bd97ea9baf1a27fu: product("风扇遥控器", power),
  j5480547nzl53946pi14jx4xmm4x80ls: product("IPTV遥控器", power),
  e7278228cff34087bd97ea9baf1a27fw: product("机顶盒遥控器", power),
  [THERMOSTAT_KEY]: product(
    "温控器",
    power,
    {
      statusCode: "set_temperature",
      statusName: "当温控面板设定温度发生变化",
      statusValues: [
        { value: 27, valueName: "设定温度大于x度", compareType: Comparison.GREATER },
        { value: 27, valueName: "设定温度小于x度", compareType: Comparison.LESS },
      ],
    },
    {
      statusCode: "local_temperature",
      statusName: "当环境温度发生变化",
      statusValues: [
        { value: 27, valueName: "环境温度大于x度", compareType: Comparison.GREATER },
        { value: 27, valueName: "环境温度小于x度", compareType: Comparison.LESS },
      ],
    },
    {
      statusCode: "mode",
      statusName: "当温控面板模式发生变化",
      statusValues: values([3, "制冷"], [4, "制热"]),
    },
  ),
  [ROBOT_KEY]: product(
    "WiFi扫地机器人",
    {
      statusCode: "direction",
      statusName: "当机器人被手动控制",
      statusValues: values(
        [0, "向前移动"],
        [1, "向左移动"],
        [2, "向右移动"],
        [3, "向后移动"],
        [4, "停止移动"],
      ),
    },
    {
      statusCode: "state",
      statusName: "当扫地机器人状态发生变更",
      statusValues: values(
        [0, "沿墙清扫"],
        [1, "局部清扫"],
        [2, "自动清扫"],
        [3, "回充中"],
        [4, "待机状态"],
        [5, "休眠状态"],
        [6, "座充中"],
        [7, "直充中"],
        [8, "充电完成"],
        [9, "发生故障"],
        [10, "手动控制中"],
        [11, "拖地中"],
      ),
    },
    {
      statusCode: "battery",
      statusName: "当机器人电量低于x%时",
      compareType: Comparison.LESS,
      statusValues: [],
    },
    {
      statusCode: "suction",
      statusName: "当机器人吸力变更",
      statusValues: values([0, "正常风力"], [1, "强风力"], [2, "停止风机"]),
    },
    {
      statusCode: "errorCode",
      statusName: "当扫地机器人发生报错事件",
      statusValues: values(
        [1, "左轮抬起"],
        [2, "主刷被缠绕"],
        [3, "右轮抬起"],
        [4, "左轮被缠绕"],
        [5, "右轮被缠绕"],
        [6, "一直检测到悬崖"],
        [7, "边刷被缠绕"],
        [8, "码盘掉了"],
        [9, "一直检测到碰撞"],
        [10, "缺失垃圾盒"],
        [12, "一直检测到悬崖"],
        [13, "吸尘风道被堵住"],
        [14, "整机电流大于 3A"],
        [15, "真空电机被缠绕"],
        [16, "机器人被抱起"],
        [17, "充电时没有开硬开关"],
      ),
    },
  ),
  [WIFI_LOCK_KEY]: product(
    "WiFi智能门锁",
    {
      statusCode: "isAllowControl",
      statusName: "当门锁唤醒状态发生变更",
      statusValues: values([1, "可控"], [0, "不可控"]),
    },
    {
      statusCode: "isDoorOpen",
      statusName: "当门锁开关状态发生变更",
      statusValues: values([0, "门关"], [1, "门开"], [2, "尝试输入密码但错误"]),
    },
    {
      statusCode: "isAntiLock",
      statusName: "当门锁反锁状态发生变更",
      statusValues: values([1, "处于反锁状态"], [2, "处于未反锁状态"]),
    },
    { statusCode: "AntiDismantl", statusName: "当门锁发生防拆报警", isEvent: 1, statusValues: [] },
    { statusCode: "FUOT", statusName: "当门锁发生指纹验证错误超5次", isEvent: 1, statusValues: [] },
    { statusCode: "PWUOT", statusName: "当门锁发生密码开锁失败超5次", isEvent: 1, statusValues: [] },
    { statusCode: "CUOT", statusName: "当门锁发生刷卡开锁失败超5次", isEvent: 1, statusValues: [] },
    { statusCode: LOW_BATTERY, statusName: "当门锁发生低电量报警", isEvent: 1, statusValues: [] },
    {
      statusCode: "ControlFeedback",
      statusName: "当监测到有远程操作反馈",
      isEvent: 1,
      statusValues: values(
        [2, "删除用户成功"],
        [3, "成功失效所有临时密码"],
        [4, "临时密码已成功应用到⻔锁"],
        [5, "⻔锁已成功进入用户添加模式"],
        [6, "云指令携带的⻔锁管理员密码错误"],
        [7, "开锁成功"],
        [8, "远程修改⻔锁管理员密码成功"],
        [9, "远程修改密码失败，因为新管理员密码与其他用户的密码重复了"],
        [10, "重置休眠定时器成功"],
      ).map(value => ({ ...value, key: "ControlResult" })),
    },
    { statusCode: "AddUserSuc", statusName: "新增用户成功", isEvent: 1, statusValues: [] },
  ),
};
