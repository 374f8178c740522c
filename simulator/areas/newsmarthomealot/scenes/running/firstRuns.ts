/*
 * Makes up eleven logged runs by going round the five outlines in `usual`, so places 0, 5 and 10
 * tell of the same automation at different times. The newest comes first, the order in which
 * `Automating` keeps its log, and the codes count down from `run-11` to `run-1`.
 */
import {
  AutomationType,
  ConditionType,
  OutputType,
} from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type { AutomationLogTrigger } from "../../../../../src/newsmarthomealot/scenes/log/AutomationLogRecord";
import { people } from "../../../../estate/home/people";
import type { LoggedRun } from "./Automating";

/**
 * The spread in `firstRuns` copies only the top level, so entries from one outline share its
 * `outputDetails` array; pushing to one would change the others.
 */
type Outline = Pick<LoggedRun, "automaticId" | "automaticName" | "automaticType" | "outputDetails"> & {
  /**
   * An outline without it gets the empty list that `firstRuns` sets before spreading.
   */
  triggerDetails?: AutomationLogTrigger[];
};

const told = (outputValueName: string, status: string | number) => ({
  outputType: OutputType.DEVICE,
  outputValueName,
  statusCode: "OnOff",
  state: { status },
});

/**
 * `triggerDev` takes a number plate or a phone number. The value is a place in `ways` in
 * passings.ts: 0 for a car back in the car park, 2 for a resident leaving.
 */
const passed = (triggerDev: string, triggerValue: number): AutomationLogTrigger => ({
  conditionType: ConditionType.STATE,
  triggerDev,
  triggerAttr: "ioType",
  triggerValue,
});

/** What happens in the resident's home, day by day. */
const usual: Outline[] = [
  {
    automaticId: "scene-back",
    automaticName: "回家",
    automaticType: AutomationType.MANUAL,
    outputDetails: [told("客厅吊灯", "true"), told("卧室顶灯", 1)],
  },
  {
    automaticId: "scene-car-back",
    automaticName: "车回来了",
    automaticType: AutomationType.CAR_PARK,
    triggerDetails: [passed("粤B12345", 0)],
    outputDetails: [
      told("客厅吊灯", "true"),
      { outputType: OutputType.PUSH, outputValue: "爱车已回到停车场" },
    ],
  },
  {
    automaticId: "scene-night",
    automaticName: "起夜灯",
    automaticType: AutomationType.AUTOMATIC,
    triggerDetails: [
      {
        conditionType: ConditionType.STATE,
        triggerDevName: "大门门磁",
        triggerAttr: "status",
        triggerValue: "true",
      },
    ],
    outputDetails: [told("书房灯带", "true")],
  },
  {
    automaticId: "scene-gate-out",
    automaticName: "出门了",
    automaticType: AutomationType.ENTRANCE,
    triggerDetails: [passed(people.resident.mobile, 2)],
    outputDetails: [{ outputType: OutputType.AUTOMATION, outputValueName: "离家" }],
  },
  {
    automaticId: "scene-film",
    automaticName: "观影",
    automaticType: AutomationType.BOTH,
    triggerDetails: [{ conditionType: ConditionType.TIMER, triggerValue: "20:30" }],
    outputDetails: [
      told("客厅吊灯", "false"),
      { outputType: OutputType.PUSH, outputValue: "电影时间到，祝您观影愉快" },
    ],
  },
];

/**
 * In milliseconds. The first run lies 0 * 7 + 2 = 2 hours back, the last 10 * 7 + 2 = 72.
 */
const HOURS = 3_600_000;

/** A page of the log and the first entry of another one. */
export const firstRuns = (now = Date.now()): LoggedRun[] =>
  Array.from({ length: 11 }, (_, place) => ({
    triggerDetails: [],
    ...usual[place % usual.length],
    groupId: "group-home",
    snapshotTaskId: `run-${11 - place}`,
    createTime: now - (place * 7 + 2) * HOURS,
  }));
