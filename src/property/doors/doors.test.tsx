/*
 * Drives the doors pages as a resident would, by taps, typing, the back key and waiting, against a
 * simulated phone and server. The first four tests open the remote page and check both the screen
 * and the requests sent; the others cover visitor codes, first `currentCodes` by itself, then the
 * password page and its sharing. Answers given to `phone.answer` are for requests still to come,
 * so they have to be set before the tap or wait that sends the request.
 */
import { screen } from "@testing-library/react-native";
import type { Simulator } from "../../../simulator/Simulator";
import { callsOf, open, pass, pressBackKey, pull, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import { currentCodes } from "./codes/DoorCodes";

const remote = { keyPage: "doorVisitorOpenDoorEntry" };
const NO_DOORS = "小区设备暂不支持远程开门";
const RETRY = "网络异常，请点击屏幕重试~";

// The door counts as under way until its outcome has been on screen for a second. So the first
// back press does nothing, and the second, once the tile shows the name again, reaches the host.
// The null `roomCode` has to go out as null.
test("a tap opens a door; the way back stays shut until its outcome has been seen", async () => {
  const prepare = ({ estate }: Simulator) => void Object.assign(estate.doors.all[0], { roomCode: null });
  const phone = open({ ...remote, prepare });
  await pass(200);
  await tap("3栋大堂");
  expect(screen.getByText("正在开门...")).toBeTruthy();
  expect(sentTo(phone, "avalibledoor/open")).toMatchObject([{ roomCode: null }]);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([]);
  await pass(2000);
  expect(screen.getByText("开门成功")).toBeTruthy();
  await pass(1000);
  expect(screen.getByText("3栋大堂")).toBeTruthy();
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["doorVisitorOpenDoorEntry"]]);
});

// The lists asked for add up: the refused one and the retry make 2, and closing and reopening 云溪谷
// adds none, as its doors are there. 湖畔里 has no doors, so both toggles ask, the closing one too,
// which makes 4.
test("another community's doors come when it is first opened, also while a door opens", async () => {
  const phone = open(remote);
  await pass(200);
  phone.answer("avalibledoor/list", { code: "500", msg: "繁忙" });
  await tap("云溪谷");
  await pass(200);
  // Neither "no doors" nor a toast: the community says so itself.
  expect(screen.queryByText(NO_DOORS)).toBeNull();
  expect(toasts(phone)).toEqual([]);
  phone.answer("avalibledoor/list", { data: phone.estate.doors.all.slice(4), delay: 500 });
  await tap(RETRY);
  await tap("会所");
  await pass(1000);
  expect(screen.getByText("2栋大堂")).toBeTruthy();
  expect(screen.getByText("正在开门...")).toBeTruthy();
  await tap("云溪谷");
  await tap("云溪谷");
  expect(sentTo(phone, "avalibledoor/list")).toHaveLength(2);

  await tap("湖畔里");
  await pass(200);
  expect(screen.getByText(NO_DOORS)).toBeTruthy();
  await tap("湖畔里");
  expect(sentTo(phone, "avalibledoor/list")).toHaveLength(4);
});

test("who opens a door sees so, however impatiently they have opened its community", async () => {
  const phone = open(remote);
  await pass(200);
  // Slower answers stand ready for repeated requests. A list that comes while the door opens must
  // not replace the records, or the tile would show a fresh, idle one and the outcome would be
  // lost.
  phone.answer("avalibledoor/list", { delay: 1000 });
  phone.answer("avalibledoor/list", { delay: 2000, times: 2 });
  // An odd number of taps, so that the community ends up expanded.
  for (let taps = 0; taps < 3; taps++) await tap("云溪谷");
  await pass(1000);
  await tap("2栋大堂");
  await pass(2000);
  expect(shows("开门成功")).toBe(true);
});

test("communities that can't be loaded are asked for again", async () => {
  const phone = open(remote);
  phone.answer("unit/list", { text: "<html>" });
  await pass(200);
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
  phone.answer("unit/list", { data: { others: [{ unitId: "unit-12", unitName: "湖畔里" }] } });
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText("湖畔里")).toBeTruthy();
  // Without `first` in the answer no community starts expanded, so nothing is said about doors
  // yet.
  expect(screen.queryByText(NO_DOORS)).toBeNull();
});

