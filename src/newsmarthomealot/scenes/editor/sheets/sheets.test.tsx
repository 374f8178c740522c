/*
 * Drives the scene editor's condition and action sheets through the whole app, as a user would,
 * with taps and typed text. Each test opens the editor on a template, changes something in a sheet
 * and closes it with "完成". The condition tests then look at the rows on the screen, and the action
 * tests save and compare the outputs that were sent. What they pin down above all is what closing
 * a sheet keeps, replaces or drops.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, tap, toasts, type } from "../../../../../test/kit";
import type { OutputValue, TriggerCondition } from "../../automation/AutomationRecord";
import type { ReadRecord } from "../../automation/readRecord";
import { GUIDE_SEEN } from "../CreateSceneGuideView";

const delay: OutputValue = { outputType: 5, outputDelayed: 10 };
const push: OutputValue = { outputType: 3, outputPush: "门开了" };
/**
 * It has a name but no device id, and that is how the sheets recognise a template's device that is
 * still to be chosen.
 */
const anyLamp: OutputValue = {
  outputType: 2,
  deviceName: "智能灯",
  outputOrder: "OnOff",
  outputDevAttrs: [{ statusCode: "status", statusValue: "true" }],
};
const anySensor = (deviceName: string): TriggerCondition => ({
  conditionType: 1,
  deviceName,
  triggerDevAttrs: [{ statusCode: "status", statusValue: "true" }],
});

/** The editor with a template, which may name devices that are still to be chosen. */
async function openTemplate(template: ReadRecord) {
  // The template is spread last, so it can override the defaults: the condition tests replace
  // automaticType 1 with 2.
  const phone = open({
    route: "AIoTSceneManagePage",
    params: { scene: { automaticName: "新场景", automaticType: 1, ...template } },
    // The guide is marked as seen beforehand, so that the tests start at the editor itself.
    prepare: ({ storage }) => storage.values.set(GUIDE_SEEN, "true"),
  });
  await pass(1000);
  return phone;
}

/** What the service gets when the scene is saved now. */
async function outputs(phone: Awaited<ReturnType<typeof openTemplate>>): Promise<unknown> {
  // Saving is part of reading the outputs. The body is taken from the latest request, so no other
  // may follow the save; without a request the result is undefined and the comparison fails.
  await tap("保存");
  return (phone.requests.at(-1)?.body as ReadRecord | undefined)?.outputValues;
}

describe("the condition sheet", () => {
  const triggerConditions = [anySensor("门磁"), anySensor("人体感应")];

  test("keeps a template's devices until another condition is chosen", async () => {
    await openTemplate({ automaticType: 2, triggerConditions });
    await tap("设备");
    // Opening the sheet takes devices without an id out of the store, so they aren't offered in
    // its list. Closing puts them back as long as nothing new was chosen.
    expect(screen.queryByText("门磁")).toBeNull();
    await tap("完成");
    expect(screen.getAllByText("暂无设备")).toHaveLength(2);
    // A tap on a device isn't one on the condition.
    await tap("门磁");
    expect(screen.queryByText("完成")).toBeNull();

    // Now the scene icon is a new choice, so closing doesn't bring the two devices back.
    await tap("设备");
    await tap("当按下场景图标时");
    await tap("完成");
    expect(screen.getByText("当按下场景图标时")).toBeTruthy();
    expect(screen.queryByText("门磁")).toBeNull();
  });

  test("lays its rows out in one order, and takes a timer back at its mark", async () => {
    await openTemplate({ automaticType: 2 });
    await tap("添加条件+");
    await tap("定时");
    await tap("保存");
    await pass(1000);
    await tap("当按下场景图标时");
    await tap("完成");
    // The timer was chosen first, yet the icon stands before it: the rows are laid out anew on
    // closing, as icon, timer, devices, whatever the order of choosing.
    const rows = screen.getAllByText(/^(当按下场景图标时|定时)$/).map(({ props }) => props.children);
    expect(rows).toEqual(["当按下场景图标时", "定时"]);

    await tap("定时");
    await tap("已选择", "定时");
    await tap("完成");
    expect(screen.queryByText("定时")).toBeNull();
  });
});

describe("the action sheet", () => {
  test("changes an action in its place", async () => {
    const phone = await openTemplate({ outputValues: [delay, push] });
    // Another kind is only looked at.
    await tap("延时");
    // "设备" with no device chosen yields no rows, and differs from the delay that was opened, so
    // closing leaves the delay alone.
    await tap("设备");
    await tap("完成");
    await tap("延时");
    await tap("推送", "智能场景");
    await type("请填写需要告知您的通知内容", "");
    await tap("确定");
    await type("请填写需要告知您的通知内容", "好");
    await tap("确定");
    await tap("完成");
    expect(toasts(phone)).toEqual(["推送内容不能为空"]);
    // The delay at index 0 is removed and the new notification put in at 0, so the second action
    // keeps its place.
    expect(await outputs(phone)).toEqual([{ outputType: 3, outputPush: "好" }, push]);
  });

  test("loses one action to two quick taps", async () => {
    const phone = await openTemplate({ outputValues: [push, push] });
    // Both presses carry one position, as a double tap does. The string in the loop has two
    // characters, hence two presses, with no waiting between them.
    const nativeEvent = { pageX: 340, pageY: 300 };
    // The first one is the condition's.
    for (const _ of "双击") fireEvent.press(screen.getAllByText("删除")[1], { nativeEvent });
    expect(await outputs(phone)).toEqual([push]);
  });

  test("sends no empty notification when its text is cleared and the panel is cancelled", async () => {
    const phone = await openTemplate({ outputValues: [push] });
    await tap("推送");
    await tap("推送", "智能场景");
    await type("请填写需要告知您的通知内容", "");
    await tap("取消");
    await tap("完成");
    // Cancelling with an empty field brings back the words that stood there when the panel opened,
    // so the saved action is unchanged.
    expect(await outputs(phone)).toEqual([push]);
  });

  test("puts an action in the place of a template's device, and leaves the others", async () => {
    const phone = await openTemplate({ outputValues: [anyLamp, push] });
    await tap("智能灯");
    // A missing device has no option noted for it, so even "设备" with an empty list counts as only
    // looking around, and the lamp stays.
    await tap("设备", "智能场景");
    await tap("完成");
    expect(screen.getByText("智能灯")).toBeTruthy();
    await tap("智能灯");
    await tap("延时");
    await tap("确定");
    await tap("完成");
    // The delay is the string "1" that the sheet starts with, because no other time was set before
    // confirming.
    expect(await outputs(phone)).toEqual([{ outputType: 5, outputDelayed: "1" }, push]);
  });

  test("tells of a scene that is disabled, and can run it still", async () => {
    const phone = await openTemplate({ outputValues: [] });
    await tap("添加动作+");
    await tap("智能场景");
    await tap("添加智能场景");
    await pass(500);
    await tap("观影");
    await pass(500);
    expect(screen.getByText("该场景处于禁用状态，请稍后先启用本场景")).toBeTruthy();
    await tap("完成");
    expect(await outputs(phone)).toEqual([{ outputType: 4, outputId: "scene-film", outputDelayed: 0 }]);
  });
});
