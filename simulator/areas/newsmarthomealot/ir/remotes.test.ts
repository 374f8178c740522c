/*
 * Tests infrared remotes from the app's side: requests go out through its own `get` and `post`,
 * and the simulated estate answers them. The first test follows a remote from its making through
 * trials to the deletion of its blaster. The second moves the clock with `pass` to see when a
 * press of the old remote counts. Each test calls `simulate` first, so neither builds on what the
 * other left.
 */
import { get, post } from "../../../../src/common/Requests";
import { ServiceUrlTable } from "../../../../src/shell/network/ServiceUrlTable";
import { outcome } from "../../../../test/answers";
import { pass, simulate } from "../../../../test/kit";

const { DEVICE_URL } = ServiceUrlTable;

const resident = { userId: "aiot-1001", familyGroup: "group-home" };
/**
 * The same home as in `resident`, under the name that the control requests use for it.
 */
const inGroup = { userId: "aiot-1001", groupId: "group-home" };
const FAN = "e7278228cff34087bd97ea9baf1a27fu";
const LEARNED = "e7278228cff34087bd97ea9baf1a27fz";

const listed = async (url: string, body: object): Promise<Record<string, unknown>[]> =>
  outcome(await post(url, { ...resident, ...body })) as Record<string, unknown>[];

async function create(productKey: string): Promise<string> {
  const devices = [{ uuid: "512.25", productKey, desc: { sn: "IR-9C20E711" } }];
  const body = { productKey, groupId: "room-living", gatewayId: "blaster", devices };
  const [{ deviceId }] = await listed(DEVICE_URL.createVirtualDev, body);
  return String(deviceId);
}

/**
 * Carries no `state`, since a command to learn names no key.
 */
const listenFor = (deviceId: string, productKey: string) =>
  post(DEVICE_URL.virtualDeviceControl, {
    ...inGroup,
    productKey,
    controlParam: { code: "LearnIrCode", deviceId, timestamp: 0 },
  });

test("A remote is made, tried with its brand's code sets and kept by its blaster", async () => {
  const { estate } = simulate();
  const deviceId = await create(FAN);
  const [{ facDeviceType, serialNum }] = await listed(DEVICE_URL.getBrandIndex, {
    type: "F007",
    productKey: FAN,
  });
  const codeSets = outcome(await post(DEVICE_URL.getIrDatas, { type: facDeviceType, typeIndex: serialNum }));
  // One after the other, because the order of the signals is checked below.
  for (const groupIndex of (codeSets as number[]).slice(0, 3))
    await post(DEVICE_URL.manualMatch, {
      ...inGroup,
      virtualDeviceId: deviceId,
      groupIndex,
      serialNumber: 1,
    });
  // The latest comes first, so the true one is the third set tried, the place that `rightSet` has
  // by default. A fan needs no frame to react.
  expect(estate.infrared.signals.map(({ reacts }) => reacts)).toEqual([true, false, false]);

  expect(await listed(DEVICE_URL.getVirtualByDev, { deviceId: "blaster" })).toContainEqual(
    expect.objectContaining({ deviceId, deviceType: "F007", groupName: "客厅" }),
  );
  // Only the detail tells which blaster carries a remote, and only there its panel's state is known.
  const atHome = (await listed(DEVICE_URL.deviceList, {})).find(device => device.deviceId === deviceId);
  // The remote has to be in the list before it means anything that it lacks a property.
  expect(atHome).toBeDefined();
  expect(atHome).not.toHaveProperty("pDeviceId");
  expect(outcome(await post(DEVICE_URL.deviceDetail, { ...resident, deviceId }))).toMatchObject({
    gatewayId: "blaster",
  });
  await post(DEVICE_URL.virtualDeviceReportState, { deviceId, timestamp: 0, list: { status: true } });
  const stateFrom = (gatewayId?: string) =>
    post(DEVICE_URL.acquireDeviceState, { gatewayId, deviceIds: [deviceId] });
  expect(outcome(await stateFrom("blaster"))).toMatchObject({ deviceStates: [{ state: { status: true } }] });
  // Without its blaster's id the question finds no state, though the remote has one.
  expect(outcome(await stateFrom())).toMatchObject({ deviceStates: [] });

  // The remote goes with the blaster that carries it.
  await post(DEVICE_URL.deviceDelete, { ...resident, deviceId: "blaster" });
  expect(await listed(DEVICE_URL.deviceList, {})).not.toContainEqual(expect.objectContaining({ deviceId }));
});

test("A blaster learns a key, or finds a code set, once the old remote is pressed", async () => {
  const { estate } = simulate();
  const deviceId = await create(LEARNED);
  const keys = () => listed(DEVICE_URL.getButtonsByDev, { deviceId });
  const matched = async () => outcome(await get(DEVICE_URL.confirmMatch, { virtualDeviceId: "fan" }));

  await listenFor(deviceId, LEARNED);
  await pass(2000);
  // 2 s have passed and the press comes after 4 s, so there is no key yet.
  expect(await keys()).toEqual([]);
  await pass(3000);
  // By now 5 s have passed. "learned" and nine digits make the 16 characters, and the name counts
  // the keys of this remote alone, hence 1.
  expect(await keys()).toEqual([{ virId: expect.stringMatching(/^\w{16}$/), buttonName: "按键1" }]);

  await listenFor("fan", FAN);
  await pass(30_000);
  // A fan's remote learns no keys, so the listening stays and can still be asked about after 30 s.
  expect(await matched()).toBe(true);
  // Has to come before the next listening, which fixes the time of the press as it begins.
  estate.infrared.ownRemotePressed = false;
  await listenFor("fan", FAN);
  await pass(30_000);
  expect(await matched()).toBe(false);
});
