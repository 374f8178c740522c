import type { ImageSourcePropType } from "react-native";
import autoIcon from "../../images/robotAuto.png";
import chargeIcon from "../../images/robotCharge.png";
import edgeIcon from "../../images/robotEdge.png";
import manualIcon from "../../images/robotManual.png";
import mopIcon from "../../images/robotMop.png";
import spotIcon from "../../images/robotSpot.png";
import switchOffIcon from "../../images/robotSwitchOff.png";
import switchOnIcon from "../../images/robotSwitchOn.png";

/** What a robot can be told to do. All but mopping have the number of the `state` that follows. */
export const Mode = { EDGE: 0, SPOT: 1, AUTO: 2, CHARGE: 3, MOP: 4 } as const;
export type Mode = (typeof Mode)[keyof typeof Mode];

/** The `moveDirection` of a robot that is to stand still. */
export const STOP = 4;

export interface RobotFunction {
  name: string;
  icon: ImageSourcePropType;
  /** What the robot begins; without one it stops. */
  mode?: Mode;
  /** The resident drives the robot from then on. */
  manual?: boolean;
  highlighted?: boolean;
}

export const switchedOff: RobotFunction = { name: "开关", icon: switchOffIcon, mode: Mode.AUTO };
export const switchedOn: RobotFunction = { name: "开关", icon: switchOnIcon, highlighted: true };

export const otherFunctions: RobotFunction[] = [
  { name: "自动清扫", icon: autoIcon, mode: Mode.AUTO },
  { name: "自动拖地", icon: mopIcon, mode: Mode.MOP },
  { name: "自动回充", icon: chargeIcon, mode: Mode.CHARGE },
  { name: "手动", icon: manualIcon, manual: true },
  { name: "定点清扫", icon: spotIcon, mode: Mode.SPOT },
  { name: "沿边清扫", icon: edgeIcon, mode: Mode.EDGE },
];
