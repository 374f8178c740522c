/*
 * Plays through the scene-switch panel's screen against a simulated server: binding and releasing,
 * late answers, the long-press menu, missing permission, the guide and a failed load. The tests
 * open the screen with `openPanel`, then script an answer just before the step that is to receive
 * it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, placeViews, pressBackKey, tap, toasts } from "../../../../test/kit";
import { AIoTSceneManagePage } from "../editor/AIoTSceneManagePage";

// The menu and the guide open only with a measured place, so the views need one here.
beforeEach(() => placeViews(15, 160, 165, 82));

async function openPanel(prepare?: (simulator: Simulator) => void) {
  const phone = open({
    route: "SmartSceneSwitchPage",
    device: "scene-switch",
    // The guide is marked as read before `prepare` runs, so that a test can take the mark away
    // again.
    prepare: simulator => {
      simulator.storage.values.set("isShowSceneSwitchGuide", "true");
      prepare?.(simulator);
    },
  });
  await pass(1000);
  return phone;
}

const hold = async (scene: string) => {
  fireEvent(screen.getByText(scene), "longPress");
  await pass(20);
};

test("a tap binds an automation to the panel, another one releases it", async () => {
  const phone = await openPanel();
  // The scripted refusal serves a single request: the second tap below already succeeds.
  phone.answer("bindSceneAuto", { code: "500", msg: "面板不在线" });
  await tap("离家");
  expect(toasts(phone)).toEqual(["面板不在线"]);
  expect(screen.queryByLabelText("已关联")).toBeNull();

  await tap("离家");
  expect(screen.getByText("关联成功")).toBeTruthy();
  await tap("我知道了");
  expect(screen.getAllByLabelText("已关联")).toHaveLength(1);
  await tap("离家");
  expect(screen.getByText("取消关联成功")).toBeTruthy();
  await tap("我知道了");
  expect(screen.queryByLabelText("已关联")).toBeNull();
});

test("an older answer that comes late doesn't undo a tap", async () => {
  const phone = await openPanel();
  // This empty list is asked for on the return to the app and is still under way when the tap
  // binds. Were it accepted on arrival, the tick would vanish.
  phone.answer("querySceneAuto", { data: [], delay: 2000 });
  phone.away(60);
  await tap("离家");
  await pass(3000);
  expect(screen.getAllByLabelText("已关联")).toHaveLength(1);
});

test("a long press leads to the automation and runs it once", async () => {
  const phone = await openPanel();
  await hold("起夜灯");
  // An automation of the type `AUTOMATIC` has no entry for running it.
  expect(screen.queryByText("运行")).toBeNull();
  await tap("关闭");
  // Success, the code with a text of its own, and another failure that gets the general text.
  for (const [scene, code] of [
    ["离家", "200"],
    ["观影", "04709"],
    ["回家", "500"],
  ]) {
    phone.answer("execAutomatic", { code });
    await hold(scene);
    await tap("运行");
  }
  expect(toasts(phone)).toEqual([
    "离家执行完毕",
    "该场景处于禁用状态，暂无法试运行，请先返回外部页面，启用此场景后再次尝试",
    "执行失败",
  ]);

  // The answer comes after the screen was left, and its failure is still told: the fourth toast.
  phone.answer("execAutomatic", { code: "500", delay: 2000 });
  await hold("回家");
  await tap("运行");
  await pressBackKey();
  await pass(3000);
  expect(toasts(phone)).toHaveLength(4);
});

test("an automation that the user may not use is shown and left alone", async () => {
  const forbidden = { automaticType: 1, automaticState: 1, icon: "99", auth: 0 };
  const phone = await openPanel(simulator =>
    simulator.answer("queryAutomaticList", {
      data: [
        { ...forbidden, automaticId: "safe", automaticName: "保险箱" },
        { ...forbidden, automaticId: "armed", automaticName: "门磁布防", automaticType: 3 },
      ],
    }),
  );
  // The tap and both menu entries must each give a toast, while the number of requests stays the
  // same.
  const before = phone.requests.length;
  await tap("保险箱");
  for (const entry of ["查看", "运行"]) {
    await hold("保险箱");
    await tap(entry);
  }
  expect(toasts(phone)).toEqual(Array(3).fill("您没有使用该场景的权限"));
  expect(phone.requests).toHaveLength(before);
  // Type 3 hides the entry for viewing, whatever the permission.
  await hold("门磁布防");
  expect(screen.queryByText("查看")).toBeNull();
});

test("the first automation explains the panel; without any there is nothing to explain", async () => {
  const phone = await openPanel(simulator => {
    simulator.storage.values.delete("isShowSceneSwitchGuide");
    simulator.answer("queryAutomaticList", { data: [] });
  });
  await tap("添加场景");
  await pass(1000);
  // The new list is held back so that it arrives after the editor has closed.
  phone.answer("queryAutomaticList", { delay: 2000 });
  // The editor tells that it has made one, and closes.
  screen.UNSAFE_getByType(AIoTSceneManagePage).props.route.params.addCallback();
  await pressBackKey();
  // The first pass outlasts the delay of 2000; the second leaves time for the tiles to be drawn
  // and for the guide's own wait.
  for (const _ of ["the automations have come", "and are drawn"]) await pass(2100);
  await tap("下一步");
  await tap("知道了");
  expect(phone.storage.values.get("isShowSceneSwitchGuide")).toBe("true");
});

test("until the panel's automations are known too, none is shown", async () => {
  // Only the second of the two requests fails, yet the automations that did arrive must not be
  // shown.
  const phone = await openPanel(simulator => simulator.answer("querySceneAuto", { code: "500" }));
  expect(screen.queryByText("离家")).toBeNull();
  // The empty list makes the successful retry visible: its text replaces the one asking for
  // another try.
  phone.answer("queryAutomaticList", { data: [] });
  await tap(/请点击屏幕重试/);
  expect(screen.getByText("您还没有智能场景 >")).toBeTruthy();
});
