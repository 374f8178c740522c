/*
 * Runs the app against a simulated phone and checks that its lists follow what changes elsewhere:
 * through a partner, on another screen, or by a removal that shows only once a press is answered.
 * Each test opens the smart home page, lets a second pass, walks along the labels in `way`,
 * changes the home or the answers, and then looks at what is shown. Waits and delayed answers are
 * both counted in milliseconds, so their order decides what a test proves.
 */
import { screen } from "@testing-library/react-native";
import type { Simulator } from "../../../simulator/Simulator";
import { open, pass, placeViews, pressBackKey, shows, tap, tapSlowly } from "../../../test/kit";

// An empty way stays on the page that opens first.
test.each([
  ["the devices", []],
  ["the sensors", ["应用"]],
  ["the notices", ["设置", "消息通知"]],
  ["a sensor", ["大门门磁"]],
])("%s tell what somebody else at home has armed and disarmed", async (_, way) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  // The pattern covers the whole text, so a longer label that merely contains one of these words
  // doesn't count.
  const saysArmed = () => shows(/^已(布防|启动)$/);
  expect(saysArmed()).toBe(true);
  phone.partner("disarms the home");
  phone.away(60);
  await pass(1000);
  expect(saysArmed()).toBe(false);
  phone.partner("arms the home");
  // The phone isn't put away this time, so the screen has to learn of the change while it stands
  // open.
  await pass(61_000);
  expect(saysArmed()).toBe(true);

  // Whoever has no network can't know whether that still holds.
  phone.host.handset.setReachable(false);
  phone.away(60);
  await pass(1000);
  expect(saysArmed()).toBe(false);
  phone.host.handset.setReachable(true);
  await pass(1000);
  expect(saysArmed()).toBe(true);
});

test.each([
  ["the devices", ["厨房烟感"]],
  ["the sensors", ["应用", "安防数据", "详情"]],
])("%s don't say that something is armed which was disarmed on another screen", async (_, way) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  // With answers held back for 10 seconds, the look after 2 seconds comes before the lists can
  // have told anything new. The 20 seconds after it leave room for them to arrive.
  for (const path of ["queryDevice", "app/securityList"]) phone.answer(path, { delay: 10_000, times: 9 });
  await tapSlowly("厨房烟感布防");
  await pressBackKey();
  await pass(2000);
  expect(shows("已布防")).toBe(false);
  await pass(20_000);
  expect(shows("已布防")).toBe(true);
});

test.each([
  ["renames a device", "客厅吊灯", ["设置", "设备管理"], "新客厅吊灯"],
  ["adds an infrared remote", undefined, ["万能遥控器"], "电视遥控"],
])("a list shows that somebody else %s", async (act, which, way, name) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  // Counts only what isn't hidden, so a screen that lies covered can't add to the number. The test
  // compares with the count before, which also holds where the name stands there already.
  const inFront = () => screen.queryAllByText(name, { includeHiddenElements: false }).length;
  const before = inFront();
  phone.partner(act, which);
  phone.away(60);
  await pass(1000);
  expect(inFront()).toBe(before + 1);
});

const homeOf = ({ estate }: Simulator) => estate.home.groups[0];

// Each `remove` changes the simulated home behind the app's back, and the presses follow without a
// reload being asked for. `splice(1)` keeps the first group, while `splice(0)` empties its list.
test.each<[string, way: string[], remove: (phone: Simulator) => unknown, presses: [string, string?][]]>([
  [
    "陈默",
    ["设置", "家庭组管理", "3栋1201"],
    phone => homeOf(phone).members.pop(),
    [["编辑"], ["移出陈默"], ["确定"]],
  ],
  [
    "爸妈家",
    ["设置", "家庭组管理"],
    ({ estate }) => estate.home.groups.splice(1),
    [["退出", "爸妈家"], ["确定"]],
  ],
  ["主机名称", ["设置", "网关管理"], phone => homeOf(phone).devices.splice(0), [["删除设备"], ["删除"]]],
  ["厨房", ["设置", "设备管理"], phone => homeOf(phone).rooms.splice(0), [["编辑", "客厅吊灯"], ["厨房"]]],
  ["开启中", ["场景", "双控"], ({ estate }) => estate.automating.pairs.splice(0), [["更多"], ["删除"]]],
])("%s leaves its list when a press tells that it is gone", async (name, way, remove, presses) => {
  placeViews(15, 160, 165, 82);
  const phone = open({
    keyPage: "smartHome",
    prepare: ({ estate }) =>
      estate.automating.pairs.push({
        automaticId: "pair",
        groupId: "group-home",
        automaticState: 1,
        deviceIds: ["living-lamp", "living-curtain"],
        triggerDevAttrs: [],
      }),
  });
  await pass(1000);
  await tapSlowly(...way);
  expect(shows(name)).toBe(true);
  remove(phone);
  for (const press of presses) await tap(...press);
  await pass(1000);
  expect(shows(name)).toBe(false);
});

test.each<[string, way: string[], path: string, presses: [string, string?][]]>([
  ["爸妈家", ["设置", "家庭组管理"], "getGroupDetail", [["退出", "爸妈家"], ["确定"]]],
  ["陈默", ["设置", "家庭组管理", "3栋1201"], "getGroupNumbers", [["编辑"], ["移出陈默"], ["确定"]]],
])("%s doesn't come back with a list from before they went", async (name, way, path, presses) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  // Takes the newest matching request, whose reply still contains the name that the presses will
  // remove.
  const [list] = phone.requests.filter(({ url }) => url.includes(path)).slice(-1);
  const { data } = list.reply as { data: unknown };
  // This old list needs 3000 ms, so it is still under way when the presses are made and falls
  // within the 5000 ms waited before the last look. The lost answers after it bring no newer list
  // that could hide its effect.
  phone.answer(path, { data, delay: 3000 });
  phone.answer(path, { lost: true, times: 9 });
  phone.away(0);
  for (const press of presses) await tap(...press);
  expect(shows(name)).toBe(false);
  await pass(5000);
  expect(shows(name)).toBe(false);
});
