import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { pass, tap, tapSlowly, toasts } from "../../../../test/kit";
import { openPanel, openPanelFromHome } from "../../../../test/panels";
import { virtualKeys } from "../remote/IrVirtualKeyTable";

/** What has been sent since last asked: each key with its frame, and each reported state. */
const sent = ({ requests }: Simulator): unknown[] =>
  requests.splice(0).flatMap(({ url, body }): unknown[] => {
    const { controlParam, list } = body as {
      controlParam?: { state: { virId: string; airData?: string } };
      list?: object;
    };
    if (url.endsWith("/virtualDeviceReportState")) return [list];
    if (!url.endsWith("/virtualDeviceControl") || !controlParam) return [];
    const { virId, airData } = controlParam.state;
    return airData ? [[labelOf(virId), airData]] : [labelOf(virId)];
  });

/** The kind of remote and the label that a key id stands for. */
const labelOf = (virId: string): string =>
  Object.entries(virtualKeys).flatMap(([kind, keys]) =>
    Object.keys(keys)
      .filter(label => keys[label] === virId)
      .map(label => `${kind} ${label}`),
  )[0];

const isOn = (): boolean => screen.getByLabelText("开关").props.accessibilityState.checked;

test.each([
  ["television", "F005"],
  ["iptv", "F010"],
  ["set-top-box", "F009"],
])("%s: all keys on the panel go out as its own", async (id, kind) => {
  const { phone } = await openPanel(id);
  await tap("数字键盘");
  const labels = ["上", "左", "确定", "右", "下", "音量-", "音量+", "7", "0", "返回键"];
  for (const label of labels) await tap(label);
  const keys = labels.map(label => `${kind} ${label.replace("返回键", "返回")}`);
  expect(sent(phone)).toEqual(keys);
});

test("the power look is reported, and there again when the panel is next opened from the home", async () => {
  const phone = await openPanelFromHome("television");
  expect(isOn()).toBe(false);
  await tap("开关");
  await pass(1000);
  expect(isOn()).toBe(true);
  expect(sent(phone)).toEqual(["F005 开关", { status: true }]);
  await tapSlowly("返回", "电视遥控");
  expect(isOn()).toBe(true);
});

test("an air conditioner gets its whole state with each key, and none but power while it is off", async () => {
  const { phone } = await openPanel("air-conditioner");
  for (const label of ["制暖", "调高温度", "开关", "调高温度", "制暖", "调低温度", "开关"]) {
    await tap(label);
    await pass(1000);
  }
  expect(sent(phone)).toEqual([
    ["F006 开关", "19010201010102"],
    { status: true, mode: 1, temperature: 25 },
    ["F006 tmp+", "1A010201010502"],
    { status: true, mode: 1, temperature: 26 },
    ["F006 制暖", "1A010201010205"],
    { status: true, mode: 4, temperature: 26 },
    ["F006 tmp-", "19010201010605"],
    { status: true, mode: 4, temperature: 25 },
    ["F006 开关", "19010201000105"],
    { status: false, mode: 4, temperature: 25 },
  ]);
});

test.each([
  [30, "调高温度"],
  [16, "调低温度"],
])("an air conditioner at %s degrees goes no further", async (temperature, key) => {
  const { phone } = await openPanel("air-conditioner", ({ state }) =>
    Object.assign(state, { status: true, temperature, mode: null }),
  );
  expect(screen.getByLabelText("制冷").props.accessibilityState.checked).toBe(true);
  await tap(key);
  expect(sent(phone)).toEqual([]);
  expect(screen.getByText(String(temperature))).toBeTruthy();
});

test("quick presses go out in their order, and none waits with a temperature that a later one has changed", async () => {
  const { phone } = await openPanel("air-conditioner", ({ state }) =>
    Object.assign(state, { status: false, temperature: 20, mode: 4 }),
  );
  phone.answer("virtualDeviceControl", { delay: 2000, times: 4 });
  const press = async (...labels: string[]) => {
    for (const label of labels) {
      fireEvent.press(screen.getByLabelText(label));
      await pass(100);
    }
  };
  await press("开关", "调高温度", "调高温度");
  expect(screen.getByText("22")).toBeTruthy();
  await pass(1000);
  // None can overtake another on its way, which would leave the appliance in an older state.
  expect(phone.requests.filter(({ url }) => url.endsWith("/virtualDeviceControl"))).toHaveLength(1);
  await pass(6000);
  expect(sent(phone)).toEqual([
    ["F006 开关", "14010201010105"],
    { status: true, mode: 4, temperature: 20 },
    ["F006 tmp+", "16010201010505"],
    { status: true, mode: 4, temperature: 22 },
  ]);

  await press("调高温度", "调高温度", "开关");
  await pass(6000);
  expect(sent(phone)).toEqual([
    ["F006 tmp+", "17010201010505"],
    { status: true, mode: 4, temperature: 23 },
    ["F006 开关", "18010201000105"],
    { status: false, mode: 4, temperature: 24 },
  ]);

  await press("开关");
  await pass(1000);
  phone.answer("virtualDeviceControl", { delay: 1000 });
  phone.answer("virtualDeviceControl", { code: "500" });
  await press("调高温度", "调高温度", "调高温度");
  expect(screen.getByText("27")).toBeTruthy();
  await pass(3000);
  expect(screen.getByText("25")).toBeTruthy();
});

