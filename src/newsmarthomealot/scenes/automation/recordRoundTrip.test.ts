/*
 * Checks that a record survives being opened by `readRecord` and saved by `recordToSave`, and that
 * the opened scene reads as expected. The tables pair each label with a `Kept` entry, which
 * separates what the app sends from what only a reply adds. The first test feeds the reply's form
 * in and expects the sent form back; the second compares the labels. A new kind of condition or
 * output added to a table is therefore covered by both.
 */
import { parseReply } from "../../../shell/network/NetworkKit";
import { FB } from "../../../smartHome/FB";
import type { AutomationRecord, OutputValue, TimerCondition, TriggerCondition } from "./AutomationRecord";
import { HUMITURE_KEY, ROBOT_KEY, THERMOSTAT_KEY } from "./catalogues/productKeys";
import { readRecord } from "./readRecord";
import { recordToSave } from "./recordToSave";

const LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";
const LAMP_KEY = "99b571a6e5be46978aea31b0d0dfee68";

/** What the app sent, beside what only replies add. */
interface Kept<T> {
  /**
   * Needs at least one entry, since `repliedOf` builds the reply from the first.
   */
  sent: T[];
  added?: object;
}

/**
 * The attribute is spread last, so a case can replace the two zeros; where it doesn't, they must
 * come back as 0 and not get lost as empty.
 */
const state = (attribute: object, productKey: string, conditionType = 1): Kept<TriggerCondition> => ({
  sent: [
    {
      conditionType,
      triggerDevId: "device-1",
      triggerDevAttrs: [{ triggerFormulaType: 0, triggerFormulaValue: 0, ...attribute }],
    } as TriggerCondition,
  ],
  added: { deviceName: "设备一", productKey },
});

/**
 * More than one attribute makes a command of several parts.
 */
const command = (
  outputOrder: string,
  productKey: string,
  ...outputDevAttrs: object[]
): Kept<OutputValue> => ({
  sent: [{ outputType: 2, outputDevId: "device-2", outputOrder, outputDevAttrs } as OutputValue],
  added: { deviceName: "设备二", productKey },
});

const timer = {
  conditionType: 3,
  triggerTimeHour: "07",
  triggerTimeMinute: "05",
  operationCycle: "10000011",
};

/**
 * Numbers travel as hundredths: 2750 reads as 27.5℃, 6500 as 65% and -500 as -5℃. A
 * `triggerFormulaValue` of 1 reads as 大于 and 2 as 小于. The empty labels are expected too: for a set
 * temperature without a comparison, and for an unknown product, which must still be saved
 * unchanged.
 */
const conditions: [label: string, Kept<TriggerCondition>][] = [
  [
    "温度大于27.5℃",
    state({ statusCode: "temperature", statusValue: 2750, triggerFormulaValue: 1 }, HUMITURE_KEY),
  ],
  ["湿度小于65%", state({ statusCode: "humidity", statusValue: 6500, triggerFormulaValue: 2 }, HUMITURE_KEY)],
  [
    "环境温度小于-5℃",
    state({ statusCode: "local_temperature", statusValue: -500, triggerFormulaValue: 2 }, THERMOSTAT_KEY),
  ],
  ["", state({ statusCode: "set_temperature", statusValue: 2700 }, THERMOSTAT_KEY)],
  ["制冷", state({ statusCode: "mode", statusValue: 3 }, THERMOSTAT_KEY)],
  [
    "机器人电量低于20%",
    state({ statusCode: "battery", statusValue: 2000, triggerFormulaValue: 2 }, ROBOT_KEY),
  ],
  ["开", state({ statusCode: "status", statusValue: "true" }, LAMP_KEY)],
  ["当门锁发生防拆报警", state({ statusCode: "AntiDismantl", statusValue: null }, LOCK_KEY, 4)],
  ["开锁成功", state({ statusCode: "ControlFeedback", statusValue: { keyStr: 7 } }, LOCK_KEY, 4)],
  ["", state({ statusCode: "status", statusValue: "true" }, "a product of tomorrow")],
];

/**
 * The last case sends two outputs for one row: the reply merges them under `outputIds`, and saving
 * has to split them again. The thermostat's 2600 reads as 26℃ in the label.
 */
const outputs: [label: string, Kept<OutputValue>][] = [
  ["打开", command("OnOff", LAMP_KEY, { statusCode: "status", statusValue: "true" })],
  ["重启", command("Reboot", ROBOT_KEY, { statusCode: null, statusValue: null })],
  [
    "关",
    command("IrCtrl", "e7278228cff34087bd97ea9baf1a27fy", {
      statusCode: "status",
      statusValue: "false",
      virId: "eKIPzIBjCXQJcdhc",
      airData: "19010201000102",
    }),
  ],
  [
    "开启制冷模式 26℃",
    command(
      "AirConditionerControl",
      THERMOSTAT_KEY,
      { statusCode: "status", statusValue: "true" },
      { statusCode: "set_temperature", statusValue: 2600 },
      { statusCode: "mode", statusValue: 3 },
    ),
  ],
  [
    "撤防",
    {
      sent: ["guard-1", "guard-2"].map(outputId => ({
        outputType: 6,
        outputId,
        outputState: 0,
        outputDelayed: 0,
      })),
      added: { outputIds: ["guard-1", "guard-2"], outputName: "门磁", outputDevId: "sensor-1" },
    },
  ],
];

