/*
 * Plays through the double control screen against a simulated home whose stored pairs can be read
 * and changed behind the screen's back. The helpers put pairs in before opening and fill slots by
 * their visible text; the tests then script refusals, delays and lost answers, and compare what
 * the screen shows with what the server holds. The passes of time matter: they decide which
 * answers have come when a check runs.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { StoredPair } from "../../../../simulator/areas/newsmarthomealot/scenes/running/Automating";
import { open, pass, pressBackKey, tap, tapSlowly, toasts } from "../../../../test/kit";
import { getTriggerDevAttrs } from "./DoubleControlPair";

/**
 * A pair as the server stores it, in state 1, which the screen shows as 开启中.
 */
const pair = (automaticId: string, ...deviceIds: string[]): StoredPair => ({
  automaticId,
  automaticState: 1,
  groupId: "group-home",
  deviceIds,
  triggerDevAttrs: [],
});

async function openPairs(...pairs: StoredPair[]) {
  const refreshServiceStatus = jest.fn();
  const phone = open({
    route: "AIoTDoubleControlPage",
    params: { refreshServiceStatus },
    prepare: ({ estate }) => estate.automating.pairs.push(...pairs),
  });
  await pass(1000);
  // Reads the stored pairs at each call, so it can be used before and after a deletion.
  const idsOf = () => phone.estate.automating.pairs.map(({ automaticId }) => automaticId);
  return { phone, idsOf, refreshServiceStatus };
}

async function choose(slot: string, device: string): Promise<void> {
  // Takes the first slot with this text. Once the first slot of the new pair is filled, the same
  // text finds its second one.
  fireEvent.press(screen.getAllByText(slot)[0]);
  await pass(1000);
  await tap(device);
  await pass(1000);
}

test("two devices are paired, one is exchanged, and the pair rests and goes", async () => {
  const { phone } = await openPairs();
  const { automating } = phone.estate;
  await choose("点击添加开关", "客厅窗帘");
  // One device is no pair yet: the row waits, and nothing has been sent.
  expect(screen.getByText("未添加")).toBeTruthy();
  expect(automating.pairs).toEqual([]);

  // The server refuses: the device that was chosen last goes, the other one stays.
  phone.answer("createBilateralAuto", { code: "500", msg: "服务繁忙" });
  await choose("点击添加开关", "卧室顶灯");
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  // 客厅窗帘 still fills the other slot, so the device screen leaves it out, while the refused device
  // can be chosen again.
  fireEvent.press(screen.getByText("点击添加开关"));
  await pass(1000);
  expect(screen.queryAllByText("客厅窗帘")).toHaveLength(0);
  await tap("卧室顶灯");
  await pass(1000);
  expect(automating.pairs).toMatchObject([{ deviceIds: ["living-curtain", "bedroom-switch"] }]);
  expect(automating.pairs[0].triggerDevAttrs[0].outputOrder).toBe("OnOffStop");
  expect(screen.getByText("开启中")).toBeTruthy();

  // A filled slot of an existing pair leads to an exchange and not to a new pair.
  fireEvent.press(screen.getByText("卧室顶灯"));
  await pass(1000);
  // What somebody else chooses for the other slot meanwhile stays.
  automating.pairs[0].deviceIds[0] = "study-lamp";
  await tap("客厅吊灯");
  await pass(1000);
  expect(automating.pairs[0].deviceIds).toEqual(["study-lamp", "living-lamp"]);
  await tap("更多");
  await tap("停用");
  await pass(1000);
  expect(screen.getByText("停用中")).toBeTruthy();
  await tap("更多");
  await tap("删除");
  await pass(1000);
  expect(automating.pairs).toEqual([]);
  expect(screen.queryByText("停用中")).toBeNull();
});

test("a pair whose answer was lost shows, and its devices aren't offered for a second one", async () => {
  const { phone } = await openPairs();
  await choose("点击添加开关", "客厅窗帘");
  phone.answer("createBilateralAuto", { lost: "answer" });
  await choose("点击添加开关", "卧室顶灯");
  // The simulated server has made the pair, but its answer never comes. This is long enough for
  // the request to end as a network failure and for the list to be asked again.
  await pass(31_000);
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
  expect(screen.getByText("开启中")).toBeTruthy();
  // It stands in the pair that was found, and not a second time in the row for a new one.
  expect(screen.getAllByText("客厅窗帘")).toHaveLength(1);
});

test("where nothing comes through the pairs stay, and nobody is kept waiting for newer ones", async () => {
  const { phone } = await openPairs(pair("pair-1", "living-lamp", "bedroom-switch"));
  phone.answer("updateBilateralAutoState", { lost: true });
  phone.answer("queryBilateralAutoList", { lost: true });
  await tap("更多");
  await tap("停用");
  await pass(31_000);
  // The change has failed by now and the list is being asked for again, this time without blocking
  // the screen. After the second wait that has failed too, and the old state is still shown.
  expect(phone.host.loading).toBe("open");
  await pass(31_000);
  expect(screen.getByText("开启中")).toBeTruthy();
});

