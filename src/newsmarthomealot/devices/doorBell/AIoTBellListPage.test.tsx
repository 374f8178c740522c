/*
 * Runs the search for door bells and the adding of one against a simulated phone, SDK and server.
 * Adding takes two steps that can fail apart: the bell is given a password through the SDK, then
 * it is registered in the home with that password. Much of what is tested keeps the two in
 * agreement, through lost answers, repeated taps and a screen that closes early. Most tests draw
 * the screen alone through `enter`; the last one walks through the whole app.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { askedSdk, callsOf, open, pass, shows, simulate, tap, tapSlowly, type } from "../../../../test/kit";
import { soleScreen } from "../../../../test/soleScreen";
import { FB } from "../../../smartHome/FB";
import { AIoTBellListPage } from "./AIoTBellListPage";

type Phone = ReturnType<typeof simulate>;
/**
 * The settings of the simulated bells: what a search finds, how the SDK answers, and the passwords
 * given so far.
 */
type Bells = Partial<Phone["host"]["doorBells"]>;

/** Opens the screen alone; `opened` are the screens that it opens. */
function enter({ os = "android", ...bells }: Bells & { os?: "android" | "ios" } = {}) {
  const phone = simulate({ phone: { os } });
  const set = (change: Bells) => runInAction(() => Object.assign(phone.host.doorBells, change));
  // Set before `draw`, because the screen's first search already depends on it.
  set(bells);
  const { opened, left, draw } = soleScreen(AIoTBellListPage, { isOwner: true });
  FB().locationInfo = { longitude: "113.94", latitude: "22.5", altitude: "12" };
  const { unmount } = draw();
  // Request "104" is the one that gives a bell its password; the tests count these to see whether
  // a bell was touched.
  const asked = (requestId: string) =>
    askedSdk(phone, "DoorBellManager", requestId) as { password: string }[];
  const registered = () => phone.requests.filter(({ url }) => url.includes("createVirtualDev"));
  return { phone, set, opened, left, unmount, asked, registered };
}

/**
 * Presses without waiting, so that a test can act while the adding is still under way. `place`
 * picks the bell from the top of the list.
 */
const add = (place = 0) => fireEvent.press(screen.getAllByText("添加")[place]);

/** When the first search has shown its result. */
const LISTED = 5500;

// The password's form differs by system: nine digits on Android, eight digits or capitals and a
// final digit on an iPhone.
test.each([
  ["android", /^\d{9}$/],
  ["ios", /^[0-9A-Z]{8}\d$/],
] as const)("a bell is added on %s with a password that nobody else learns", async (os, password) => {
  const { phone, opened, asked, registered } = enter({ os });
  // The slow registration leaves time for a second tap, and shows that the loading layer stays
  // until the answer: it blocks after 3 seconds and is gone after 6.
  phone.answer("createVirtualDev", { delay: 5000 });
  await pass(LISTED);
  expect(screen.getByText("192.168.1.62    ID: 80012346")).toBeTruthy();
  add(1);
  // A second tap while the first is under way.
  add(1);
  await pass(3000);
  expect(phone.host.loading).toBe("blocking");
  await pass(3000);
  expect(phone.host.loading).toBe("none");

  const [given, ...more] = asked("104");
  // Two taps gave one password. A second one would leave the bell and the home with different
  // passwords.
  expect(more).toEqual([]);
  expect(given).toEqual({
    deviceId: "80012346",
    password: expect.stringMatching(password),
    customId: "custom-80012346",
    macAddr: "5C:CF:7F:00:00:62",
  });
  // The home knows the bell by its device ID with a prefix, here 80012346 as KXT-80012346.
  const sn = "KXT-80012346";
  expect(registered()).toMatchObject([
    {
      body: {
        userId: "aiot-1001",
        familyGroup: "group-home",
        devices: [
          { uuid: sn, desc: { sn, description: given.password, longitude: "113.94", detailedAddr: "" } },
        ],
      },
    },
  ]);
  const bell = phone.estate.home.groups[0].devices.find(device => device.sn === sn);
  const device = { deviceName: "可视门铃", deviceId: bell?.deviceId, deviceType: "C012", sn };
  expect(opened).toEqual([
    [
      "AIoTDevicesDetailPage",
      expect.objectContaining({ isAdd: true, device: expect.objectContaining(device) }),
    ],
  ]);
  // The password goes to the bell and to the server, but must appear neither in the parameters of
  // the next screen nor in the log.
  const logs = JSON.stringify([opened, callsOf(phone, "NetworkManager.logMsg")]);
  expect(logs).not.toContain(given.password);
});

