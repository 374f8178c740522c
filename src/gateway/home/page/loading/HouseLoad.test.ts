/*
 * Checks that nothing of one house reaches the screen of another, whatever order the answers come
 * in. openHome() builds a home over fresh stores, onScreen() takes a snapshot of it, and alone()
 * gives the snapshot of a house that has loaded undisturbed. Tests delay or spoil answers, change
 * the house or what the phone knows, and compare the screen with such a snapshot or with the rows
 * expected. Each home has its own stores, but homes on one phone share its gateway connection.
 */
import { runInAction } from "mobx";
import { gatewayHouses, housings } from "../../../../../simulator/host/houses";
import type { Simulator } from "../../../../../simulator/Simulator";
import { pass, simulate } from "../../../../../test/kit";
import type { HouseRecord } from "../../../../host/HouseRecord";
import { FB } from "../../../../smartHome/FB";
import { FeebiRequestCode as Code } from "../../../base/FeebiRequestCode";
import { HomeStores } from "../stores/HomeStores";
import { HomeStart } from "./HomeStart";
import { HouseLoad } from "./HouseLoad";

const [own] = housings.owner;
const { parents, second } = gatewayHouses;

function openHome(phone: Simulator = simulate()) {
  const stores = new HomeStores();
  const failed = jest.fn();
  const load = new HouseLoad(stores, () => {}, failed);
  return { phone, stores, load, failed, start: new HomeStart(stores, load) };
}

type Home = ReturnType<typeof openHome>;

/** All that a resident could see or press. */
function onScreen({ stores, phone }: Home) {
  const { houseVm, deviceVm, senceVm, groupVm } = stores;
  const { house, username, joinHouseState, isAddMaster, isExitCamera, isShowAlarmMessage } =
    houseVm.houseBean;
  // FB().roomCode and the phone's connected gateway lie outside the stores, so a home that shows
  // the right house but still talks to the old gateway is told apart too.
  return {
    house: house?.rid,
    requests: FB().roomCode,
    gateway: [username, phone.estate.gatewayHomes.connected?.account],
    rights: [joinHouseState, isAddMaster, isExitCamera, FB().isAddMaster, isShowAlarmMessage],
    devices: deviceVm.devices.map(({ deviceName }) => deviceName),
    state: deviceVm.state,
    scenes: senceVm.sceneList.map(({ senceName }) => senceName),
    rooms: groupVm.groupList.map(({ name }) => name),
    isRefresh: houseVm.isRefresh,
  };
}

/** What a house looks like when nothing else has ever been on screen. */
async function alone(house: HouseRecord) {
  const home = openHome();
  home.phone.estate.gatewayHomes.lastHouse = house.rid;
  home.start.getInitInfo();
  await pass(3000);
  return onScreen(home);
}

/**
 * Longer than the 2000 before the house changes: an answer asked for at 0 is due at 5000, after
 * the switch, and one asked for at 2000 is due at 7000, within the 10,000 waited after it.
 */
const LATE = 5000;
const foreign = [{ uId: 1, IEEE: "1", deviceId: 2, deviceName: "别人家的灯", deviceStatus: 1 }];

/** Every answer that the first house's load waits for. */
const answers: [path: string, answer: object][] = [
  ["feibit/checkgateway", {}],
  ["DevovuVazaroz.decryptStr", {}],
  [`DevovuVazaroz.request ${Code.DEVICE_CONNECT_GATEWAY}`, {}],
  [`DevovuVazaroz.request ${Code.GET_GATEWAY_INFO}`, { code: "500" }],
  [`DevovuVazaroz.request ${Code.GET_ADDED_DEVICE_LIST}`, { data: foreign }],
  ["feibit/scenes", {}],
  [`DevovuVazaroz.request ${Code.GET_ALL_SCENE_LIST}`, { data: [{ senceID: 7, senceName: "别人的场景" }] }],
  ["feibit/rooms", {}],
  ["CameraXMManager.request", {}],
  ["CameraXMManager.requestCameraList", {}],
];

describe.each(answers)("the answer of %s comes after the house has changed", (path, answer) => {
  it.each([
    ["to one with a gateway", parents],
    ["to one with nothing", second],
  ])("%s", async (_, next) => {
    // Taken before the home under test opens, because onScreen() also reads FB(), which isn't
    // reached through a home: two homes running at once would mix in the snapshot.
    const expected = await alone(next);
    const home = openHome();
    home.phone.answer(path, { ...answer, delay: LATE });
    home.start.getInitInfo();
    await pass(2000);

    home.start.onSelectResult(next);
    // Checked before any time passes: the rows of the old house must go with the choice itself,
    // not with the first answer for the new one.
    expect(onScreen(home)).toMatchObject({ house: next.rid, devices: [], scenes: [], rooms: [] });
    await pass(2 * LATE);
    expect(onScreen(home)).toEqual(expected);
    // Among the late answers is one with code 500; a failure that belongs to the house before must
    // not be reported for this one.
    expect(home.failed).not.toHaveBeenCalled();
  });
});

it("doesn't wait for the gateway of the house before, whose answer may still come", async () => {
  const expected = await alone(parents);
  const home = openHome();
  const connecting = `DevovuVazaroz.request ${Code.DEVICE_CONNECT_GATEWAY}`;
  home.phone.answer(connecting, { delay: 20_000, times: 1 });
  home.start.getInitInfo();
  await pass(1000);
  home.start.onSelectResult(parents);
  await pass(5000);
  expect(onScreen(home)).toEqual(expected);
  // The new house is complete at 6000, while the old one's connection is answered only after
  // 20,000. This second wait lets that answer arrive, and it must change nothing.
  await pass(20_000);
  expect(onScreen(home)).toEqual(expected);
});

