/*
 * Tests arming, alarm records and alarm counts by sending requests to a simulated estate. Each
 * test starts its own simulation, then compares the answers or looks into the estate directly. A
 * refusal comes out of dataOf as its code, so it is compared like any other answer.
 */
import { post } from "../../../../src/common/Requests";
import { ServiceUrlTable } from "../../../../src/shell/network/ServiceUrlTable";
import { outcome } from "../../../../test/answers";
import { simulate } from "../../../../test/kit";
import { sense } from "../scenes/running/happenings";

const { DEVICE_URL, SCENE_URL } = ServiceUrlTable;

const resident = { userId: "aiot-1001", familyGroup: "group-home" };
/**
 * The same group as above, under the field name that the alarm services read.
 */
const asked = { userId: "aiot-1001", familyGroupId: "group-home" };
const parents = { ...asked, familyGroupId: "group-parents" };

/**
 * The cast to never lets each caller give the answer the type it expects.
 */
const dataOf = async (url: string, body: object) => outcome(await post(url, body)) as never;

test("sensors are armed one by one and all together, and only armed ones give an alarm", async () => {
  const { estate } = simulate();
  const state = () => dataOf(SCENE_URL.getSecurityAutoState, { ...resident, automaticType: 3 });
  const armAll = (automaticState: number, user = resident) =>
    dataOf(SCENE_URL.updateSecurityAutoState, { ...user, automaticType: 3, automaticState });
  const [water]: { automaticIds: string[]; automaticState: number }[] = await dataOf(SCENE_URL.securityList, {
    ...resident,
    deviceIds: ["water"],
  });
  // Each call sets the sensor off once more and returns the total so far, so calling it is part of
  // the test.
  const waterAlarms = () => {
    sense(estate, "water", "alarm", true);
    return estate.home.alarms.filter(({ deviceId }) => deviceId === "water").length;
  };
  // The 2 means that some sensors are armed and others aren't; water isn't, so it gives no alarm.
  expect([water.automaticState, await state(), waterAlarms()]).toEqual([0, 2, 0]);
  await armAll(1);
  expect([await state(), waterAlarms()]).toEqual([1, 1]);
  await dataOf(SCENE_URL.setLinkageState, { ...resident, ...water, automaticState: 0 });
  // With water alone disarmed the group is back at 2, and the new signal adds nothing to the one
  // alarm.
  expect([await state(), waterAlarms()]).toEqual([2, 1]);
  // What is withheld from a member is passed over when they disarm everything, so smoke stays
  // armed.
  estate.home.groups[0].members[1].withheld = ["smoke"];
  await armAll(0, { ...resident, userId: "aiot-1002" });
  const armed = estate.home.groups[0].devices.filter(({ deployStatus }) => deployStatus === 1);
  expect(armed).toMatchObject([{ deviceId: "smoke" }]);
});

test("alarms come in pages, are cleared for one sensor, and are kept from members without the right", async () => {
  const { estate } = simulate();
  const page = (pageNumber: number | string, user = asked) =>
    dataOf(DEVICE_URL.getAlarmRecord, { ...user, deviceId: "door-sensor", pageNumber });
  // Pages count from 0 and hold 15: the last of three has 7, which makes 15 + 15 + 7 = 37 alarms.
  const { content, totalPages }: { content: { timestamp: number }[]; totalPages: number } = await page("2");
  expect([content.length, totalPages]).toEqual([7, 3]);
  expect(await dataOf(DEVICE_URL.getAlarmRecords, { ...parents, deviceIds: ["parents-gas"] })).toBe("502");
  await dataOf(DEVICE_URL.removeAlarmRecord, { ...asked, deviceId: "door-sensor" });
  expect(await page(0)).toEqual({ content: [], totalPages: 0 });
  const left = estate.home.alarms.map(({ deviceId }) => deviceId);
  expect([left.includes("smoke"), left.includes("door-sensor")]).toEqual([true, false]);
});

test("alarms are counted by the hours of today and the days of this week and month", async () => {
  // A Sunday in March, which ends its week.
  jest.setSystemTime(new Date(2025, 2, 30, 12, 30));
  simulate();
  const counts = async (statType: number) => {
    const points: { timeUnit: number; alarmCount: number }[] = await dataOf(
      SCENE_URL.getDeviceAlarmStatData,
      {
        statType,
        familyGroupId: "group-home",
      },
    );
    return Object.fromEntries(points.map(({ timeUnit, alarmCount }) => [timeUnit, alarmCount]));
  };
  const day = await counts(1);
  expect(Object.values(day).reduce((sum, count) => sum + count)).toBe(24);
  // Sunday is 7 and holds today's 24 alarms; Saturday is 6.
  expect(await counts(2)).toMatchObject({ 1: 2, 6: 3, 7: 24 });
  const month = await counts(3);
  // All 31 days of March are listed, even the one still to come. Days 30 and 29 match Sunday and
  // Saturday above.
  expect([Object.keys(month).length, month[30], month[29]]).toEqual([31, 24, 3]);
});
