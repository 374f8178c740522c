import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import type { Failed, Found } from "../settle";
import { pointsOf, withOneRobot } from "./mapPoints";
import { type RobotFunction, robotFunctions, switchedOff, switchedOn } from "./robotFunctions";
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

/** A sweeping robot as its panel shows it. Failures are told to the resident. */
export class SweepRobotStore {
  robotFuncData: RobotFunction[] = [...robotFunctions];
  robotStateData = [
    { name: "清扫时间", value: "0", unit: "分钟" },
    { name: "清扫面积", value: "0", unit: "m²" },
    { name: "剩余电量", value: "100", unit: "%" },
  ];
  /** What the robot last reported. */
  robotStateInfo: RobotState = { suction: 0 };
  robotStateTime: { state?: number } = {};
  mapData: string[] = [];
  /** The resident drives the robot. */
  isManual = false;
  cleanRecordData: object[] = [];
  /** What the robot was told and may not report yet, oldest first. */
  private wishes: RobotState[] = [];

  readonly model = new SweepRobotModel();

  constructor(private readonly tell: (text: string) => void) {
    makeAutoObservable<this, "wishes" | "tell">(
      this,
      {
        model: false,
        tell: false,
        robotFuncData: observableShallow,
        robotStateInfo: observableRef,
        mapData: observableRef,
        cleanRecordData: observableShallow,
        wishes: observableRef,
      },
      { autoBind: true },
    );
  }

  /** The robot as it is or, for as long as a command needs, as it was told to be. */
  get robot(): RobotState {
    return Object.assign({}, this.robotStateInfo, ...this.wishes);
  }

  get getRobotState(): string {
    return stateLines[this.robot.state ?? -1] ?? "";
  }

  /** By its own report. */
  get isCleaning(): boolean {
    return cleans(this.robotStateInfo);
  }

  /** The map tells nothing while the robot turns to something else. */
  get hasMap(): boolean {
    const turning = this.wishes.some(({ state }) => state !== undefined);
    return this.isCleaning && !turning && this.mapData.length > 0;
  }

  get recordList(): object[] {
    return this.cleanRecordData.slice();
  }

  deviceInfo(body: Body<"requestDeviceInfo">, ok?: Found<unknown>, fail?: Failed): void {
    this.model.requestDeviceInfo(body, data => ok?.(data), this.telling(fail));
  }

  deviceState(body: Body<"requestDeviceState">, ok?: Found<unknown>, fail?: Failed): void {
    this.model.requestDeviceState(
      body,
      reports => {
        if (reports?.[0]) this.takeReport(reports[0]);
        ok?.(reports);
      },
      this.telling(fail),
    );
  }

  queryDeviceStatusRecord(body: Body<"requestDeviceStatusRecord">, ok?: Found<unknown>, fail?: Failed): void {
    this.model.requestDeviceStatusRecord(
      body,
      data => {
        this.addToMap(data?.content ?? []);
        ok?.(data);
      },
      this.telling(fail),
    );
  }

  controlDevice(body: Body<"requestControlDevice">, ok?: Found<unknown>, fail?: Failed): void {
    this.model.requestControlDevice(body, data => ok?.(data), this.telling(fail));
  }

  private telling(fail?: Failed): Failed {
    return reply => {
      this.tell(reply.msg);
      fail?.(reply);
    };
  }

  private takeReport({ state, timestamp }: RobotReport): void {
    const [time, area, battery] = this.robotStateData;
    this.robotStateTime = timestamp ?? {};
    this.know(state ?? {}, this.wishes);
    if (!this.isCleaning) {
      time.value = "0";
      area.value = "0";
    } else if (this.robotStateTime.state) {
      time.value = ((Date.now() - this.robotStateTime.state) / MINUTE).toFixed(1);
    }
    battery.value = String(state?.battery ?? battery.value);
  }

  /** Shows what the robot is told, before it has taken it. */
  expect(wish: RobotState): void {
    this.know(this.robotStateInfo, [...this.wishes, wish]);
  }

  /** The robot has refused. */
  takeBack(wish: RobotState): void {
    this.know(
      this.robotStateInfo,
      this.wishes.filter(other => other !== wish),
    );
  }

  /** The robot has had time to follow. */
  fulfil(wish: RobotState): void {
    this.takeBack(wish);
    this.know({ ...this.robotStateInfo, ...wish }, this.wishes);
  }

  private know(reported: RobotState, wishes: RobotState[]): void {
    this.robotStateInfo = reported;
    this.wishes = wishes;
    this.handleSwitch(cleans(this.robot));
  }

  handleSwitch(on: boolean): void {
    this.robotFuncData[0] = on ? switchedOn : switchedOff;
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
  }

  setManual(isManual: boolean): void {
    this.isManual = isManual;
  }
}