test("bells that are silent are searched for a minute, others until five seconds after their answer", async () => {
  const silent = enter({ answers: "missing" });
  await pass(59_900);
  expect(screen.getByText("1s")).toBeTruthy();
  await pass(200);
  expect(screen.getByText("未找到可添加门铃")).toBeTruthy();
  // Removes the first screen, so that the queries below find the second one alone.
  silent.unmount();

  const { left } = enter({ answers: "late" });
  // The list appears between 12.9 and 13.1 seconds, so the late answer came at about 8 and the
  // search went on for 5 more.
  await pass(12_900);
  expect(screen.queryByText("刷新")).toBeNull();
  await pass(200);
  expect(screen.getAllByText("添加")).toHaveLength(2);

  await tap("刷新");
  await tap("取消");
  expect(left.mock.calls).toEqual([["pop"]]);
});

test("a refresh shows its list after a minute on Android, at once on an iPhone", async () => {
  const android = enter({ found: "none" });
  await pass(LISTED);
  // Two bells are there from now on, yet the list must wait for the minute: nothing at 59.9
  // seconds, both at 60.
  android.set({ found: "two" });
  await tap("刷新");
  await pass(59_900);
  expect(screen.getByText("正在搜索设备")).toBeTruthy();
  await pass(100);
  expect(screen.getAllByText("添加")).toHaveLength(2);
  android.unmount();

  const { phone, set } = enter({ os: "ios" });
  await pass(LISTED);
  // The first of two hasn't found any, and answers last.
  phone.answer("DoorBellManager.request 109", { data: [], delay: 3000 });
  // The first search answers after 3 seconds with an empty list, when the second has already shown
  // two bells. The older answer must not replace the newer one.
  await tap("刷新");
  await tap("刷新");
  await pass(4000);
  expect(screen.getAllByText("添加")).toHaveLength(2);
  set({ answers: "failing" });
  await tap("刷新");
  // A failed search keeps the former list; a search that succeeds and finds nothing, as below,
  // empties it.
  expect(screen.getAllByText("添加")).toHaveLength(2);
  set({ found: "none", answers: "prompt" });
  await tap("刷新");
  expect(phone.host.loading).not.toBe("none");
  await pass(500);
  expect(phone.host.loading).toBe("none");
  expect(screen.getByText("未找到可添加门铃")).toBeTruthy();
});

test("a bell that has a password must be reset first", async () => {
  const { phone, asked } = enter({ found: "initialised" });
  await pass(LISTED);
  add();
  expect(phone.host.toast?.text).toBe("请重置门铃设备");
  // The refusal comes before the SDK is asked for anything, so the bell's present password is
  // untouched.
  expect(asked("104")).toEqual([]);
});

test("whatever fails is told, and the bell can be added again", async () => {
  const { phone, set, opened } = enter();
  await pass(LISTED);
  // Adds the first bell, waits long enough for a lost request to be given up, and closes the
  // message so that the next round can start.
  const expectRefusal = async (title: string, message: RegExp) => {
    add();
    await pass(31_000);
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.getByText(message)).toBeTruthy();
    await tap("知道了");
  };
  // Fails at the first step, the password, which has a title of its own. The later rounds get past
  // it and fail at the registration or at the query for the device.
  set({ answers: "failing" });
  await expectRefusal("添加门铃失败", /重置初始化/);
  set({ answers: "prompt" });
  phone.answer("createVirtualDev", { code: "431" });
  await expectRefusal("添加失败", /门铃已被绑定/);
  phone.answer("createVirtualDev", { code: "500" });
  await expectRefusal("添加失败", /重置初始化/);
  phone.answer("queryDevice", { lost: true });
  await expectRefusal("添加失败", /网络异常/);
  expect(opened).toEqual([]);
  // The prepared failures are used up, so this attempt runs through and opens the bell's page.
  add();
  await pass(1000);
  expect(opened).toHaveLength(1);
});

