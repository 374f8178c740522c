/*
 * Plays visits to the smart home page against a simulated phone, server and gateways, and checks
 * the screen, the toasts and the gateways whose alarms the phone hears. Many tests start with
 * openHome, which opens the page on a chosen house and lets it settle; those that need a lost
 * connection or special answers before the first request build the phone with simulate and hand it
 * to openOn. Alarms enter as host events through emitAlarm. A prepared answer has to be in place
 * before the tap or event whose request it is meant for.
 */
import { act, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import type { GatewayHomes } from "../../../../simulator/areas/gateway/home/GatewayHomes";
import { alarmOf, answerApplication } from "../../../../simulator/areas/gateway/home/happenings";
import { gatewayHouses, housings } from "../../../../simulator/host/houses";
import type { PhoneChoice } from "../../../../simulator/phone/devices";
import {
  callsOf,
  open,
  openOn,
  pass,
  pressBackKey,
  pull,
  simulate,
  tap,
  tapSlowly,
  toasts,
} from "../../../../test/kit";
import type { HouseRecord } from "../../../host/HouseRecord";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";

const [own] = housings.owner;
/**
 * The tests rely on how these differ: the resident belongs to the parents' house and can quit it,
 * has to apply at the sister's, finds no gateway in the second one at first, and has a camera in
 * the garage.
 */
const { parents, sister, garage, second } = gatewayHouses;

const nameOf = ({ building_name, room_name }: HouseRecord) => building_name + room_name;

async function openHome(
  house: HouseRecord,
  homes: Partial<GatewayHomes> = {},
  os: PhoneChoice["os"] = "android",
) {
  const phone = open({
    keyPage: "feebismartHome",
    phone: { os },
    // lastHouse decides which house the page opens with. The given homes are spread after it and
    // can override it or add to it, as offered: false does further down.
    prepare: ({ estate }) => Object.assign(estate.gatewayHomes, { lastHouse: house.rid, ...homes }),
  });
  await pass(3000);
  return phone;
}

type Phone = ReturnType<typeof simulate>;

/**
 * Throws instead of returning undefined, so that a test set up with a house without a gateway
 * fails here and not at a later, misleading expectation.
 */
const gatewayOf = ({ estate }: Phone, { rid }: HouseRecord) => {
  const gateway = estate.gatewayHomes.gatewayIn(rid);
  if (!gateway) throw new Error("The house has no gateway");
  return gateway;
};

/** An alarm of a device, as the host tells of it. */
async function ring(phone: Phone, event: string, house: HouseRecord, name: string) {
  emitAlarm(phone, event, house, name);
  await pass(3000);
}

/**
 * Sends the event without waiting, for tests in which something else has to happen before the page
 * has dealt with the alarm. The device is found by its shown name, and the message travels as a
 * JSON string, which the page has to parse.
 */
function emitAlarm(phone: Phone, event: string, house: HouseRecord, name: string) {
  const gateway = gatewayOf(phone, house);
  const device = gateway.devices.find(({ deviceName }) => deviceName === name);
  if (!device) throw new Error(`There is no ${name}`);
  phone.emit(event, { message: JSON.stringify(alarmOf(gateway, device)) });
}

/**
 * The switch carries the name of the house on screen in its label, so from has to be the current
 * house, or the tap finds nothing.
 */
const choose = async (from: HouseRecord, to: HouseRecord) => {
  await tap(`${nameOf(from)}，切换房屋`);
  await tap(nameOf(to));
};

it("lets a resident join a house and leave it again", async () => {
  const phone = await openHome(sister);
  await tap("申请加入");
  await pass(500);
  screen.getByText("已申请加入该智能家庭，待管理员同意后使用");
  await tap("知道了");
  screen.getByText("申请中");
  answerApplication(phone, sister.rid, true);
  await pass(100);

  // The answer comes when another house is on screen, and concerns that one in nothing.
  phone.answer("user/quit", { delay: 3000 });
  // The answer to this takes 3 s, and the switch to the parents' house comes before it. isGranted
  // then finds another house on screen and drops the result, while the alarms of the sister's
  // gateway still have to be switched off.
  await tap("退出");
  await tap("确定");
  await choose(sister, parents);
  await pass(6000);
  screen.getByText("退出");
  const { alarms } = phone.estate.gatewayHomes;
  expect([sister, parents].map(house => alarms[gatewayOf(phone, house).account])).toEqual([false, true]);
  await choose(parents, sister);
  await pass(3000);
  screen.getByText("申请加入");

  // Nobody hears that the application has arrived.
  phone.answer("user/apply", { lost: "answer" });
  await tap("申请加入");
  // Long enough for the request to count as unanswered. isGranted then reloads the house, because
  // only the server knows whether the application got through, and the reload brings the waiting
  // state.
  await pass(40_000);
  screen.getByText("申请中");
});

it("hears nothing more of a house that was left, though older answers still name it", async () => {
  const phone = await openHome(parents);
  const { account } = gatewayOf(phone, parents);
  const { gateway: feibitGateway } = phone.estate.gatewayHomes.register(parents.rid);
  await pass(8000);
  // This answer and the next are held back for 5 s, so they arrive after the resident has quit but
  // still describe the time before. Neither may bring back the membership or the alarms.
  phone.answer("feibit/checkgateway", { data: { feibitGateway, currentUserStatus: 2 }, delay: 5000 });
  phone.answer("feibit/gateways", { data: [{ account, roomCode: parents.rid }], delay: 5000 });
  await pull();
  await tap("退出");
  await tap("确定");
  await pass(10_000);
  screen.getByText("申请加入");
  expect(phone.estate.gatewayHomes.alarms[account]).toBe(false);
});

// Each row holds the name for the title, the path of the request whose answer gets lost, the house
// to leave, the taps that do it, and the house and device whose alarm then takes the resident
// elsewhere.
it.each([
  ["the own home", "gateway/del", own, ["设置", "主机管理", "删除", "确认"], parents, "燃气探测器"],
  ["the parents' home", "user/quit", parents, ["退出", "确定"], own, "厨房燃气"],
])(
  "hears nothing more of %s when nobody hears that %s was done, and another house is on screen",
  async (_, path, house, taps, next, device) => {
    const phone = await openHome(house);
    const { account } = gatewayOf(phone, house);
    phone.answer(path, { lost: "answer" });
    await tapSlowly(...taps);
    // The tapped alarm moves the page while the request is still open. When that is given up, a
    // different house is on screen, and the alarms of the old gateway have to be off all the same.
    await ring(phone, "pushAlarmMessage", next, device);
    await pass(40_000);
    screen.getByText(nameOf(next));
    expect(phone.estate.gatewayHomes.alarms[account]).toBe(false);
  },
);

it("hears all houses that are the resident's, though newer lists of them get lost", async () => {
  const phone = simulate();
  const { gatewayHomes } = phone.estate;
  Object.assign(gatewayHomes, { lastHouse: sister.rid, alarms: {} });
  const accounts = [own, parents, sister].map(house => gatewayOf(phone, house).account);
  // An outdated list: it names the first two of the three accounts. It arrives after 15 s, the
  // later ones not at all, and the sister's house is granted in between. Her gateway can thus be
  // learnt only from the event, and the late list mustn't remove it again.
  const list = accounts.slice(0, 2).map(account => ({ account }));
  phone.answer("feibit/gateways", { data: list, delay: 15_000 });
  phone.answer("feibit/gateways", { lost: true, times: 9 });
  openOn(phone, { keyPage: "feebismartHome" });
  await pass(10_000);
  await pull();
  phone.partner("lets the resident into a gateway's home", sister.rid);
  await pass(40_000);
  expect(accounts.map(account => gatewayHomes.alarms[account])).toEqual([true, true, true]);
});

it("takes the word of a house's manager for that house alone", async () => {
  const phone = await openHome(sister);
  // The news concerns a house that isn't on screen, so the sister's still has to offer the
  // application.
  phone.partner("lets the resident into a gateway's home", housings.tenant[0].rid);
  await pass(1000);
  screen.getByText("申请加入");
  await choose(sister, parents);
  await pass(3000);
  // The other way round: the sister's manager refuses while the parents' house is on screen, where
  // the resident stays a member.
  answerApplication(phone, sister.rid, false);
  await pass(1000);
  screen.getByText("退出");
});

it.each<[string, (phone: Phone) => void]>([
  ["hears of it", phone => phone.partner("takes the resident out of a gateway's home", parents.rid)],
  [
    "comes back to the app",
    phone => {
      // Changes the register without any event, so only the reload on coming back to the app can
      // find out.
      phone.estate.gatewayHomes.register(parents.rid).dismiss(String(phone.host.account.params.userId));
      phone.away(60);
    },
  ],
])("closes the lock of a house that the resident was taken out of, once the phone %s", async (_, take) => {
  const phone = await openHome(own);
  gatewayOf(phone, parents).join("lock");
  await choose(own, parents);
  await pass(3000);
  await tap("打开智能门锁");
  await pass(1000);
  // This text belongs to the screen of the lock and tells below whether that is still open.
  screen.getByText("未激活");
  take(phone);
  await pass(1000);
  expect(screen.queryByText("未激活")).toBeNull();
  await tap("打开智能门锁");
  screen.getByText(/无权限操作/);
  expect(phone.estate.gatewayHomes.alarms[gatewayOf(phone, parents).account]).toBe(false);
});

it.each<[string, (phone: Phone) => void]>([
  ["wakes", phone => phone.away(60)],
  [
    "hears of another house's decision",
    phone => phone.partner("lets the resident into a gateway's home", sister.rid),
  ],
])("keeps a lock open, and its gateway, when the phone %s without a connection", async (_, happen) => {
  const phone = await openHome(own);
  const [gateway] = phone.estate.gatewayHomes.gateways;
  await tap("打开入户门锁");
  await pass(1000);
  phone.host.handset.setReachable(false);
  happen(phone);
  await pass(1000);
  screen.getByText("未激活");
  // A reload that fails for want of a connection says nothing about the rights of the resident, so
  // the gateway has to stay the same connected object.
  expect(phone.estate.gatewayHomes.connected).toBe(gateway);
  act(() => phone.host.handset.setReachable(true));
  await pressBackKey();
  await pass(3000);
  expect(screen.queryByText(/加载失败/)).toBeNull();
});

it("reaches a gateway that comes back, also while its lock is open, and says no word of it", async () => {
  const phone = simulate();
  const { gatewayHomes } = phone.estate;
  const gateway = gatewayOf(phone, own);
  const turn = (online: boolean) => runInAction(() => Object.assign(gateway, { online }));
  turn(false);
  openOn(phone, { keyPage: "feebismartHome" });
  await pass(10_000);
  turn(true);
  // stayFresh runs once a minute and starts a reload while the devices count as failed, so 60 s
  // are enough for one new attempt.
  await pass(60_000);
  await tapSlowly("打开入户门锁");

  // The gateway goes away a second time, now with the lock open. stayFresh looks at the failed
  // state before it asks whether the home has the focus, so it tries again under other screens
  // too. The one toast expected at the end is that of the first failure.
  turn(false);
  gatewayHomes.connect(undefined);
  phone.away(1);
  await pass(10_000);
  turn(true);
  await pass(60_000);
  expect([gatewayHomes.connected, toasts(phone)]).toEqual([gateway, ["加载失败，请重试"]]);
});

it("keeps alarms and their records from those who only look at a house", async () => {
  const phone = await openHome(sister);
  expect(phone.estate.gatewayHomes.alarms[gatewayOf(phone, sister).account]).toBe(false);
  // Both ways in which the host tells of an alarm are tried, the plain one and the tapped one;
  // neither may show anything to somebody who hasn't been let in.
  await ring(phone, "notifyJS", sister, "燃气探测器");
  await ring(phone, "pushAlarmMessage", sister, "燃气探测器");
  expect(screen.queryByText(/报警，请及时处理/)).toBeNull();
  await tap("报警消息");
  screen.getByText(/无权限操作/);
});

it("listens to a gateway for as long as its house is the resident's", async () => {
  const phone = await openHome(parents);
  await choose(parents, own);
  await pass(3000);
  // Reads the state anew at each call, for the parents' house first and the own one second.
  const heard = () =>
    [parents, own].map(house => phone.estate.gatewayHomes.alarms[gatewayOf(phone, house).account]);
  // A house without a gateway, and the alarm of a strange one.
  await choose(own, second);
  await pass(3000);
  await choose(second, own);
  await pass(3000);
  await ring(phone, "pushAlarmMessage", housings.tenant[0], "燃气探测器");
  screen.getByText(nameOf(own));
  expect([screen.queryByText(/报警，请及时处理/), phone.estate.gatewayHomes.lastHouse]).toEqual([
    null,
    own.rid,
  ]);
  expect(heard()).toEqual([true, true]);
});

it("says why an application came to nothing", async () => {
  const phone = await openHome(sister);
  // The refusal takes 3 s and the house reloads meanwhile. It is still the same house, so the
  // words of the server have to reach the resident.
  phone.answer("user/apply", { code: "500", msg: "您已被移出该家庭", delay: 3000 });
  await tap("申请加入");
  // The house loads anew meanwhile.
  answerApplication(phone, sister.rid, false);
  await pass(5000);
  expect(toasts(phone)).toEqual(["您已被移出该家庭"]);
  await tap("申请加入");
  await pass(500);
  screen.getByText("申请中");
});

it("goes to the house of an alarm, once the resident is back on the home", async () => {
  const phone = await openHome(own);
  // A message that names no device has to pass without effect and mustn't keep the next alarm from
  // showing.
  phone.emit("notifyJS", { message: "{}" });
  await ring(phone, "notifyJS", own, "厨房烟感");
  screen.getByText("厨房烟感报警，请及时处理");

  await tap("设置");
  await pass(1000);
  // With the settings on top, an alarm of another house is kept and not followed: lastHouse stays
  // the own one until the back key gives the home its focus, and followReturn takes up what was
  // kept.
  await ring(phone, "notifyJS", parents, "燃气探测器");
  expect(phone.estate.gatewayHomes.lastHouse).toBe(own.rid);
  await pressBackKey();
  await pass(4000);
  screen.getByText(nameOf(parents));
  screen.getByText("燃气探测器报警，请及时处理");

  // A tapped one doesn't wait.
  await tap("报警消息，有新报警");
  await pass(1000);
  await ring(phone, "pushAlarmMessage", own, "厨房燃气");
  screen.getByText("厨房燃气报警，请及时处理");
  await tap("厨房燃气报警，请及时处理");
  expect(callsOf(phone, "DevovuVazaroz.stopPlayAlarm")).toHaveLength(2);
  expect(screen.queryByText("厨房燃气报警，请及时处理")).toBeNull();
});

it("opens with the house of the tapped alarm, though one of a house that was left follows", async () => {
  const phone = simulate();
  const gateway = gatewayOf(phone, parents);
  // The phone also asks which gateways to hear.
  phone.answer("feibit/gateways", { delay: 1000, times: 2 });
  const pushLaunch = JSON.stringify(alarmOf(gateway, gateway.devices[0]));
  openOn(phone, { keyPage: "feebismartHome", params: { pushLaunch } });
  // After 500 ms the question for the gateways, which takes 1000 ms, is still open. The strange
  // alarm thus arrives while the house of the tapped one is being looked for, and mustn't take its
  // place.
  await pass(500);
  emitAlarm(phone, "notifyJS", housings.tenant[0], "燃气探测器");
  await pass(5000);
  screen.getByText(nameOf(parents));
  screen.getByText(/报警，请及时处理/);
});

it("opens with it as soon as a woken phone has a network", async () => {
  const phone = simulate();
  phone.host.handset.setReachable(false);
  const gateway = gatewayOf(phone, parents);
  const pushLaunch = JSON.stringify(alarmOf(gateway, gateway.devices[0]));
  openOn(phone, { keyPage: "feebismartHome", params: { pushLaunch } });
  // The tapped alarm has to outlast an hour's jump of the clock and more than two minutes without
  // a network, with a single toast for all the failed attempts.
  phone.skipTime(60 * 60_000);
  await pass(130_000);
  act(() => phone.host.handset.setReachable(true));
  await pass(5000);
  screen.getByText(/报警，请及时处理/);
  expect(toasts(phone)).toEqual(["加载失败，请重试"]);
});

// The list holds the taps that put screens over the home; the empty one leaves the home itself on
// top.
it.each([[[]], [["设置"]]])("goes there also from a home that was open, with %j over it", async above => {
  const phone = await openHome(own);
  await tapSlowly(...above);
  phone.host.handset.setReachable(false);
  phone.away(60);
  emitAlarm(phone, "pushAlarmMessage", parents, "燃气探测器");
  await pass(130_000);
  act(() => phone.host.handset.setReachable(true));
  await pass(5000);
  // With nothing above, the page has moved to the parents' house by now. With the settings open it
  // still waits at the own one, and the back key below sets it off.
  expect(phone.estate.gatewayHomes.lastHouse).toBe((above.length > 0 ? own : parents).rid);
  await pressBackKey();
  await pass(5000);
  screen.getByText("燃气探测器报警，请及时处理");
  expect(toasts(phone)).toEqual(["加载失败，请重试"]);
});

it("goes there within a minute when only the question for its house is refused", async () => {
  const phone = await openHome(own);
  phone.answer("feibit/gateways", { code: "500" });
  emitAlarm(phone, "pushAlarmMessage", parents, "燃气探测器");
  // The 70 s cover one round of stayFresh, which comes every minute and follows kept alarms again.
  await pass(70_000);
  screen.getByText("燃气探测器报警，请及时处理");
  expect(toasts(phone)).toEqual(["加载失败，请重试"]);
});

it("opens the history of an alarm whose tap brings the resident back to the app", async () => {
  const phone = await openHome(own);
  await pass(60_000);
  emitAlarm(phone, "pushAlarmMessage", own, "厨房烟感");
  // The alarm is told before the return to the app, which makes the page reload. That reload
  // mustn't lose the history that the tap has asked for.
  phone.away(0);
  await pass(3000);
  screen.getByText("最近一个月");
});

it.each(["android", "ios"] as const)("keeps a tapped alarm while another history is open on %s", async os => {
  const phone = await openHome(own, {}, os);
  await ring(phone, "pushAlarmMessage", own, "厨房烟感");
  screen.getByText("最近一个月");
  // The history of the first alarm is open, so this one has to wait and show as a notice after the
  // way back.
  await ring(phone, "pushAlarmMessage", own, "厨房燃气");
  await tap("返回");
  await pass(1000);
  await tap("厨房燃气报警，请及时处理");
  await pass(1000);
  // The same device rings while its own history is open. Nothing of it may be left as a notice
  // afterwards.
  await ring(phone, "pushAlarmMessage", own, "厨房燃气");
  await tap("返回");
  await pass(1000);
  expect(screen.queryAllByText(/报警，请及时处理/)).toHaveLength(0);
});

it("loads all that other screens have changed", async () => {
  const phone = await openHome(own);
  await tap("设置");
  await pass(1000);
  // Changes the simulated data directly, as if another screen had saved it; the page learns of it
  // only through the marks that follow.
  runInAction(() => {
    gatewayOf(phone, own).devices[0].deviceName = "吊灯";
    phone.estate.gatewayHomes.register(own.rid).rooms.push({ id: 99, name: "阁楼" });
  });
  // The home lacks the focus at this moment, so its listener for changes passes the marks by, and
  // followReturn collects them when the settings close.
  markChanged(GatewayChange.rooms);
  markChanged(GatewayChange.devices);
  await pressBackKey();
  await pass(3000);
  screen.getByText("阁楼");
  expect(screen.getAllByText("吊灯").length).toBeGreaterThan(0);
  expect(screen.queryByText("客厅主灯")).toBeNull();
});

it("drops what is deleted when the resident is back already", async () => {
  const phone = await openHome(own);
  await tap("设置");
  await pass(1000);
  await tap("场景管理");
  await pass(1000);
  await tap("编辑");
  // The deletion is answered after 3 s, when two back keys have long led home. The mark then comes
  // while the home has the focus, and its own listener has to reload the scenes, as no further
  // return will.
  phone.answer("DevovuVazaroz.request 305", { delay: 3000 });
  await tap("删除看电影");
  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  screen.getByText("看电影");
  await pass(4000);
  expect(screen.queryByText("看电影")).toBeNull();
  screen.getByText("回家");
});

it("reaches a gateway again that was out of reach, whatever is tried first", async () => {
  const phone = await openHome(parents);
  const gateway = gatewayOf(phone, own);
  runInAction(() => Object.assign(gateway, { online: false }));
  await choose(parents, own);
  await pass(3000);
  runInAction(() => Object.assign(gateway, { online: true }));
  // Only the scenes are tapped, but askGateway sees that the devices have failed and reloads the
  // whole house. That is why the devices are there afterwards as well.
  await tap("场景加载失败，点击重试");
  await pass(3000);
  screen.getByText("看电影");
  expect(screen.getAllByText("客厅主灯").length).toBeGreaterThan(0);
});

it("takes no house for one without a gateway before the server has told", async () => {
  const phone = await openHome(parents);
  // A refused check leaves open whether there is a gateway, so the screen for it has to offer
  // another try and not claim that there is none.
  phone.answer("feibit/checkgateway", { code: "500", times: 1 });
  await choose(parents, own);
  await pass(3000);
  expect(toasts(phone)).toEqual(["加载失败，请重试"]);
  await tap("设置");
  await pass(1000);
  await tap("主机管理");
  await pass(1000);
  expect(screen.queryAllByText(/暂无主机/)).toHaveLength(0);
  screen.getByText(/重试/);
});

it("leaves no question and no menu of a house open over another", async () => {
  const phone = await openHome(own);
  await tap("添加设备或房间");
  screen.getByText("添加房间");
  await ring(phone, "notifyJS", parents, "燃气探测器");
  expect(screen.queryAllByText("添加房间")).toHaveLength(0);

  await tap("退出");
  screen.getByText("是否退出该智慧家庭");
  // The open question would quit whichever house is current when it is confirmed, so it has to
  // close before the next one appears.
  await ring(phone, "notifyJS", own, "厨房烟感");
  expect(screen.queryAllByText("是否退出该智慧家庭")).toHaveLength(0);
});

it("offers no cameras of the last house to delete while the camera cloud refuses", async () => {
  const phone = await openHome(garage);
  const refusal = { error: { desc: "系统繁忙" } };
  phone.answer("CameraXMManager.request 0", refusal);
  phone.answer("CameraXMManager.requestCameraList", { ...refusal, times: 1 });
  await choose(garage, own);
  await pass(3000);
  await tapSlowly("设置", "设备管理");
  screen.getByText("客厅主灯");
  // The garage was loaded before, so its camera would still be listed here if a refused answer
  // left the old cameras standing.
  expect(screen.queryByText("车位摄像机")).toBeNull();
  await tap(/部分设备信息加载失败/);
  await pass(1000);
  screen.getByText("客厅摄像机");
  expect(screen.queryByText(/部分设备信息加载失败/)).toBeNull();
});

it.each([
  ["here", 0],
  ["at another house", 3000],
])("wants no alarms of a gateway that was deleted, with the resident %s by then", async (_, delay) => {
  const phone = await openHome(own);
  const { account } = gatewayOf(phone, own);
  await tapSlowly("设置", "主机管理");
  phone.answer("gateway/del", { delay });
  await tap("删除");
  await tap("确认");
  // With a delay of 0 the deletion is over and the resident stays; with 3000 the alarm takes them
  // to the parents' house before the answer comes.
  if (delay) await ring(phone, "pushAlarmMessage", parents, "燃气探测器");
  await pass(6000);
  const { alarms, connected } = phone.estate.gatewayHomes;
  // Spreading 0 adds nothing, so the first row asks only for the deleted account to be off. The
  // second also wants the parents' gateway to be heard.
  expect(alarms).toMatchObject({
    [account]: false,
    ...(delay && { [gatewayOf(phone, parents).account]: true }),
  });
  expect(connected).toBe(delay ? gatewayOf(phone, parents) : undefined);
});

it("shows nothing of a deleted gateway while the house loads anew", async () => {
  const phone = await openHome(own);
  await tapSlowly("设置", "主机管理");
  // The reload takes 9 s. After 2 s the devices must be gone already, which refresh sees to by
  // leaving the gateway before it reloads. The camera in the last step doesn't depend on the
  // gateway and comes back with the house.
  phone.answer("feibit/checkgateway", { delay: 9000 });
  await tap("删除");
  await tap("确认");
  await pass(2000);
  expect(screen.queryByText("客厅主灯")).toBeNull();
  await pass(9000);
  expect(screen.getByText("客厅摄像机")).toBeTruthy();
});

it("adds devices through a new gateway while the house still loads with it", async () => {
  const phone = await openHome(second);
  await tapSlowly("更多设备，请添加+", "扫描二维码添加设备");
  // The check of the house is still open during all the steps below, so adding a device has to
  // work with what the binding itself has told.
  phone.answer("feibit/checkgateway", { delay: 9000, times: 1 });
  act(() => phone.scan(phone.estate.gatewayHomes.gateway("rz200709")?.label ?? ""));
  await pass(500);
  await tapSlowly("完成", "智能插座");
  await tap("开始添加");
  await pass(500);
  expect(screen.queryByText(/您还没有添加主机/)).toBeNull();
  screen.getByText("取消");
});

it("hears a new gateway, though another house is on screen by the time that it is bound", async () => {
  const phone = await openHome(second);
  await tapSlowly("更多设备，请添加+", "扫描二维码添加设备");
  // The binding takes 5 s, and the alarm leads to the parents' house after the first of them. The
  // new gateway has to be heard although its house is no longer on screen.
  phone.answer("bindgateway", { delay: 5000 });
  const { account, label } = phone.estate.gatewayHomes.gateway("rz200709") ?? {};
  act(() => phone.scan(label ?? ""));
  await pass(1000);
  await ring(phone, "pushAlarmMessage", parents, "燃气探测器");
  await pass(5000);
  expect(phone.estate.gatewayHomes.alarms[account ?? ""]).toBe(true);
});

it("closes what is open when the resident has lost their last house", async () => {
  const phone = await openHome(own);
  await tapSlowly("打开客厅窗帘");
  screen.getByLabelText("打开");
  // An empty list means that no house is left: the open device has to close, the welcome view
  // takes the place of the home, and the gateway is let go.
  phone.emit("refreshHouse", "[]");
  await pass(1000);
  expect(screen.queryByLabelText("打开")).toBeNull();
  screen.getByText("开启");
  expect(phone.estate.gatewayHomes.connected).toBeUndefined();
});

it("shows the remembered house once the community offers the smart home", async () => {
  const phone = await openHome(parents, { offered: false });
  screen.getByText("开启");
  // The page turns the value into a number and takes 1 alone as an offer. It then opens the
  // remembered house without a tap, and the 0 further down leads back to the welcome view.
  phone.emit("onRefreshPermission", 1);
  await pass(3000);
  expect(screen.getAllByText("爸妈家客厅灯").length).toBeGreaterThan(0);
  phone.emit("onRefreshPermission", 0);
  await pass(100);
  screen.getByText("开启");
});
