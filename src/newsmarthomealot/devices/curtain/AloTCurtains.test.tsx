/*
 * Plays a resident at the curtain's panel against a simulated phone and curtain. The tests compare
 * the commands that reach the curtain with the animations that the panel starts, since the picture
 * must follow what the curtain does and not merely what was pressed.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Animated, Image, StyleSheet } from "react-native";
import { pass, tap, toasts } from "../../../../test/kit";
import { newCommands, openPanel, openPanelFromHome } from "../../../../test/panels";

const timing = jest.spyOn(Animated, "timing");
beforeEach(() => timing.mockClear());

/** How the picture has changed since last asked: how much of the closed curtain it shows, and in what time. */
const fades = () => {
  // `splice(0)` empties the spy's own list while reading it, so a second call reports what came
  // since the first. Some tests call `fades()` just to drop the opening animation.
  const configs = timing.mock.calls.splice(0).map(([, { toValue, duration }]) => [toValue, duration]);
  // Other parts of the screen may animate too; 500 is the time for showing a known state, 4000
  // that for a movement.
  return configs.filter(([, duration]) => duration === 500 || duration === 4000);
};

/**
 * 1 opens, 2 stops and 0 closes.
 */
const command = (status: number) => ["OnOffStop", { status }];

test("a resident opens, stops and closes the curtain, and the home learns of it", async () => {
  const phone = await openPanelFromHome("living-curtain");
  // The curtain starts closed: its state is drawn as 1, fully closed, in the short time.
  expect(fades()).toEqual([[1, 500]]);
  fireEvent.press(screen.getByLabelText("打开"));
  // The curtain hasn't answered the first press.
  await tap("关闭");
  await tap("停止");
  await tap("关闭");
  expect(fades()).toEqual([
    [0, 4000],
    [1, 4000],
  ]);
  // The close that was pressed during the open is missing here: it was dropped, not queued.
  expect(newCommands(phone)).toEqual([command(1), command(2), command(0)]);

  await tap("打开");
  await tap("返回");
  await pass(1000);
  // Leaving the panel emits `updateMain`, which lets the home's switch show the opened curtain.
  expect(screen.getByLabelText("客厅窗帘的开关").props.accessibilityState.checked).toBe(true);
});

test("a curtain that refuses stays as it was, and its buttons are free again", async () => {
  const { phone } = await openPanel("living-curtain", curtain => {
    curtain.online = false;
  });
  expect(screen.getByText("设备处于离线状态，暂时无法操作")).toBeTruthy();
  fades();
  await tap("打开");
  // The second press proves that a refusal releases the buttons: two commands are sent and two
  // toasts appear.
  await tap("打开");
  expect(fades()).toEqual([]);
  expect(newCommands(phone)).toEqual([command(1), command(1)]);
  expect(toasts(phone)).toEqual(["控制失败", "控制失败"]);
});

test("a curtain whose answer is lost is asked what it has done", async () => {
  const { phone, device } = await openPanel("living-curtain");
  fades();
  phone.answer("shadow/update", { lost: "answer" });
  await tap("打开");
  await pass(31_000);
  // The state says open, which is 1 and equals the command, so the store counts it as obeyed: the
  // full movement and no toast.
  expect([device.state.status, toasts(phone), fades()]).toEqual([true, [], [[0, 4000]]]);

  // It stops on its way, and so is still open.
  await tap("关闭");
  phone.answer("shadow/update", { lost: "answer" });
  await tap("停止");
  await pass(31_000);
  // A stop is 2, but the state can only say 1 for open. The two differ, so the picture is
  // corrected to open in 500 after the closing movement had begun.
  expect([device.state.status, fades()]).toEqual([
    true,
    [
      [1, 4000],
      [0, 500],
    ],
  ]);
});

test("a late answer about the curtain doesn't undo a command", async () => {
  await openPanel("living-curtain", (_, phone) => {
    phone.answer("acquireDeviceState", {
      data: { deviceStates: [{ state: { status: false } }] },
      delay: 3000,
    });
  });
  // Half drawn, since nobody knows.
  expect(
    screen.UNSAFE_getAllByType(Image).some(({ props }) => StyleSheet.flatten(props.style).opacity === 0.5),
  ).toBe(true);
  await tap("打开");
  await pass(3000);
  // The delayed state says closed. Had it counted, a fade to 1 in 500 would follow here.
  expect(fades()).toEqual([[0, 4000]]);
});
