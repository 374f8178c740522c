/*
 * Works the lamp's screen as a resident would and compares what it shows with the simulated lamp.
 * Besides plain orders it covers answers that come late, are refused or get lost, and the lamp's
 * joining of a scene. Sliders and the colour wheel are moved by their accessibility action, one
 * step at a time.
 */
import { act, screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import { openFromHome } from "../../../../test/gatewayPanels";
import { open, pass, tap, toasts, type } from "../../../../test/kit";

const LAMP = "床头彩灯";
const isOn = (label: string) => screen.getByLabelText(label).props.accessibilityState.checked;
const stands = (label: string) => screen.getByLabelText(label).props.accessibilityValue.now;
const nudge = (label: string) =>
  act(() =>
    screen.getByLabelText(label).props.onAccessibilityAction({ nativeEvent: { actionName: "increment" } }),
  );

test("each control commands the lamp", async () => {
  const { phone, gateway, device } = await openFromHome(LAMP);
  const light = gateway.light(device.uId);
  expect([isOn("开灯"), stands("亮度"), stands("色温")]).toEqual([true, 70, 34]);
  nudge("亮度");
  nudge("色温");
  await tap("七彩渐变");
  await pass(500);
  expect(light).toMatchObject({ loops: true, kelvin: 4380, level: 203 });
  // Refused while the colours run, which gives the first of the toasts below. The next tap stops
  // the loop, and the wheel then works.
  nudge("色温");
  await tap("七彩渐变");
  nudge("色盘");
  await pass(500);
  expect(light.loops).toBe(false);
  expect(light.sat).toBeGreaterThan(100);
  await tap("白炽光");
  await pass(500);
  expect([light.hue, light.sat, isOn("白炽光")]).toEqual([1, 1, true]);
  await tap("开灯");
  // The lamp is off by now, so white light is refused and not shown as chosen.
  await tap("白炽光");
  await pass(500);
  expect([device.deviceState, isOn("白炽光")]).toEqual([0, false]);
  expect(toasts(phone)).toEqual(["请先停止七彩渐变", "设置白炽灯成功", "请先开启彩灯"]);
});

test("a press counts more than the answer to an earlier question, and white light is claimed once it shines", async () => {
  const { phone } = await openFromHome(LAMP, {
    prepare(simulator) {
      // The lamp says that it is on, but 3 seconds late, when the resident has already switched it
      // off.
      simulator.answer("DevovuVazaroz.request 404", { data: 1, delay: 3000 });
      // Refuses the order for white light once, so its button must not be shown as chosen.
      simulator.answer("DevovuVazaroz.request 409", { code: "500", msg: "", times: 1 });
    },
  });
  await tap("白炽光");
  await pass(500);
  expect([toasts(phone), isOn("白炽光")]).toEqual([["操作失败"], false]);
  await tap("开灯");
  await pass(3000);
  expect(isOn("开灯")).toBe(false);
});

test("a lamp that was switched off isn't shown as lit by an answer from before, though a later one is lost", async () => {
  const { phone } = await openFromHome(LAMP, {
    prepare(simulator) {
      // Used in turn: the first answer, still saying on, comes after 5 seconds, and the one to the
      // question asked on return never does.
      simulator.answer("DevovuVazaroz.request 404", { data: 1, delay: 5000 });
      simulator.answer("DevovuVazaroz.request 404", { lost: true });
    },
  });
  await tap("开灯");
  await pass(500);
  // Makes the screen ask again. That question must not bring the older answer back into force,
  // even though it stays unanswered itself.
  phone.away(0);
  await pass(5000);
  expect(isOn("开灯")).toBe(false);
});

test("a lamp that refuses to go out is shown as lit", async () => {
  const { phone } = await openFromHome(LAMP);
  phone.answer("DevovuVazaroz.request 403", { error: { desc: "设备不在线" } });
  await tap("开灯");
  await pass(500);
  // The switch follows the gateway's word, and the toast gives the gateway's own reason.
  expect([isOn("开灯"), toasts(phone)]).toEqual([true, ["设备不在线"]]);
});

test("a lamp that obeys is shown as it is, though its answer is lost", async () => {
  const { phone, device } = await openFromHome(LAMP);
  phone.answer("DevovuVazaroz.request 403", { lost: "answer" });
  await tap("开灯");
  // Outlasts the wait for the lost answer. The lamp is then asked for its state, reports 0, and no
  // failure is told.
  await pass(31_000);
  expect([device.deviceState, isOn("开灯"), toasts(phone)]).toEqual([0, false, []]);
});

test("after an hour away a lamp is shown as the partner has left it", async () => {
  // No automation of the home switches it in this hour.
  jest.setSystemTime(new Date(2026, 4, 20, 10));
  const { phone } = await openFromHome(LAMP);
  await tap("开灯");
  await pass(500);
  expect(isOn("开灯")).toBe(false);
  // Happens unseen while the app is away; the question asked on return brings it to light.
  phone.partner("switches a gateway's device", LAMP);
  phone.away(60);
  await pass(1000);
  expect(isOn("开灯")).toBe(true);
});

test("a slow command still shows after a look into another app", async () => {
  const { phone, device } = await openFromHome(LAMP);
  phone.answer("DevovuVazaroz.request 403", { delay: 2000, times: 1 });
  await tap("开灯");
  // The screen asks for the state while the order is still under way; 4 seconds are enough for its
  // answer, which takes 2.
  phone.away(0);
  await pass(4000);
  expect([device.deviceState, isOn("开灯")]).toEqual([0, false]);
});

/** Opens the lamp for a new scene. `level` is how it answers when it is asked for its brightness. */
async function openForScene(level: object) {
  const phone = open({ route: "FeebiSceneConfigurePage" });
  await pass(1000);
  await type("场景名称", "夜读");
  await tap("添加设备+");
  await pass(1000);
  // Set before the lamp is opened, since its screen asks for the brightness at once.
  phone.answer("DevovuVazaroz.request 407", level);
  await tap(LAMP);
  await pass(1000);
  // One list of members for each saved scene of that name, so an empty result means that no scene
  // has been saved.
  const members = () =>
    phone.estate.gatewayHomes
      .gatewayIn(ROOM)
      ?.scenes.filter(({ senceName }) => senceName === "夜读")
      .map(scene => scene.members);
  return { phone, members };
}

test("a scene takes the light that the lamp shows, once the lamp has told it", async () => {
  const { members } = await openForScene({ data: { value: 90 }, delay: 2000 });
  await tap("白炽光");
  await tap("开/关");
  // Both presses come before the brightness is known. They wait for it, and together they may add
  // the lamp just once.
  for (const _ of [1, 2]) await tap("完成", "智能照明");
  await pass(3000);
  screen.getByText("场景任务");
  expect(members()).toEqual([[expect.objectContaining({ state: 0, light: { level: 90, hue: 1, sat: 1 } })]]);
});

test("a lamp that is on doesn't join a scene without any light", async () => {
  // The brightness stays unknown and counts as 0, so a lamp that is on is turned away with a
  // toast.
  const { phone, members } = await openForScene({ code: "500" });
  await tap("完成", "智能照明");
  await pass(1000);
  expect([toasts(phone), members()]).toEqual([["请先调节亮度"], []]);
  // A brightness chosen by hand is enough, though the lamp never told its own.
  nudge("亮度");
  await tap("完成", "智能照明");
  await pass(1000);
  expect(members()).toMatchObject([[{ state: 1, light: { level: 26 } }]]);
});
