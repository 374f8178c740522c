/*
 * Checks that RoomAlarm ends in the right state however late, mixed up or failed the SDK's answers
 * are. A mock in place of the native module notes each request in `sent` and holds its answer back
 * in `answers`, so that a test lets the answers through one by one and in an order of its choice.
 * Several tests go through all the orders there are. Places in `answers` follow the order of the
 * requests, so another request in RoomAlarm shifts the numbers used here.
 */
import { NativeModules } from "react-native";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { SecurityGateway } from "../../SecurityGateway";
import { RoomAlarm } from "./RoomAlarm";

/** An SDK that does at once what it is asked, or only when it answers; and answers when the test lets it. */
function sdkWith(gateways: Record<string, Partial<SecurityGateway>>, isSlow = false) {
  let user = "";
  const sent: string[] = [];
  const answers: ((error?: object) => Promise<void>)[] = [];
  const sdk = { gateways, sent, answers, status: "OK" };
  const gatewayOf = (sid: string) => Object.values(gateways).find(one => one.sid === sid) ?? {};
  // Reads `user` when the operation is performed, not when it was asked for: a slow list comes
  // from the room that the SDK was told of last.
  const list = () => (gateways[user] ? [gateways[user]] : []);
  const operations: Record<string, (parameters: Record<string, string>) => unknown> = {
    1: ({ uid }) => {
      user = uid;
      return list();
    },
    5: list,
    // "1" arms, and whatever else disarms; RoomAlarm sends "2" for that.
    6: ({ gatewayId, status }) => {
      gatewayOf(gatewayId).alarmStatus = status === "1" ? 1 : 0;
    },
    7: ({ gatewayId, startTime, endTime }) =>
      void Object.assign(gatewayOf(gatewayId), { alarmStartTime: startTime, alarmEndTime: endTime }),
    13: ({ gatewayId }) => gatewayOf(gatewayId).terminal,
  };
  NativeModules.SmartHomeManager = {
    request: (
      { requestId, parameters }: { requestId: string; parameters: Record<string, string> },
      answer: (error: string | null, result?: string) => void,
    ) => {
      sent.push(`${requestId} ${Object.values(parameters)}`.trim());
      const perform = () => JSON.stringify({ status: sdk.status, result: operations[requestId](parameters) });
      // A quick SDK acts now and freezes its reply as text, so later changes to `gateways` don't
      // reach it. As the deed is done already, even a request that is answered with an error has
      // been carried out.
      const done = isSlow ? undefined : perform();
      answers.push(async error => {
        answer(error ? JSON.stringify(error) : null, done ?? perform());
        // Lets the promises that wait for this answer run on, so that a test can look at the alarm
        // right after awaiting it.
        await jest.advanceTimersByTimeAsync(0);
      });
    },
  };
  NativeModules.NetworkManager = { logMsg() {} };
  return sdk;
}

/**
 * With uid "u", rid "a" becomes the SDK's name "u_a", which is the key in `homes`.
 */
const room = (rid: string) => ({ uid: "u", rid }) as HouseRecord;
const door = { sn: "1", code: "001", name: "门磁" };
/**
 * A begins disarmed and B armed, so a mix-up of rooms shows in `switchOn` as well as in the sid.
 */
const homes = (isSlow?: boolean) =>
  sdkWith(
    {
      u_a: { sid: "A", status: 1, alarmStatus: 0, terminal: [door] },
      u_b: { sid: "B", status: 1, alarmStatus: 1, terminal: [door] },
    },
    isSlow,
  );
const threeRooms = () => new RoomAlarm([room("a"), room("b"), room("c")], "u_a");
const shown = ({ gateway, switchOn }: RoomAlarm) => [gateway?.sid, switchOn];

/**
 * Puts each item first in turn, before every order of the rest: three items give 6 orders, four
 * give 24. The single empty order for an empty list ends the recursion; with none at all, every
 * result would be empty.
 */
function orders<T>(all: T[]): T[][] {
  if (all.length === 0) return [[]];
  return all.flatMap((first, place) => orders(all.toSpliced(place, 1)).map(rest => [first, ...rest]));
}

