/*
 * Runs the app against a simulated home while `phone.partner` changes that home as if from another
 * phone. A test usually opens a screen first, lets the partner act, and then presses or waits on
 * what is now out of date. The checks compare what the screen shows with what the gateway holds,
 * and the toasts with what the resident should hear.
 */
import { act, screen } from "@testing-library/react-native";
import { ROOM } from "../../simulator/estate/home/people";
import { open, pass, pressBackKey, shows, tap, tapSlowly, toasts, type } from "../../test/kit";

// What somebody else in the house does from another phone.

const isOn = (label: string): boolean => screen.getByLabelText(label).props.accessibilityState.checked;

async function openHome() {
  const phone = open({ keyPage: "feebismartHome", phone: { os: "android" } });
  // Both are switched once here so that `armed` and `lockHeard` hold at the start; the same act by
  // the partner later turns them off.
  for (const name of ["阳台门磁", "入户门锁"]) phone.partner("arms or disarms a gateway's sensor", name);
  await pass(3000);
  return phone;
}

const OPENED = "门窗传感器打开，请立即处理！";

/**
 * Functions, not values: each call reads the screen as it is at that moment, before and after the
 * partner's act.
 */
const armed = () => isOn("阳台门磁布防");
const switched = () => isOn("开门亮灯的开关");
const lockHeard = () => isOn("开锁提醒和门锁报警消息推送");
const scene = () => shows("看电影");

// Each row has the presses that lead to a screen, the partner's act with its object, and a
// condition that holds before and must fail afterwards. For the alarms the condition is exactly
// five messages, so one more makes it fail.
test.each<[string[], act: string, which: string, holds: () => boolean]>([
  [["设置", "布防管理"], "arms or disarms a gateway's sensor", "阳台门磁", armed],
  [["设置", "设备管理", "编辑入户门锁"], "arms or disarms a gateway's sensor", "入户门锁", lockHeard],
  [
    ["报警消息", "阳台门磁"],
    "sets a gateway's sensor off",
    "阳台门磁",
    () => screen.getAllByText(OPENED).length === 5,
  ],
  [["设置", "场景管理"], "deletes a gateway's scene", "看电影", scene],
  [["设置", "自动化管理"], "switches a gateway's automation off", "开门亮灯", switched],
  [["设置", "定时管理", "电饭煲插座"], "deletes a gateway's timer", "6", () => shows("06:40")],
  [["自动化"], "switches a gateway's automation off", "开门亮灯", switched],
  [[], "deletes a gateway's scene", "看电影", scene],
])(
  "after an hour away, under %j nobody reads what held before the partner %s",
  async (...[path, act, which, holds]) => {
    const phone = await openHome();
    await tapSlowly(...path);
    // Without this check a screen that never showed the old state would pass as well.
    expect(holds()).toBe(true);
    phone.partner(act, which);
    phone.away(60);
    await pass(4000);
    expect(holds()).toBe(false);
  },
);

test.each<[string[], act: string, which: string, holds: () => boolean]>([
  [["自动化"], "switches a gateway's automation off", "开门亮灯", switched],
  [["设置", "设备管理", "编辑入户门锁"], "arms or disarms a gateway's sensor", "入户门锁", lockHeard],
])(
  "what nobody could ask for anew shows under %j as soon as there is a network",
  async (path, happens, which, holds) => {
    const phone = await openHome();
    await tapSlowly(...path);
    phone.partner(happens, which);
    // The phone comes back while the network is down, so asking on return can't succeed; the
    // change has to show once the network is there, with no press on a retry.
    phone.host.handset.setReachable(false);
    phone.away(60);
    await pass(4000);
    // `act` is the testing library's here, which is why the row's act is called `happens`.
    act(() => phone.host.handset.setReachable(true));
    await pass(10_000);
    expect([screen.queryByText(/重试/), holds()]).toEqual([null, false]);
  },
);

test("back on the home from another screen, a resident finds the scenes and automations that there are", async () => {
  const phone = await openHome();
  await tapSlowly("自动化", "打开入户门锁");
  // Both go while the other screen lies over the home, so what the home showed is out of date when
  // the back key uncovers it.
  phone.partner("deletes a gateway's automation", "开门亮灯");
  phone.partner("deletes a gateway's scene", "看电影");
  await pressBackKey();
  await pass(1500);
  expect([shows("开门亮灯"), shows("看电影")]).toEqual([false, false]);
});

