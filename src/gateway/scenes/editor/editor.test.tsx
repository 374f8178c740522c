/*
 * Drives the scene screens against a simulated house, from the list through the editor to the
 * device pages, and compares what the resident sees with what the gateway holds. Most cases begin
 * with openScenes, whose helpers read the simulated state anew at each call. Answers are delayed,
 * refused or lost on purpose, and pass moves the time on. Timing matters: a step taken too early
 * or too late would test another case.
 */
import { screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import {
  open,
  pass,
  pressBackKey,
  shows,
  simulate,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../test/kit";
import { takeChanges } from "../../../smartHome/gatewayChanges";
import { lampLight, sceneMember } from "./scene/sceneMember";

const NAME = "场景名称";

/** The scenes of the house, as the resident finds them under "场景管理". */
async function openScenes(surroundings: Omit<Parameters<typeof open>[0], "route"> = {}) {
  const getSceneRefresh = jest.fn();
  const phone = open({ route: "FeebiSceneManagePage", params: { getSceneRefresh }, ...surroundings });
  await pass(1000);
  // Drops the changes noted during opening, so that a later takeChanges returns only what the test
  // itself caused.
  takeChanges();
  const { gatewayHomes } = phone.estate;
  /** The gateway's scenes with the names and states of their devices. */
  const held = () => {
    // The gateway is looked up at each call, so held shows the present state and not the one at
    // opening.
    const gateway = gatewayHomes.gatewayIn(ROOM);
    return gateway?.scenes.map(({ senceName, members }) => [senceName, members.map(({ state }) => state)]);
  };
  const placeholders = () =>
    gatewayHomes
      .register(ROOM)
      .scenes.filter(({ srcType }) => !srcType)
      .map(({ name }) => name);
  return { phone, getSceneRefresh, held, placeholders };
}

/** Adds a device to the scene in the editor. */
async function add(device: string, state = "开") {
  // The button's text differs between states of the editor, so the helper takes whichever is
  // there.
  await tap(screen.queryByText("添加设备+") ? "添加设备+" : "添加设备");
  await pass(1000);
  await tap(device);
  await tap(state);
  // The editor has a 完成, too; 设定状态 is the title of the page whose button is meant.
  await tap("完成", "设定状态");
  await pass(1000);
}

test("a placeholder becomes a scene with its first device", async () => {
  const { phone, getSceneRefresh, held, placeholders } = await openScenes();
  await tap("早餐");
  await pass(1000);
  await tap("完成");
  await type(NAME, "离家");
  await tap("添加设备+");
  // The first message answers 完成 without a device, the second the name 离家, which another scene
  // already has.
  expect(toasts(phone)).toEqual(["请至少添加一个设备", "场景名称不能重复"]);

  await type(NAME, " 早餐铃 ");
  await add("电饭煲插座");
  // The spaces around the name are gone, and 1 is the state for 开, the default of add.
  expect(held()?.at(-1)).toEqual(["早餐铃", [1]]);
  expect(placeholders()).toEqual([]);
  expect([...takeChanges()]).toEqual([3]);

  // The gateway doesn't know a name that hasn't been saved. The placeholder's own is free again.
  await type(NAME, "早餐");
  await add("书房灯", "关");
  expect(held()?.at(-1)).toEqual(["早餐铃", [1, 0]]);
  await tap("完成");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone).at(-1)).toBe("保存成功");
  expect(held()?.at(-1)).toEqual(["早餐", [1, 0]]);
  expect(screen.queryByText("场景配置")).toBeNull();
  expect(screen.getByText("早餐")).toBeTruthy();

  // The manage page tells its opener on closing and not at each change, so nothing may have
  // arrived before the back key.
  expect(getSceneRefresh).not.toHaveBeenCalled();
  await pressBackKey();
  expect(getSceneRefresh).toHaveBeenCalledTimes(1);
});

