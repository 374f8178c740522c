/*
 * Drives the time screens as a resident would, by tapping, turning wheels and going back, and then
 * checks what the store holds or the screen tells. One test starts from the editor, to follow
 * saved hours back through the sheet; the others open a screen over a prepared store. Together
 * they fix what saves what: the hours are kept by their page's save button, the days by that of
 * their own page.
 */
import { screen, within } from "@testing-library/react-native";
import { open, pass, pressBackKey, tap, turn } from "../../../../test/kit";
import type { RouteName } from "../../../common/Navigation";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { GUIDE_SEEN } from "../editor/CreateSceneGuideView";

/** Opens a screen over the scene that is being edited. */
async function over(route: RouteName, scene: Partial<SceneEditorStore> = {}) {
  const store = Object.assign(new SceneEditorStore(), scene);
  open({ route, params: { sceneManageVm: store } });
  await pass(1000);
  return store;
}

const isChosen = (...texts: string[]) => {
  // `getByRole` throws unless exactly one radio is checked, so this also proves that no second row
  // is chosen.
  const row = screen.getByRole("radio", { checked: true });
  return texts.every(text => within(row).queryByText(text));
};

const hoursOf = (store: SceneEditorStore) => [store.validStartTime, store.validEndTime, store.validTimeText];

const evening = { validStartTime: "19:30:00", validEndTime: "20:00:00" };

test("a new scene may run all day; a preset replaces that", async () => {
  const store = await over("AIoTSceneValidTimeSelectPage");
  expect(isChosen("全天", "24小时")).toBe(true);
  await tap("夜间");
  await tap("保存");
  expect(hoursOf(store)).toEqual(["18:00:00", "06:00:00", "夜间"]);
});

test("the editor and its sheet tell the hours that were saved", async () => {
  open({
    route: "AIoTSceneManagePage",
    prepare: ({ storage }) => storage.values.set(GUIDE_SEEN, "true"),
  });
  await pass(1000);
  await tap("生效时间");
  await pass(500);
  await tap("生效时间段");
  await pass(1000);
  await tap("夜间");
  await tap("保存");
  await pass(1000);
  // Still the sheet, which stayed open underneath; after "完成" the same words must come from the
  // editor itself.
  expect(screen.getByText("每天 夜间")).toBeTruthy();
  await tap("完成");
  await pass(500);
  expect(screen.queryByText("设置生效时间")).toBeNull();
  expect(screen.getByText("每天 夜间")).toBeTruthy();
});

test("hours of one's own may end on the next day", async () => {
  const store = await over("AIoTSceneValidTimeSelectPage", evening);
  expect(isChosen("自定义", "19:30:00 ~ 20:00:00")).toBe(true);
  await tap("自定义");
  expect(screen.getByText("结束时间(当日)")).toBeTruthy();
  // 20:00 becomes 19:00, which is before the start at 19:30.
  turn("结束小时", "decrement");
  expect(screen.getByText("结束时间(次日)")).toBeTruthy();
  await tap("确定");
  expect(isChosen("自定义", "19:30 ~ 19:00")).toBe(true);
  await tap("保存");
  expect(hoursOf(store)).toEqual(["19:30:00", "19:00:00", "19:30~19:00"]);
});

test("hours that were cancelled aren't saved, but wait on the wheels", async () => {
  const store = await over("AIoTSceneValidTimeSelectPage", evening);
  await tap("自定义");
  turn("开始小时");
  // Closes only the panel: the page stays, with the wheels at 20:30 but the custom hours still
  // from 19:30.
  await pressBackKey();
  await tap("自定义");
  expect(screen.getByText("20:30")).toBeTruthy();
  await tap("取消");
  await tap("保存");
  expect(hoursOf(store)).toEqual(["19:30:00", "20:00:00", "19:30~20:00"]);
});

test("days that were saved count, even when the hours aren't", async () => {
  const store = await over("AIoTSceneValidTimeSelectPage", { repeatWeek: "00000011", weekText: "周末" });
  await tap("周末");
  await pass(1000);
  expect(screen.queryByText("不勾选将默认只执行一次")).toBeNull();
  // Unticks Saturday, the seventh digit, and leaves Sunday, the eighth.
  await tap("周六");
  await tap("保存");
  await pass(1000);
  expect(screen.getByText("周天")).toBeTruthy();
  await tap("白天");
  // Leaves without saving: the chosen "白天" is lost, while the days were already in the store.
  await pressBackKey();
  expect([store.repeatWeek, ...hoursOf(store)]).toEqual(["00000001", "00:00:00", "23:59:00", "全天"]);
});

test("a timer starts from the present time, and without days runs once", async () => {
  // Fixes the clock, so that the wheels start at 09:05 and one step of the minutes gives 09:06.
  jest.setSystemTime(new Date(2025, 4, 20, 9, 5));
  const store = await over("AIoTSceneTimingSelectPage", { conditionTimerRepeat: "10000011" });
  await tap("重复");
  await pass(1000);
  expect(screen.getByText("不勾选将默认只执行一次")).toBeTruthy();
  await tap("周六");
  await tap("周天");
  await tap("保存");
  await pass(1000);
  expect(screen.getByText("永不")).toBeTruthy();
  turn("分钟");
  await tap("保存");
  // With no day left the first digit is 0 too, though it was 1 while days were ticked.
  expect([store.conditionTimer, store.conditionTimerRepeat]).toEqual(["09:06", "00000000"]);
});