test("a room tells of itself alone, in whatever order the answers arrive", async () => {
  for (const order of orders([0, 1, 2, 3])) {
    const { answers } = homes();
    const alarm = threeRooms();
    const says: unknown[] = [];
    alarm.requestInitSDK();
    // With the request above, the rooms are asked for as a, b, a, b. Their questions count as 1,
    // 3, 5 and 7, and the last move sets `listed` to 6, so only the fourth answer is taken.
    for (const place of [1, 0, 1]) {
      alarm.moveTo(place);
      expect(shown(alarm)).toEqual([undefined, undefined]);
      alarm.requestInitSDK();
    }
    for (const place of order) {
      await answers[place]();
      says.push(alarm.gateway?.sid);
    }
    // The order is compared too, so that a failure names the one that broke.
    expect([order, says.includes("A"), shown(alarm)]).toEqual([order, false, ["B", 1]]);
  }
});

test("a list that the SDK takes from the room it was told of meanwhile isn't shown in another", async () => {
  for (const order of orders([0, 1, 2])) {
    const { answers } = homes(true);
    const alarm = threeRooms();
    const says: unknown[] = [];
    alarm.requestInitSDK();
    // Taken out of the array, so that places 0 to 2 below are the list, room b and room a.
    await answers.shift()?.();
    alarm.loadGatewayList();
    for (const place of [1, 0]) {
      alarm.moveTo(place);
      alarm.requestInitSDK();
    }
    for (const place of order) {
      await answers[place]();
      says.push(alarm.gateway?.sid);
    }
    // Where b was answered after a, the SDK now stands at b while the alarm shows a. The new list
    // must be A's all the same.
    alarm.loadGatewayList();
    await answers.at(-1)?.();
    expect([order, says.includes("B"), shown(alarm)]).toEqual([order, false, ["A", 0]]);
  }
});

test("another screen may have told the SDK of another room meanwhile", async () => {
  const { answers, sent } = homes();
  const [alarm, other] = [threeRooms(), threeRooms()];
  alarm.requestInitSDK();
  await answers[0]();
  other.moveTo(1);
  other.requestInitSDK();
  await answers[1]();
  alarm.loadGatewayList();
  await answers[2]();
  // A plain "5" would have listed room b here, so the room has to be named again.
  expect([sent.at(-1), shown(alarm)]).toEqual(["1 u_a", ["A", 0]]);
});

test("it ends with what the gateway was told last, in whatever order the answers arrive", async () => {
  for (const order of orders([0, 1, 2, 3])) {
    const { answers } = homes();
    const alarm = threeRooms();
    alarm.requestInitSDK();
    await answers.shift()?.();
    alarm.requestInitSDK();
    alarm.switchSafety();
    alarm.loadGatewayList();
    alarm.setHours({ start: 22, end: 6 });
    // The first list was frozen before the gateway was armed and says 0. Arriving after the
    // command's answer, it must not undo the 1; nor may a list without hours undo 22 to 6.
    for (const place of order) await answers[place]();
    expect([order, alarm.switchOn, alarm.hours]).toEqual([order, 1, { start: 22, end: 6 }]);
  }
});

test("of two commands the later one counts, in whatever order the answers arrive", async () => {
  for (const order of orders([0, 1])) {
    const { answers } = homes();
    const alarm = threeRooms();
    alarm.requestInitSDK();
    await answers.shift()?.();
    alarm.switchSafety();
    alarm.loadGatewayList();
    // The list overtakes the command's answer. The gateway is armed already, so the list says 1,
    // and the next switch disarms.
    await answers.pop()?.();
    expect(alarm.switchOn).toBe(1);
    alarm.switchSafety();
    // If the disarming is answered first, the answer to the older arming is dropped, because
    // LatestWords knows of a later question of the same kind.
    for (const place of order) await answers[place]();
    expect([order, alarm.switchOn]).toEqual([order, 0]);
  }
});