test("a press on an automation does what the resident sees, whoever has switched it before", async () => {
  const phone = await openHome();
  const held = () => phone.estate.gatewayHomes.gatewayIn(ROOM)?.automations.map(({ enabled }) => enabled);
  await tapSlowly("自动化");
  // The screen still shows it on, so the press means off. A request that merely turned it the
  // other way would switch it on again.
  phone.partner("switches a gateway's automation off", "开门亮灯");
  await tapSlowly("开门亮灯的开关");
  expect([switched(), held()?.[0], toasts(phone)]).toEqual([false, false, ["操作成功"]]);
});

test("automations arrive although their house loads anew meanwhile", async () => {
  const phone = await openHome();
  await tapSlowly("设置");
  // Holds a reply back for three seconds, so that the partner's act comes while it is still
  // awaited.
  phone.answer("DevovuVazaroz.request 600", { delay: 3000 });
  await tapSlowly("自动化管理");
  phone.partner("lets the resident into a gateway's home");
  await pass(5000);
  expect(shows("开门亮灯")).toBe(true);
});

// The gateway can only turn an automation the other way: the first press has turned it on.
test.each([
  ["lost", { lost: "answer" }, false],
  ["a refusal", { code: "500" }, true],
] as const)("an automation reads as it is when the gateway's second answer is %s", async (_, answer, is) => {
  const phone = await openHome();
  const { gateway, register } = phone.estate.gatewayHomes.own;
  await tapSlowly("自动化");
  phone.partner("switches a gateway's automation off", "开门亮灯");
  // Queued in order: the first 607 goes through and turns the automation on; the second, which
  // should turn it off, gets the row's answer.
  phone.answer("DevovuVazaroz.request 607", { delay: 10 });
  phone.answer("DevovuVazaroz.request 607", answer);
  await tap("开门亮灯的开关");
  await pass(35_000);
  const record = register.scenes.find(({ name }) => name === "开门亮灯");
  // With the answer lost the gateway has turned it off all the same; with a refusal it stays on.
  // Gateway, register and switch must agree, the register with 0 or 1, and either way the resident
  // reads of a failure.
  expect([gateway.automations[0].enabled, record?.status, switched()]).toEqual([is, Number(is), is]);
  expect(toasts(phone)).toEqual(["操作失败"]);
});

test("an automation that the partner renames while it is open stays one, and keeps that name", async () => {
  const phone = await openHome();
  const { gateway, register } = phone.estate.gatewayHomes.own;
  const names = () => gateway.automations.map(({ taskName }) => taskName).sort();
  const before = names();
  await tapSlowly("设置", "自动化管理", "工作日离家");
  phone.partner("renames a gateway's automation", "工作日离家");
  phone.partner("renames a gateway's scene", "离家");
  await tapSlowly("联动场景", "看电影", "完成", "保存");
  // The partner's rename puts 新 before a name. Saving must keep the new name and add no second
  // automation under the old one.
  expect(names()).toEqual(before.map(name => (name === "工作日离家" ? "新工作日离家" : name)).sort());
  const records = () => register.scenes.filter(({ taskId }) => taskId === "新工作日离家");
  expect(records()).toEqual([expect.objectContaining({ sceneName: "看电影", status: 1 })]);

  await tapSlowly("开门亮灯");
  phone.partner("renames a gateway's automation", "开门亮灯");
  // The form was opened under the old name, and the deletion still has to hit the renamed
  // automation.
  await tapSlowly("删除");
  await tap("删除", "请确认是否删除");
  await pass(1500);
  expect(names()).toEqual(["新工作日离家", "阳台门打开"]);
  expect([toasts(phone), records().length]).toEqual([["添加成功", "删除成功"], 1]);
});

test("a new automation doesn't take the place of one that the partner has just made", async () => {
  const phone = await openHome();
  const { gateway } = phone.estate.gatewayHomes.own;
  await tapSlowly("设置", "自动化管理", "添加", "触发条件", "确定", "周一", "完成");
  await tapSlowly("联动场景", "离家", "完成");
  await type("名称", "每晚回家");
  phone.partner("adds a gateway's automation");
  await tapSlowly("保存");
  // The partner's automation has the typed name by now, so saving is refused; under another name
  // both exist side by side.
  expect(toasts(phone)).toEqual(["联动名称不能重复"]);
  await type("名称", "周一离家");
  await tapSlowly("保存");
  const made = gateway.automations.slice(-2).map(({ taskName, when }) => [taskName, when]);
  expect(made).toEqual([
    ["每晚回家", { time: expect.objectContaining({ h: 21 }) }],
    ["周一离家", { time: expect.objectContaining({ workMode: 1 }) }],
  ]);
});