test("devices leave a scene, and each shows its room and state", async () => {
  const { phone, held } = await openScenes();
  phone.answer("DevovuVazaroz.request 301", { code: "500", times: 1 });
  await tap("离家");
  await pass(1000);
  await tap(/场景任务加载失败/);
  await pass(1000);
  expect(screen.getAllByText("客厅")).toHaveLength(2);
  expect(screen.getAllByText("关")).toHaveLength(3);

  // Only one removal is refused, so the loop below starts with 书房灯 once more and succeeds.
  phone.answer("DevovuVazaroz.request 304", { code: "500", msg: "设备忙", times: 1 });
  await tap("删除书房灯");
  await pass(500);
  expect(toasts(phone)).toEqual(["设备忙"]);
  for (const name of ["书房灯", "客厅主灯", "客厅灯带", "床头彩灯"]) {
    await tap(`删除${name}`);
    await pass(500);
  }
  // The scene itself stays at the gateway without members; only the editor refuses to finish with
  // none.
  expect(held()?.[1]).toEqual(["离家", []]);
  await tap("完成");
  expect(toasts(phone).at(-1)).toBe("请至少添加一个设备");
});

test("devices that leave a scene at once all go, though one of the answers is lost", async () => {
  const { phone, held } = await openScenes();
  await tap("离家");
  await pass(1000);
  phone.answer("DevovuVazaroz.request 304", { lost: "answer" });
  phone.answer("DevovuVazaroz.request 304", { delay: 28_000 });
  await tap("删除书房灯");
  await pass(4000);
  await tap("删除客厅主灯");
  await pass(62_000);
  // Both removals took effect at the gateway, the unanswered one as well: two of four members
  // remain, and the editor must show just as many rows.
  expect(held()?.[1]).toEqual(["离家", [0, 0]]);
  expect(screen.queryAllByLabelText(/^删除/)).toHaveLength(2);
});

test("of two scenes that are deleted at once the right ones go, whichever answer comes first", async () => {
  const { phone, held } = await openScenes();
  await tap("编辑");
  expect(screen.queryByLabelText("添加场景")).toBeNull();
  // Only the first deletion waits 2000 ms. After 500 ms 离家 is therefore gone while 回家 still
  // stands, which shows that each answer removes its own scene and not one by position.
  phone.answer("DevovuVazaroz.request 305", { delay: 2000, times: 1 });
  await tap("删除回家");
  await tap("删除离家");
  await pass(500);
  expect(screen.queryByText("离家")).toBeNull();
  expect(screen.getByText("回家")).toBeTruthy();
  await pass(2000);
  expect(screen.queryByText("回家")).toBeNull();
  expect(held()?.map(([name]) => name)).toEqual(["看电影"]);
  // A refused deletion must leave the tile where it is and show the gateway's own message.
  phone.answer("DevovuVazaroz.request 305", { code: "500", msg: "主机忙" });
  await tap("删除看电影");
  await pass(500);
  expect(toasts(phone)).toEqual(["主机忙"]);
  expect(screen.getByText("看电影")).toBeTruthy();
});

test("scenes that didn't arrive can be asked for again, also those that only the server knows", async () => {
  const { phone } = await openScenes({
    prepare(simulator) {
      simulator.answer("DevovuVazaroz.request 311", { code: "500", times: 1 });
      // Each load asks the gateway and the server together. The first load uses up one failure on
      // either side; the retry gets the gateway's scenes but the server's second failure; the next
      // retry gets both.
      simulator.answer("feibit/scenes", { code: "500", times: 2 });
    },
  });
  expect(toasts(phone)).toEqual(["请求失败"]);
  // The button needs loaded scenes, and the first load brought none.
  expect(screen.queryByText("编辑")).toBeNull();
  await tap(/重试/);
  await pass(1000);
  expect(screen.getByText("看电影")).toBeTruthy();
  expect(screen.queryByText("早餐")).toBeNull();
  await tap(/^部分场景加载失败/);
  await pass(1000);
  expect(screen.getByText("早餐")).toBeTruthy();
  expect(screen.queryByText(/加载失败/)).toBeNull();
});

test.each([{ code: "500" }, { lost: true }])(
  "a scene that only the server knows stays after a quiet look that comes to nothing: %j",
  async answer => {
    const { phone } = await openScenes();
    phone.answer("feibit/scenes", answer);
    phone.away(60);
    // Long enough for a lost answer to be given up, so both cases end in a failure before the
    // check.
    await pass(31_000);
    // The placeholders from the earlier load are carried over, and since the server has answered
    // once, the list doesn't count as incomplete.
    expect([shows("早餐"), shows(/加载失败/), toasts(phone)]).toEqual([true, false, []]);
    await tap("编辑");
    // The load that follows the deletion fails as well. It must carry over the shortened list, or
    // 早餐 would come back.
    phone.answer("feibit/scenes", answer);
    await tap("删除早餐");
    await pass(31_000);
    expect(shows("早餐")).toBe(false);
  },
);