it("lists no devices of the house before when the gateway of this one can't be reached", async () => {
  const home = openHome();
  const { gatewayHomes } = home.phone.estate;
  const gateway = gatewayHomes.gatewayIn(parents.rid);
  home.start.getInitInfo();
  await pass(2000);
  runInAction(() => Object.assign(gateway ?? {}, { online: false }));
  // Holds the load between showing the house and knowing its gateway. The look after 500 falls
  // into that gap, where the old gateway must be disconnected already and username empty.
  home.phone.answer("feibit/checkgateway", { delay: 1000 });
  home.start.filtrateAlarmHouse({ From: gateway?.account ?? "", content: "燃气报警", uuid: 1 });
  await pass(500);
  // Whatever is asked of a gateway by now isn't asked of the last house's.
  expect(onScreen(home)).toMatchObject({ house: parents.rid, gateway: ["", undefined] });
  await pass(3000);
  expect(onScreen(home)).toMatchObject({ house: parents.rid, devices: [], state: "failed" });
  expect(home.failed).toHaveBeenCalled();
});

it.each(["DevovuVazaroz.getInitInfo", `DevovuVazaroz.request ${Code.DEVICE_CONNECT_GATEWAY}`])(
  "isn't disturbed by a home that was closed before its answer to %s",
  async operation => {
    const expected = await alone(parents);
    const closed = openHome();
    const { gatewayHomes } = closed.phone.estate;
    closed.phone.answer(operation, { delay: LATE, times: 1 });
    closed.start.getInitInfo();
    await pass(2000);
    closed.start.end();

    gatewayHomes.lastHouse = parents.rid;
    const home = openHome(closed.phone);
    home.start.getInitInfo();
    await pass(1000);
    // The new home has begun with parents by now. From here the host names own instead, so a
    // closed home that still followed the host would turn the shared connection or FB() to own,
    // and the comparison would fail.
    gatewayHomes.lastHouse = own.rid;
    await pass(2 * LATE);
    expect(onScreen(home)).toEqual(expected);
  },
);

it("keeps the rows of a house while it loads again, and then shows what has changed", async () => {
  const home = openHome();
  const { deviceVm } = home.stores;
  home.start.getInitInfo();
  await pass(3000);
  const before = onScreen(home).devices;
  const [light] = deviceVm.devices;
  const tv = deviceVm.devices.find(({ deviceName }) => deviceName === "客厅电视");
  expect([before.includes("客厅摄像机"), tv?.nNetState]).toEqual([true, 1]);

  const gateway = home.phone.estate.gatewayHomes.gatewayIn(own.rid);
  const named = (name: string) => gateway?.devices.find(({ deviceName }) => deviceName === name);
  // Three changes from two sources: the gateway loses a device and has a forwarder go offline, and
  // the camera SDK, which is asked separately, loses a camera.
  runInAction(() => {
    gateway?.remove(named("书房灯")?.uId);
    Object.assign(named("客厅红外转发器") ?? {}, { deviceStatus: 0 });
    const sdk = home.phone.estate.cameras;
    sdk.cameras = sdk.cameras.filter(({ name }) => name !== "客厅摄像机");
  });
  // The answer of the first of two loads comes last, and knows nothing of the changes.
  const old = { data: foreign, delay: 2000 };
  home.phone.answer(`DevovuVazaroz.request ${Code.GET_ADDED_DEVICE_LIST}`, old);
  home.load.loadDevices();
  home.load.loadDevices();
  expect(onScreen(home).devices).toEqual(before);
  await pass(4000);
  const gone = ["书房灯", "客厅摄像机"];
  expect(onScreen(home).devices).toEqual(before.filter(name => !gone.includes(String(name))));
  // Rows are updated in place: light and tv were picked before the loads, yet light is still the
  // first row and tv shows the new state. With its forwarder offline, nNetState goes from 1 to -1.
  expect([deviceVm.devices[0] === light, tv?.nNetState]).toEqual([true, -1]);
});

it("keeps nothing of a gateway that has gone", async () => {
  const home = openHome();
  home.start.getInitInfo();
  await pass(3000);
  home.phone.estate.gatewayHomes.register(own.rid).unbind();
  // What other screens have changed is asked for meanwhile, and told when the gateway is known to have gone.
  home.phone.answer("feibit/rooms", { delay: 1000 });
  const old = { data: foreign, delay: 1000 };
  home.phone.answer(`DevovuVazaroz.request ${Code.GET_ADDED_DEVICE_LIST}`, old);
  home.start.reload();
  home.stores.groupVm.getGroupList();
  home.load.loadDevices();
  await pass(3000);
  const { devices, scenes, rooms, gateway } = onScreen(home);
  // The cameras stay because the camera SDK lists them, not the gateway. The late row of foreign
  // must not join them.
  expect(devices).toEqual(["客厅摄像机", "门口摄像机", "车库摄像机", "婴儿房摄像机", "单元门铃"]);
  expect([scenes, rooms, gateway]).toEqual([["回家", "离家", "起床", "睡眠"], [], ["", undefined]]);
});

it("says that a house couldn't be loaded, and loads it at the next try", async () => {
  const home = openHome();
  home.phone.answer("feibit/checkgateway", { code: "500", msg: "系统繁忙" });
  home.start.getInitInfo();
  await pass(2000);
  expect(onScreen(home)).toMatchObject({ state: "failed", devices: [], scenes: [], isRefresh: false });
  expect([home.failed.mock.calls.length, home.stores.houseVm.isChecked]).toEqual([1, false]);
  home.start.reload();
  await pass(2000);
  // The home is read before alone() runs, which matters because alone() loads another home and so
  // touches FB().
  expect(onScreen(home)).toEqual(await alone(own));
});
