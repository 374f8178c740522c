import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import type { Failed, Found } from "../../../common/callbacks";
import { listFrom } from "../../../common/replies";
import type { ScreenLife } from "../../../common/ScreenLife";
import { toast, toasting } from "../../home/base/toasts";
import { PanelState } from "../panel/PanelState";
import { pointsOf, withOneRobot } from "./mapPoints";
import { otherFunctions, type RobotFunction, switchedOff, switchedOn } from "./robotFunctions";
import { type RobotReport, type RobotState, type StatusRecord, SweepRobotModel } from "./SweepRobotModel";

type Body<Operation extends keyof SweepRobotModel> = Parameters<SweepRobotModel[Operation]>[0];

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

const cleans = ({ state }: RobotState): boolean => state !== undefined && (state < 3 || state === MOPPING);

/** A sweeping robot as its panel shows it. */
export class SweepRobotStore {
  robotStateData = [
    { name: "清扫时间", value: "0", unit: "分钟" },
    { name: "清扫面积", value: "0", unit: "m²" },
    { name: "剩余电量", value: "100", unit: "%" },
  ];
  readonly robotStateInfo = new PanelState<RobotState>({ suction: 0 });
  robotStateTime: { state?: number } = {};
  mapData: string[] = [];
  /** Counts the maps: an answer that comes late belongs to an earlier one. */
  private mapNumber = 0;
  /** The resident drives the robot. */
  isManual = false;
  cleanRecordData: object[] = [];

  readonly model = new SweepRobotModel();

  constructor(private readonly life: ScreenLife) {
    makeAutoObservable<this, "life">(
      this,
      {
        model: false,
        life: false,
        robotStateInfo: false,
        mapData: observableRef,
        cleanRecordData: observableShallow,
      },
      { autoBind: true },
    );
  }

  get robotFuncData(): RobotFunction[] {
    return [cleans(this.robotStateInfo.shown) ? switchedOn : switchedOff, ...otherFunctions];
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

  get recordList(): object[] {
    return this.cleanRecordData.slice();
  }

  deviceInfo(body: Body<"requestDeviceInfo">, ok?: Found<unknown>, fail?: Failed): void {
    this.model.requestDeviceInfo(body, data => ok?.(data), this.life.whileOpen(toasting(fail)));
  }

  deviceState(body: Body<"requestDeviceState">, ok?: Found<RobotReport[] | null>, fail?: Failed): void {
    this.model.requestDeviceState(
      body,
      reports => {
        const [report] = listFrom(reports);
        if (report) this.takeReport(report);
        ok?.(reports);
      },
      this.telling(fail),
    );
  }

  queryDeviceStatusRecord(body: Body<"requestDeviceStatusRecord">, ok?: Found<unknown>, fail?: Failed): void {
    const { mapNumber } = this;
    this.model.requestDeviceStatusRecord(
      body,
      data => {
        if (mapNumber === this.mapNumber) this.addToMap(listFrom(data?.content));
        ok?.(data);
      },
      this.telling(fail),
    );
  }

  controlDevice(body: Body<"requestControlDevice">, ok?: Found<unknown>, fail?: Failed): Promise<void> {
    return this.model.requestControlDevice(body, data => ok?.(data), toasting(fail));
  }

  /** For what the screen asks again and again: without a connection a toast would follow the other. */
  private telling(fail?: Failed): Failed {
    return this.life.whileOpen(reply => {
      if (reply.code !== undefined) toast(reply.msg);
      fail?.(reply);
    });
  }

  private takeReport({ state, timestamp }: RobotReport): void {
    const [time, area, battery] = this.robotStateData;
    this.robotStateInfo.told = state ?? {};
    this.robotStateTime = timestamp ?? {};
    if (!this.isCleaning) {
      time.value = "0";
      area.value = "0";
    } else if (this.robotStateTime.state) {
      time.value = ((Date.now() - this.robotStateTime.state) / MINUTE).toFixed(1);
    }
    battery.value = String(state?.battery ?? battery.value);
  }

  private addToMap(records: StatusRecord[]): void {
    const added = records.flatMap(({ statusValue }) => pointsOf(statusValue));
    this.mapData = withOneRobot(this.handleMapData([...this.mapData, ...added]));
    this.robotStateData[1].value = (AREA_OF_POINT * this.mapData.length).toFixed(1);
  }

  /** Each text once, at its first place. */
  handleMapData(list: string[]): string[] {
    return [...new Set(list)];
  }

  clearMap(): void {
    this.mapData = [];
    this.mapNumber += 1;
  }

  setManual(isManual: boolean): void {
    this.isManual = isManual;
  }
}