test("scenes can be edited as soon as the house is known to have a gateway", async () => {
  open({
    keyPage: "feebismartHome",
    // The scenes wait until the house is known, so for these 8 seconds there is nothing to edit.
    prepare: phone => phone.answer("feibit/checkgateway", { delay: 8000 }),
  });
  await pass(3000);
  await tapSlowly("设置", "场景管理");
  expect(screen.queryByText("编辑")).toBeNull();
  await pass(8000);
  // getByText throws when the text is missing, so this line is a check by itself.
  screen.getByText("编辑");
});

test("a house without a gateway shows what it could have", async () => {
  const { phone } = await openScenes({
    prepare: ({ estate }) => estate.gatewayHomes.register(ROOM).unbind(),
  });
  expect(screen.queryByText("编辑")).toBeNull();
  await tap("起床");
  await tap("添加设备+");
  await pass(1000);
  expect(screen.getByText(/您当前暂无可操控设备/)).toBeTruthy();
  // Without a gateway the list consists of built-in scenes, so neither it nor the device list may
  // cause a request.
  expect(phone.requests).toEqual([]);
});

test("a house of which the home knows nothing yet doesn't count as one without devices", async () => {
  open({
    keyPage: "feebismartHome",
    // The check fails, so it stays open whether there is a gateway. That must lead to the retry
    // text and not to the one for an empty house.
    prepare: phone => phone.answer("feibit/checkgateway", { code: "500" }),
  });
  await pass(3000);
  await tapSlowly("设置", "场景管理", "添加场景");
  await type(NAME, "午睡");
  await tapSlowly("添加设备+");
  expect(screen.queryByText(/您当前暂无可操控设备/)).toBeNull();
  screen.getByText("网络异常，请点击屏幕重试~");
});

test("a device that joins after its screens were left still reaches the editor", async () => {
  const { phone, held } = await openScenes();
  await tap("添加场景");
  await type(NAME, "午睡");
  await tap("添加设备+");
  await pass(1000);
  // Only the first adding is held back for 6 seconds, so the later ones are made while its outcome
  // is still open.
  phone.answer("DevovuVazaroz.request 303", { delay: 6000, times: 1 });
  await tap("客厅窗帘");
  await tap("关");
  await tap("完成", "设定状态");
  await tap("完成", "设定状态");
  // Out of patience, the resident tries again.
  for (const device of ["客厅窗帘", "书房灯"]) {
    await pressBackKey();
    await pressBackKey();
    await add(device);
  }
  // The two rounds of add let four seconds pass, less than the delay, so the scene can't be there
  // yet.
  expect(held()?.at(-1)?.[0]).not.toBe("午睡");
  await pass(6000);
  expect(toasts(phone)).toEqual([]);
  expect(screen.getByLabelText("删除客厅窗帘")).toBeTruthy();
  expect(screen.getByLabelText("删除书房灯")).toBeTruthy();
  // The curtain was sent first with 关 and then with 开. It must appear once, with the later state,
  // so the result is [1, 1] and not three members.
  expect(held()?.at(-1)).toEqual(["午睡", [1, 1]]);
});

test("a scene is made once though the gateway's answers are lost, and the editor follows its name", async () => {
  const { phone, held, placeholders } = await openScenes();
  await tap("早餐");
  await pass(1000);
  await type(NAME, "早餐铃");
  // The gateway carries the adding out and only its answer is lost, so the second 完成 meets a scene
  // that already exists.
  phone.answer("DevovuVazaroz.request 303", { lost: "answer", times: 1 });
  await add("电饭煲插座");
  await pass(31_000);
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
  await tap("完成", "设定状态");
  await pass(1000);
  expect(screen.getByLabelText("删除电饭煲插座")).toBeTruthy();
  // One scene with one member: the repeated adding made neither a second scene nor a second entry,
  // and the placeholder is gone.
  expect([held()?.at(-1), placeholders()]).toEqual([["早餐铃", [1]], []]);

  phone.answer("DevovuVazaroz.request 306", { lost: "answer", times: 1 });
  await type(NAME, "早茶");
  await tap("完成");
  await tap("确定");
  await pass(31_000);
  await add("书房灯");
  // The renaming took effect though its answer was lost. The next device has to join under 早茶;
  // under the old name it would miss the scene.
  expect(held()?.at(-1)).toEqual(["早茶", [1, 1]]);
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("早茶")).toBeTruthy();
  expect(toasts(phone)).toHaveLength(2);
});

