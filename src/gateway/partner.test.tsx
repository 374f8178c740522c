import { screen } from "@testing-library/react-native";
import { ROOM } from "../../simulator/estate/home/people";
import { open, pass, pressBackKey, shows, tapSlowly, toasts } from "../../test/kit";

// What somebody else in the house does from another phone.

const isOn = (label: string): boolean => screen.getByLabelText(label).props.accessibilityState.checked;

async function openHome() {
  const phone = open({ keyPage: "feebismartHome", phone: { os: "android" } });
  for (const name of ["阳台门磁", "入户门锁"]) phone.partner("arms or disarms a gateway's sensor", name);
  await pass(3000);
  return phone;
}

const OPENED = "门窗传感器打开，请立即处理！";

const armed = () => isOn("阳台门磁布防");
const switched = () => isOn("开门亮灯的开关");
const scene = () => shows("看电影");

test.each<[string[], act: string, which: string, holds: () => boolean]>([
  [["设置", "布防管理"], "arms or disarms a gateway's sensor", "阳台门磁", armed],
  [
    ["设置", "设备管理", "编辑入户门锁"],
    "arms or disarms a gateway's sensor",
    "入户门锁",
    () => isOn("开锁提醒和门锁报警消息推送"),
  ],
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
    expect(holds()).toBe(true);
    phone.partner(act, which);
    phone.away(60);
    await pass(4000);
    expect(holds()).toBe(false);
  },
);

test("back on the home from another screen, a resident finds the scenes and automations that there are", async () => {
  const phone = await openHome();
  await tapSlowly("自动化", "打开入户门锁");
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
  phone.partner("switches a gateway's automation off", "开门亮灯");
  await tapSlowly("开门亮灯的开关");
  expect([switched(), held()?.[0], toasts(phone)]).toEqual([false, false, ["操作成功"]]);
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
  phone.partner(act, which);
  await tapSlowly(...presses);
  expect(shows(which)).toBe(false);
});