/**
 * These have no device and so no label to compare, which is why only the round trip uses them. The
 * delay is a text and must remain one.
 */
const otherOutputs: OutputValue[] = [
  { outputType: 5, outputDelayed: "1" },
  { outputType: 3, outputPush: "有人回家了" },
  { outputType: 4, outputId: "scene-2", outputDelayed: 0 },
];

/**
 * The null device and the extra fields would not survive a trip through rows. They come back only
 * because a linkage's conditions bypass them.
 */
const linkage = [
  {
    conditionType: 1,
    mobile: "13800000000",
    communityId: "c-1",
    carLicense: "粤B12345",
    triggerDevId: null,
    triggerDevAttrs: [{ statusCode: "ioType", statusValue: 1, triggerFormulaType: null }],
  },
];

const sentOf = <T>(kept: [string, Kept<T>][]): T[] => kept.flatMap(([, { sent }]) => sent);
/** A reply has one entry for all that the app sent of one row. */
const repliedOf = <T>(kept: [string, Kept<T>][]): T[] =>
  kept.map(([, { sent, added }]) => ({ ...sent[0]!, ...added }));

// An undefined last column means that the reply has the same conditions as were sent. The timer
// stands before the devices because `readRecord` puts timer rows first and the comparison heeds
// order. By hand, the state must be 1, as saving gives 1 where there are no triggers; the other
// cases keep 0.
test.each([
  ["by hand", { automaticType: 1, automaticState: 1 }, [], []],
  [
    "by a timer at hours without a nought",
    { automaticType: 2 },
    [{ ...timer, triggerTimeHour: 21 }],
    undefined,
  ],
  [
    "by devices and a timer",
    { automaticType: 2 },
    [timer, ...sentOf(conditions)],
    [timer, ...repliedOf(conditions)],
  ],
  ["by both", { automaticType: 4 }, [timer], undefined],
  ["by a car", { automaticType: 7 }, linkage, undefined],
  ["by a gate", { automaticType: 8 }, linkage, undefined],
])("an automation that runs %s is saved as it was opened", (_, fields, triggerConditions, replied) => {
  // The saved user and group come from here rather than from the reply, so they must match the
  // record below.
  Object.assign(FB(), { aiotUserId: "aiot-1", currentHomeGroup: { groupId: "group-1" } });
  const record = {
    automaticId: "scene-1",
    userId: "aiot-1",
    familyGroup: "group-1",
    automaticName: "晚归",
    automaticState: 0,
    combType: 2,
    triggerConditions,
    outputValues: [...sentOf(outputs), ...otherOutputs],
    icon: "10",
    operationMode: 1,
    activeDate: "01010100",
    activeStart: "22:30:00",
    activeEnd: "06:00:00",
    activeTimeType: 3,
    ...fields,
  };
  const reply = {
    ...record,
    triggerConditions: replied ?? triggerConditions,
    outputValues: [...repliedOf(outputs), ...otherOutputs],
  } as AutomationRecord;
  // Passing through JSON drops undefined fields but keeps null, so a value that should be null and
  // is missing fails here. A refusal would be a text and fail as well.
  expect(sending(recordToSave(opened(reply)))).toEqual(record);
});

/** What the editor makes of a reply. */
const opened = (reply: object) => readRecord(parseReply(JSON.stringify(reply)));

/** What of a body reaches the service. */
const sending = (body: unknown): unknown => JSON.parse(JSON.stringify(body));

test("what was opened reads in the resident's words", () => {
  // No type, active time or days are given, so the defaults are tested too.
  const { conditionDeviceData, actionData, ...scene } = opened({
    triggerConditions: [
      ...repliedOf(conditions),
      { ...timer, triggerTimeHour: 7, triggerTimeMinute: 5 } as TimerCondition,
    ],
    outputValues: repliedOf(outputs),
  });
  expect(conditionDeviceData.map(({ func }) => func.statusName)).toEqual(conditions.map(([label]) => label));
  // A row without a device gives false, which matches no label.
  expect(actionData.map(row => "device" in row && row.device.func.statusName)).toEqual(
    outputs.map(([label]) => label),
  );
  expect(scene).toMatchObject({
    conditionTimer: "07:05",
    conditionTimerRepeatText: "周末",
    validTimeText: "全天",
    weekText: "每天",
  });
});