test("a device stays out of the partner's new scene, though neither the adding nor the list was answered", async () => {
  const { phone, held } = await openScenes();
  await tap("添加场景");
  await type(NAME, "午睡");
  phone.answer("DevovuVazaroz.request 303", { lost: true, times: 1 });
  await tapSlowly("添加设备+", "客厅窗帘");
  await tap("完成", "设定状态");
  phone.answer("DevovuVazaroz.request 311", { lost: true, times: 1 });
  await pass(62_000);
  // The partner takes the name while the resident's first try is still without an answer, so the
  // scene of that name isn't the resident's.
  phone.partner("adds a gateway's scene", "午睡");
  await tap("完成", "设定状态");
  await pass(1500);
  // The single 0 is the partner's member. The curtain would show as a further 1, since its page
  // starts with 开.
  expect(held()?.at(-1)).toEqual(["午睡", [0]]);
  expect(toasts(phone).at(-1)).toBe("场景名称已存在");
});

test("a key of a scene panel runs one of the gateway's scenes", async () => {
  const refreshKeyState = jest.fn();
  // Handed over empty and filled in prepare, since the estate exists only once open runs. The
  // object has to stay the same one, as the route's parameters already refer to it.
  const sceneDevice = {};
  const phone = open({
    route: "FeebiScenePanelConfigurePage",
    params: { sceneDevice, refreshKeyState },
    prepare({ estate }) {
      const { devices = [] } = estate.gatewayHomes.gatewayIn(ROOM) ?? {};
      Object.assign(
        sceneDevice,
        devices.find(({ deviceName }) => deviceName === "玄关面板键2"),
      );
    },
  });
  await pass(1000);
  // 早餐 is known only to the server, so the gateway couldn't run it from a key.
  expect(screen.queryByText("早餐")).toBeNull();
  phone.answer("DevovuVazaroz.request 313", { code: "500", msg: "x" });
  await tap("看电影");
  await pass(500);
  phone.partner("deletes a gateway's scene", "离家");
  await tap("离家");
  await pass(500);
  expect(screen.queryByText("离家")).toBeNull();
  // Both failures show the page's own text instead of the gateway's "x", and neither may refresh
  // the opener.
  expect([toasts(phone), refreshKeyState.mock.calls]).toEqual([["绑定失败", "绑定失败"], []]);
  await tap("看电影");
  await pass(500);
  const gateway = phone.estate.gatewayHomes.gatewayIn(ROOM);
  const film = gateway?.scenes.find(({ senceName }) => senceName === "看电影");
  expect(Object.values(gateway?.panels ?? {})).toContain(film?.senceID);
  expect(refreshKeyState).toHaveBeenCalledTimes(1);
});

test("a lamp's light is read and written in the words of each phone's SDK", () => {
  const scene = { senceName: "晚餐", isEmptySence: 0 } as const;
  const light = { luminance: 128, hue: 200, saturation: 255 };
  simulate({ phone: { os: "android" } });
  expect(sceneMember({ uId: 7 }, true, scene, light)).toMatchObject({ data2: 128, data3: 200, data4: 255 });
  // Android's values come back as signed bytes, so 256 is added to negative ones: -56 becomes 200,
  // -1 becomes 255 and -128 becomes 128.
  expect(lampLight({ state: 1, data2: -128, data3: -56, data4: -1 })).toEqual(light);
  simulate({ phone: { os: "ios" } });
  // On iOS the same light travels under other field names and without a change of sign.
  expect(sceneMember({ uId: 7 }, true, scene, light)).toMatchObject({ level: 128, color: 200, huesat: 255 });
  expect(lampLight({ state: 1, level: 128, color: 200, huesat: 255 })).toEqual(light);
});
