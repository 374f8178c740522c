/*
 * Drives the scene editor by taps and typing against a simulated home, then checks what the home
 * holds, what was told and which requests were sent. openEditor opens the screen by itself, while
 * beginScene reaches it from the home. Forced answers are set before the tap that asks for them,
 * and `pass` lets the time go by that requests and animations need. Many cases turn on lost
 * answers, refusals and a partner's changes, where a careless save would make a second scene or
 * overwrite somebody's work.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { PanGestureHandler, State } from "react-native-gesture-handler";
import type { ReactTestInstance } from "react-test-renderer";
import { sense } from "../../../../simulator/areas/newsmarthomealot/scenes/running/happenings";
import { deviceOf } from "../../../../simulator/estate/home/SmartHome";
import type { PhoneChoice } from "../../../../simulator/phone/devices";
import type { Simulator } from "../../../../simulator/Simulator";
import {
  alertText,
  open,
  pass,
  pressBackKey,
  sentTo,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../test/kit";
import { GUIDE_SEEN } from "./CreateSceneGuideView";

type Phone = ReturnType<typeof open>;

/**
 * Looked up anew at each call, so a test sees the scenes as the home holds them now.
 */
const scenesOf = ({ estate }: Phone) => estate.home.groups[0].scenes;
const sceneOf = (phone: Phone, id: string) => scenesOf(phone).find(({ automaticId }) => automaticId === id);
const sceneNamed = (phone: Phone, name: string) =>
  scenesOf(phone).find(({ automaticName }) => automaticName === name);

/** The editor, on a phone that has shown its guide. */
async function openEditor(params: object, prepare?: (simulator: Simulator) => void): Promise<Phone> {
  const phone = open({
    route: "AIoTSceneManagePage",
    params,
    // The test's own preparation can change the home, or the answer to a request that the editor
    // makes as it opens.
    prepare(simulator) {
      simulator.storage.values.set(GUIDE_SEEN, "true");
      prepare?.(simulator);
    },
  });
  // A scene with an id is fetched on mounting, and has to be there before the first tap.
  await pass(1000);
  return phone;
}

/** The same above the home, with the conditions of a new scene open. */
async function beginScene(handset?: PhoneChoice): Promise<Phone> {
  const phone = open({
    phone: handset,
    keyPage: "smartHome",
    prepare: ({ storage }) => storage.values.set(GUIDE_SEEN, "true"),
  });
  await pass(1000);
  await tapSlowly("场景", "添加");
  await tap("添加条件+");
  return phone;
}

/** Adds what is chosen on the screens behind "添加设备", in the sheet that is open. */
async function addDevice(...steps: string[]): Promise<void> {
  await tap("添加设备");
  await pass(500);
  // Tapped one after another, because a later step stands on what the earlier one opened: first
  // the device, then what it does, then the value.
  for (const step of steps) await tap(step);
  await pass(1000);
}

test("a scene is made from the home, changed and deleted", async () => {
  const phone = await beginScene();
  await tap("设备");
  await addDevice("大门门磁", "监测到开合变化", "打开");
  await tap("完成");
  await tap("添加动作+");
  await tap("设备", "推送");
  await addDevice("客厅吊灯", "开关", "关闭");
  await addDevice("水槽水浸", "布防");
  await tap("完成");

  await tap("保存");
  // Eleven characters are over the limit of ten, so this name only brings a toast; the four
  // characters of the next one pass.
  await type("给场景取个名字吧", "一二三四五六七八九十一");
  await tap("确 定");
  await type("给场景取个名字吧", "开门关灯");
  await tap("确 定");
  await tap("保存");
  await pass(1500);
  expect(toasts(phone)).toEqual(["长度超出范围", "保存成功"]);
  // The lists have to match in length and order, so a lost, doubled or swapped output would fail
  // here.
  expect(sceneNamed(phone, "开门关灯")).toMatchObject({
    automaticType: 2,
    icon: "4",
    triggerConditions: [{ conditionType: 1, triggerDevId: "door-sensor" }],
    outputValues: [
      { outputType: 2, outputDevId: "living-lamp" },
      { outputType: 6, outputState: 1 },
    ],
  });

  const lamp = deviceOf(phone.estate.home.groups[0], "living-lamp");
  expect(lamp.state.status).toBe(true);
  // Opening the door sets the saved scene off. The lamp going dark shows that the scene works, not
  // just that it was stored.
  sense(phone.estate, "door-sensor", "status", true);
  await tap("开门关灯");
  await pass(1500);
  expect(lamp.state.status).toBe(false);
  await tap("当满足以下任一条件时");
  await tap("当满足以下所有条件时");
  await tap("保存");
  await pass(1500);
  expect(sceneNamed(phone, "开门关灯")).toMatchObject({ combType: 2 });

  await tap("开门关灯");
  await pass(1500);
  // The last one is the scene's own: each row has one, too.
  fireEvent.press(screen.getAllByText("删除").at(-1) as ReactTestInstance);
  await pass(20);
  await tap("确定");
  await pass(1500);
  expect(sceneNamed(phone, "开门关灯")).toBeUndefined();
  expect(screen.queryByText("开门关灯")).toBeNull();
});

