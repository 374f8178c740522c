/*
 * Drives the thermostat's panel through its buttons against simulated servers, then compares the
 * commands sent, the device's state, the texts shown and the toasts. Most tests first shape the
 * device or the servers' answers in the callback of `openPanel`, since the panel begins to ask as
 * it opens. Delayed, refused and lost answers bring out how wishes and reports work together.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { pass, tap, toasts } from "../../../../test/kit";
import { newCommands, openPanel } from "../../../../test/panels";

const CONTROL = "AirConditionerControl";

test("each press sends its change with what the thermostat has; switching off is sent alone", async () => {
  const { phone } = await openPanel("thermostat");
  expect(screen.getByText("制冷中...")).toBeTruthy();
  // Seven presses give five commands: after the first 开关 the thermostat is off, so 调低温度 and 制冷 are
  // disabled and send nothing.
  for (const press of ["调高温度", "制热", "开关", "调低温度", "制冷", "开关", "调低温度"]) await tap(press);
  // Switching on again brings back mode 4 and 2700, which the command for switching off didn't
  // carry.
  expect(newCommands(phone)).toEqual([
    [CONTROL, { status: true, mode: 3, set_temperature: 2700 }],
    [CONTROL, { status: true, mode: 4, set_temperature: 2700 }],
    [CONTROL, { status: false }],
    [CONTROL, { status: true, mode: 4, set_temperature: 2700 }],
    [CONTROL, { status: true, mode: 4, set_temperature: 2600 }],
  ]);
  expect(screen.getByText("制热中...")).toBeTruthy();
});

test("quick presses add up and show at once; what was refused is taken back and told", async () => {
  const { phone, device } = await openPanel("thermostat", thermostat => {
    // Half a degree shows that steps add to the value and don't round it: 2550, 2650, 2750.
    thermostat.state.set_temperature = 2550;
  });
  // The two steps succeed and the change of mode is refused.
  phone.answer("shadow/update", { delay: 300, times: 2 });
  phone.answer("shadow/update", { code: "500", delay: 600 });
  await tap("调高温度");
  await tap("调高温度");
  await tap("制热");
  // Nothing has been answered yet; these are the wishes.
  expect(screen.getByText("27.5")).toBeTruthy();
  expect(screen.getByText("制热中...")).toBeTruthy();
  // Outlasts the three delays even one after another: 300 + 300 + 600 = 1200.
  await pass(1500);
  expect(device.state).toMatchObject({ status: true, mode: 3, set_temperature: 2750 });
  expect(screen.getByText("27.5")).toBeTruthy();
  // Only the mode goes back; the temperature was accepted with the steps before.
  expect(screen.getByText("制冷中...")).toBeTruthy();
  expect(toasts(phone)).toEqual(["控制失败"]);

  // A press that is taken after one that was refused brings the temperature along.
  phone.answer("shadow/update", { code: "500", delay: 300 });
  await tap("调高温度");
  await tap("制热");
  await pass(1000);
  // The step to 2850 was refused, but 制热 was pressed while 2850 still showed and so carried it.
  expect(device.state).toMatchObject({ status: true, mode: 4, set_temperature: 2850 });
  expect(screen.getByText("28.5")).toBeTruthy();
});

test("a thermostat whose answer is lost is asked what it has done", async () => {
  const { phone, device } = await openPanel("thermostat");
  await tap("调高温度");
  // The command arrives and only its answer is lost. The thermostat, once asked, says that it is
  // off, so no toast comes.
  phone.answer("shadow/update", { lost: "answer" });
  await tap("开关");
  await pass(31_000);
  expect([screen.queryAllByText("休眠中").length, toasts(phone)]).toEqual([1, []]);

  // Now the command has no effect. The thermostat still says off, which isn't the wish, and its
  // new temperature shows as well.
  phone.answer("shadow/update", { lost: true });
  await tap("开关");
  device.state.set_temperature = 2200;
  await pass(31_000);
  screen.getByText("休眠中");
  screen.getByText("22");
  expect(toasts(phone)).toEqual(["控制失败"]);
});

test("a temperature or mode that nobody has told isn't shown, changed or sent", async () => {
  const { phone } = await openPanel("thermostat", thermostat => {
    thermostat.state = { status: false };
  });
  for (const press of ["开关", "调高温度"]) await tap(press);
  // One "--" stands for the temperature and one for the activity.
  expect([screen.getAllByText("--").length, screen.queryByText(/制热中/)]).toEqual([2, null]);
  // The step is disabled without a temperature, so the last command is the switch's, with neither
  // mode nor temperature.
  expect(newCommands(phone).slice(-1)).toEqual([[CONTROL, { status: true }]]);
});

test("what a thermostat tells after the first press shows", async () => {
  const { device } = await openPanel("thermostat", (thermostat, servers) => {
    thermostat.state = { status: false };
    servers.answer("acquireDeviceState", { delay: 1500 });
  });
  // This wish holds `status` alone, so it doesn't cover the mode and temperature told afterwards.
  await tap("开关");
  Object.assign(device.state, { mode: 4, set_temperature: 2100 });
  await pass(1000);
  expect(screen.getByText("21")).toBeTruthy();
  expect(screen.getByText("制热中...")).toBeTruthy();
});

test("a thermostat keeps what it leaves out, and loses what it tells as null", async () => {
  const report = (state: object) => ({ data: { deviceStates: [{ state }] } });
  const { phone } = await openPanel("thermostat", (_, servers) =>
    servers.answer("acquireDeviceState", report({ status: true, set_temperature: null })),
  );
  // The report leaves the mode out, so the one from the device list stays; the temperature told as
  // null goes.
  screen.getByText("制冷中...");
  screen.getByText("--");

  // Nor does it come back with the answer to a lost press.
  phone.answer("shadow/update", { lost: true });
  // The question after the lost press gets this answer, and the earlier mode must not show again.
  phone.answer("acquireDeviceState", report({ status: true, mode: null }));
  await tap("制热");
  await pass(31_000);
  expect([screen.getAllByText("--").length, toasts(phone)]).toEqual([2, ["控制失败"]]);
});

test("a thermostat that never tells its mode keeps the one that it has agreed to", async () => {
  const { phone } = await openPanel("thermostat", (thermostat, servers) => {
    // Neither the device list nor any report has a mode, so only an accepted command can supply
    // one.
    thermostat.state = { status: true };
    servers.answer("acquireDeviceState", { data: { deviceStates: [{ state: { status: true } }] }, times: 9 });
  });
  await tap("制热");
  await pass(1000);
  phone.answer("shadow/update", { lost: true });
  await tap("制冷");
  await pass(31_000);
  // The lost wish for cooling is gone, and mode 4 from the accepted command is left.
  screen.getByText("制热中...");
});

test("until the thermostat answers the device list tells its state", async () => {
  const { phone, device } = await openPanel("thermostat", (_, servers) => {
    servers.answer("acquireDeviceState", { delay: 1500 });
  });
  expect(screen.getByText("26")).toBeTruthy();
  device.state.status = false;
  await pass(500);
  expect(screen.getByText("休眠中")).toBeTruthy();
  // Switched off, the panel has this button disabled.
  fireEvent.press(screen.getByLabelText("制热"));
  expect(newCommands(phone)).toEqual([]);
});