test("a late answer about the state doesn't undo what was pressed", async () => {
  await openPanel("television", ({ state }, phone) => {
    Object.assign(state, { status: false });
    phone.answer("acquireDeviceState", { delay: 3000 });
  });
  await tap("开关");
  await pass(5000);
  expect(isOn()).toBe(true);
});

test("of two answers about the state the newer one shows", async () => {
  const { phone, device } = await openPanel("television", (_, servers) => {
    servers.answer("acquireDeviceState", {
      data: { deviceStates: [{ state: { status: false } }] },
      delay: 2000,
    });
  });
  device.state.status = true;
  phone.answer("acquireDeviceState", { delay: 2000 });
  phone.away(0);
  await pass(3000);
  expect(isOn()).toBe(true);
});

const heatingOff = [["F006 开关", "1A010201000105"], { status: false, mode: 4, temperature: 26 }];
const startValues = [["F006 开关", "19010201010102"], { status: true, mode: 1, temperature: 25 }];

test.each([
  ["air-conditioner", "slow", [{ delay: 1500 }], heatingOff],
  ["air-conditioner", "lost", [{ lost: true }], startValues],
  ["air-conditioner", "refused", [{ code: "500" }], heatingOff],
  ["air-conditioner", "refused twice", [{ code: "500" }, { code: "500" }], startValues],
  ["fan", "slow", [{ delay: 1500 }], ["F007 开关", { status: false }]],
  ["fan", "refused", [{ code: "500" }], ["F007 开关", { status: false }]],
])("%s, running: its power key waits for the state, whose answer is %s", async (id, _, answers, expected) => {
  const { phone } = await openPanel(id, ({ state }, simulator) => {
    Object.assign(state, { status: true, temperature: 26, mode: 4 });
    for (const answer of answers) simulator.answer("acquireDeviceState", answer);
  });
  await tap("开关");
  await pass(4000);
  expect(sent(phone)).toEqual(expected);
});

test("an air conditioner that was set without knowing its state isn't shown by the late answer", async () => {
  await openPanel("air-conditioner", ({ state }, phone) => {
    Object.assign(state, { status: true, temperature: 26, mode: 4 });
    phone.answer("acquireDeviceState", { delay: 5000 });
  });
  await tap("开关");
  await pass(6000);
  expect(screen.getByText("25")).toBeTruthy();
});

test("a fan is switched on by its speed key, and its other keys work whatever it shows", async () => {
  const { phone } = await openPanel("fan");
  await tap("一档");
  for (const press of [1, 2]) {
    await tap("开关");
    await pass(1000 * press);
  }
  expect(sent(phone)).toEqual([
    "F007 一档",
    "F007 开/风速",
    { status: true },
    "F007 开关",
    { status: false },
  ]);
});

test.each([
  ["television", "F005 开关"],
  ["fan", "F007 开/风速"],
  ["air-conditioner", ["F006 开关", "19010201010102"]],
])("%s: a refused press is told and not reported, and the next one does the same again", async (id, key) => {
  const { phone } = await openPanel(id);
  phone.answer("virtualDeviceControl", { code: "500", times: 2 });
  for (const _ of [1, 2]) {
    await tap("开关");
    await pass(1000);
    expect(isOn()).toBe(false);
  }
  expect(sent(phone)).toEqual([key, key]);
  expect(toasts(phone)).toEqual(["控制失败", "控制失败"]);
});

test("a remote that gets another name shows it when the resident comes back", async () => {
  await openPanelFromHome("fan");
  await tap("设备详情");
  await pass(1000);
  fireEvent.changeText(screen.getByPlaceholderText("请输入设备名称"), "大风扇");
  await tap("完成");
  await pass(1000);
  expect(screen.getByText("大风扇")).toBeTruthy();
});