test("a new scene whose answer was lost is at home, and is saved again without a second one", async () => {
  const phone = await beginScene();
  await tap("当按下场景图标时");
  await tap("完成");
  await tap("添加动作+");
  await tap("设备", "推送");
  await addDevice("客厅吊灯", "开关", "关闭");
  await tap("完成");
  await tap("保存");
  await type("给场景取个名字吧", "关灯");
  await tap("确 定");
  // The home makes the scene, but the editor never hears of it.
  phone.answer("createAutomatic", { lost: "answer" });
  await tap("保存");
  // Long enough for the editor to give up waiting and to look in the list for what came of the
  // try.
  await pass(31_000);
  // In the editor, and in the home's list beneath it.
  expect(screen.getAllByText("关灯", { includeHiddenElements: true })).toHaveLength(2);

  await tap("关灯");
  await type("给场景取个名字吧", "熄灯");
  await tap("确 定");
  // The editor has taken over the id of the scene it found, so this save is an update, and its
  // answer is lost in turn.
  phone.answer("updateAutomatic", { lost: "answer" });
  await tap("保存");
  await pass(31_000);
  await tap("当满足以下任一条件时");
  await tap("当满足以下所有条件时");
  await tap("保存");
  await pass(1500);
  const lost = "网络异常，请检查后重试！";
  // Two lost answers, then a success. The third try still changes the same scene, so none is left
  // under the old name.
  expect(toasts(phone)).toEqual([lost, lost, "保存成功"]);
  expect(sceneNamed(phone, "熄灯")).toMatchObject({ combType: 2 });
  expect(sceneNamed(phone, "关灯")).toBeUndefined();
});

test("an iPhone's swipe back leaves a scene alone while a sheet lies over it", async () => {
  await beginScene({ os: "ios" });
  // Hands the end of a gesture straight to the last handler in the tree. A way of 1000 is enough
  // to go back without any speed, so only `enabled` can hold the swipe up.
  const swipeBack = async () => {
    const { enabled, onHandlerStateChange } = screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)!.props;
    const nativeEvent = { state: State.END, translationX: 1000, velocityX: 0 };
    if (enabled) act(() => onHandlerStateChange({ nativeEvent }));
    await pass(1000);
  };
  await swipeBack();
  // This button is still there only if the first swipe did nothing.
  await tap("完成");
  expect(screen.getByText("添加条件+")).toBeTruthy();
  await swipeBack();
  expect(screen.queryByText("添加条件+")).toBeNull();
});

