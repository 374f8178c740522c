/*
 * Turns a device type into a full device record. One table holds the first name, first state and,
 * for some types, the product key; `createDevice` reads it by type, `kindOf` searches it by
 * product key, and `pairable` takes names from it. `pairable` is worked out while the module
 * loads, so the table has to stand above it.
 */
import type { Device } from "./SmartHome";
import { Type } from "./Type";

/**
 * Not in the table, so `kindOf` finds no type for it. A device gets it only when the fields given
 * to `createDevice` carry it as `productKey`.
 */
export const WIFI_LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";
/**
 * Also outside the table, with the same effect on `kindOf` and `createDevice`.
 */
export const LED_STRIP_KEY = "e0ee870c2b064da3a7ef4ce31f3fe1cf";
/**
 * Two lamp types share this key, so `kindOf` can only ever answer with the first of them in the
 * table's key order.
 */
const BULB_KEY = "99b571a6e5be46978aea31b0d0dfee68";

/**
 * One object serves both lamp entries. `createDevice` copies it into each device, and since its
 * values are flat, that copy is enough to keep one lamp's changes from reaching another.
 */
const lamp = { status: false, brightness: 180, hue: 28, saturation: 150, colorTemperature: 4000 };

/** What devices of a kind are called at first, what they report, and their product, where the app knows it by its key. */
const kinds: Record<string, [name: string, state: Device["state"], productKey?: string]> = {
  [Type.socket]: ["智能插座", { status: false }, "e7278228cff34087bd97ea9baf1a27fi"],
  [Type.switch]: ["智能开关", { status: false }, "e7278228cff34087bd97ea9baf1a27fh"],
  [Type.colourLamp]: ["智能彩灯", lamp, BULB_KEY],
  [Type.lamp]: ["智能彩灯泡", lamp, BULB_KEY],
  [Type.doorSensor]: ["门磁传感器", { battery: 86 }, "e7278228cff34087bd97ea9baf1a27fd"],
  [Type.motionSensor]: ["人体红外传感器", { battery: 91 }, "e7278228cff34087bd97ea9baf1a27fe"],
  [Type.smokeSensor]: ["烟雾探测器", { battery: 64 }, "e7278228cff34087bd97ea9baf1a27fc"],
  [Type.coSensor]: ["CO探测器", { battery: 73 }, "e7278228cff34087bd97ea9baf1a27fq"],
  [Type.gasSensor]: ["可燃气体探测器", { battery: 100 }, "e7278228cff34087bd97ea9baf1a27fp"],
  [Type.waterSensor]: ["水浸探测器", { battery: 18 }, "e7278228cff34087bd97ea9baf1a27fo"],
  [Type.sosButton]: ["SOS紧急按钮", { battery: 95 }, "e7278228cff34087bd97ea9baf1a27fg"],
  [Type.camera]: ["摄像头", {}, "b8829840kse79493qc58pi4ynq2k59mg"],
  [Type.catEye]: ["智能猫眼", { battery: 57 }, "i0981351trt71548jb19jo6zsp0m70qn"],
  [Type.doorBell]: ["可视门铃", {}, "c6744830gpk03313wc56zr7fdo7u53ze"],
  [Type.lock]: ["智能门锁", { battery: 72 }, "62f9869ce93b47cc9d9a356a8a9be4bd"],
  [Type.valve]: ["燃气阀开关", { status: true }],
  [Type.infraredBlaster]: ["万能遥控器", {}],
  [Type.humiture]: ["温湿度传感器", { battery: 88 }, "e7278228cff34087bd97ea9baf1a27ff"],
  [Type.sceneSwitch]: ["情景开关", {}],
  [Type.thermostat]: [
    "温控面板",
    { status: true, mode: 3, set_temperature: 2600 },
    "e7278228cff34087bd97ea9baf1a27ft",
  ],
  [Type.curtain]: ["窗帘", { status: false, position: 0, direction: 0 }, "e7278228cff34087bd97ea9baf1a27fn"],
  [Type.robot]: ["扫地机器人", { state: 8, suction: 0, battery: 100 }, "60e46168598e41e8bb38953b5eb7e17d"],
  [Type.televisionRemote]: ["电视遥控", {}, "e7278228cff34087bd97ea9baf1a27fx"],
  [Type.airConditionerRemote]: ["空调遥控", {}, "e7278228cff34087bd97ea9baf1a27fy"],
  [Type.fanRemote]: ["风扇遥控", {}, "e7278228cff34087bd97ea9baf1a27fu"],
  [Type.learnedRemote]: ["自定义遥控", {}, "e7278228cff34087bd97ea9baf1a27fz"],
  [Type.setTopBoxRemote]: ["机顶盒遥控", {}, "e7278228cff34087bd97ea9baf1a27fw"],
  [Type.iptvRemote]: ["IPTV遥控", {}, "j5480547nzl53946pi14jx4xmm4x80ls"],
  [Type.gateway]: ["智能网关", {}],
};

/** What waits for a gateway's search. */
export const pairable: Record<string, string> = Object.fromEntries(
  [
    Type.doorSensor,
    Type.motionSensor,
    Type.waterSensor,
    Type.socket,
    Type.switch,
    Type.lamp,
    Type.humiture,
    Type.thermostat,
    Type.lock,
    Type.valve,
    Type.sceneSwitch,
  ].map(type => [type, kinds[type][0]]),
);

/** The kind of a product. */
export const kindOf = (productKey: string): string | undefined =>
  Object.keys(kinds).find(deviceType => kinds[deviceType][2] === productKey);

/** For products whose key nobody looks up. */
const anyKey = (deviceType: string): string => deviceType.toLowerCase().repeat(8);

/** A device of a kind, online and in no room unless told otherwise. `state` adds to what its kind reports. */
export function createDevice(
  deviceId: string,
  deviceType: string,
  { state, ...fields }: Partial<Device> = {},
): Device {
  // The made-up key steps in only where the entry has no third element, as for `Type.valve` or
  // `Type.gateway`. A type that is missing from the table throws here, because there is nothing to
  // take apart.
  const [deviceName, usual, productKey = anyKey(deviceType)] = kinds[deviceType];
  // The order matters: `fields` may replace any default above it, while `state` comes last and is
  // merged. A curtain created with the state `{ position: 50 }` still has `status` false and
  // `direction` 0.
  return {
    deviceId,
    deviceName,
    deviceType,
    productKey,
    uId: `uid-${deviceId}`,
    boundAt: 0,
    online: true,
    since: {},
    ...fields,
    state: { ...usual, ...state },
  };
}
