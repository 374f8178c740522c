/*
 * Builds the scene lists of three kinds of household: the resident's own, the parents', and a
 * large home with as many scenes as the caller asks for. `lamp`, `relay` and `push` make outputs,
 * `when` and `passes` make conditions, and `automation` lays a scene's own fields over shared
 * defaults. Every call builds new objects, so changing one returned list leaves later ones alone.
 * Scenes refer to devices and to each other by id text: "scene-gate-out" runs "scene-leave", so
 * renaming that id means changing both places.
 */
import {
  AutomationType,
  ConditionType,
  type DeviceCondition,
  OutputType,
  type OutputValue,
  type StatusValue,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { COMMUNITY, people } from "../people";
import type { Scene } from "../SmartHome";

/**
 * The four picked fields have no default in `automation`, so each scene must name them. A new
 * required field of `Scene` needs a default there or a place in this list, or the result no longer
 * type-checks.
 */
type Outline = Pick<Scene, "automaticId" | "automaticName" | "automaticType" | "icon"> & Partial<Scene>;

/**
 * The outline is spread last, so its values win: "scene-film" turns `automaticState` from 1 to 0.
 * Lists are replaced whole, not joined with the default ones.
 */
const automation = (outline: Outline): Scene => ({
  automaticState: 1,
  combType: 1,
  triggerConditions: [],
  outputValues: [],
  operationMode: 1,
  activeDate: "01111111",
  activeStart: "00:00:00",
  activeEnd: "23:59:00",
  activeTimeType: 3,
  ...outline,
});

/**
 * The value keeps the type it is given, which is how `lamp` and `relay` can share this: one passes
 * a text, the other a number.
 */
const command = (outputDevId: string, statusValue: string | number): OutputValue => ({
  outputType: OutputType.DEVICE,
  outputDevId,
  outputOrder: "OnOff",
  outputDevAttrs: [{ statusCode: "status", statusValue }],
});

/** Lamps take texts, switches and sockets numbers. */
const lamp = (deviceId: string, on: boolean) => command(deviceId, String(on));
/**
 * `true` becomes 1 and `false` becomes 0.
 */
const relay = (deviceId: string, on: boolean) => command(deviceId, Number(on));

const push = (outputPush: string): OutputValue => ({ outputType: OutputType.PUSH, outputPush });

const when = (triggerDevId: string, statusCode: string, statusValue: StatusValue): DeviceCondition => ({
  conditionType: ConditionType.STATE,
  triggerDevId,
  triggerDevAttrs: [{ statusCode, statusValue, triggerFormulaType: 0, triggerFormulaValue: 0 }],
});

/** Of a car or a person: what the barriers and gates of the community tell. */
const passes = (ioType: number, who: Partial<DeviceCondition> = {}): DeviceCondition => ({
  conditionType: ConditionType.STATE,
  mobile: people.resident.mobile,
  communityId: COMMUNITY,
  ...who,
  triggerDevAttrs: [
    { statusCode: "ioType", statusValue: ioType, triggerFormulaType: 0, triggerFormulaValue: 0 },
  ],
});

/** What the resident's home does, with something of every type. */
export const ownScenes = (): Scene[] => [
  automation({
    automaticId: "scene-back",
    automaticName: "回家",
    automaticType: AutomationType.MANUAL,
    icon: "4",
    outputValues: [lamp("living-lamp", true), relay("bedroom-switch", true)],
  }),
  automation({
    automaticId: "scene-leave",
    automaticName: "离家",
    automaticType: AutomationType.MANUAL,
    icon: "5",
    outputValues: [lamp("living-lamp", false), relay("bedroom-switch", false)],
  }),
  automation({
    automaticId: "scene-night",
    automaticName: "起夜灯",
    automaticType: AutomationType.AUTOMATIC,
    icon: "8",
    triggerConditions: [when("door-sensor", "status", "true")],
    outputValues: [lamp("study-lamp", true)],
  }),
  automation({
    automaticId: "scene-film",
    automaticName: "观影",
    automaticType: AutomationType.BOTH,
    automaticState: 0,
    icon: "0",
    triggerConditions: [
      {
        conditionType: ConditionType.TIMER,
        triggerTimeHour: "20",
        triggerTimeMinute: "30",
        operationCycle: "10000011",
      },
    ],
    outputValues: [lamp("living-lamp", false), push("电影时间到，祝您观影愉快")],
  }),
  automation({
    automaticId: "scene-car-back",
    automaticName: "车回来了",
    automaticType: AutomationType.CAR_PARK,
    icon: "8",
    combType: 2,
    description: "车场联动场景",
    triggerConditions: [passes(0, { carLicense: "粤B12345" })],
    outputValues: [lamp("living-lamp", true), push("爱车已回到停车场")],
  }),
  automation({
    automaticId: "scene-gate-out",
    automaticName: "出门了",
    automaticType: AutomationType.ENTRANCE,
    icon: "8",
    combType: 2,
    description: "门禁联动场景",
    triggerConditions: [passes(2)],
    outputValues: [{ outputType: OutputType.AUTOMATION, outputId: "scene-leave", outputDelayed: 0 }],
  }),
];

/**
 * One manual scene, whose triggers stay at the default empty list.
 */
export const parentsScenes = (): Scene[] => [
  automation({
    automaticId: "scene-parents",
    automaticName: "晚安",
    automaticType: AutomationType.MANUAL,
    icon: "8",
    outputValues: [lamp("parents-lamp", false)],
  }),
];

/** Scenes for a large home, one for each of its devices in turn. */
export function manyScenes(count: number, lampIds: string[]): Scene[] {
  return Array.from({ length: count }, (_, number) => {
    // Lamps are dealt out in a circle: with four of them, scene 5 gets the one at index 1. The
    // list needs at least one entry, as a remainder by zero is NaN and finds no lamp.
    const lampId = lampIds[number % lampIds.length];
    // Scenes 0, 3, 6 and so on are automatic and get the door trigger; the two between them are
    // manual and have none.
    const isManual = number % 3 !== 0;
    // Ids count from 0 and names from 1. Number 7 gives "scene-7", the name "夜灯8" (7 % 5 is 2),
    // icon "7", a manual type, and a lamp switched off because 7 is odd.
    return automation({
      automaticId: `scene-${number}`,
      automaticName: `${["早安", "阅读", "夜灯", "聚会", "清扫"][number % 5]}${number + 1}`,
      automaticType: isManual ? AutomationType.MANUAL : AutomationType.AUTOMATIC,
      icon: String(number % 11),
      triggerConditions: isManual ? [] : [when("door-sensor", "status", "true")],
      outputValues: [lamp(lampId, number % 2 === 0)],
    });
  });
}
