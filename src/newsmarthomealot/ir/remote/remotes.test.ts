/*
 * Checks the requests for infrared remotes and how a `NewRemote` copes with trouble, on a
 * simulated phone that records requests and can delay, refuse or lose an answer. A case starts a
 * request, lets `pass` move the time on, and then compares the recorded bodies or the devices of
 * the simulated home.
 */
import type { Simulator } from "../../../../simulator/Simulator";
import { pass, simulate } from "../../../../test/kit";
import { FB } from "../../../smartHome/FB";
import { AirKey, AirMode, airData } from "./airData";
import { matchedKind } from "./IrRemoteKind";
import { NewRemote } from "./NewRemote";
import { bindCodeSet, confirmMatch, tryCodeSet } from "./remoteRequests";

/**
 * Requests take the user and the family group from the shared `FB()` store, so both are put there
 * before anything is sent.
 */
function simulateHome(): Simulator {
  const phone = simulate();
  Object.assign(FB(), { aiotUserId: "aiot-1001", currentHomeGroup: { groupId: "group-home" } });
  return phone;
}

const tell = jest.fn();
beforeEach(() => tell.mockClear());
/**
 * It has no `groupId`, which is why the creation below is expected to send `groupId: null`.
 */
const blaster = { deviceId: "blaster", deviceName: "万能遥控器", deviceType: "D001", sn: "IR-9C20E711" };

// The first byte is the temperature in hexadecimal: 25 gives 19, 27 gives 1B, 16 gives 10. The
// second row differs from the first in temperature and key alone, and so in the first and the
// sixth byte.
test.each([
  [true, 25, AirMode.COOL, AirKey.POWER, "19010201010102"],
  [true, 27, AirMode.COOL, AirKey.MODE, "1B010201010202"],
  [false, 16, AirMode.HEAT, AirKey.POWER, "10010201000105"],
])(
  "frame of an air conditioner: on %s, %s degrees, mode %s, key %s",
  (status, temperature, mode, key, frame) => expect(airData({ status, temperature, mode }, key)).toBe(frame),
);

test("a trial names the family group in its own way, and has a frame only where there is one", async () => {
  const phone = simulateHome();
  await Promise.all([
    tryCodeSet("fan", 7, { serialNumber: 0 }),
    bindCodeSet("air-conditioner", 7, { serialNumber: 0, funcode: "1B" }),
  ]);
  const trial = { userId: "aiot-1001", groupId: "group-home", groupIndex: 7, serialNumber: 0 };
  // The fan's key has no `funcode`, so the field is left out, while a `serialNumber` of 0 is still
  // sent.
  expect(phone.requests.map(({ body }) => body)).toEqual([
    { ...trial, virtualDeviceId: "fan" },
    { ...trial, virtualDeviceId: "air-conditioner", funcode: "1B" },
  ]);
});

// Code 200 alone isn't enough: `confirmMatch` also wants truthy `data`, so the second and third
// rows fail.
test.each([
  [{ code: "200", data: true }, true],
  [{ code: "200", data: false }, false],
  [{ code: "200" }, false],
  [{ lost: true }, false],
])("whether a match that is confirmed with %j has found a code set: %p", async (answer, found) => {
  simulate().answer("confirmMatch", answer);
  const confirmed = confirmMatch("fan");
  await pass(60_000);
  expect((await confirmed).ok).toBe(found);
});

test.each([
  ["before it exists", 0],
  ["after that", 2000],
])("a new remote that is given up %s doesn't stay", async (_, wait) => {
  const phone = simulateHome();
  phone.answer("createVirtualDev", { delay: 1000 });
  const { devices } = phone.estate.home.groups[0];
  const before = devices.length;
  const remote = new NewRemote({ tell }, { blaster, productKey: matchedKind(1).productKey });
  remote.create();
  await pass(wait);
  expect(devices.length).toBe(before + (wait ? 1 : 0));
  remote.discard();
  await pass(3000);
  const bodies = phone.requests.map(({ body }) => body);
  // `toMatchObject` also compares the length of an array, so exactly three requests are allowed,
  // the last one being the deletion. It is sent even when the remote was given up before its
  // creation was answered.
  expect(bodies).toMatchObject([
    { deviceId: "blaster" },
    { gatewayId: "blaster", groupId: null },
    { familyGroup: "group-home" },
  ]);
  expect(phone.estate.home.groups[0].devices).toHaveLength(before);
});

test.each(["kept", "given up"])("a new remote whose answer was lost and that is then %s", async end => {
  const phone = simulateHome();
  const { devices } = phone.estate.home.groups[0];
  const before = devices.length;
  // The cloud creates the remote, but the phone never hears of it: hence a failure together with
  // one more device.
  phone.answer("createVirtualDev", { lost: "answer" });
  const remote = new NewRemote({ tell }, { blaster, productKey: matchedKind(1).productKey });
  remote.create();
  await pass(31_000);
  expect([remote.hasFailed, devices.length]).toEqual([true, before + 1]);
  // A second `create` has to take over the remote that already exists. Making another would leave
  // two more devices than before.
  if (end === "kept") remote.create();
  else remote.discard();
  await pass(1000);
  expect(remote.device?.deviceId).toBe(end === "kept" ? devices.at(-1)?.deviceId : undefined);
  expect(phone.estate.home.groups[0].devices).toHaveLength(before + (end === "kept" ? 1 : 0));
});

test("a new remote that is refused can be tried again, and keeps the name that it is given", async () => {
  const phone = simulateHome();
  // Success with an empty list counts as a refusal, since it names no remote.
  phone.answer("createVirtualDev", { code: "200", data: [] });
  const remote = new NewRemote({ tell }, { blaster, productKey: matchedKind(1).productKey });
  remote.create();
  await pass(1000);
  expect(remote.hasFailed).toBe(true);
  expect(tell).toHaveBeenCalledTimes(1);
  remote.create();
  await pass(1000);
  expect(remote).toMatchObject({ hasFailed: false, device: { deviceType: "F007" } });
  remote.keepAs("风扇遥控器");
  await pass(1000);
  expect(phone.estate.home.groups[0].devices.at(-1)).toMatchObject({ deviceName: "风扇遥控器" });
});
