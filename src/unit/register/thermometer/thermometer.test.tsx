/*
 * Drives the thermometer pages from the resident's side, against simulated Bluetooth devices and a
 * simulated service. The helpers open the page, pair a device and take a reading; the tests then
 * change the surroundings and check what the screen, the device and the service show. Time moves
 * on only through `pass`, so the waits are part of what is tested. State changes made outside a
 * tap are wrapped in `act`, so that React has redrawn before the next check.
 */
import { act, screen } from "@testing-library/react-native";
import { measure, thermometersNear } from "../../../../simulator/areas/unit/thermometers";
import { open, pass, pressBackKey, sentTo, tap, toasts } from "../../../../test/kit";

type Phone = ReturnType<typeof open>;

const android = { os: "android" } as const;

/**
 * `surroundings` is spread last, so a test can add to the launch settings or replace them.
 */
async function openMeasuring(surroundings = {}): Promise<Phone> {
  const phone = open({ keyPage: "EpidemicRegister", ...surroundings });
  await pass(1500);
  await tap("测温登记", "林晓");
  await pass(1000);
  await tap("智能测温>>");
  await pass(1000);
  return phone;
}

/**
 * The confirmation has to come first, since the start button does nothing without it. The 2000 ms
 * are enough for a device that is near and willing to connect.
 */
async function pair(): Promise<void> {
  await tap("已确认上述操作");
  await tap("开始添加");
  await pass(2000);
}

/**
 * The short wait lets the reading travel from the device to the screen.
 */
async function hold({ host }: Phone, degrees: number): Promise<void> {
  act(() => measure(host, degrees));
  await pass(100);
}

test("a thermometer is paired, measures, and reports once; both screens close", async () => {
  const phone = await openMeasuring();
  await tap("开始添加");
  await pass(2000);
  // A running search would show its cancel button, so the tap before the confirmation has started
  // nothing.
  expect(screen.queryByText("取消")).toBeNull();
  await pair();
  screen.getByText("添加成功");
  // The message doesn't close by itself, even after five seconds.
  await pass(5000);
  await tap("添加成功");
  screen.getByText("设备：Belter_TP20A7");

  // A reading that arrives before the start is ignored.
  await hold(phone, 36.1);
  screen.getByText("初始状态");
  // The label changes to 取消 under the finger. A second quick tap on the same spot must not cancel
  // what the first one began.
  const spot = { pageX: 180, pageY: 600 };
  await tap("开始测温", undefined, spot);
  await tap("取消", undefined, spot);
  screen.getByText("测温中...");
  // 45 lies above the limit of 43, so the measuring goes on.
  await hold(phone, 45);
  screen.getByText("测温中...");
  // 36.57 shows as 36.5, because the last digit is dropped; rounding would give 36.6.
  await hold(phone, 36.57);
  screen.getByText("36.5℃");
  screen.getByText("已测完");

  // Only the first report is refused. The refusal and the retry make the two requests counted
  // below, so the tap after the success has sent nothing.
  phone.answer("temperature/report", { code: "500", msg: "系统繁忙", times: 1 });
  await tap("保存并上报");
  await pass(500);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  await tap("保存并上报");
  await pass(500);
  await tap("提交成功");
  await tap("保存并上报");
  await pass(3000);
  screen.getByText("家庭成员");
  expect(sentTo(phone, "temperature/report")).toHaveLength(2);
  expect(phone.estate.household.temperatures[0]).toMatchObject({ memberId: "member-1", temperature: "36.5" });
  expect(thermometersNear(phone.host)[0].connected).toBe(false);
});

test("nothing near, nothing that connects, no Bluetooth: the resident learns of each and can try again", async () => {
  const phone = await openMeasuring({ phone: android });
  const [thermometer] = thermometersNear(phone.host);
  const { bluetooth } = phone.host;
  // Switched off before pairing, so the search finds nothing: 2000 ms pass in `pair` and 4000 more
  // here.
  act(() => bluetooth.switchDevice(thermometer, false));
  await pair();
  await pass(4000);
  screen.getByText("添加失败");

  // Made to refuse before it is switched on, so that it can't connect in between.
  act(() => thermometer.setConnects(false));
  act(() => bluetooth.switchDevice(thermometer, true));
  await tap("重新添加");
  // Trying again goes straight to the search, without the start page.
  expect(screen.queryByText("开始添加")).toBeNull();
  await pass(5000);
  screen.getByText("添加失败");

  act(() => thermometer.setConnects(true));
  act(() => bluetooth.setOn(false));
  await pass(100);
  await tap("重新添加");
  screen.getByText("请开启手机蓝牙");
  await tap("取消");
  act(() => bluetooth.setOn(true));
  await pass(100);
  await pair();
  screen.getByText("添加成功");
});

