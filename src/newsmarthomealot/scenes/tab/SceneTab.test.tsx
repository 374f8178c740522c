/*
 * Drives the scene tab as a resident would, against a simulated service. The tab's cases start
 * from openTab, set up answers with a delay, a refusal or a loss, then tap, let time pass and look
 * at the screen and the requests sent. The tile and the guide are shown alone, without the home
 * around them.
 */
import { screen } from "@testing-library/react-native";
import type { Scenario } from "../../../../simulator/estate/state";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, pressBackKey, sentTo, show, tap } from "../../../../test/kit";
import { ImageSwitch } from "../../../common/widgets/ImageSwitch";
import { SceneItem } from "../../base/SceneItem";
import type { SceneHome } from "./SceneHome";
import { SceneTabGuideView } from "./SceneTabGuideView";
import { SceneTileRow } from "./SceneTileRow";

/** The home on its scene tab. */
async function openTab(scenario?: Scenario, prepare?: (simulator: Simulator) => void) {
  // The prepare callback goes to open, so what it changes is in place before the home's first
  // load.
  const phone = open({ keyPage: "smartHome", scenario, prepare });
  await pass(1000);
  await tap("场景");
  await pass(500);
  return phone;
}

test("a resident runs a scene and switches an automation off", async () => {
  const phone = await openTab();
  expect(screen.getAllByText(/触发$/).map(({ props }) => props.children)).toEqual([
    "手动触发",
    "自动触发",
    "多重触发",
  ]);
  // Disabled: nothing happens.
  await tap("执行", "观影");
  // The delay keeps the run unanswered long enough for the spinner to be seen; the 500 passed
  // below then goes beyond these 300.
  phone.answer("execAutomatic", { delay: 300 });
  await tap("执行", "离家");
  expect(screen.getByLabelText("执行中")).toBeTruthy();
  await pass(500);
  // One request for two taps: the disabled scene sent nothing.
  expect(sentTo(phone, "execAutomatic")).toHaveLength(1);
  expect(screen.getByText("\n离家 执行完毕\n")).toBeTruthy();
  await tap("我知道了");

  // The refusal serves a single request. The switch stays on after it, and the second tap gets
  // through.
  phone.answer("updateAutomaticState", { code: "500" });
  await tap("起夜灯的开关");
  expect(screen.getByText("执行失败")).toBeTruthy();
  await tap("我知道了");
  expect(screen.getByLabelText("起夜灯的开关")).toBeChecked();
  await tap("起夜灯的开关");
  expect(screen.getByText("\n起夜灯 已禁用\n\n即使条件满足也不会被触发\n")).toBeTruthy();
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("what somebody else has changed shows on a refusal, and when the resident comes back", async () => {
  const phone = await openTab();
  // The row is still on the screen when the scene is gone from the service, so the run is refused,
  // and the list that follows no longer has it.
  phone.partner("deletes a scene", "离家");
  await tap("执行", "离家");
  await tap("我知道了");
  expect(screen.queryByText("离家")).toBeNull();
  phone.partner("switches an automation off", "起夜灯");
  // Nothing is tapped after the return, so the new state can only come from a reload.
  phone.away(60);
  await pass(500);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("a switch that is answered during a reload shows its new state", async () => {
  const phone = await openTab();
  // The reload takes 1000 and the switch 300, so the switch is answered while the list is still on
  // its way. The check after 600 sees the switch's own answer, the one after another 2000 sees
  // that the list did not undo it.
  phone.answer("queryAutomaticList", { delay: 1000 });
  phone.answer("updateAutomaticState", { delay: 300 });
  await tap("起夜灯的开关");
  phone.emit("updateMain", 4);
  await pass(600);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
  await pass(2000);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("an automation that was switched off stays so when only a list from before comes through", async () => {
  const phone = await openTab();
  // This reply dates from before the switch, so it still has the automation enabled.
  const [list] = phone.requests.filter(({ url }) => url.endsWith("queryAutomaticList"));
  const { data } = list.reply as { data: unknown };
  // The first reload brings the old list late, and the requests after it are lost, so no newer
  // list can put the state right.
  for (const answer of [
    { data, delay: 1000 },
    { lost: true, times: 9 },
  ])
    phone.answer("queryAutomaticList", answer);
  phone.emit("updateMain", 4);
  // Lets the reload go out before the tap, which makes its list older than the switch.
  await pass(10);
  await tap("起夜灯的开关");
  await pass(2000);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("an automation that was switched shows it, also when the answer was lost", async () => {
  const phone = await openTab();
  // The service carries out the change but its reply never arrives, so the new state has to be
  // learnt in another way.
  phone.answer("updateAutomaticState", { lost: "answer" });
  await tap("起夜灯的开关");
  await pass(31_000);
  expect(screen.getByLabelText("起夜灯的开关")).not.toBeChecked();
});

test("what failed to load says so and can be asked for again; what is there stays", async () => {
  // The refusals are set before the first load, so the tab opens with neither automations nor
  // recommendations.
  const phone = await openTab(undefined, simulator => {
    simulator.answer("queryAutomaticList", { code: "500", times: 3 });
    simulator.answer("getSceneTemplateList", { code: "500" });
  });
  // A failed load must not pass for a home without scenes, which would offer to add one.
  expect(screen.queryByText("立即添加+")).toBeNull();
  expect(screen.getByText("推荐加载失败，点击重试")).toBeTruthy();
  await tap("加载失败，点击重试");
  await pass(500);
  expect(screen.getByText("睡前提醒")).toBeTruthy();
  expect(screen.getByText("离家")).toBeTruthy();

  // This time scenes are already there: they stay, and the retry line appears above them.
  phone.answer("queryAutomaticList", { code: "500" });
  phone.emit("updateMain", 4);
  await pass(500);
  expect(screen.getByText("离家")).toBeTruthy();
  await tap("加载失败，点击重试");
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();
});

test("a home without scenes offers to add one to whoever may", async () => {
  const phone = await openTab(undefined, ({ estate }) => {
    for (const group of estate.home.groups) group.scenes = [];
  });
  expect(screen.getByText("立即添加+")).toBeTruthy();
  await tap(/切换家庭组/);
  // Set just before the group is chosen, so that the new group's spinner can be seen.
  phone.answer("queryAutomaticList", { delay: 300 });
  await tap("爸妈家");
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  await pass(500);
  // In this group the resident gets the notice instead of the button.
  expect(screen.getByText("暂无场景")).toBeTruthy();
  expect(sentTo(phone, "getSceneTemplateList").at(-1)).toMatchObject({
    familyGroupId: "group-parents",
  });
});

test("one changed automation redraws one row of 200", async () => {
  await openTab("large");
  // The spy is placed after the tab has opened, so the first drawing of the 200 rows is not
  // counted.
  const drawn = jest.spyOn(ImageSwitch.prototype, "render");
  const [first] = screen.getAllByLabelText(/的开关$/).map(({ props }) => props.accessibilityLabel);
  await tap(first);
  // The contexts are the switches whose render ran. The set folds repeated draws of one row
  // together, so the redraws while waiting and after the answer count once.
  expect(new Set(drawn.mock.contexts.map(({ props }) => props.accessibilityLabel))).toEqual(new Set([first]));
});

test("a tile runs its scene; a disabled one says so", async () => {
  const scene = Object.assign(new SceneItem(), {
    automaticName: "离家",
    automaticType: 4,
    automaticState: 1,
  });
  // The mock agrees without touching the scene, so the disabled state that stops the second tap
  // was not set by it.
  const home = { controlScene: jest.fn(), setLinkageState: jest.fn(async () => true) };
  const context = { _sceneSwitchAlert: { show: jest.fn() } };
  show(<SceneTileRow rowData={scene} viewHomeCL={home as unknown as SceneHome} context={context as never} />);
  await tap("离家的开关");
  await tap("离家");
  expect(home.controlScene).not.toHaveBeenCalled();
  expect(context._sceneSwitchAlert.show.mock.calls.map(([{ messText }]) => messText)).toEqual([
    expect.stringContaining("已禁用"),
    expect.stringContaining("此场景目前处于禁用状态"),
  ]);
});

test("the guide leads through four steps and is then done with", async () => {
  const phone = show(<SceneTabGuideView left={300} top={40} />);
  for (const button of ["下一步", "下一步", "下一步"]) await tap(button);
  // The back key must not end the guide: the last button is still there to be tapped afterwards.
  await pressBackKey();
  await tap("我知道了");
  expect(screen.queryByText("智能场景不会再触发")).toBeNull();
  expect(phone.storage.values.get("hasShowSceneGuidView")).toBe("true");
});
