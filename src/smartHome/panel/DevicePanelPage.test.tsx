/*
 * Drives whole device panels on a simulated phone whose servers answer late or not at all, and
 * compares what the panel shows with what the device ended up with. The tests share one pattern:
 * prepare the answers, tap, let time pass, then look. The delays and the times passed belong
 * together, so changing one of them can leave a test checking nothing.
 */
import { screen } from "@testing-library/react-native";
import { pass, show, tap, toasts } from "../../../test/kit";
import { openPanel, openPanelFromHome } from "../../../test/panels";
import { AloTLampControlPage } from "../../newsmarthomealot/devices/lamp/AloTLampControlPage";

test("a panel without a device says so and closes", async () => {
  const pop = jest.fn();
  // The cast lets these few members stand for the whole navigation type.
  const navigation = {
    canGoBack: () => true,
    isFocused: () => true,
    pop,
    // Subscribing must give back a function, since that is what a listener is removed with.
    addListener: () => () => {},
  } as never;
  const phone = show(<AloTLampControlPage navigation={navigation} route={{ key: "lamp", name: "lamp" }} />);
  expect(screen.queryByText("开灯")).toBeNull();
  // The panel closes by a timer of 1 that starts on mounting, so the toast and `pop` are looked
  // for after it.
  await pass(1);
  expect(toasts(phone)).toEqual(["未找到设备"]);
  expect(pop).toHaveBeenCalledTimes(1);
  expect(phone.requests).toEqual([]);
});

// The state expected is the one that the second press leaves: the robot ends with 3, from "自动回充".
test.each([
  ["living-lamp", ["开灯", "开灯"], { status: true }],
  ["thermostat", ["调高温度", "调高温度"], { set_temperature: 2800 }],
  ["robot", ["自动清扫", "自动回充"], { state: 3 }],
])("%s: a quick command doesn't overtake a slow one", async (deviceId, presses, state) => {
  const { phone, device } = await openPanel(deviceId);
  phone.answer("shadow/update", { delay: 5000 });
  for (const press of presses) await tap(press);
  // Must outlast the slow answer: 6000 against its delay of 5000.
  await pass(6000);
  expect(device.state).toMatchObject(state);
});

test.each([
  ["living-lamp", "开灯", false, "shadow/update"],
  ["thermostat", "开关", true, "shadow/update"],
  ["air-conditioner", "开关", true, "virtualDeviceControl"],
])(
  "%s: a slow command still shows after a look into another app",
  async (deviceId, press, before, address) => {
    const { phone, device } = await openPanel(deviceId, one => {
      one.state.status = before;
    });
    const isOn = () => screen.getByLabelText(press).props.accessibilityState.checked;
    // With `times: 1` the delay is used up by the command itself, so later requests to this
    // address aren't held back.
    phone.answer(address, { delay: 2000, times: 1 });
    await tap(press);
    phone.away(0);
    await pass(3000);
    // Both sides have to agree: a lamp that was off must be on in the device and on its switch.
    expect([device.state.status, isOn()]).toEqual([!before, !before]);
  },
);

const off = { status: false };
// The old answer says "off", is held back for 6000 and comes in after the press, since 3000 and
// 5000 pass in all. The switch must still show "on".
test.each([
  ["living-lamp", "开灯", "shadow/update", { value: 0 }],
  ["thermostat", "开关", "acquireDeviceState", { deviceStates: [{ state: off }] }],
  ["air-conditioner", "开关", "acquireDeviceState", { deviceStates: [{ state: off }] }],
])(
  "%s: an answer that was asked for before a press doesn't undo it, also where the newer one gets lost",
  async (deviceId, press, address, data) => {
    const { phone } = await openPanel(deviceId, (device, servers) => {
      Object.assign(device.state, off);
      servers.answer(address, { data, delay: 6000, times: address === "shadow/update" ? 5 : 1 });
    });
    await tap(press);
    await pass(3000);
    phone.answer(address, { lost: true, times: 5 });
    phone.away(0);
    await pass(5000);
    expect(screen.getByLabelText(press).props.accessibilityState.checked).toBe(true);
  },
);

// Opened from the home, so that there is a screen to come back to once the device is gone.
test.each(["living-lamp", "living-curtain", "robot"])("%s: deleted, it takes its panel along", async id => {
  await openPanelFromHome(id);
  await tap("设备详情");
  await tap("删除设备");
  await tap("删除");
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
});

test.each(["thermostat", "robot"])("%s: offline, it says so", async id => {
  await openPanel(id, device => {
    device.online = false;
  });
  expect(screen.getByText("设备处于离线状态，暂时无法操作")).toBeTruthy();
});