test("a command that is agreed to while another room is shown counts on return", async () => {
  const { answers } = homes();
  const alarm = threeRooms();
  alarm.requestInitSDK();
  await answers[0]();
  alarm.switchSafety();
  alarm.moveTo(1);
  alarm.moveTo(0);
  alarm.requestInitSDK();
  await answers[1]();
  // The command is agreed to, but since the move there is no list that it could change.
  expect(shown(alarm)).toEqual([undefined, undefined]);
  await answers[2]();
  expect(shown(alarm)).toEqual(["A", 1]);
});

test("a failed room is asked for by its name again; of one that fails later nobody knows whether it is armed", async () => {
  const { answers, sent } = homes();
  const alarm = threeRooms();
  alarm.requestInitSDK();
  await answers[0]();
  alarm.moveTo(1);
  const loaded = alarm.requestInitSDK();
  await answers[1]({ status: "TIMEOUT" });
  // The list stays undefined; an empty one would say that the room has no gateway.
  expect([await loaded, alarm.hasFailed, alarm.gateways]).toEqual([false, true, undefined]);
  alarm.loadGatewayList();
  await answers[2]();
  alarm.loadGatewayList();
  await answers[3]({ status: "TIMEOUT" });
  // The gateway is still shown, but after a failure `isCurrent` is false, and `switchOn` says
  // nothing.
  expect([shown(alarm), alarm.hasFailed]).toEqual([["B", undefined], true]);
  expect(sent).toEqual(["1 u_a", "1 u_b", "1 u_b", "5"]);
});

test("only the latest list of the gateway that is shown can disarm it", async () => {
  const sdk = homes();
  const { answers, sent, gateways } = sdk;
  const alarm = threeRooms();
  alarm.moveTo(1);
  alarm.requestInitSDK();
  await answers[0]();
  const disarms = () => sent.filter(one => one.startsWith("6"));

  // The first answer is frozen without terminals, the second with the door. The empty one arrives
  // first, but a later question is out, so it doesn't disarm.
  gateways.u_b.terminal = [];
  alarm.loadDevicelist();
  gateways.u_b.terminal = [door];
  alarm.loadDevicelist();
  await answers[1]();
  await answers[2]();
  expect([alarm.terminals, disarms()]).toEqual([[door], []]);

  // Only an array counts as a list. Anything else leaves the terminals as they were.
  for (const odd of [null, undefined, { 0: door }]) {
    gateways.u_b.terminal = odd as null;
    alarm.loadDevicelist();
    await answers.at(-1)?.();
  }
  expect([alarm.terminals, disarms()]).toEqual([[door], []]);

  gateways.u_b.terminal = [];
  sdk.status = "OFFLINE";
  alarm.loadDevicelist();
  await answers.at(-1)?.();
  expect([alarm.terminals, disarms()]).toEqual([[door], []]);

  sdk.status = "OK";
  alarm.loadDevicelist();
  await answers.at(-1)?.();
  // Now the empty list is both valid and the latest, and B is armed, so the command to disarm goes
  // out by itself.
  expect(disarms()).toEqual(["6 B,2"]);
  await answers.at(-1)?.();
  expect([alarm.terminals, alarm.switchOn]).toEqual([[], 0]);
});

test.each([undefined, { status: "TIMEOUT" }])(
  "a command that may have been carried out is asked about; else nothing is claimed (%j)",
  async failure => {
    const { answers, sent } = homes();
    const alarm = threeRooms();
    alarm.requestInitSDK();
    await answers[0]();
    // Looks up the latest request at each call: first the command, then the list that is asked for
    // to check on it. Without a failure to report it stays silent for 30 seconds.
    const fail = () => (failure ? answers.at(-1)?.(failure) : jest.advanceTimersByTimeAsync(30_000));

    const arming = alarm.switchSafety();
    await fail();
    expect(sent.at(-1)).toBe("5");
    await answers.at(-1)?.();
    // The mock had armed in spite of the failure. The list says 1, so the command counts as a
    // success.
    expect([await arming, alarm.switchOn]).toEqual([true, 1]);

    const disarming = alarm.switchSafety();
    await fail();
    await fail();
    expect([await disarming, alarm.switchOn, alarm.hasFailed]).toEqual([false, undefined, true]);
  },
);