test("a pair that has lost a device can only be deleted, and its other device is free", async () => {
  const { idsOf } = await openPairs(pair("pair-1", "living-lamp", "gone"));
  expect(screen.getByText("请手动删除此双控，重新添加")).toBeTruthy();
  // Tapping the slot of the lost device opens no choice of another.
  await tap("设备已被删除");
  await pass(1000);
  expect(screen.queryByText("选择设备")).toBeNull();
  fireEvent.press(screen.getAllByText("点击添加开关")[0]);
  await pass(1000);
  // The pair's row on the screen beneath names this device as well, so hidden elements are left
  // out to find it among those offered.
  expect(screen.getByText("客厅吊灯", { includeHiddenElements: false })).toBeTruthy();
  await tap("返回");
  await pass(1000);
  await tap("更多");
  await tap("删除");
  await pass(1000);
  expect(idsOf()).toEqual([]);
});

test("giving up double control deletes all pairs; what can't be deleted stays, and shows", async () => {
  const pairs = [
    pair("pair-1", "living-lamp", "bedroom-switch"),
    pair("pair-2", "living-curtain", "study-lamp"),
    pair("pair-3", "living-lamp", "study-lamp"),
  ];
  const { phone, idsOf, refreshServiceStatus } = await openPairs(...pairs);
  const stop = async () => {
    fireEvent.press(screen.getAllByText("停用")[0]);
    await pass(100);
    await tap("停止运行");
  };
  // Three deletions set out together: two are refused, and the last is accepted after 3 seconds.
  // The refusal may be told only when all three have answered.
  phone.answer("delBilateralAuto", { code: "500", msg: "服务繁忙", times: 2 });
  phone.answer("delBilateralAuto", { code: "200", delay: 3000 });
  await stop();
  await pass(1000);
  // The last answer is still to come.
  expect(phone.host.loading).toBe("blocking");
  expect(toasts(phone)).toEqual([]);
  await pass(3000);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.queryByText("已取消")).toBeNull();
  expect(screen.getAllByText("开启中")).toHaveLength(3);

  // A partner makes another one.
  phone.estate.automating.pairs.push(pair("pair-4", "living-curtain", "bedroom-switch"));
  // The screen hasn't seen pair-4 yet. It goes with the others because giving up loads the list
  // again before deleting.
  await stop();
  await pass(1000);
  expect(idsOf()).toEqual([]);
  // The screen before is told when this one closes, which happens after the notice is confirmed.
  expect(refreshServiceStatus).not.toHaveBeenCalled();
  await tap("已取消");
  await pass(1000);
  expect(refreshServiceStatus).toHaveBeenCalledTimes(1);
});

test("a refusal to give up double control is told also to whoever has gone back", async () => {
  const { phone } = await openPairs(pair("pair-1", "living-lamp", "bedroom-switch"));
  phone.answer("delBilateralAuto", { code: "500", msg: "服务繁忙", delay: 2000 });
  fireEvent.press(screen.getAllByText("停用")[0]);
  await pass(100);
  await tap("停止运行");
  // The screen is left while the deletion is still under way, and its refusal arrives after that.
  await pressBackKey();
  await pass(3000);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
});

test("pairs that didn't arrive don't read as none", async () => {
  const phone = open({ route: "AIoTDoubleControlPage", params: {} });
  // One failure meets the loading on opening, the other the loading before the deletion. So the
  // giving up ends early, and no notice claims success.
  phone.answer("queryBilateralAutoList", { code: "500", msg: "服务繁忙", times: 2 });
  await pass(1000);
  await tap("停用");
  await tap("停止运行");
  await pass(1000);
  expect(screen.queryByText("已取消")).toBeNull();
  await tap("网络异常，请点击屏幕重试~");
  await pass(1000);
  // The third request comes through with no pairs, which leaves the two empty slots of the new
  // one.
  expect(screen.getAllByText("点击添加开关")).toHaveLength(2);
});

test("the first device whose kind is known decides the orders of a pair", () => {
  const ordersFor = (...kinds: (string | undefined)[]) =>
    getTriggerDevAttrs({ devList: kinds.map(deviceType => ({ deviceType })) }).map(
      ({ outputOrder, orderValue }) => [outputOrder, orderValue],
    );
  // A device without a kind is passed over, so the second one decides.
  expect(ordersFor(undefined, "E008")).toEqual([
    ["OnOffStop", 1],
    ["OnOffStop", 0],
  ]);
  expect(ordersFor("B004", "E008")).toEqual([
    ["OnOff", "true"],
    ["OnOff", "false"],
  ]);
  // With no kind known at all, plain OnOff with the numbers 1 and 0 is used.
  expect(ordersFor(undefined, undefined)).toEqual([
    ["OnOff", 1],
    ["OnOff", 0],
  ]);
});

test("pairs that fail late, after the screen was left, are no news", async () => {
  const phone = open({ keyPage: "smartHome" });
  phone.answer("queryBilateralAutoList", { code: "500", msg: "服务繁忙", delay: 3000 });
  await pass(1000);
  // The list's refusal takes 3 seconds, and the screen is left before that. Unlike a refused
  // deletion, it answers nothing the resident asked for, so it stays silent.
  await tapSlowly("场景", "双控");
  await tap("返回");
  await pass(5000);
  expect(toasts(phone)).toEqual([]);
});