test("a thermometer of an earlier day is looked for three times, and found when the resident waits on", async () => {
  const phone = await openMeasuring({ phone: android });
  const [thermometer] = thermometersNear(phone.host);
  await pair();
  await tap("添加成功");
  await tap("开始测温");
  // Sends a raw frame. Bytes 6 and 7 are 14 and 80, so 14 * 256 + 80 = 3664, which reads as 36.6;
  // the marker lands at index 14.
  const send = async (marker: number) => {
    act(() =>
      phone.host.bluetooth.send(thermometer, "FFF4", [
        ...Array(6).fill(0),
        14,
        80,
        ...Array(6).fill(0),
        marker,
      ]),
    );
    await pass(100);
  };
  await send(205);
  screen.getByText("已测完");
  await pressBackKey();
  await pass(1000);
  expect(thermometer.connected).toBe(false);

  act(() => phone.host.bluetooth.switchDevice(thermometer, false));
  await tap("智能测温>>");
  await pass(1000);
  screen.getByText("正在连接...");
  // While the link is still connecting, a tap on start changes nothing.
  await tap("开始测温");
  screen.getByText("初始状态");
  await pass(18_000);
  await tap("继续连接");
  act(() => phone.host.bluetooth.switchDevice(thermometer, true));
  await pass(2500);
  screen.getByText("已连接");
  // Finding a known thermometer again isn't announced as adding one.
  expect(screen.queryByText("添加成功")).toBeNull();

  // The last reading comes once more: it may be somebody else's.
  await tap("开始测温");
  await send(205);
  screen.getByText("测温中...");
  expect(thermometer.written).toHaveLength(7);
  // The temperature bytes are the same as before; the new marker alone makes it a new reading.
  await send(206);
  screen.getByText("36.6℃");
  // Again two quick taps on one spot: the first returns to the initial status, and the second must
  // not open the pairing that now stands under the finger.
  const spot = { pageX: 320, pageY: 650 };
  await tap("重新测温>>", undefined, spot);
  await tap("重新配对>>", undefined, spot);
  screen.getByText("初始状态");

  await tap("重新配对>>");
  // Opening the pairing page doesn't yet drop the connection.
  expect(thermometer.connected).toBe(true);
  await pair();
  screen.getByText("添加成功");
  await tap("添加成功");
  await pass(30_000);
  await tap("重新配对>>");
  await pressBackKey();
  expect(thermometer.connected).toBe(false);
});

test("a lost connection is told, and comes back when the resident asks for it", async () => {
  const { host } = await openMeasuring();
  const [thermometer] = thermometersNear(host);
  await pair();
  await tap("添加成功");
  act(() => host.bluetooth.setOn(false));
  await pass(100);
  await tap("未连接，点击重新连接");
  // Declining the request for Bluetooth also gives up the reconnection: once Bluetooth is back,
  // ten seconds pass without one, until the resident taps again.
  await tap("取消");
  act(() => host.bluetooth.setOn(true));
  await pass(10_000);
  expect(thermometer.connected).toBe(false);
  await tap("未连接，点击重新连接");
  screen.getByText("正在连接...");
  await pass(2000);
  screen.getByText("已连接");
});

test("a search doesn't end while the thermometer that it found is being connected to", async () => {
  const { host } = await openMeasuring();
  const [thermometer] = thermometersNear(host);
  act(() => host.bluetooth.switchDevice(thermometer, false));
  await pair();
  // With the 2000 ms in `pair` the device appears at 4700 ms. The next check is at 6100, past the
  // 6000 that the search view waits by default, and the success comes by 6600.
  await pass(2700);
  act(() => host.bluetooth.switchDevice(thermometer, true));
  await pass(1400);
  expect(thermometer.connected).toBe(false);
  expect(screen.queryByText("添加失败")).toBeNull();
  await pass(500);
  screen.getByText("添加成功");
});