describe("saving", () => {
  const refused = "您还没有本场景中的某些预设设备的使用权限";

  // Each row holds the test's name, the scene's id or none for a template, the answer forced on
  // the save, the words expected and whether the screen closes.
  test.each([
    ["an unchanged scene", "scene-night", undefined, "保存成功", true],
    ["a refused scene", "scene-night", { code: "500", msg: "服务忙" }, "服务忙", false],
    ["devices that were withdrawn", "scene-night", { code: "04002", msg: "无权限" }, refused, false],
    ["a name that is taken", undefined, { code: 431 }, "场景数据已存在，请换个场景名称试试", false],
  ])("%s", async (_, automaticId, answer, told, closes) => {
    const addCallback = jest.fn();
    const template = {
      automaticName: "新",
      automaticType: 1,
      outputValues: [{ outputType: 3, outputPush: "好" }],
    };
    const phone = await openEditor({ scene: automaticId ? { automaticId } : template, addCallback });
    // A scene with an id is updated and a template is created, so the answer is set for the
    // request that will really be sent.
    if (answer) phone.answer(automaticId ? "updateAutomatic" : "createAutomatic", answer);
    await tap("保存");
    await pass(1000);
    // Some words come as a toast and others in an alert; joining the two lets one check serve all
    // rows.
    expect([...toasts(phone), alertText()].join()).toContain(told);
    // Number(true) is 1 and Number(false) is 0: the callback runs once when the screen closes, and
    // not at all when it stays.
    expect(addCallback).toHaveBeenCalledTimes(Number(closes));
    expect(screen.queryByText("创建新场景") === null).toBe(closes);
    expect(phone.host.loading).toBe("none");
  });

  test("asks first for what is missing", async () => {
    const phone = await openEditor({ scene: { automaticName: "新", automaticType: 2 } });
    await tap("保存");
    await tap("添加条件+");
    await tap("当按下场景图标时");
    await tap("完成");
    await tap("保存");
    // The missing condition is told before the missing action, and nothing is sent while either is
    // lacking.
    expect(toasts(phone)).toEqual(["请选择触发动作", "请选择执行动作"]);
    expect(sentTo(phone, "createAutomatic")).toHaveLength(0);
  });

  test("leaves alone what somebody else has changed of an automation meanwhile", async () => {
    const phone = await openEditor({ scene: { automaticId: "scene-night" } });
    // Worked out before the partner renames the scene, from the name it still has.
    const automaticName = `新${sceneOf(phone, "scene-night")?.automaticName}`;
    phone.partner("switches an automation off", "scene-night");
    phone.partner("renames an automation", "scene-night");
    await tap("当满足以下任一条件时");
    await tap("当满足以下所有条件时");
    phone.answer("updateAutomatic", { code: "500" });
    // The first try is refused after the partner's changes were merged into it. The second must
    // not take them for the resident's own and has to keep them again.
    for (const _ of [1, 2]) await tapSlowly("保存");
    expect(sceneOf(phone, "scene-night")).toMatchObject({
      combType: 2,
      automaticState: 0,
      automaticName,
    });
  });

  test("keeps all that was made of one that couldn't be saved as it was opened", async () => {
    // Without outputs the record can't be saved as it is, so the editor has no opened version to
    // compare with.
    const phone = await openEditor({ scene: { automaticId: "scene-night" } }, ({ estate }) => {
      for (const scene of estate.home.groups[0].scenes) scene.outputValues = [];
    });
    await tap("添加动作+");
    await tap("延时");
    await tap("确定");
    await tap("完成");
    const scene = sceneOf(phone, "scene-night");
    // Somebody else fills the gap meanwhile; the resident's delay has to win all the same, on the
    // second try too.
    if (scene) scene.outputValues = [{ outputType: 3, outputPush: "别人的" }];
    phone.answer("updateAutomatic", { code: "500" });
    for (const _ of [1, 2]) await tapSlowly("保存");
    expect(sceneOf(phone, "scene-night")?.outputValues).toEqual([{ outputType: 5, outputDelayed: "1" }]);
  });

  test("tells of a name that is taken, also to whoever has gone back", async () => {
    const outputValues = [{ outputType: 3, outputPush: "好" }];
    const phone = await openEditor({ scene: { automaticName: "新", automaticType: 1, outputValues } });
    // The refusal comes a second after the tap, when the back key has already left the editor.
    phone.answer("createAutomatic", { code: 431, delay: 1000 });
    await tap("保存");
    await pressBackKey();
    await pass(2000);
    expect(toasts(phone)).toEqual(["场景数据已存在，请换个场景名称试试"]);
  });

  test.each([
    [{ code: "500" }, false],
    [{ lost: true }, false],
    [{ lost: true }, true],
  ])(
    "a new scene that never came, after %j, doesn't replace the partner's of that name",
    async (answer, isAway) => {
      const outputValues = [{ outputType: 3, outputPush: "好" }];
      const template = { automaticName: "", automaticType: 1, outputValues };
      const phone = await openEditor({ scene: template }, ({ estate, servers }) => {
        servers.goOn();
        // The count in the name makes it the one that the partner's next automation will get, so
        // the two collide.
        template.automaticName = `睡前提醒${estate.home.groups[0].scenes.length}`;
      });
      phone.answer("createAutomatic", answer);
      await tap("保存");
      // Perhaps nobody can be asked right afterwards either.
      phone.host.handset.setReachable(!isAway);
      await pass(65_000);
      phone.host.handset.setReachable(true);
      phone.partner("adds an automation");
      await tap("保存");
      await pass(1000);
      expect(toasts(phone).at(-1)).toBe("场景数据已存在，请换个场景名称试试");
      // The template has type 1 and the partner's automation type 2, so a scene that was
      // overwritten would show here.
      expect(sceneNamed(phone, template.automaticName)).toMatchObject({ automaticType: 2 });
    },
  );

  test("leaves what sets a linkage off alone", async () => {
    const phone = await openEditor({ scene: { automaticId: "scene-car-back" } });
    // A copy, because saving may change the home's own record, and the check would then compare it
    // with itself.
    const { automaticType, triggerConditions } = structuredClone(sceneOf(phone, "scene-car-back")) ?? {};
    expect(screen.getByText("车场联动场景")).toBeTruthy();
    await tap("删除", /爱车已回到停车场/);
    await tap("保存");
    await pass(1000);
    const saved = sceneOf(phone, "scene-car-back");
    expect(saved).toMatchObject({ automaticType, triggerConditions });
    expect(saved?.outputValues).toHaveLength(1);
  });
});

test("a scene that didn't load isn't saved as a new one, and can be deleted", async () => {
  // Covers both the loading on opening and the one that the save button starts.
  const failing = { code: "500", msg: "服务忙", times: 2 };
  const phone = await openEditor({ scene: { automaticId: "scene-night" } }, one =>
    one.answer("automaticDetail", failing),
  );
  await tap("保存");
  await pass(500);
  // The press on "保存" has loaded the scene again instead of saving an empty one.
  expect(sentTo(phone, "automaticDetail")).toHaveLength(2);
  expect(sentTo(phone, "createAutomatic")).toHaveLength(0);
  await tap("删除");
  await tap("确定");
  await pass(500);
  expect(sceneOf(phone, "scene-night")).toBeUndefined();
});