// With "answer" the server may have registered the bell although the phone heard nothing; with
// `true` the request itself is lost. The phone can't tell them apart, so both must end alike.
test.each([true, "answer"] as const)(
  "a bell keeps its password when its registration is lost: %s",
  async lost => {
    const { phone, opened, registered } = enter({ os: "ios" });
    await pass(LISTED);
    phone.answer("createVirtualDev", { lost });
    add();
    await pass(31_000);
    screen.getByText("门铃可能已添加，无需重置，请稍后再次添加");
    await tap("知道了");
    // The bell took this password in the first attempt. The second attempt must register the same
    // one, or the home would hold a password that the bell doesn't accept.
    const { "80012345": password } = phone.host.doorBells.passwords;
    // The SDK knows by now that the bell has a password.
    await tap("刷新");
    await pass(1000);
    add();
    await pass(1000);
    const bell = phone.estate.home.groups[0].devices.find(({ sn }) => sn === "KXT-80012345");
    expect(opened).toMatchObject([["AIoTDevicesDetailPage", { device: { deviceId: bell?.deviceId } }]]);
    // Compares the whole record, so a changed password and one given to another bell would both
    // show.
    expect(phone.host.doorBells.passwords).toEqual({ "80012345": password });
    for (const { body } of registered())
      expect(body).toMatchObject({ devices: [{ desc: { description: password } }] });
  },
);

test("a bell of the home that is added once more keeps the password that the home knows", async () => {
  const { phone, asked } = enter();
  const bell = phone.estate.home.groups[0].devices.find(({ deviceType }) => deviceType === "C012");
  // Makes the first bell that the search finds one that the home already has.
  Object.assign(bell!, { sn: "KXT-80012345" });
  await pass(LISTED);
  add();
  await pass(1000);
  screen.getByText(/门铃已被绑定/);
  // The check against the home has to come before the password: a new one would make the home's
  // copy useless.
  expect(asked("104")).toEqual([]);
});

test("a bell that is being added when the screen closes gets into the home, and opens nothing", async () => {
  const { phone, opened, unmount, registered } = enter();
  await pass(LISTED);
  add();
  unmount();
  // The loading layer belongs to the phone and not to the screen, so closing the screen must take
  // it away at once.
  expect(phone.host.loading).toBe("none");
  // An alarm may have led to another home meanwhile, which should not learn the bell's password.
  FB().currentHomeGroup = { groupId: "group-parents", groupName: "爸妈家", identity: 1 };
  await pass(1000);
  // The group is the one from the moment of the tap, not the one that is current when the request
  // leaves.
  expect(registered()).toMatchObject([{ body: { familyGroup: "group-home" } }]);
  expect(opened).toEqual([]);
});

test("a bell's page waits until the alarm that came meanwhile has been read", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("添加");
  await tap("搜索电器 品牌");
  await type("搜索电器 品牌", "康鑫泰可视门铃");
  fireEvent(screen.getByPlaceholderText("搜索电器 品牌"), "submitEditing");
  await tapSlowly("康鑫泰可视门铃", "开始添加");
  await pass(LISTED);
  // Holds the registration open for a second, so that the alarm at 100 milliseconds arrives in the
  // middle of it.
  phone.answer("createVirtualDev", { delay: 1000 });
  add();
  await pass(100);
  phone.push("alarm", true);
  await pass(3000);
  // The bell has been added by now, but its page would cover the alarm; it opens after the way
  // back.
  expect([shows("报警记录"), shows("修改设备信息")]).toEqual([true, false]);
  await tapSlowly("返回");
  expect(shows("修改设备信息")).toBe(true);
});
