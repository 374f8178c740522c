import { makeStore } from "../../../common/makeStore";
import { serverClock } from "../../../shell/network/serverClock";
import { PanelState } from "../../../smartHome/panel/PanelState";
import { withOneRobot } from "./map/mapPoints";
import type { RobotReport, RobotState } from "./RobotReport";
import { otherFunctions, type RobotFunction, switchedOff, switchedOn } from "./robotFunctions";

/** The `state` of a robot that has been told to stop, and of one that mops. */
export const STANDBY = 4;
export const MOPPING = 11;

const stateLines: Record<number, string> = {
  0: "沿边清扫中...",
  1: "局部清扫中...",
  2: "自动清扫中...",
  3: "回充中...",
  [STANDBY]: "待机中...",
  5: "休眠中...",
  6: "充电中...",
  7: "充电中...",
  8: "充电完成",
  [MOPPING]: "拖地中...",
};

/** In square metres. */
const AREA_OF_POINT = 0.0324;
const MINUTE = 60_000;
/** Stands for what the robot doesn't tell. */
const UNKNOWN = "--";

const cleans = ({ state }: RobotState): boolean => state !== undefined && (state < 3 || state === MOPPING);

/** A sweeping robot as its panel shows it. */
export class SweepRobotStore {
  robotStateData = [
    { name: "清扫时间", value: UNKNOWN, unit: "分钟" },
    { name: "清扫面积", value: UNKNOWN, unit: "m²" },
    { name: "剩余电量", value: UNKNOWN, unit: "%" },
  ];
  readonly robotStateInfo = new PanelState<RobotState>({});
  robotStateTime: { state?: number } = {};
  mapData: string[] = [];
  /** Counts the maps: an answer that comes late belongs to an earlier one. */
  mapNumber = 0;
  /** The resident drives the robot. */
  isManual = false;

  constructor() {
    makeStore(this, { plain: ["robotStateInfo"], ref: ["mapData"] });
  }

  get robotFuncData(): RobotFunction[] {
    return [cleans(this.robotStateInfo.shown) ? switchedOn : switchedOff, ...otherFunctions];
  }

  get suction(): string {
    const { suction } = this.robotStateInfo.shown;
    if (suction === undefined) return UNKNOWN;
    return suction === 1 ? "强力" : "正常";
  }

  get getRobotState(): string {
    return stateLines[this.robotStateInfo.shown.state ?? -1] ?? "";
  }

  /** By its own report. */
  get isCleaning(): boolean {
    return cleans(this.robotStateInfo.told);
  }

  /** The map tells nothing while the robot turns to something else. */
  get hasMap(): boolean {
    return this.isCleaning && !this.robotStateInfo.awaits("state") && this.mapData.length > 0;
  }

  takeReport({ state, timestamp }: RobotReport): void {
    const [time, area, battery] = this.robotStateData;
    this.robotStateInfo.told = state ?? {};
    this.robotStateTime = timestamp ?? {};
    if (!this.isCleaning) {
      time.value = "0";
      area.value = "0";
    } else if (this.robotStateTime.state) {
      // The servers' clock may be behind the robot's by a moment.
      const cleaned = Math.max(0, serverClock.now() - this.robotStateTime.state);
      time.value = (cleaned / MINUTE).toFixed(1);
    }
    battery.value = String(state?.battery ?? UNKNOWN);
  }

  /** Each place counts once. */
  addToMap(points: string[]): void {
    this.mapData = withOneRobot([...new Set([...this.mapData, ...points])]);
    this.robotStateData[1].value = (AREA_OF_POINT * this.mapData.length).toFixed(1);
  }

  clearMap(): void {
    this.mapData = [];
    this.mapNumber += 1;
  }

  setManual(isManual: boolean): void {
    this.isManual = isManual;
  }
}
