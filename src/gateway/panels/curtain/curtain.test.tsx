/*
 * Plays the curtain's screen, opened from the home, against a simulated gateway, and reads the
 * picture's movements from a spy on `Animated.timing`. Request 403 sets the curtain's state and
 * 404 asks for it; the tests delay, refuse or lose their answers. `fades()` empties the spy's
 * record, so an expectation covers only what has happened since the last call.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Animated } from "react-native";
import { openFromHome } from "../../../../test/gatewayPanels";
import { pass, tap, toasts } from "../../../../test/kit";

const timing = jest.spyOn(Animated, "timing");
beforeEach(() => timing.mockClear());

/** How the picture has changed since last asked: how much of the closed curtain it shows, and in what time. */
const fades = () => {
  const configs = timing.mock.calls.splice(0).map(([, { toValue, duration }]) => [toValue, duration]);
  // 500 ms belongs to a state that was asked for, 4000 ms to a command; other animations are left
  // out.
  return configs.filter(([, duration]) => duration === 500 || duration === 4000);
};

test("a resident opens the curtain, stops it on its way and closes it", async () => {
  const { device } = await openFromHome("客厅窗帘");
  expect(fades()).toEqual([[1, 500]]);
  fireEvent.press(screen.getByLabelText("打开"));
  // The curtain hasn't answered the first press.
  await tap("关闭");
  await pass(1000);
  // State 1 is open. The single fade shows that the press on 关闭 was ignored while the first
  // command ran.
  expect([device.deviceState, ...fades()]).toEqual([1, [0, 4000]]);
  await tap("停止");
  await pass(500);
  expect([device.deviceState, ...fades()]).toEqual([2]);
  await tap("返回");
  await pass(1000);
  await tap("打开客厅窗帘");
  await pass(1000);
  // State 2 is neither end, so `closedPart` gives 0.5.
  expect(fades()).toEqual([[0.5, 500]]);
});

test("a curtain that refuses stays as it was; an answer from before a press changes nothing", async () => {
  const { phone } = await openFromHome("客厅窗帘", {
    prepare(simulator) {
      // If this late "closed" counted, it would add a fade of [1, 500].
      simulator.answer("DevovuVazaroz.request 404", { data: 0, delay: 5000 });
      simulator.answer("DevovuVazaroz.request 403", { code: "500", times: 1 });
    },
  });
  await tap("打开");
  await pass(500);
  expect([toasts(phone), fades()]).toEqual([["网络异常，操作失败"], []]);
  await tap("打开");
  await pass(5000);
  expect(fades()).toEqual([[0, 4000]]);
});

test("an opened curtain isn't drawn closed by an answer from before, though a later one is lost", async () => {
  const { phone } = await openFromHome("客厅窗帘", {
    prepare(simulator) {
      simulator.answer("DevovuVazaroz.request 404", { data: 0, delay: 5000 });
      simulator.answer("DevovuVazaroz.request 404", { lost: true });
    },
  });
  await tap("打开");
  await pass(500);
  // Coming back makes the screen ask again, and this second 404 is the lost one.
  phone.away(0);
  await pass(5000);
  expect(fades()).toEqual([[0, 4000]]);
});

test("a curtain that obeys is seen to move, though its answer is lost", async () => {
  const { phone, device } = await openFromHome("客厅窗帘");
  fades();
  phone.answer("DevovuVazaroz.request 403", { lost: "answer" });
  await tap("打开");
  // Outlasts the 30 seconds a gateway request waits; then `send` asks for the state, finds 1 and
  // counts the command as obeyed.
  await pass(31_000);
  expect([device.deviceState, toasts(phone), fades()]).toEqual([1, [], [[0, 4000]]]);
});

test("after an hour away a curtain is shown where the partner has left it", async () => {
  // No automation of the home moves it in this hour.
  jest.setSystemTime(new Date(2026, 4, 20, 10));
  const { phone } = await openFromHome("客厅窗帘");
  await tap("打开");
  await pass(5000);
  fades();
  phone.partner("switches a gateway's device", "客厅窗帘");
  phone.away(60);
  await pass(1000);
  expect(fades()).toEqual([[1, 500]]);
});
