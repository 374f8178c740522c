/*
 * Turns the older gateway SDK's codes for kinds, scene icons and device categories into names,
 * pictures, guides and yes-or-no answers. The lookups run a code through `whole` and read a table,
 * with a fallback where the table has no row. The yes-or-no questions test a kind against the
 * lists below. Some of them compare the kind as it comes, others turn it into a number first, so
 * 21 and "21" can get different answers. Nothing here keeps state.
 */
import type { ImageSourcePropType } from "react-native";
import { DeviceCategory, DeviceType } from "../../../host/GatewayKitConstants";
import lamp from "../../../newsmarthomealot/images/ic_device_Light.png";
import { type DeviceGuide, plainGuide } from "../../../smartHome/adding/deviceGuides";
import { sceneIcons } from "../devices/sceneIcons";
import { type TriggerCard, triggerCards } from "../devices/triggerCards";
import { categoryGuides } from "./categoryGuides";
import { olderKinds } from "./olderKinds";
import { qrCodeKinds } from "./qrCodeKinds";

type Code = number | string;

/**
 * "21" and 21 both give 21. Text without leading digits gives NaN, which finds no row in a table,
 * so callers land in their fallback.
 */
const whole = (code: Code): number => Number.parseInt(String(code), 10);

/**
 * `includes` compares strictly and these are numbers, so the text "21" isn't found here although
 * 21 is.
 */
const BATTERY_POWERED: readonly Code[] = [21, 22, 23, 24, 26, 27, 28, 29, 46, 47, 48, 49, 54, 55];
const WITH_TIMERS: readonly Code[] = [0, 1, 2, 5, 6, 8, 16, 32, 33, 34];
const REMOTES: readonly Code[] = [
  DeviceType.AIR_CONTROLLER,
  DeviceType.TV,
  DeviceType.STB,
  DeviceType.CUSTOM_IR_CONTROL,
];
/**
 * The three lists typed as plain numbers are asked through `Number(kind)`, so here "21" counts
 * like 21.
 */
const WITHOUT_SWITCH: readonly number[] = [5, 6, 21, 22, 23, 32, 33, 34];
const ON_FIRST_PAGE: readonly number[] = [1, 2, 5, 6, 16, 21, 22, 23, 32, 33, 34];
const SECURITY: readonly number[] = [25, 26, 27, 46, 47, 54, 55, 56];

/**
 * Both magnets must share the very object `triggerCards.doorClosed`: `getDevicePicList` recognises
 * them by identity, and a copy would never show as open.
 */
const cards: Record<number, TriggerCard> = {
  [DeviceType.MAGNETOMETER]: triggerCards.doorClosed,
  [DeviceType.WINDOW_MAGNET]: triggerCards.doorClosed,
  [DeviceType.EMERGENCY_BUTTON]: triggerCards.sos,
  [DeviceType.TEMPERATURE_SENSOR]: triggerCards.temperature,
  [DeviceType.DAMPNESS_SENSOR]: triggerCards.humidity,
  [DeviceType.IR_HUMAN_SENSOR]: triggerCards.human,
  [DeviceType.SMOKE_SENSOR]: triggerCards.smoke,
  [DeviceType.CO_ALARMER]: triggerCards.co,
  [DeviceType.COMBUSTIBLE_GASS_SENSOR]: triggerCards.gas,
  [DeviceType.WATER_IMMERSION_SENSOR]: triggerCards.water,
  [DeviceType.GATE_LOCK]: triggerCards.lockOpen,
};

/** What the older gateway SDK's kinds mean. Some questions take a kind as a number only, others as text as well. */
export class DeviceUtils {
  static getDeviceTypeName(kind: Code): string | undefined {
    return olderKinds[whole(kind)]?.name;
  }

  static getDeviceTypeImg(kind: Code): ImageSourcePropType {
    return olderKinds[whole(kind)]?.picture ?? lamp;
  }

  static getScenePic(icon: Code): ImageSourcePropType | undefined {
    return sceneIcons[whole(icon)]?.plain;
  }

  static getSceneFocusedPic(icon: Code): ImageSourcePropType | undefined {
    return sceneIcons[whole(icon)]?.focused;
  }

  static getDeviceCategoryInfo(category: Code): DeviceGuide {
    // The category's fields lie over the plain guide. An unknown category such as -1 spreads
    // undefined, which adds nothing, and leaves the plain guide whole.
    return { ...plainGuide, ...categoryGuides[whole(category)] };
  }

  /** By the word in a device's QR code. */
  static getDeviceQrCodeCategory(word: string): { deviceCategory: number; deviceName: string } {
    // An own key is required, so that an inherited name such as "toString" doesn't pass for a
    // device. Case counts: "Host" isn't "host".
    const known = Object.hasOwn(qrCodeKinds, word);
    return known ? qrCodeKinds[word] : { deviceCategory: DeviceCategory.OTHER, deviceName: "其他设备" };
  }

  /** The pictures and the caption of what sets a linkage off. */
  static getDevicePicList(kind: Code, state?: Code): TriggerCard {
    if (typeof kind !== "number" || !cards[kind]) return [undefined, undefined, undefined, ""];
    // Only state 1, as number or text, opens a magnet's card. A missing state becomes NaN and
    // leaves it closed.
    const isOpen = cards[kind] === triggerCards.doorClosed && Number(state) === 1;
    return isOpen ? triggerCards.doorOpen : cards[kind];
  }

  static isElectricityType(kind: Code): boolean {
    return BATTERY_POWERED.includes(kind);
  }

  static canTimingType(kind: Code): boolean {
    return WITH_TIMERS.includes(kind);
  }

  static isRrReperter(kind: Code): boolean {
    return kind === DeviceType.IR_REPERTER;
  }

  static isScenePanel3(kind: Code): boolean {
    return kind === DeviceType.SCENE_PANEL;
  }

  static isScenePanel5(kind: Code): boolean {
    return kind === DeviceType.SCENE_PANEL_5;
  }

  static isIrDeviceType(kind: Code): boolean {
    return REMOTES.includes(kind);
  }

  static isSwitchDevice(kind: Code): boolean {
    // A kind that is in no list, even text that isn't a number, counts as having a switch.
    return !WITHOUT_SWITCH.includes(Number(kind));
  }

  static isShowFirstPage(kind: Code): boolean {
    return ON_FIRST_PAGE.includes(Number(kind));
  }

  static isHaveSerurityDevice(kind: Code): boolean {
    return SECURITY.includes(Number(kind));
  }
}