test("an automation's switch and its form show and keep the names that its scene and device have now", async () => {
  const phone = await openHome();
  const { register } = phone.estate.gatewayHomes.own;
  await tapSlowly("设置", "自动化管理");
  phone.partner("renames a gateway's scene", "回家");
  phone.partner("renames a gateway's device", "入户门锁");
  // The list was opened before the renames, yet the record written by the switch must carry the
  // scene's present name.
  await tapSlowly("开门亮灯的开关");
  expect(register.scenes.find(({ name }) => name === "开门亮灯")).toMatchObject({
    status: 0,
    sceneName: "新回家",
  });
  await tapSlowly("开门亮灯");
  expect([shows("新回家"), shows("新入户门锁 打开")]).toEqual([true, true]);
});

test("a scene that the partner renames while it is open keeps that name, and still takes devices", async () => {
  const phone = await openHome();
  const { gateway } = phone.estate.gatewayHomes.own;
  await tapSlowly("设置", "场景管理", "离家");
  phone.partner("renames a gateway's scene", "离家");
  await tapSlowly("添加设备", "客厅窗帘");
  await tap("完成", "设定状态");
  await pass(1500);
  await tapSlowly("完成", "确定");
  // The resident changed just the devices, so the partner's name has to survive the saving.
  const { senceName, members } = gateway.scenes[1];
  expect([senceName, members.length, toasts(phone)]).toEqual(["新离家", 5, ["保存成功"]]);
});

test("a new scene that the gateway never heard of isn't taken for the partner's of that name", async () => {
  const phone = await openHome();
  const { gateway } = phone.estate.gatewayHomes.own;
  await tapSlowly("设置", "场景管理", "添加场景");
  await type("场景名称", "午睡");
  phone.partner("adds a gateway's scene", "午睡");
  await tapSlowly("添加设备+", "客厅窗帘");
  // The first attempt is lost on its way. The second finds the partner's scene of the same name
  // and must report that, not add the curtain to it: its one member stays one.
  phone.answer("DevovuVazaroz.request 303", { lost: true });
  await tap("完成", "设定状态");
  await pass(32_000);
  await tap("完成", "设定状态");
  await pass(1500);
  expect(gateway.scenes.at(-1)?.members).toHaveLength(1);
  expect(toasts(phone).at(-1)).toBe("场景名称已存在");
});

test("what is gone already leaves the home with the press that finds it gone", async () => {
  const phone = await openHome();
  phone.partner("deletes a gateway's device", "书房灯");
  await tapSlowly("书房灯的开关");
  await pass(1000);
  expect(shows("书房灯")).toBe(false);
  phone.partner("deletes a gateway's scene");
  await tapSlowly("回家");
  expect(shows("回家")).toBe(false);
  await tapSlowly("自动化");
  phone.partner("deletes a gateway's automation");
  await tapSlowly("开门亮灯的开关");
  expect([shows("开门亮灯"), toasts(phone)]).toEqual([false, ["设备不存在", "设置失败", "操作失败"]]);
});

test.each<[path: string[], act: string, which: string, presses: string[]]>([
  [["场景管理", "编辑"], "deletes a gateway's scene", "离家", ["删除离家"]],
  [["房间管理", "编辑"], "deletes a room of a gateway's home", "书房", ["删除书房"]],
  [["设备管理", "编辑书房灯"], "deletes a gateway's device", "书房灯", ["删除设备", "确定", "返回"]],
  [
    ["设备管理", "编辑客厅红外转发器", "客厅电视"],
    "deletes a gateway's infrared remote",
    "客厅电视",
    ["更多", "删除遥控", "确定", "返回"],
  ],
])("under %j it can be got rid of, though the partner %s before", async (path, act, which, presses) => {
  const phone = await openHome();
  await tapSlowly("设置", ...path);
  // The screen was opened before, so its delete buttons are still there for something that is
  // gone. Pressing them must end with the name off the screen all the same.
  phone.partner(act, which);
  await tapSlowly(...presses);
  expect(shows(which)).toBe(false);
});
