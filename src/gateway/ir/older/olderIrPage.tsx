/*
 * Holds what a page for a remote of the older gateways needs besides its drawing: the parameters
 * it is opened with, the keys it starts with and the contents of its title bar. The device type
 * picks the keys and the page mode picks the bar, whose props fit VezavaStepTitleBar.
 */
import { type ImageSourcePropType, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { THEME } from "../../../common/Theme";
import { DeviceType, IrPageMode } from "../../../host/GatewayKitConstants";
import type { VezavaIrKey } from "./VezavaIrKey";
import { VezavaIrKeyUtils } from "./VezavaIrKeyUtils";
import type { StepTitleBarProps } from "./VezavaStepTitleBar";

/** A remote of the older gateways. */
export interface VezavaRemote {
  uid: string;
  deviceId: string;
  /** A `DeviceType` of that SDK. */
  deviceType: number;
  deviceName: string;
}

export interface VezavaIrParams extends Params {
  device?: VezavaRemote;
  /** An `IrPageMode`. */
  mode?: number;
  keys?: VezavaIrKey[];
  onUpdateIrDevice?(remote: VezavaRemote): void;
  onDeleteIrDevice?(remote: VezavaRemote): void;
  onStudyPageStudySuccess?(key: VezavaIrKey): void;
  onStudyPageAddKeySuccess?(key?: VezavaIrKey): void;
  /** Get the key that was picked in the mode for that. */
  onOrderChosen?(key: VezavaIrKey): void;
  onOrderChosenForScene?(key: VezavaIrKey): void;
}

/**
 * Functions rather than lists, so that each call makes new keys. withCodes writes learned codes
 * into the keys it gets, and shared ones would carry the codes of one remote over to the next.
 */
const startKeys: Record<number, () => VezavaIrKey[]> = {
  [DeviceType.TV]: VezavaIrKeyUtils.getTvKeys,
  [DeviceType.STB]: VezavaIrKeyUtils.getStbKeys,
  [DeviceType.AIR_CONTROLLER]: VezavaIrKeyUtils.getAirControllerKeys,
  [DeviceType.CUSTOM_IR_CONTROL]: VezavaIrKeyUtils.getCustomKeys,
};

/**
 * An unknown type gives undefined, not an empty list.
 */
export const startKeysOf = (remote?: VezavaRemote): VezavaIrKey[] | undefined =>
  startKeys[remote?.deviceType ?? -1]?.();

interface Page {
  title: string;
  rightItemText?: string;
  _getRightItemIco(): ImageSourcePropType;
}

/** What the title bar shows in a mode of the page. */
export function barFor(mode: number, page: Page): StepTitleBarProps {
  const { title, rightItemText } = page;
  // Negative numbers take the badge away and centre the title. Left out, they would count as 0 and
  // draw a badge.
  const alone = { step: -1, maxStep: -1 };
  switch (mode) {
    case IrPageMode.STUDY: {
      const ground = { backgroundColor: THEME.colorStyle.irPageColor, isDrawBottomLine: false };
      return { title: "进入学习", rightItemText, ...ground, ...alone };
    }
    case IrPageMode.EDIT:
      return { title, rightItemText: "完成", ...alone };
    case IrPageMode.ADD: {
      // An empty space of the width 32 takes the place of the left item. The bar uses it only
      // because no left icon or text is given here.
      const noWayBack = <View style={{ width: 32 }} />;
      return { title: "进入学习", rightItemText: "完成", leftItemCustomView: noWayBack, step: 3, maxStep: 3 };
    }
    case IrPageMode.CHOSEN_ACTION:
      return { title: "添加动作", rightItemText, ...alone };
    default:
      return { title, rightIco: page._getRightItemIco(), rightLabel: "更多", ...alone };
  }
}
