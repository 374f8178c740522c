/*
 * Keeps an air conditioner's state as positions in lists of pictures and texts. AirPageVm moves
 * the positions and builds the command from them, while AirStateRow shows the entry at the current
 * one. The order of a list is therefore part of what is sent, not just of what is seen.
 */
import type { ImageSourcePropType } from "react-native";
import { makeStore } from "../../../../common/makeStore";
import auto from "../images/ic_ir_air_auto.png";
import swing from "../images/ic_ir_air_auto_wind.png";
import breeze from "../images/ic_ir_air_breeze.png";
import cold from "../images/ic_ir_air_cold.png";
import dry from "../images/ic_ir_air_ehumidifier.png";
import highWind from "../images/ic_ir_air_high_wind.png";
import hot from "../images/ic_ir_air_hot.png";
import midWind from "../images/ic_ir_air_mid_wind.png";
import fan from "../images/ic_ir_air_send_wind.png";
import level from "../images/ic_ir_air_wind_horizontal.png";
import slanting from "../images/ic_ir_air_wind_skew.png";
import upright from "../images/ic_ir_air_wind_vertical.png";
import { PosStore } from "./PosStore";

export interface StateInfo {
  img: ImageSourcePropType;
  text: string;
}

/**
 * Positions in modeInfos, so the two must keep the same order: HEAT is 4, and modeInfos[4] is
 * "制热". The command carries the position plus 1, so COOL goes out as 2.
 */
export const AirMode = { AUTO: 0, COOL: 1, DRY: 2, FAN: 3, HEAT: 4 } as const;
/** The other directions are fixed. */
export const SWINGING = 0;

/** What an air conditioner is thought to do: it never answers, so this is what its remote has sent. */
export class AirStateItem {
  readonly modeInfos: StateInfo[] = [
    { text: "自动", img: auto },
    { text: "制冷", img: cold },
    { text: "除湿", img: dry },
    { text: "送风", img: fan },
    { text: "制热", img: hot },
  ];
  readonly modePosStore = new PosStore(AirMode.COOL);

  readonly speedInfos: StateInfo[] = [
    { text: "自动", img: auto },
    { text: "微风", img: breeze },
    { text: "中风", img: midWind },
    { text: "高风", img: highWind },
  ];
  readonly speedPosStore = new PosStore();

  /**
   * Swinging must stay first, at SWINGING. The key for the fixed directions steps through the
   * rest: out of swinging it first gives 2, then 3, 1 and 2 again.
   */
  readonly directionInfos: StateInfo[] = [
    { text: "自动摆风", img: swing },
    { text: "水平风向", img: level },
    { text: "倾斜风向", img: slanting },
    { text: "垂直风向", img: upright },
  ];
  readonly directionPosStore = new PosStore(SWINGING);

  /** 0 off, 1 on. */
  readonly powerState = new PosStore();
  /**
   * The same as AirPageVm's DEFAULT_TEMPERATURE; another start here would jump to 25 at the first
   * change of mode.
   */
  curTemperature = 25;

  constructor() {
    makeStore(this, { plain: ["modeInfos", "speedInfos", "directionInfos"] });
  }

  get isPowerOn(): boolean {
    return this.powerState.currPos === 1;
  }
}
