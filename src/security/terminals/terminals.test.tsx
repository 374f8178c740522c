/*
 * Drives the terminal screens against a simulated phone and gateway, and checks what is shown as
 * well as what the gateway holds or was asked. openTerminal goes from the alarm page to the entry
 * with the given name, and orderOnce bends a single answer to one request code. Time moves on by
 * pass, so the delays and counts depend on the order of taps and passes.
 */
import { act, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { boxes, labelOf } from "../../../simulator/areas/security/terminals";
import type { Simulator } from "../../../simulator/Simulator";
import {
  alertText,
  askedSdk,
  callsOf,
  open,
  pass,
  pressBackKey,
  pull,
  shows,
  simulate,
  tap,
  toasts,
  type,
} from "../../../test/kit";
import { SHRequestCode as Code } from "../SHRequestCode";

/**
 * A timeout leaves open whether the gateway acted, while REFUSED is its plain no. The scan screen
 * words the two differently; linking shows one message for both.
 */
const FAILED = { error: { status: "TIMEOUT" } };
const REFUSED = { result: { status: "FAIL" } };

/** The alarm system at home, with one of its terminals. */
async function openTerminal(name: string, prepare?: (phone: Simulator) => void) {
  const phone = open({
    keyPage: "alarmWarning",
    params: { uid: "unit-7_room-3-1201" },
    phone: { os: "android" },
    prepare,
  });
  await pass(1000);
  // The name may also be 添加设备, which leads to the scanner instead of a terminal.
  await tap(name);
  await pass(500);
  return phone;
}

const gatewayOf = ({ estate }: Simulator) => estate.alarmSdk.gateways[0];
const requests = (phone: Simulator, code: Code) => askedSdk(phone, "SmartHomeManager", code);
const orderOnce = (phone: Simulator, code: Code, order: object) =>
  phone.answer(`SmartHomeManager.request ${code}`, { ...order, times: 1 });

test("a terminal is renamed and deleted once its gateway has said so", async () => {
  const phone = await openTerminal("入户门磁");
  expect(shows("手动配对")).toBe(false);
  await type("设备名称", " 大门 ");
  orderOnce(phone, Code.CHANGE_TERMINAL_NAME, REFUSED);
  await tap("完成");
  await pass(500);
  // After a refusal the title keeps the old name, although the new one stays in the field: the
  // second tap on 完成 sends it without typing again.
  expect([toasts(phone), shows("大门"), shows("入户门磁")]).toEqual([["网络异常，请重试~"], false, true]);
  await tap("完成");
  await pass(500);
  expect([shows("大门"), gatewayOf(phone).terminals[0].name]).toEqual([true, "大门"]);

  await tap("删除");
  await tap("取消");
  orderOnce(phone, Code.DELETE_TERMINAL, FAILED);
  // The first round meets the ordered failure and leaves all 5 terminals. The order is used up by
  // then, so the second round deletes one and 4 are left.
  for (const left of [5, 4]) {
    await tap("删除");
    await tap("确认");
    await pass(1000);
    expect(gatewayOf(phone).terminals).toHaveLength(left);
  }
  expect([shows("已连接到4个设备"), shows("大门")]).toEqual([true, false]);
});

test("a siren is linked with the terminals that the gateway agrees to", async () => {
  const phone = await openTerminal("声光报警器");
  const isOn = (name: string) => screen.getByLabelText(name).props.accessibilityState.checked;
  await tap("联动设备");
  await pass(500);
  expect([isOn("入户门磁"), isOn("客厅红外"), screen.queryByLabelText("声光报警器")]).toEqual([
    true,
    false,
    null,
  ]);
  for (const order of [FAILED, REFUSED]) {
    orderOnce(phone, Code.ADD_LINKPAGE_TERMINAL, order);
    await tap("客厅红外");
    await pass(500);
  }
  expect([toasts(phone), isOn("客厅红外")]).toEqual([["关联失败", "关联失败"], false]);
  // The readings of the links are held back for three seconds, so what the switches show after one
  // second can't come from them.
  phone.answer(`SmartHomeManager.request ${Code.GET_LINKPAGE_TERMINALS}`, { delay: 3000, times: 2 });
  await tap("客厅红外");
  await tap("入户门磁");
  await pass(1000);
  expect([isOn("入户门磁"), isOn("客厅红外")]).toEqual([false, true]);
  await pass(3000);
  expect(
    gatewayOf(phone)
      .terminals.map(({ isaomrel }) => isaomrel)
      .slice(0, 2),
  ).toEqual(["0", "1"]);

  // Checked again once the late readings are in: they must not turn the switches back.
  expect([isOn("入户门磁"), isOn("客厅红外")]).toEqual([false, true]);
  // Neither a failed reading nor an empty list may switch off a link that is shown; only the
  // failure is told.
  for (const order of [FAILED, { result: { status: "OK", result: [] } }]) {
    orderOnce(phone, Code.GET_LINKPAGE_TERMINALS, order);
    await pull();
    await pass(500);
    expect([shows(/刷新失败/), isOn("客厅红外")]).toEqual([order === FAILED, true]);
  }

  const unlink = () => phone.partner("unlinks an alarm terminal from the siren");
  unlink();
  phone.away(60);
  await pass(500);
  expect(isOn("客厅红外")).toBe(false);
  await tap("客厅红外");
  await pass(1000);
  await pressBackKey();
  // Unlinked while the linking screen is closed, so opening it again has to show the gateway's
  // state and not the one it was left in.
  unlink();
  await tap("联动设备");
  await pass(500);
  expect(isOn("客厅红外")).toBe(false);
});

test("a terminal without a name gets one", async () => {
  const [item] = simulate().estate.alarmSdk.gateways[0].terminals;
  // The name is undefined on the route and null at the gateway; both have to count as empty when
  // 完成 is tapped.
  const params = { gateWayId: "ith-2001", item: { ...item, name: undefined } };
  const phone = open({
    route: "SecurityAlarmTerminalDetail",
    params,
    prepare: simulator => Object.assign(gatewayOf(simulator).terminals[0], { name: null }),
  });
  await pass(1000);
  await tap("完成");
  expect(alertText()).toContain("设备名称不能为空");
  await tap("确认");
  await type("设备名称", "大门");
  await tap("完成");
  await pass(500);
  expect([shows("大门"), gatewayOf(phone).terminals[0].name]).toEqual([true, "大门"]);
});

test("a terminal keeps its new name when an answer from before the change comes last", async () => {
  const phone = await openTerminal("入户门磁");
  // The terminals are copied now, so that the delayed answer still carries the old name after the
  // rename has gone through.
  const result = { status: "OK", result: gatewayOf(phone).terminals.map(terminal => ({ ...terminal })) };
  orderOnce(phone, Code.GET_TERMINAL_BY_GATEWAY_ID, { result, delay: 3000 });
  phone.away(1);
  await type("设备名称", "大门");
  await tap("完成");
  await pass(1000);
  // The rename is answered within the first second; the old list, held back for three, comes in
  // during this wait.
  await pass(3000);
  expect([shows("大门"), shows("入户门磁")]).toEqual([true, false]);
});

test("a terminal that somebody else has renamed or deleted reads so", async () => {
  const phone = await openTerminal("入户门磁");
  phone.partner("renames an alarm terminal");
  phone.away(60);
  await pass(500);
  expect(shows("新入户门磁")).toBe(true);
  // The screen doesn't know of this second rename. Tapping 完成 with an unchanged name has to fetch
  // 新新入户门磁, not send 新入户门磁 over it.
  phone.partner("renames an alarm terminal");
  await tap("完成");
  await pass(500);
  expect([shows("新新入户门磁"), gatewayOf(phone).terminals[0].name]).toEqual([true, "新新入户门磁"]);
  phone.partner("deletes an alarm terminal");
  // The terminal is gone already, and the resident still has to end on the list, which counts 4
  // devices.
  await tap("删除");
  await tap("确认");
  await pass(2000);
  expect([shows("删除"), shows("已连接到4个设备")]).toEqual([false, true]);
});

test.each([
  [
    "that can't be asked for leads to the app's own settings",
    "gotoAppSysDetailActivity",
    async () => Promise.reject(),
  ],
  [
    "that is refused for good leads to the phone's",
    "gotoSysSettingActivity",
    async () => "never_ask_again" as const,
  ],
])("a camera %s", async (_, settings, cameraPermission) => {
  const phone = await openTerminal("声光报警器", simulator =>
    runInAction(() => {
      const gateway = gatewayOf(simulator);
      // With the siren alone on the gateway there is nothing to link it with, and the way to the
      // scanner goes through 添加设备 on the linking screen.
      gateway.terminals = gateway.terminals.filter(({ name }) => name === "声光报警器");
      simulator.host.handset.setCamera("denied");
      simulator.phone.cameraPermission = cameraPermission;
    }),
  );
  await tap("联动设备");
  await pass(1000);
  await tap("添加设备");
  await pass(500);
  await tap("确认");
  expect(phone.calls.at(-1)?.operation).toBe(settings);
});

test("a siren is paired within a minute, then tried out, whatever help is read meanwhile", async () => {
  const phone = await openTerminal("声光报警器");
  const times = () => gatewayOf(phone).signals.map(({ what }) => what);
  await tap("手动配对");
  await tap("开始配对");
  expect(shows("59s")).toBe(true);
  await pass(12_000);
  await tap("取消");
  await pass(12_000);
  // Twelve seconds hold the requests at 0, 5 and 10 seconds, which makes 3; the twelve after the
  // cancel add none. Leaving by the back key below adds 3 more in the same way, and one more
  // release of the screen.
  expect([times().length, callsOf(phone, "NetworkManager.cancelKeepScreenOn").length]).toEqual([3, 1]);

  await tap("开始配对");
  await pass(12_000);
  await pressBackKey();
  await pass(12_000);
  expect([times().length, callsOf(phone, "NetworkManager.cancelKeepScreenOn").length]).toEqual([6, 2]);

  await tap("手动配对");
  await tap("开始配对");
  // The help lies over the pairing screen for the whole minute, and the countdown has to go on
  // beneath it.
  await tap("如何配对");
  await pass(59_900);
  // A full run sends 6 requests, so 6 + 6 = 12. The test screen may not open before the sixtieth
  // second, which falls into the next pass.
  expect([times().length, shows("配对测试")]).toEqual([12, false]);
  await pass(1000);
  await tap("开启测试");
  await tap("关闭测试");
  await pass(1000);
  // The off came within a second of the on and was dropped.
  expect(times().slice(12)).toEqual(["on"]);
  await tap("联动设备");
  await pass(500);
  await tap("返回");
  await pass(500);
  expect([shows("设备名称"), shows("配对测试"), shows("如何配对")]).toEqual([true, false, false]);
});

test("a terminal is added by its code, one at a time", async () => {
  const phone = await openTerminal("添加设备");
  const scan = async (text: string) => {
    act(() => {
      // The same code is reported twice in a row, as a camera does; the second report must not
      // start another request or alert.
      phone.scan(text);
      phone.scan(text);
    });
    await pass(500);
  };
  const secondSiren = "目前一个网关暂仅支持添加一个声光报警器";
  // The first text has two pieces where three are needed. The last names 104 and then 001: the
  // label read from it would keep 001, yet it is refused as a siren because each piece is looked
  // at.
  for (const [text, told] of [
    ["code:001&sn:T0017000101", "暂不支持此二维码"],
    [labelOf(boxes.第二个声光报警器), secondSiren],
    ["code:104&code:001&sn:T1047000105", secondSiren],
  ]) {
    await scan(text);
    expect(alertText()).toContain(told);
    // Scanned while the alert is still open, a good code has to be ignored; that is why no request
    // is found after the loop.
    await scan(labelOf(boxes.卧室门磁));
    await tap("确认");
  }
  expect(requests(phone, Code.ADD_TERMINAL)).toEqual([]);
  // Three pieces are enough to be sent, even without a kind. "sn:9:9" is split at each colon and
  // only the first value kept, so terminalSN is "9" while scanResult holds the whole text.
  await scan("a:1&b:2&sn:9:9");
  expect(requests(phone, Code.ADD_TERMINAL)).toEqual([
    { gatewayId: "ith-2001", terminalSN: "9", scanResult: "a:1&b:2&sn:9:9" },
  ]);
  expect(alertText()).toContain("暂不支持此二维码");
  await tap("确认");
  orderOnce(phone, Code.ADD_TERMINAL, FAILED);
  await scan(labelOf(boxes.卧室门磁));
  expect(alertText()).toContain("网络异常，请重试~");
  await tap("确认");
  await scan(labelOf(boxes.卧室门磁));
  await pass(1000);
  // One refused, one failed and one accepted request make 3, though each code was reported twice.
  expect([shows("已连接到6个设备"), requests(phone, Code.ADD_TERMINAL).length]).toEqual([true, 3]);
});
