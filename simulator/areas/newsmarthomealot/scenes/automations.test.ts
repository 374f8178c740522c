/*
 * Tests automations through the requests that the app itself sends, then reads the answers or
 * looks straight into the simulated estate. Each test calls simulate() first and changes only that
 * estate. Helpers build conditions, outputs and records, and create saves a record and hands back
 * its id. Where time matters, the clock is moved by hand and a request often follows before the
 * result is read.
 */
import { post } from "../../../../src/common/Requests";
import {
  type AutomationRecord,
  ConditionType,
  OutputType,
  type OutputValue,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { SECURITY_KEY } from "../../../../src/newsmarthomealot/scenes/automation/catalogues/productKeys";
import { SceneActionCatalogue } from "../../../../src/newsmarthomealot/scenes/automation/catalogues/SceneActionCatalogue";
import { SceneTriggerCatalogue } from "../../../../src/newsmarthomealot/scenes/automation/catalogues/SceneTriggerCatalogue";
import { ServiceUrlTable } from "../../../../src/shell/network/ServiceUrlTable";
import { codeOf, outcome } from "../../../../test/answers";
import { pass, simulate } from "../../../../test/kit";
import { happeningsIn } from "./running/happenings";
import { panelKeys } from "./switchPanels";

const { SCENE_URL } = ServiceUrlTable;

const resident = { userId: "aiot-1001", familyGroup: "group-home" };
const partner = { ...resident, userId: "aiot-1002" };

const onTimer = (hour: string, operationCycle: string) => ({
  conditionType: ConditionType.TIMER,
  triggerTimeHour: hour,
  triggerTimeMinute: "00",
  operationCycle,
});
const whenStatus = (triggerDevId: string, statusValue: string) => ({
  conditionType: ConditionType.STATE,
  triggerDevId,
  triggerDevAttrs: [{ statusCode: "status", statusValue, triggerFormulaType: 0, triggerFormulaValue: 0 }],
});
const lamp = (outputDevId: string, statusValue: string): OutputValue => ({
  outputType: OutputType.DEVICE,
  outputDevId,
  outputOrder: "OnOff",
  outputDevAttrs: [{ statusCode: "status", statusValue }],
});
const running = (outputId: string): OutputValue => ({
  outputType: OutputType.AUTOMATION,
  outputId,
  outputDelayed: 0,
});

/**
 * The defaults pass the service's check: a name, one output for a lamp of the home, and type 1,
 * which needs no conditions. Fields come last and replace defaults, so a test states only what
 * matters to it.
 */
const record = (automaticName: string, fields: Partial<AutomationRecord>) => ({
  automaticName,
  automaticType: 1,
  automaticState: 1,
  combType: 1,
  icon: "4",
  triggerConditions: [],
  outputValues: [lamp("living-lamp", "true")],
  activeDate: "01111111",
  activeStart: "00:00:00",
  activeEnd: "23:59:00",
  ...fields,
});

/**
 * The name must be free in the home, and the user must be allowed to add automations there.
 */
const create = async (name: string, fields: Partial<AutomationRecord>, user = resident) => {
  const data = outcome(await post(SCENE_URL.createScene, { ...user, ...record(name, fields) }));
  return (data as { automaticId: string }).automaticId;
};
const detail = async (automaticId: string) =>
  outcome(await post(SCENE_URL.getSceneDetail, { ...resident, automaticId })) as AutomationRecord;

test("an automation reads back with the names of what it moves, each sensor once, and saves unchanged", async () => {
  simulate();
  // Three outputs that arm the same lock go in and are expected back as a single one that bears
  // all three ids.
  const arming = ["guard-lock-1", "guard-lock-2", "guard-lock-3"].map(outputId => ({
    outputType: OutputType.SECURITY,
    outputId,
    outputState: 1,
    outputDelayed: 0 as const,
  }));
  const fields = {
    triggerConditions: [whenStatus("bedroom-switch", "true")],
    automaticType: 4,
    outputValues: [...arming, lamp("living-lamp", "true"), running("scene-back")],
  };
  const automaticId = await create("睡觉", fields);
  expect(await detail(automaticId)).toMatchObject({
    triggerConditions: [{ deviceName: "卧室顶灯", productKey: "e7278228cff34087bd97ea9baf1a27fh" }],
    outputValues: [
      { outputIds: arming.map(({ outputId }) => outputId), outputName: "大门门锁", outputDevId: "lock" },
      { deviceName: "客厅吊灯" },
      { outputName: "回家" },
    ],
  });

  // The changes are spread last, so they win over the record; the id stays the same, so a save
  // never clashes with its own name.
  const save = (name: string, changes = {}) =>
    codeOf(post(SCENE_URL.updateScene, { ...resident, automaticId, ...record(name, fields), ...changes }));
  // Saving the same again changes nothing and gives 431; "回家" already belongs to scene-back and
  // gives 409; another icon is a real change and gives 200.
  expect([await save("睡觉"), await save("回家"), await save("睡觉", { icon: "8" })]).toEqual([
    "431",
    "409",
    "200",
  ]);
  // Creation has no id to exempt, so the same name is taken, and here that is 431.
  expect(await codeOf(post(SCENE_URL.createScene, { ...resident, ...record("睡觉", {}) }))).toBe("431");
});

test("automations are refused to members who may not make them, or not use what is in them", async () => {
  const { estate } = simulate();
  const [group] = estate.home.groups;
  const [, member] = group.members;
  // The default record moves living-lamp, which is what the second attempt stumbles over.
  const tryToCreate = () => codeOf(post(SCENE_URL.createScene, { ...partner, ...record("阅读", {}) }));
  expect(await tryToCreate()).toBe("403");
  // Here 0 grants the right: the same request now gets past the author's check and is refused for
  // the withheld lamp instead, with 04002 in place of 403.
  member.allowAddAutomate = 0;
  member.withheld = ["living-lamp", "scene-leave"];
  expect(await tryToCreate()).toBe("04002");
  // This automation is itself withheld from the partner, so it is refused before its state is
  // considered.
  expect(await codeOf(post(SCENE_URL.controlScene, { ...partner, automaticId: "scene-leave" }))).toBe("403");
  // This one is not withheld, so the request gets as far as the state, and 04709 tells that it is
  // switched off.
  expect(await codeOf(post(SCENE_URL.controlScene, { ...partner, automaticId: "scene-film" }))).toBe("04709");
});

test("automations that set each other off, by name or by a device, run once each", async () => {
  const { estate } = simulate();
  // The two form a circle: this one puts the lamp out, which sets off the other, which lights the
  // lamp and runs this one again. Without a stop they would never end.
  const off = await create("关灯", { outputValues: [lamp("living-lamp", "false")] });
  const again = await create("又开灯", {
    automaticType: 2,
    triggerConditions: [whenStatus("living-lamp", "false")],
    outputValues: [lamp("living-lamp", "true"), running(off)],
  });
  const before = estate.automating.log.length;
  await post(SCENE_URL.controlScene, { ...resident, automaticId: off });
  // New entries stand at the front, so cutting off as many as there were before leaves the new
  // ones: 5 entries with 3 old ones leave the first 2. The log must not start empty, since
  // slice(0, -0) gives nothing.
  const ran = estate.automating.log.slice(0, -before).map(({ automaticId }) => automaticId);
  // The one started by hand stands last because the newest entry comes first.
  expect(ran).toEqual([again, off]);
});

test("timers ring on their days or once, and only within the valid time", async () => {
  // Noon of a Friday.
  jest.setSystemTime(new Date(2025, 0, 3, 12));
  const { estate } = simulate();
  const ringing = (hour: string, cycle: string, fields: Partial<AutomationRecord> = {}) => ({
    automaticType: 2,
    triggerConditions: [onTimer(hour, cycle)],
    ...fields,
  });
  await create("每天", ringing("20", "11111111"));
  // Counted from 0, the characters at 6 and 7 are Saturday and Sunday, so this one is silent on
  // Friday the 3rd.
  await create("周末", ringing("20", "10000011"));
  // No day is set, so it rings at the next 20:00, on the 3rd, and not again on the 4th or 5th.
  await create("一次", ringing("20", "00000000"));
  // Friday's night lasts until six on Saturday.
  const friday = { activeDate: "00000100", activeStart: "18:00:00", activeEnd: "06:00:00" };
  // The timer comes due at 01:00 on the 4th and on the 5th, but only the 4th lies in the night
  // that began on Friday, so it runs once.
  await create("周五夜里", ringing("01", "11111111", friday));

  const before = estate.automating.log.length;
  // Sixty steps of an hour lead from noon on the 3rd to the midnight that ends the 5th, so 20:00
  // comes three times and 01:00 twice.
  for (let hours = 0; hours < 60; hours += 1) {
    jest.setSystemTime(Date.now() + 3_600_000);
    // Setting the system time fires no timers, so a request after each step gives the simulator
    // its turn; the answer itself is not used.
    await detail("scene-back");
  }
  const runs = estate.automating.log.slice(0, -before).map(({ automaticName, createTime }) => {
    const time = new Date(createTime);
    return `${time.getDate()} ${time.getHours()} ${automaticName}`;
  });
  // Sorted as text, so that the order of runs within the same hour does not matter.
  expect(runs.sort()).toEqual([
    "3 20 一次",
    "3 20 每天",
    "4 1 周五夜里",
    "4 20 周末",
    "4 20 每天",
    "5 20 周末",
    "5 20 每天",
  ]);
});

test("a panel's key runs what is bound to it; what follows a delay waits, and the log tells all of it", async () => {
  const { estate } = simulate();
  const [group] = estate.home.groups;
  const isOn = (id: string) => group.devices.find(({ deviceId }) => deviceId === id)?.state.status;
  // The delay is in seconds and written as text: "30" is matched below by a pass of 30,000
  // milliseconds.
  const delay: OutputValue = { outputType: OutputType.DELAY, outputDelayed: "30" };
  const outputValues = [lamp("living-lamp", "false"), delay, lamp("study-lamp", "true")];
  const automaticId = await create("看书", { outputValues });
  await post(SCENE_URL.bindSceneAuto, { ...resident, deviceId: "scene-switch", automaticIds: [automaticId] });

  const [key] = panelKeys(estate, group);
  key.press();
  // Right after the press the first lamp is out, while the study lamp behind the delay has not
  // been lit yet.
  expect([key.title, isOn("living-lamp"), isOn("study-lamp")]).toEqual(["情景开关：看书", false, false]);
  await pass(30_000);
  // Pages count from 0, so this asks for the first, and its first entry is the run just made.
  const page = { automaticIds: [automaticId], pageNumber: 0, pageSize: 10 };
  const { content } = outcome(await post(SCENE_URL.queryAutoRecordList, { ...resident, ...page })) as {
    content: { snapshotTaskId: string }[];
  };
  expect(isOn("study-lamp")).toBe(true);
  // The snapshot id of the entry asks for the details. No condition set off the run, so its
  // triggers are empty, while the delay is listed between the two lamps.
  expect(outcome(await post(SCENE_URL.autoSnapshotDetail, { ...resident, ...content[0] }))).toMatchObject({
    automaticName: "看书",
    triggerDetails: [],
    outputDetails: [{ outputValueName: "客厅吊灯" }, { outputType: 5 }, { outputValueName: "书房灯带" }],
  });
});

test("paired devices follow each other until one of them is gone", async () => {
  const { estate } = simulate();
  const [group] = estate.home.groups;
  const deviceIds = ["bedroom-switch", "living-curtain"];
  // The index turns into the order's value: "true" at 0 gives 1, and "false" at 1 gives 0.
  const orders = ["true", "false"].map((statusValue, off) => ({
    statusCode: "status",
    statusValue,
    outputOrder: "OnOff",
    orderValue: 1 - off,
  }));
  const pair = { ...resident, deviceIds, triggerDevAttrs: orders };
  expect(await codeOf(post(SCENE_URL.createDoubleControl, pair))).toBe("200");
  // The same two devices cannot be paired a second time.
  expect(await codeOf(post(SCENE_URL.createDoubleControl, pair))).toBe("409");
  const listed = async () => outcome(await post(SCENE_URL.queryDoubleControlList, resident));

  await post(SCENE_URL.controlScene, { ...resident, automaticId: "scene-back" });
  await pass(5000);
  // Asked only to let the simulator go on after the five seconds; the list is not looked at here.
  await listed();
  const curtain = group.devices.find(({ deviceId }) => deviceId === "living-curtain");
  expect(curtain?.state).toMatchObject({ status: true, position: 100 });
  await post(ServiceUrlTable.DEVICE_URL.deviceDelete, { ...resident, deviceId: "living-curtain" });
  // The pair outlives the deleted curtain: it is still listed and on, but with the remaining
  // device alone.
  expect(await listed()).toMatchObject([{ automaticState: 1, devList: [{ deviceName: "卧室顶灯" }] }]);
});

test("a home has a device of every product that automations know", () => {
  const { estate } = simulate({ scenario: "showroom" });
  const products = new Set(estate.home.groups[0].devices.map(({ productKey }) => productKey));
  // Both catalogues are keyed by product, and merging them counts a product that appears in both
  // once.
  const known = Object.keys({ ...SceneTriggerCatalogue, ...SceneActionCatalogue });
  // An exact list, so that a product added to a catalogue without a device in the showroom home
  // makes the test fail.
  expect(known.filter(key => !products.has(key))).toEqual([SECURITY_KEY]);
});

test("what sensors report sets off automations once all conditions hold, and an alarm where they are armed", async () => {
  const { estate } = simulate();
  const [group] = estate.home.groups;
  const hot = {
    conditionType: ConditionType.STATE,
    triggerDevId: "humiture",
    triggerDevAttrs: [
      { statusCode: "temperature", statusValue: 4000, triggerFormulaType: 0, triggerFormulaValue: 1 },
    ],
  };
  // With combType 2 all conditions must hold: heat alone runs nothing, and the door opening later
  // completes the pair because the heat still stands.
  await create("通风", {
    automaticType: 2,
    combType: 2,
    triggerConditions: [hot, whenStatus("door-sensor", "true")],
  });
  const happen = (name: string) => {
    const before = estate.automating.log.length;
    // An unknown title does nothing and yields an empty list, so titles must match to the letter.
    happeningsIn(estate, group)
      .find(({ title }) => title === name)
      ?.happen();
    // The difference in length is the number of new entries: 12 before and 14 after keep the first
    // 2.
    return estate.automating.log
      .slice(0, estate.automating.log.length - before)
      .map(entry => entry.automaticName);
  };
  expect(happen("卧室温湿度：45℃")).toEqual([]);
  expect(happen("大门门磁：打开")).toEqual(["大门门磁开门报警", "通风", "起夜灯"]);
  // Three automations ran, but the list must have exactly one entry: only the armed guard pushes a
  // message.
  expect(estate.automating.pushed).toMatchObject([
    { message: { aiotMT: "MsgAlarm_001", deviceId: "door-sensor" } },
  ]);
  // Switches off the guard and the night automation together, so that the same opening afterwards
  // runs just the one left on.
  const disarm = { automaticIds: ["guard-door-sensor-1", "scene-night"], automaticState: 0 };
  await post(SCENE_URL.setLinkageState, { ...resident, ...disarm });
  expect(happen("大门门磁：打开")).toEqual(["通风"]);
  expect(happen("粤B12345回到停车场")).toEqual(["车回来了"]);
});
