/*
 * Plays the learning of keys and the use of a learned remote against a simulated phone and cloud.
 * `openLearning` walks from the home to the learning screen, where a new remote is created; the
 * tests then let time pass, press keys and compare toasts, requests and the remotes that remain.
 * The waits are chosen around the 25 seconds of a study and the second before each of its
 * questions.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import {
  open,
  openOn,
  pass,
  placeViews,
  pressBackKey,
  simulate,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../test/kit";
import { openPanel } from "../../../../test/panels";

/**
 * Tests look for this text to tell whether the learning screen is still open.
 */
const HINT = "点击下方 [+] 按钮，开始学习新按键";
const NOTICE = "万能遥控器现在已进入学习状态。";

const remotesOf = ({ estate }: Simulator): string[] =>
  estate.home.groups[0].devices.filter(one => one.pDeviceId === "blaster").map(one => one.deviceName);

/** What has been sent to a service since last asked. */
const countOf = ({ requests }: Simulator, path: string): number =>
  requests.splice(0).filter(({ url }) => url.endsWith(path)).length;

/** All the way from the home to the learning screen. */
async function openLearning(prepare: (phone: Simulator) => void = () => {}) {
  // `prepare` runs just before the tap that opens the learning screen, so that the answers it sets
  // meet the requests of that screen and not those of the home.
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("万能遥控器", "添加遥控器");
  prepare(phone);
  await tap("手动学习");
  await pass(1000);
  return phone;
}

test("keys are learned one by one and named; the finished remote stays, under the name that was proposed", async () => {
  const phone = await openLearning();
  // The new remote is already among them, so an equal number at the end means that it was kept and
  // no second one was added.
  const before = remotesOf(phone).length;
  await tap("学习新按键");
  await pass(200);
  expect(screen.getByText(NOTICE)).toBeTruthy();
  // The back key must not take the notice away while the study runs.
  await pressBackKey();
  expect(screen.getByText(NOTICE)).toBeTruthy();
  await pass(6000);
  expect(screen.queryByText(NOTICE)).toBeNull();
  expect(toasts(phone)).toEqual(["已学习到按键1"]);

  await tap("按键1");
  // Blanks alone are no name: the dialog answers with its placeholder as a toast and stays open
  // for the next try.
  await type("输入按钮名称", "   ");
  await tap("确 定");
  expect(toasts(phone)).toContain("输入按钮名称");
  await type("输入按钮名称", " 开关 ");
  await tap("确 定");
  await pass(1000);
  expect(screen.getByText("开关")).toBeTruthy();

  await tap("学习新按键");
  await pass(7000);
  expect(toasts(phone)).toContain("已学习到按键2");
  await tap("完成");
  await pass(1000);
  expect(screen.getByDisplayValue("自定义遥控器")).toBeTruthy();
  await tap("完成");
  await pass(1000);
  expect(remotesOf(phone)).toHaveLength(before);
  expect(remotesOf(phone)).toContain("自定义遥控器");
  expect(screen.getByText("自定义遥控器")).toBeTruthy();
});

// The two checks stand at 24.5 and 26 seconds, on either side of the study's window.
test("without a new key the study ends after 25 seconds, and its questions with it", async () => {
  const phone = await openLearning(({ estate }) => {
    estate.infrared.ownRemotePressed = false;
  });
  await tap("学习新按键");
  await pass(24_500);
  expect(screen.getByText(NOTICE)).toBeTruthy();
  await pass(1500);
  expect(screen.queryByText(NOTICE)).toBeNull();
  // The number is ignored. The call empties the recorded requests, so that the next count covers
  // only the 5 seconds that follow.
  countOf(phone, "");
  await pass(5000);
  expect(countOf(phone, "/getButtonsByDev")).toBe(0);
  expect(toasts(phone)).toEqual([]);
});

// The second study begins with one known key. The empty answer counts 0 and the next list may
// still count 1, neither of which is more than 1, so it goes on asking until there are 2.
test("a list without keys is no new key, and neither are the known ones after it", async () => {
  const phone = await openLearning();
  await tap("学习新按键");
  await pass(7000);
  await tap("学习新按键");
  await pass(200);
  phone.answer("getButtonsByDev", { data: null });
  await pass(10_000);
  expect(toasts(phone)).toEqual(["已学习到按键1", "已学习到按键2"]);
});

