/*
 * Checks where a press on a device leads, and how a lock's state follows the gateway's answers.
 * `pressed` sets a simulated phone and a small home around one press and gathers the effects in
 * one list, those of the home first and the host's calls after them. The last test switches the
 * same lock three times, as each command depends on the state that the one before has left.
 */
import { askedSdk, pass, simulate } from "../../../../../test/kit";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice } from "../../../base/records";
import type { GatewayHome } from "../stores/GatewayHome";
import { DeviceOperation } from "./DeviceOperation";
import { RoomDeviceVm } from "./RoomDeviceVm";

const OWNER = 2;
const FAMILY = 3;

/** What a press leads to: a screen with what it is told, a toast, a refusal, or a page of the host. */
function pressed(device: FeebiDevice, { type = OWNER, joinHouseState = 2 } = {}): unknown[] {
  // On Android a door bell leads to one call of the host, while a camera leads to two.
  const { calls } = simulate({ phone: { os: "android" } });
  const seen: unknown[] = [];
  // The bean's own `isAddMaster` is true throughout. The `false` expected for a family member thus
  // shows that the right comes from the house's `type`.
  const home = {
    houseVm: { houseBean: { house: { type }, joinHouseState, isAddMaster: true } },
    // The device is left out of what is recorded, being the input itself; what was added to it is
    // compared.
    openScreen: (page: string, { device: _, ...added }: { device?: FeebiDevice }) => seen.push(page, added),
    showToast: (text: string) => seen.push(text),
    refuse: (_: string, title: string) => seen.push(title),
  } as unknown as GatewayHome;
  new DeviceOperation(home, new RoomDeviceVm(1, { devices: [], state: "loaded", loads: 1 })).press(device);
  // Log entries are dropped, as they don't tell where a press leads.
  const pages = calls.map(({ operation }) => operation).filter(operation => operation !== "logMsg");
  return [...seen, ...pages];
}

const television = { deviceType: DeviceType.IR_TV, deviceNo: "1,2", nNetState: 1 };
const camera = { deviceType: "6", deviceNo: "c1", nNetState: "1" };
const sensor = { deviceId: DeviceType.ID_SENSOR_ZLL, zoneType: DeviceType.SENSOR_DOOR };
/**
 * A partial match, because the screen is also given the device and two callbacks. The 3 is what
 * `IrOpener.home` has to be.
 */
const remoteFor = (mode: number, isAddMaster: boolean) =>
  expect.objectContaining({ mode, type: 3, isAddMaster });

// Each row has a name, a device and the whole list of effects, so an extra toast or call fails the
// test too. An empty list means that the press does nothing. Net states appear as numbers and as
// text, and both have to work.
test.each<[string, FeebiDevice, unknown[]]>([
  ["a curtain", { deviceId: "514" }, ["FeebiCurtains", { pageType: 0, pageTitle: "窗帘" }]],
  ["a lock", { deviceId: DeviceType.ID_DOOR_LOCK }, ["FeebiLockMainPage", {}]],
  ["a sensor that is away", { ...sensor, deviceStatus: 0 }, ["FeebiDefenseManagePage", {}]],
  ["a switch that is away", { deviceId: 2, deviceStatus: 0 }, ["设备已离线"]],
  ["a camera", camera, ["jumpToCameraNative", "hideTabbar"]],
  ["a camera that is away", { ...camera, nNetState: "-1" }, ["设备已离线"]],
  ["a door bell", { deviceType: 999, deviceNo: "b1", srcType: "3" }, ["jumpToDoorBellNative"]],
  ["a remote", television, ["TvPage", remoteFor(3, true)]],
  ["a remote that learns", { ...television, learnType: 1 }, ["TvPage", remoteFor(1, true)]],
  ["a remote whose repeater is away", { ...television, nNetState: -1 }, ["设备已离线"]],
  ["a remote without a screen", { ...television, deviceType: DeviceType.IR_DVD }, []],
])("a press on %s leads where it is used", (_, device, expected) => {
  expect(pressed(device)).toEqual(expected);
});

test("members use remotes as members, and others are told how to become one", () => {
  // The same family member gets in with a join state of 2, though without a manager's rights, and
  // is refused with 1. An owner gets in even with 0.
  expect(pressed(television, { type: FAMILY })).toEqual(["TvPage", remoteFor(3, false)]);
  expect(pressed(television, { type: FAMILY, joinHouseState: 1 })).toEqual(["温馨提示"]);
  expect(pressed(television, { type: OWNER, joinHouseState: 0 })).toEqual(["TvPage", remoteFor(3, true)]);
});

test("a lock has the state that the gateway has confirmed", async () => {
  const phone = simulate();
  const told: string[] = [];
  const home = {
    deviceVm: { followCommand() {} },
    waitFor: (request: Promise<unknown>) => request,
    showToast: (text: string) => told.push(text),
  } as unknown as GatewayHome;
  const operation = new DeviceOperation(
    home,
    new RoomDeviceVm(1, { devices: [], state: "loaded", loads: 1 }),
  );
  const lock: FeebiDevice = { uId: 7, deviceState: 0 };
  const states: unknown[] = [];
  // The first command fails and leaves 0, the second opens the lock, and the third fails to close
  // it, which leaves 1.
  for (const code of ["500", "200", "500"]) {
    phone.answer("DevovuVazaroz.request 425", { code, msg: "", times: 1 });
    operation.switchDoorLock(lock, "135790");
    // The switch isn't awaited above, so it needs this time to finish before the state is read.
    await pass(500);
    states.push(lock.deviceState);
  }
  expect([states, told]).toEqual([
    [0, 1, 1],
    ["开门失败", "操作成功", "关闭失败"],
  ]);
  // The command has the device as it was before the switch, with the wanted state beside it.
  const asked = (deviceState: number, newState: number) => ({
    device: { uId: 7, deviceState },
    newState,
    pwd: "135790",
  });
  // The second command asks for 1 again, because the failed first one hasn't changed the lock.
  expect(askedSdk(phone, "DevovuVazaroz", "425")).toEqual([asked(0, 1), asked(0, 1), asked(1, 0)]);
});