const pwdList = ["1111", null, "3333", "4444"];
// Slots of `activeTime` hours count from midnight, and the slot's index picks from `pwdList`. At
// 14:20 with 6 hours that is index 2: 3333, from 12:00 to 18:00. At 08:00 index 1 holds null, and
// at 23:30 with 4 hours index 5 lies past the end; both give no code.
test.each([
  { at: "08:00", activeTime: 6, code: "", until: "" },
  { at: "14:20", activeTime: 6, code: "3333", until: "有效时间：2026-3-5 12:00-18:00" },
  { at: "23:30", activeTime: 6, code: "4444", until: "有效时间：2026-3-5 18:00-24:00" },
  { at: "23:30", activeTime: 24, code: "1111", until: "有效时间：2026-3-5 0:00-24:00" },
  { at: "23:30", activeTime: 4, code: "", until: "" },
  { at: "00:10", activeTime: 0, code: "", until: "" },
  { at: "14:20", activeTime: undefined, code: "", until: "" },
])("the visitor code at $at, with a new one every $activeTime hours", ({ at, activeTime, code, until }) => {
  const groups = [{ unitDoors: [{ activeTime, pwdList }] }];
  const now = new Date(`2026-03-05T${at}:00`);
  // Going through JSON drops an undefined `activeTime`, so the last row stands for a field that is
  // absent.
  const [{ unitDoors }] = currentCodes(JSON.stringify(groups), now, now);
  expect(unitDoors[0]).toMatchObject({ currentPwd: code, memoNew: until });
});

const group = (unitId: string, unitName: string | null, code: string) => ({
  unitId,
  unitName,
  unitDoors: [{ unitId, address: "东门", activeTime: 24, pwdList: [code] }],
});
const codes = [group("1", "锦绣花园", "1111"), group("2", "云溪谷", "2222"), group("3", null, "3333")];

test.each(["ios", "android"] as const)("a visitor hears of the right community, on %s", async os => {
  const android = os === "android";
  // The codes come as JSON text on Android and as an array on iOS, and must lead to the same
  // messages.
  const passwordGroupArray = android ? JSON.stringify(codes) : codes;
  const phone = open({ keyPage: "DoorPasswordView", params: { passwordGroupArray }, phone: { os } });
  await pass(50);
  await tap("1111");
  await type("搜索", "东");
  await tap("2222");
  await tap("3333");
  await type("搜索", "");
  expect(screen.queryByText("2222")).toBeNull();
  const share = android ? "showPasswordOpenDoorShareView" : "showShareView";
  expect(callsOf(phone, `RTModule.${share}`)).toEqual([
    [{ content: expect.stringMatching(/^1111访客码可在“锦绣花园-东门”使用，有效时间：\S+ 0:00-24:00$/) }],
    [{ content: expect.stringMatching(/^2222访客码可在“云溪谷-东门”使用，/) }],
    [{ content: expect.stringMatching(/^3333访客码可在“东门”使用，/) }],
  ]);
});

test("after midnight the codes of the day before are neither shown nor shared", async () => {
  // Months count from 0, so this is 5 March, half an hour before a 24-hour code runs out.
  jest.setSystemTime(new Date(2026, 2, 5, 23, 30));
  const phone = open({
    keyPage: "DoorPasswordView",
    params: { passwordGroupArray: codes },
    phone: { os: "ios" },
  });
  await pass(50);
  expect(shows("1111")).toBe(true);
  const isOver = () => [shows("1111"), shows(/已过期/)];
  phone.away(60);
  await pass(100);
  expect(isOver()).toEqual([false, true]);
  // Neither a pull nor a tap on the door may bring the old code back or share it.
  await pull();
  await pass(3000);
  await tap("东门");
  expect(isOver()).toEqual([false, true]);
  expect(callsOf(phone, "RTModule.showShareView")).toEqual([]);
});
