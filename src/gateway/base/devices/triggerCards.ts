/*
 * Chooses the card that stands for an automation, from the kind of device that sets it off.
 * `triggerCard` turns its codes into numbers and then narrows down: no device, climate sensor, any
 * other device, and last the security sensors by zone type. Several results are the very tuples
 * kept in the tables, so callers must not change what they get.
 */
import type { ImageSourcePropType } from "react-native";
import { DeviceType } from "../FeebiConstants";
import blue from "../images/linkage_blue_bg.png";
import co from "../images/linkage_co_alarming.png";
import lockOpen from "../images/linkage_door_lock_open.png";
import doorClosed from "../images/linkage_door_windows_close.png";
import doorOpen from "../images/linkage_door_windows_open.png";
import gas from "../images/linkage_gass_check_alarm.png";
import green from "../images/linkage_green_bg.png";
import humidity from "../images/linkage_humidity_alarming.png";
import human from "../images/linkage_ir_human_check.png";
import orange from "../images/linkage_orange_bg.png";
import pink from "../images/linkage_pink_bg.png";
import purple from "../images/linkage_purple_bg.png";
import smoke from "../images/linkage_smorking_bg.png";
import sos from "../images/linkage_sos_working.png";
import blueSwitch from "../images/linkage_switch_blue_bg.png";
import graySwitch from "../images/linkage_switch_gray_bg.png";
import greenSwitch from "../images/linkage_switch_green_bg.png";
import orangeSwitch from "../images/linkage_switch_orange_bg.png";
import pinkSwitch from "../images/linkage_switch_pink_bg.png";
import purpleSwitch from "../images/linkage_switch_purple_bg.png";
import yellowSwitch from "../images/linkage_switch_yellow_bg.png";
import thermometer from "../images/linkage_temper_bg.png";
import timer from "../images/linkage_timer.png";
import water from "../images/linkage_water_working.png";
import yellow from "../images/linkage_yellow_bg.png";
import { type Kind, toNumber } from "./kinds";

type Picture = ImageSourcePropType | undefined;

/** An automation's card by what sets it off: background, icon, background of the switch, and a caption. */
export type TriggerCard = [background: Picture, icon: Picture, switchBackground: Picture, caption: string];

/** Cards that the older gateway SDK shows as well. */
export const triggerCards = {
  doorOpen: [purple, doorOpen, purpleSwitch, "门窗传感器分开"],
  doorClosed: [blue, doorClosed, blueSwitch, "门窗传感器闭合"],
  smoke: [purple, smoke, purpleSwitch, "烟雾异常报警"],
  gas: [orange, gas, orangeSwitch, "可燃气体异常报警"],
  co: [blue, co, blueSwitch, "一氧化碳异常报警"],
  water: [green, water, greenSwitch, "浸探测器检测到有水浸入"],
  sos: [orange, sos, orangeSwitch, "按下紧急求救器按钮"],
  lockOpen: [green, lockOpen, greenSwitch, "回家打开门锁"],
  // The older SDK's own.
  human: [pink, human, purpleSwitch, "有人经过人体传感器"],
  temperature: [yellow, thermometer, yellowSwitch, "温度达到设定值"],
  humidity: [green, humidity, greenSwitch, "湿度达到设定值"],
} satisfies Record<string, TriggerCard>;

/**
 * For security sensors without a card of their own, such as `SENSOR_VIBRATE`, and for a missing
 * zone type.
 */
const NONE: TriggerCard = [undefined, undefined, undefined, ""];

/**
 * The human sensor doesn't reuse `triggerCards.human`, because its switch has a pink background
 * here and a purple one there. A door sensor stands as closed; `triggerCard` deals with the open
 * state before it looks here.
 */
const bySensor: Record<number, TriggerCard> = {
  [DeviceType.SENSOR_DOOR]: triggerCards.doorClosed,
  [DeviceType.SENSOR_HUMAN]: [pink, human, pinkSwitch, "有人经过人体传感器"],
  [DeviceType.SENSOR_SMOKE]: triggerCards.smoke,
  [DeviceType.SENSOR_GAS]: triggerCards.gas,
  [DeviceType.SENSOR_CO]: triggerCards.co,
  [DeviceType.SENSOR_CO2]: triggerCards.co,
  [DeviceType.SENSOR_WATER]: triggerCards.water,
  [DeviceType.SENSOR_SOS]: triggerCards.sos,
};

/** The examples that a house without a gateway shows, by their type. */
const examples: Record<number, TriggerCard> = {
  1: [green, lockOpen, graySwitch, "回家打开门锁"],
  2: [purple, doorOpen, graySwitch, "门窗传感器分开"],
  3: [orange, sos, graySwitch, "按下紧急求救器按钮"],
  4: [pink, timer, graySwitch, ""],
};

export function triggerCard(type: Kind, deviceKind: Kind, zoneType: Kind, state: Kind): TriggerCard {
  const kind = toNumber(deviceKind);
  // A missing kind becomes NaN, which is falsy, and so is kind 0. Type 2 then gives the door
  // example with a gray switch, while type 9 has no example and gives the pink timer card.
  if (!kind) return examples[toNumber(type)] ?? [pink, timer, pinkSwitch, ""];
  if (kind === DeviceType.ID_SENSOR_THTB) return [yellow, thermometer, yellowSwitch, "湿度"];
  // Every remaining kind gets the door lock's card, whether or not it is a lock: kind 10 in the
  // tests does.
  if (kind !== DeviceType.ID_SENSOR_ZLL) return triggerCards.lockOpen;
  const zone = toNumber(zoneType);
  // State 1, as a number or as "1", means open. Any other state, also a missing one, falls through
  // to the closed card.
  if (zone === DeviceType.SENSOR_DOOR && toNumber(state) === 1) return triggerCards.doorOpen;
  return bySensor[zone] ?? NONE;
}
