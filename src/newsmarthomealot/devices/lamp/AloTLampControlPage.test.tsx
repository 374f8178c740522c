/*
 * Tests the lamp's panel against a simulated phone by pressing its controls and comparing what
 * they show with the commands that went out. `newCommands` returns what was sent since it was last
 * called, so several tests call it once beforehand to drop the requests made on opening. Answers
 * queued with `answer` are used up in order, which lets a test refuse, delay or lose a particular
 * command. `pass` moves the time on so that such answers can arrive.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { open, pass, tap, toasts } from "../../../../test/kit";
import { newCommands, openPanel, openPanelFromHome } from "../../../../test/panels";

const isOn = (label: string) => screen.getByLabelText(label).props.accessibilityState.checked;
const stands = (label: string) => screen.getByLabelText(label).props.accessibilityValue.now;
/**
 * Sends what a screen reader sends to a slider. One step is ten points of the scale: 71 becomes
 * 81, and 34 goes down to 24.
 */
const nudge = (label: string, actionName = "increment") =>
  fireEvent(screen.getByLabelText(label), "accessibilityAction", { nativeEvent: { actionName } });

/** A finger on the wheel, whose diameter is 293 here; points count from its middle. */
async function touchWheel(...points: [x: number, y: number][]): Promise<void> {
  const wheel = screen.getByLabelText("色盘").props;
  // Half of 293 moves the origin to the wheel's corner, so [100, 0] becomes 246.5, 146.5 there.
  // The page position is offset by 41 and 82, so it differs from the inner one.
  const [start, ...moves] = points.map(([x, y]) => {
    const [locationX, locationY] = [x + 146.5, y + 146.5];
    return { nativeEvent: { locationX, locationY, pageX: locationX + 41, pageY: locationY + 82 } };
  });
  // Follows React Native's order of questions: the wheel may claim the touch at its start, or else
  // at a later move. It gets moves and a release only after a grant.
  let held = wheel.onStartShouldSetResponder(start);
  if (held) act(() => wheel.onResponderGrant(start));
  for (const move of moves) {
    if (held) act(() => wheel.onResponderMove(move));
    else if (wheel.onMoveShouldSetResponder(move)) {
      held = true;
      act(() => wheel.onResponderGrant(move));
    }
  }
  // A touch of a single point is released where it began. `void` drops the handler's result, so
  // `act` doesn't take it for a promise to wait for.
  if (held) act(() => void wheel.onResponderRelease(moves.at(-1) ?? start));
  await pass(100);
}

test("the panel shows the lamp, and each control commands it", async () => {
  const phone = await openPanelFromHome("living-lamp");
  // Opening the panel reads these five values. Taking them here leaves just the controls' commands
  // for the comparison below.
  expect(newCommands(phone).flat()).toEqual([
    "status",
    "brightness",
    "hue",
    "saturation",
    "colorTemperature",
  ]);
  expect([isOn("开灯"), isOn("白炽光"), stands("亮度"), stands("色温")]).toEqual([true, false, 71, 34]);

  nudge("亮度");
  nudge("色温", "decrement");
  await tap("七彩渐变");
  // Refused while the colours are changing: a toast appears, no command goes out and the slider
  // stays at 24.
  nudge("色温");
  await tap("七彩渐变");
  await tap("白炽光");
  expect([isOn("七彩渐变"), isOn("白炽光"), stands("色温")]).toEqual([false, true, 24]);
  await tap("开灯");
  // The lamp is off by now, so this brings a toast and no command. Eight presses thus make six
  // commands.
  await tap("白炽光");
  expect([isOn("开灯"), isOn("白炽光")]).toEqual([false, false]);
  expect(newCommands(phone)).toEqual([
    ["AdjustBrightness", { brightness: 206, switchTime: 1 }],
    ["AdjustColorTemperature", { colorTemperature: 3620, switchTime: 1 }],
    ["AutoChangeColor", { hue: 28, switchTime: 10 }],
    ["AdjustColor", { hue: 28, saturation: 150, switchTime: 1 }],
    ["AdjustColor", { hue: 1, saturation: 1, switchTime: 1 }],
    ["OnOff", { status: false }],
  ]);
  expect(toasts(phone)).toEqual(["请先停止七彩渐变", "设置白炽灯成功", "请先开启彩灯"]);

  await tap("返回");
  await pass(1000);
  expect(screen.getByLabelText("客厅吊灯的开关").props.accessibilityState.checked).toBe(false);
});

test("the panel follows somebody else who has switched the lamp meanwhile", async () => {
  const phone = await openPanelFromHome("living-lamp");
  // Off and on again leaves the lamp on by the resident's own last command. The panel must still
  // take over the partner's switching once it is seen again.
  await tap("开灯");
  await tap("开灯");
  phone.partner("switches a lamp", "living-lamp");
  phone.away(60);
  await pass(500);
  expect(isOn("开灯")).toBe(false);
});

