/*
 * Works the automation screens by their labels and texts, as a resident would, against a simulated
 * gateway and server. The cases compare what the gateway holds, what the server has recorded, and
 * what the list and the toasts say, since a save or a switch can reach one side and not the other.
 * An answer prepared with `phone.answer` has to be in place before the press that sends its
 * request. Time moves by `pass`, so the waits are chosen to end before or after a prepared delay.
 */
import { screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { climate } from "../../../../simulator/areas/gateway/home/kinds";
import { reportClimate } from "../../../../simulator/areas/gateway/panels/sensorStates";
import { ROOM } from "../../../../simulator/estate/home/people";
import {
  open,
  pass,
  pressBackKey,
  pull,
  sentTo,
  tap,
  tapSlowly,
  toasts,
  turn,
  type,
} from "../../../../test/kit";
import { FB, replaceFB } from "../../../smartHome/FB";
import { takeChanges } from "../../../smartHome/gatewayChanges";
import { FeebiTaskVm } from "./FeebiTaskVm";

const NAME = "名称";
/** The gateway has taken it, the server hasn't. */
const UNSURE = "暂未确认保存结果，自动化可能已按新设置开启，请重新保存";

/** The automations of the house, as the resident finds them under "自动化管理". */
async function openAutomations(surroundings: Omit<Parameters<typeof open>[0], "route"> = {}) {
  const phone = open({ route: "FeebiTaskManagePage", ...surroundings });
  await pass(1500);
  // Takes out what is marked so far, so that a later `takeChanges` gives only what the test itself
  // brought about.
  takeChanges();
  const { gatewayHomes } = phone.estate;
  // Looks the automation up anew on each call, so it tells of the present state; undefined means
  // that the gateway has none of that name.
  const held = (name: string) =>
    gatewayHomes.gatewayIn(ROOM)?.automations.find(({ taskName }) => taskName === name);
  // Gives every match and not just the first, so that comparing with a list of one also shows that
  // no second record was made.
  const mirrors = (name: string) =>
    gatewayHomes.register(ROOM).scenes.filter(scene => scene.srcType === 2 && scene.name === name);
  return { phone, held, mirrors };
}

/**
 * The name has to match the whole label, so the card's switch, whose label goes on with "的开关",
 * doesn't count. Two cards of one name would make the query throw.
 */
const shown = (name: string) => screen.queryByLabelText(name) !== null;

test("an automation whose record didn't reach the server is saved whole by the next try, under any name", async () => {
  const { phone, held, mirrors } = await openAutomations();
  await tapSlowly("工作日离家", "触发条件", "确定");
  expect(screen.getByText("重复：工作日")).toBeTruthy();
  turn("小时");
  await tapSlowly("完成", "联动场景", "看电影", "完成");
  // The spaces are trimmed before the name is compared, so this is the name of another automation
  // and the save is refused.
  await type(NAME, " 开门亮灯 ");
  await tapSlowly("保存");
  await type(NAME, "出门");
  // Only the server's record fails. The gateway has the automation as "出门" by then and no longer
  // under its old name, which the check below confirms.
  phone.answer("feibit/scene/add", { code: "500", times: 1 });
  await tapSlowly("保存");
  expect(toasts(phone)).toEqual(["联动名称不能重复", UNSURE]);
  expect([held("工作日离家"), held("出门")]).toEqual([undefined, expect.objectContaining({ enabled: true })]);

  // A third name: the save has to replace "出门", which the gateway took in the failed try, and not
  // the name that the screen was opened with.
  await type(NAME, "上班");
  await tapSlowly("保存");
  expect(toasts(phone).at(-1)).toBe("添加成功");
  expect([held("工作日离家"), held("出门")]).toEqual([undefined, undefined]);
  expect(held("上班")).toMatchObject({ enabled: true, when: { time: { workMode: 31, h: 9, m: 0 } } });
  expect(mirrors("上班")).toEqual([expect.objectContaining({ taskId: "上班", sceneName: "看电影" })]);
  expect([...takeChanges()]).toEqual([4]);
  expect([shown("上班"), shown("工作日离家")]).toEqual([true, false]);

  await tapSlowly("上班");
  // Stays unsaved, so the deletion has to go by the name that the gateway knows and not by the
  // text in the field.
  await type(NAME, "别的");
  await tapSlowly("删除", "取消", "删除");
  await tap("删除", "请确认是否删除");
  await pass(1500);
  expect(toasts(phone).at(-1)).toBe("删除成功");
  expect([held("上班"), mirrors("上班"), shown("上班")]).toEqual([undefined, [], false]);
});

test("an automation isn't left running under a name that the gateway took without an answer", async () => {
  const { phone, held } = await openAutomations();
  const renameUnanswered = async (old: string, name: string) => {
    await tapSlowly(old);
    await type(NAME, name);
    // The answer comes after 31 s, when the page has given up waiting, yet the gateway has carried
    // the request out. The page can't know that and says `UNSURE`.
    phone.answer("DevovuVazaroz.request 605", { delay: 31_000, times: 1 });
    await tapSlowly("保存");
    await pass(32_000);
    expect([toasts(phone).at(-1), held(old)]).toEqual([UNSURE, undefined]);
    expect(held(name)).toBeTruthy();
  };
  await renameUnanswered("开门亮灯", "夜归");
  // The page has to remember "夜归" as a name that may exist at the gateway; otherwise both "夜归" and
  // "晚归" would run.
  await type(NAME, "晚归");
  await tapSlowly("保存");
  expect([held("夜归"), held("晚归")]).toEqual([undefined, expect.anything()]);

  // The same doubt, but followed by a deletion, which has to remove the automation under the name
  // that was never confirmed.
  await renameUnanswered("晚归", "别的");
  await tapSlowly("删除");
  await tap("删除", "请确认是否删除");
  await pass(1500);
  expect([toasts(phone).at(-1), held("别的")]).toEqual(["删除成功", undefined]);
});

test("an automation that is gone already can be deleted", async () => {
  const { phone, mirrors } = await openAutomations();
  await tapSlowly("开门亮灯", "删除");
  // Emptied while the question is already open, so the deletion meets a gateway without the
  // automation. The server's record still has to go.
  for (const gateway of phone.estate.gatewayHomes.gateways) runInAction(() => (gateway.automations = []));
  await tap("删除", "请确认是否删除");
  await pass(1500);
  expect(toasts(phone)).toEqual(["删除成功"]);
  expect([mirrors("开门亮灯"), shown("开门亮灯")]).toEqual([[], false]);
});

test("a new automation waits for a sensor's threshold", async () => {
  const { phone, held, mirrors } = await openAutomations();
  await tapSlowly("添加", "保存");
  await type(NAME, "除湿");
  await tapSlowly("保存", "触发条件");
  turn("条件");
  await tapSlowly("确定");
  expect(screen.queryByText("完成")).toBeNull();
  // The steps are taken too early on purpose: "完成" without a quantity, "选择条件" without one, then
  // "完成" without a condition. Each adds its toast to the list checked below, in this order.
  await tapSlowly("主卧温湿度", "下一步", "完成", "选择条件", "温湿度", "确定", "完成", "选择条件", "确定");
  expect(screen.getByText("高于   25℃")).toBeTruthy();

  // Degrees aren't on the wheel of the humidity, which then shows its first entry.
  await tapSlowly("温湿度");
  turn("条件");
  await tapSlowly("确定", "选择条件");
  turn("数值");
  await tapSlowly("确定", "完成");
  expect(screen.getByText("主卧温湿度 湿度高于26%")).toBeTruthy();
  await tapSlowly("保存", "联动场景", "完成", "回家", "完成");
  // The first failure is a refusal and the second gets no reply at all; 32 s are enough for both.
  // The gateway has the automation after the first try, so the later ones mustn't be refused for a
  // name already in use.
  for (const failure of [{ code: "500" }, { lost: true }]) {
    phone.answer("feibit/scene/add", { ...failure, times: 1 });
    await tap("保存");
    await pass(32_000);
  }
  await tapSlowly("保存");
  expect(toasts(phone)).toEqual([
    "联动名称不能为空",
    "请先选择触发条件",
    "请选择温湿度",
    "请先选择温湿度",
    "请选择条件",
    "请先选择要触发的场景",
    "请选择联动场景",
    UNSURE,
    UNSURE,
    "添加成功",
  ]);
  const trigger = { condition1: 0, data1: 0, condition2: 3, data2: 26 };
  expect(held("除湿")?.when).toEqual({ trigger: expect.objectContaining(trigger) });
  expect(mirrors("除湿")).toEqual([
    expect.objectContaining({ deviceName: "主卧温湿度", deviceType: 770, status: 1, sceneName: "回家" }),
  ]);
  expect(shown("除湿")).toBe(true);

  const gateway = phone.estate.gatewayHomes.gatewayIn(ROOM);
  const device = (name: string) => gateway?.devices.find(({ deviceName }) => deviceName === name);
  const [sensor, light] = [device("主卧温湿度"), device("客厅主灯")];
  if (!gateway || !sensor || !light) throw new Error("The house lacks a device");
  // "高于" is strict: a humidity of 26 equals the threshold and leaves the light off, while 27 sets
  // the scene off.
  reportClimate(phone.estate, gateway, sensor, climate(24, 26));
  expect(light.deviceState).toBe(0);
  reportClimate(phone.estate, gateway, sensor, climate(24, 27));
  expect(light.deviceState).toBe(1);
});

// Both systems are run because the gateway's answers name some fields differently on each, such as
// `uId` and `uID`, or `h` and `hour`.
test.each(["android", "ios"] as const)("what sets an automation off is read and kept on %s", async os => {
  const { phone, held, mirrors } = await openAutomations({ phone: { os } });
  phone.answer("DevovuVazaroz.request 601", { code: "500", times: 1 });
  await tapSlowly("阳台门打开");
  // Nothing can be saved before the gateway has told what there is.
  expect(screen.queryByText("保存")).toBeNull();
  await tapSlowly("网络异常，请点击屏幕重试~");
  expect(screen.getByText("阳台门磁 打开")).toBeTruthy();

  // The other kind has no trigger yet, so the text stays; back at the first it counts again.
  await tapSlowly("触发条件", "确定");
  await pressBackKey();
  // Refused because the bean's `trigger` looks only at the chosen kind: the type is now time and
  // there is no timer, though the device is still kept.
  await tapSlowly("保存", "触发条件");
  expect(toasts(phone)).toEqual(["请先选择触发条件"]);
  turn("条件");
  await tapSlowly("确定");
  expect(screen.getByText("设置门磁传感器打开或者关闭时触发")).toBeTruthy();
  // Loading the devices again mustn't lose the chosen one: "下一步" follows without another choice.
  await pull("请选择以下某一设备作为触发条件");
  await tapSlowly("下一步", "关闭", "完成");
  expect(screen.getByText("阳台门磁 关闭")).toBeTruthy();

  // The server stores the record and only its answer is lost. The next save has to find that
  // record and write into it, or there would be two.
  phone.answer("feibit/scene/add", { lost: "answer" });
  await tap("保存");
  await pass(32_000);
  expect(toasts(phone).at(-1)).toBe(UNSURE);
  await tapSlowly("保存");
  expect(toasts(phone).at(-1)).toBe("添加成功");
  expect(held("阳台门打开")).toMatchObject({ enabled: true, when: { trigger: { condition1: 2, data1: 0 } } });
  expect(mirrors("阳台门打开")).toEqual([expect.objectContaining({ status: 1, deviceName: "阳台门磁" })]);
});

test("an automation that the server has no record of is seen, counts as on, and gets one", async () => {
  const { phone, held, mirrors } = await openAutomations({
    prepare({ estate }) {
      const register = estate.gatewayHomes.register(ROOM);
      register.scenes = register.scenes.filter(({ name }) => name !== "开门亮灯");
    },
  });
  const isOn = () => screen.getByLabelText("开门亮灯的开关").props.accessibilityState.checked;
  expect(isOn()).toBe(true);
  await tapSlowly("开门亮灯的开关");
  // Loads the list again, so the switch below shows what was stored and not just what the press
  // left on the screen.
  await pull();
  expect([isOn(), held("开门亮灯")?.enabled]).toEqual([false, false]);
  await tapSlowly("开门亮灯");
  // `getByText` throws where nothing matches, so these two lines are checks: trigger and scene are
  // shown although the server had no record that named them.
  screen.getByText("入户门锁 打开");
  screen.getByText("回家");
  await tapSlowly("保存");
  expect(toasts(phone)).toEqual(["操作成功", "添加成功"]);
  const record = { status: 1, sceneName: "回家", deviceName: "入户门锁", deviceType: 10 };
  expect(mirrors("开门亮灯")).toEqual([expect.objectContaining(record)]);
  // The automation was off before the save; saving turns it on again.
  expect([isOn(), held("开门亮灯")?.enabled]).toEqual([true, true]);
});

test("a record goes back to the server as it came, but for the switch", async () => {
  const { phone, mirrors } = await openAutomations();
  const [record] = mirrors("工作日离家");
  // `mirrors` hands out the register's own objects, so this changes what the server sends next.
  // The nulls have to come back as nulls and not as empty strings.
  runInAction(() => Object.assign(record, { sceneNo: null, deviceNo: null }));
  await tapSlowly("工作日离家的开关");
  expect(sentTo(phone, "scene/add")).toMatchObject([{ status: 0, sceneNo: null, deviceNo: null }]);
});

test("a list that was asked for before a press doesn't turn the automation back on", async () => {
  const { phone, held, mirrors } = await openAutomations();
  // Copies the record as it is now, still on, so that the late answer can't pick up the change
  // that the press makes meanwhile.
  phone.answer("feibit/scenes", { data: mirrors("开门亮灯").map(record => ({ ...record })), delay: 3000 });
  await pull();
  await tap("开门亮灯的开关");
  await pass(5000);
  const { checked } = screen.getByLabelText("开门亮灯的开关").props.accessibilityState;
  expect([held("开门亮灯")?.enabled, checked]).toEqual([false, false]);
});

test("a new automation is listed, though another one is switched before the list has come", async () => {
  const { phone } = await openAutomations();
  await tapSlowly("添加", "触发条件", "确定", "周一", "完成", "联动场景", "看电影", "完成");
  await type("名称", "早");
  phone.answer("feibit/scenes", { delay: 1 });
  // Prepared answers are used up in order: the quick one is for the save, which reads the records
  // before writing its own, and this slow one for the list that is loaded afterwards.
  phone.answer("feibit/scenes", { delay: 5000 });
  await tap("保存");
  await pass(1000);
  // Pressed while that list is on its way. The switch outdates it, so `switchTaskState` answers
  // false and the page has to load again, or "早" would stay missing.
  await tap("开门亮灯的开关");
  await pass(12_000);
  screen.getByLabelText("早");
});

test("after a save that the gateway never heard of, the partner's automation of that name is left alone", async () => {
  const { phone, held } = await openAutomations();
  // The hour tells the partner's automation from the resident's own, which has the same name but
  // is set off by a device.
  const partners = { time: expect.objectContaining({ h: 21 }) };
  const saveUnheard = async () => {
    await type(NAME, "每晚回家");
    // Lost on the way there, so the gateway never has the name from this save. The partner takes
    // it afterwards, and the page mustn't mistake that automation for its own.
    phone.answer("DevovuVazaroz.request 605", { lost: true, times: 1 });
    await tap("保存");
    await pass(32_000);
    phone.partner("adds a gateway's automation", "回家");
  };
  await tapSlowly("添加", "触发条件");
  turn("条件");
  await tapSlowly("确定", "走廊人体感应", "完成", "联动场景", "看电影", "完成");
  await saveUnheard();
  await tapSlowly("保存");
  expect([toasts(phone), held("每晚回家")?.when]).toEqual([[UNSURE, "联动名称不能重复"], partners]);

  phone.partner("deletes a gateway's automation", "每晚回家");
  await pressBackKey();
  await tapSlowly("开门亮灯");
  await saveUnheard();
  // Now the automation being edited is gone as well. The deletion succeeds, but mustn't fall back
  // on the name that was tried, which is the partner's.
  phone.partner("deletes a gateway's automation", "开门亮灯");
  await tapSlowly("删除");
  await tap("删除", "请确认是否删除");
  await pass(1500);
  expect([toasts(phone).at(-1), held("每晚回家")?.when]).toEqual(["删除成功", partners]);
});

test("a new automation that the gateway took without an answer is changed by the next save", async () => {
  const { phone, held } = await openAutomations();
  await tapSlowly("添加", "触发条件", "确定", "周一", "完成", "联动场景", "看电影", "完成");
  await type(NAME, "早");
  // The gateway carries the request out and only the reply is lost, unlike `lost: true`. Saving
  // under "早上" then has to replace "早" and not add a second automation.
  phone.answer("DevovuVazaroz.request 602", { lost: "answer", times: 1 });
  await tap("保存");
  await pass(32_000);
  expect(held("早")).toBeTruthy();
  await type(NAME, "早上");
  await tapSlowly("保存");
  expect([toasts(phone), held("早"), held("早上")?.enabled]).toEqual([[UNSURE, "添加成功"], undefined, true]);
});

test("a save goes out once and reaches the list, though its screen is left", async () => {
  const { phone, held } = await openAutomations();
  // A name alone, which the gateway doesn't know: its switch leads to the rest.
  await tapSlowly("夜间有人经过的开关");
  expect(screen.queryByText("删除")).toBeNull();
  await tapSlowly("触发条件");
  turn("条件");
  await tapSlowly("确定", "走廊人体感应", "完成", "联动场景", "回家", "完成");
  phone.answer("DevovuVazaroz.request 605", { delay: 3000, times: 1 });
  await tap("保存");
  // The second press falls into the 3 s in which the first save is still waiting, and mustn't send
  // another; the count of `scene/add` below shows it.
  await tap("保存");
  await pressBackKey();
  await pass(5000);
  expect(held("夜间有人经过")?.when).toMatchObject({ trigger: { condition1: 2, data1: 1 } });
  expect(phone.requests.filter(({ url }) => url.endsWith("scene/add"))).toHaveLength(1);
  // This switch opened the editor before, for want of a `taskId`. That it now turns the automation
  // off shows that the list has taken in the save.
  await tapSlowly("夜间有人经过的开关");
  expect(held("夜间有人经过")?.enabled).toBe(false);
  // The save adds no toast of its own once its screen has been left.
  expect(toasts(phone)).toEqual(["操作成功"]);
});

test("automations that didn't arrive can be asked for again", async () => {
  await openAutomations({
    // Has to be prepared before the screen opens, as the first load goes out at once.
    prepare: simulator => simulator.answer("DevovuVazaroz.request 600", { code: "500", times: 1 }),
  });
  // A new one could replace one that isn't shown.
  expect(screen.queryByText("添加")).toBeNull();
  await tapSlowly("网络异常，请点击屏幕重试~");
  expect(shown("开门亮灯")).toBe(true);
  expect(screen.getByText("添加")).toBeTruthy();
});

test("a house without automations can get one at any time once that is known", async () => {
  const { phone } = await openAutomations({
    prepare({ estate }) {
      const register = estate.gatewayHomes.register(ROOM);
      register.scenes = register.scenes.filter(({ srcType }) => srcType !== 2);
      for (const gateway of estate.gatewayHomes.gateways) gateway.automations = [];
    },
  });
  screen.getByText("您暂未设置自动化");
  // Nobody presses anything here: the page looks again by itself, and that look fails after 2 s.
  // "添加" has to stay before and after, because `isKnown` goes by a list that has arrived once,
  // even an empty one.
  phone.answer("DevovuVazaroz.request 600", { code: "500", delay: 2000 });
  await pass(60_000);
  screen.getByText("添加");
  await pass(3000);
  screen.getByText("添加");
});

test("of two answers about the automations the older one counts where the newer is lost, but not in another house", async () => {
  const { phone } = await openAutomations();
  const vm = new FeebiTaskVm();
  const ask = async () => {
    phone.answer("DevovuVazaroz.request 600", { delay: 3000 });
    phone.answer("DevovuVazaroz.request 600", { lost: true });
    // Neither call is awaited, so two loads overlap: the older is answered after 3 s, the newer
    // never.
    vm.getTaskList();
    vm.getTaskList();
    await pass(1000);
  };
  await ask();
  await pass(31_000);
  expect(vm.taskList.map(({ taskName }) => taskName)).toContain("开门亮灯");

  await ask();
  // The older answer is still on its way and now belongs to another house, so `loadTasks` has to
  // drop it. After `clearAll` the store is as if nothing had been asked for, neither fresh nor
  // failed.
  replaceFB({ ...FB(), roomCode: "room-parents" });
  vm.clearAll();
  await pass(31_000);
  expect([vm.taskList, vm.isFresh, vm.hasFailed]).toEqual([[], false, false]);
});

test("a house without a gateway shows what it could have, and asks for nothing", async () => {
  const { phone } = await openAutomations({
    prepare: ({ estate }) => estate.gatewayHomes.register(ROOM).unbind(),
  });
  // An example has no `taskId`, so its switch opens the editor with the name filled in.
  await tapSlowly("按下求救按钮的开关");
  expect(screen.getByLabelText(NAME).props.value).toBe("按下求救按钮");
  await tapSlowly("联动场景");
  expect(screen.getByText(/还没有可联动场景哦/)).toBeTruthy();
  expect(phone.requests).toEqual([]);
});