test.each([
  ["refused", { code: "500", msg: "服务繁忙" }],
  ["lost", { lost: true }],
])("a key whose arrival went unseen, its question %s, isn't taken for the next one", async (_, answer) => {
  const phone = await openLearning();
  await tap("学习新按键");
  await pass(200);
  phone.answer("getButtonsByDev", answer);
  // A failed question is the last one of its study. The wait outlasts the 25 seconds, after which
  // a new study can begin.
  await pass(26_000);
  phone.calls.length = 0;
  await tap("学习新按键");
  await pass(200);
  // It is there before the new study's first question at 1000 ms, so the keys were fetched anew
  // and the unseen one counts as known.
  expect(screen.getByText("按键1")).toBeTruthy();
  await pass(10_000);
  expect(toasts(phone)).toEqual(["已学习到按键2"]);
});

// The delay of 3000 outlasts the second that `openLearning` waits, so the back key comes before
// the remote exists. It must be deleted once its creation is answered.
test.each([
  ["once it is there", 0],
  ["while it is still being created", 3000],
])("going back gives the new remote up: %s", async (_, delay) => {
  const phone = await openLearning(simulator => simulator.answer("createVirtualDev", { delay }));
  await pressBackKey();
  await pass(5000);
  expect(screen.queryByText(HINT)).toBeNull();
  expect(countOf(phone, "/delDevById")).toBe(1);
  expect(remotesOf(phone)).toHaveLength(6);
});

// Six remotes are there from the start. The new one is the seventh, and stays only if it has
// learned a key.
test.each([
  ["without keys", 6, () => pass(1000)],
  ["with a key", 7, () => tapSlowly("学习新按键").then(() => pass(7000))],
])("a new remote %s that an alarm of another home closes: %i remain", async (_, remaining, learn) => {
  const phone = await openLearning();
  await learn();
  phone.push("alarmElsewhere", true);
  await pass(2000);
  expect(screen.queryByText(HINT)).toBeNull();
  expect(remotesOf(phone)).toHaveLength(remaining);
});

test("learned keys are only given up when the resident says so", async () => {
  const phone = await openLearning();
  await tap("学习新按键");
  await pass(7000);
  await tap("返回");
  expect(screen.getByText("放弃已学习的按键？")).toBeTruthy();
  await tap("取消");
  await pass(1000);
  expect(screen.getByText(HINT)).toBeTruthy();
  // Counting also empties the requests, so the 1 below stands for the confirmed exit alone.
  expect(countOf(phone, "/delDevById")).toBe(0);
  await pressBackKey();
  await tap("确定");
  await pass(1000);
  expect(screen.queryByText(HINT)).toBeNull();
  expect(countOf(phone, "/delDevById")).toBe(1);
});

test("a remote that can't be created says so and can be asked for again", async () => {
  const phone = await openLearning(simulator =>
    simulator.answer("createVirtualDev", { code: "500", msg: "网关离线" }),
  );
  expect(toasts(phone)).toEqual(["网关离线"]);
  // Without a remote this leads nowhere: the line for another try must still be there for the next
  // tap.
  await tap("完成");
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByText(HINT)).toBeTruthy();
});

test("the panel sends its keys at once, and renames one that is held", async () => {
  placeViews(15, 300, 105, 50);
  const { phone } = await openPanel("projector");
  // Both answers take 3 seconds, so the second tap falls while the first is unanswered and must
  // still be sent.
  phone.answer("virtualDeviceControl", { delay: 3000, times: 2 });
  await tap("菜单");
  await tap("菜单");
  expect(countOf(phone, "/virtualDeviceControl")).toBe(2);
  await pass(4000);
  expect(toasts(phone)).toEqual(["已发射控制指令", "已发射控制指令"]);
  expect(phone.estate.infrared.signals.map(({ what }) => what)).toEqual(["菜单", "菜单"]);

  fireEvent(screen.getByText("菜单"), "longPress");
  // The layer over the held key ignores the back key, or the tap on its bubble would find nothing.
  await pressBackKey();
  await tap("编辑");
  await type("输入按钮名称", "主菜单");
  await tap("确 定");
  await pass(1000);
  expect(screen.getByText("主菜单")).toBeTruthy();
});

test("keys that don't arrive can be asked for again", async () => {
  const phone = simulate();
  phone.answer("getButtonsByDev", { code: "500" });
  openOn(phone, { route: "DiyControllerPage", device: "projector" });
  await pass(1000);
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  expect(screen.getByText("菜单")).toBeTruthy();
});