test("the colour under the lifted finger is sent, or the last one that it touched", async () => {
  const { phone } = await openPanel("living-lamp");
  newCommands(phone);
  // One command per gesture, from where the finger was lifted. Hue grows clockwise from the right:
  // [0, 100] lies below the middle, a quarter turn, and gives 64.
  await touchWheel([100, 0], [0, 100]);
  // [-400, 0] is off the wheel, so the colour at [-100, 0] counts, half a turn or 128.
  await touchWheel([0, -100], [-100, 0], [-400, 0]);
  // Neither begins on the colours; the second comes upon them.
  await touchWheel([0, 0], [10, 10]);
  await touchWheel([0, 0], [120, 0], [120, 1]);
  // A screen reader goes round the ring.
  const wheel = screen.getByRole("adjustable", { name: "色盘" }).props;
  // The step starts from the wheel's last colour: hue goes from 0 to 22 and the saturation of 201
  // stays.
  act(() => wheel.onAccessibilityAction({ nativeEvent: { actionName: "increment" } }));
  await pass(100);
  expect(stands("色盘")).toBe(8);
  expect(newCommands(phone)).toEqual([
    ["AdjustColor", { hue: 64, saturation: 120, switchTime: 1 }],
    ["AdjustColor", { hue: 128, saturation: 120, switchTime: 1 }],
    ["AdjustColor", { hue: 0, saturation: 201, switchTime: 1 }],
    ["AdjustColor", { hue: 22, saturation: 201, switchTime: 1 }],
  ]);
  await tap("开灯");
  newCommands(phone);
  // With the lamp off the wheel sends nothing.
  await touchWheel([100, 0], [0, 100]);
  expect(newCommands(phone)).toEqual([]);
});

test("a lamp that refuses takes back what the press changed, and nothing else", async () => {
  const { phone } = await openPanel("living-lamp");
  // Meant for the first command. The change of brightness that follows is accepted and must
  // survive when the refusal arrives and the first press is taken back.
  phone.answer("shadow/update", { code: "500", delay: 500 });
  await tap("白炽光");
  expect(isOn("白炽光")).toBe(true);
  nudge("亮度");
  await pass(1000);
  expect([isOn("白炽光"), stands("亮度")]).toEqual([false, 81]);

  // Off and on again, and neither arrives: the lamp is still on.
  phone.answer("shadow/update", { code: "500", delay: 500 });
  phone.answer("shadow/update", { lost: true });
  await tap("开灯");
  await tap("开灯");
  // Long enough for the lost command to be given up.
  await pass(31_000);
  expect(isOn("开灯")).toBe(true);
  expect(toasts(phone)).toEqual(["控制失败", "控制失败"]);
});

test("a lamp whose answer is lost is asked what it has done", async () => {
  const phone = await openPanelFromHome("living-lamp");
  nudge("亮度");
  await pass(1000);
  // Both commands reach the lamp and just their answers are lost, so the panel can't tell success
  // from failure without asking.
  phone.answer("shadow/update", { lost: "answer", times: 2 });
  nudge("亮度");
  await tap("开灯");
  await pass(10_000);
  // Not every lamp knows each step of the slider.
  const lamp = phone.estate.home.groups[0].devices.find(({ deviceId }) => deviceId === "living-lamp");
  // The slider went from 81 to 91, but the lamp now holds 230, which reads 90. Seeing 90 at the
  // end shows that the value came from the lamp.
  Object.assign(lamp!.state, { brightness: 230 });
  await pass(40_000);
  expect([isOn("开灯"), stands("亮度"), toasts(phone)]).toEqual([false, 90, ["控制失败"]]);
  await tap("返回");
  await pass(1000);
  expect(screen.getByLabelText("客厅吊灯的开关").props.accessibilityState.checked).toBe(false);
});

test("the sliders of a lamp that hasn't told its light stand nowhere", async () => {
  await openPanel("living-lamp", (_, phone) => {
    // One for each of the five reads on opening.
    phone.answer("shadow/update", { lost: true, times: 5 });
  });
  for (const slider of ["亮度", "色温"])
    expect(screen.getByLabelText(slider).props.accessibilityValue).toBeUndefined();
  // Without a known value the step counts from 0.
  nudge("亮度");
  await pass(100);
  expect(stands("亮度")).toBe(10);
});

test("a late answer about the lamp doesn't undo a press", async () => {
  const { device } = await openPanel("living-lamp", (_, phone) => {
    // The first read on opening is the status, so this late answer says that the lamp is on, after
    // the press has switched it off.
    phone.answer("shadow/update", { data: { value: 1 }, delay: 3000 });
  });
  await tap("开灯");
  await pass(3000);
  expect(isOn("开灯")).toBe(false);
  expect(device.state.status).toBe(false);
});

test("a lamp that refuses after the resident has left says so on the home", async () => {
  const phone = await openPanelFromHome("living-lamp");
  phone.answer("shadow/update", { code: "500", delay: 1500 });
  await tap("开灯");
  await tap("返回");
  // The refusal comes after 1.5 seconds, when the panel is already closed. The home has to show
  // the toast and turn its switch back on.
  await pass(2000);
  expect(toasts(phone)).toEqual(["控制失败"]);
  expect(screen.getByLabelText("客厅吊灯的开关").props.accessibilityState.checked).toBe(true);
});

test("an offline lamp says so, and commands still go out", async () => {
  const { phone } = await openPanel("living-lamp", lamp => {
    lamp.online = false;
  });
  expect(screen.getByText("设备处于离线状态，暂时无法操作")).toBeTruthy();
  // Drops the requests made on opening, so that just the press is compared.
  newCommands(phone);
  await tap("开灯");
  expect(newCommands(phone)).toEqual([["OnOff", { status: false }]]);
});

test("the demonstration lamp does as it is told without a device", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("智能彩灯");
  await tap("开灯");
  await tap("白炽光");
  // Picking a colour ends the white light, which is why its switch is off below while the lamp
  // stays on.
  await touchWheel([100, 0]);
  expect([isOn("开灯"), isOn("白炽光")]).toEqual([true, false]);
  expect(toasts(phone)).toEqual(["设置白炽灯成功"]);
  expect(newCommands(phone)).toEqual([]);
});
