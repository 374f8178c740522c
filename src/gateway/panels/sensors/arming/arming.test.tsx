/*
 * Runs the arming page against the simulator and compares the switches with what the simulated
 * gateway holds in gateway.pushing. The cases cover how the cloud's list is read, refusals, lost
 * or late answers and failed refreshes. Prepared answers to jpush.php serve both the loading of
 * the list and the switching, so their order against the taps matters.
 */
import { act, screen } from "@testing-library/react-native";
import { openFromHome } from "../../../../../test/gatewayPanels";
import { pass, pull, tap, toasts } from "../../../../../test/kit";

const DOOR = "阳台门磁布防";
/**
 * Throws when no switch is there, so it also proves that 未知 isn't shown in its place.
 */
const isArmed = (name: string): boolean => screen.getByLabelText(name).props.accessibilityState.checked;

/** What the cloud says about who hears of which device. */
const options = (...item: [uid: string, appsn: number, pushoption: string][]) => ({
  text: JSON.stringify({
    total: String(item.length),
    item: item.map(([uid, appsn, pushoption]) => ({ uid, appsn, pushoption })),
  }),
});

test("a sensor is armed when the cloud tells this app of it, with its last word", async () => {
  await openFromHome("阳台门磁", {
    prepare(phone) {
      const sensors = phone.estate.gatewayHomes.gateways[0].devices;
      // The leading zero makes the id differ as text while it stays equal as a number, which the
      // model's integer parsing must see through.
      const idOf = (name: string) => `0${sensors.find(({ deviceName }) => deviceName === name)?.uId}`;
      const [door, smoke, gas] = ["阳台门磁", "厨房烟感", "厨房燃气"].map(idOf);
      // The door is armed for this app. The smoke sensor's entry belongs to app 7 and is skipped,
      // and gas is added by "1" and removed again by "0", hence true, false, false.
      phone.answer("jpush.php", options([door, 23, "1"], [smoke, 7, "1"], [gas, 23, "1"], [gas, 23, "0"]));
    },
  });
  await pass(1000);
  expect([DOOR, "厨房烟感布防", "厨房燃气布防"].map(isArmed)).toEqual([true, false, false]);
  expect(screen.getAllByText("厨房")).toHaveLength(3);
});

test("a switch shows what the cloud has agreed to; one of a sensor out of reach warns first", async () => {
  const { phone, gateway, device } = await openFromHome("阳台门磁", {
    prepare({ estate }) {
      for (const one of estate.gatewayHomes.gateways[0].devices)
        if (one.deviceName === "厨房烟感") one.deviceStatus = 0;
    },
  });
  await pass(1000);
  // The refusal comes after half a second, so the switch can be seen to stay off both during the
  // wait and after it.
  phone.answer("jpush.php", { text: '{"ErrorMsg":"Busy"}', delay: 500 });
  await tap(DOOR);
  expect(isArmed(DOOR)).toBe(false);
  await pass(1000);
  expect([isArmed(DOOR), gateway.pushing]).toEqual([false, []]);
  await tap(DOOR);
  await pass(1000);
  expect([isArmed(DOOR), gateway.pushing]).toEqual([true, [device.uId]]);

  await tap("厨房烟感布防");
  screen.getByText("设备离线，无法触发报警，请确保设备在线");
  // Time alone changes nothing; the request waits for 确定.
  await pass(1000);
  expect(isArmed("厨房烟感布防")).toBe(false);
  await tap("确定");
  await pass(1000);
  expect(isArmed("厨房烟感布防")).toBe(true);
});

test("a sensor that the partner has deleted can't be armed: it leaves the list", async () => {
  const { phone, gateway } = await openFromHome("阳台门磁");
  await pass(1000);
  // The page still lists the sensor. Arming it fails, which makes the store reload, and the new
  // list lacks it.
  phone.partner("deletes a gateway's device", "厨房烟感");
  await tap("厨房烟感布防");
  await pass(1000);
  expect(screen.queryAllByText("厨房烟感").length).toBe(0);
  // Arming needs the cloud alone.
  gateway.online = false;
  phone.away(60);
  await pass(1000);
  screen.getByText(/刷新失败/);
  // The refresh has failed, yet each agreed change marks the door as confirmed, so its switch
  // stays and goes on, off and on.
  for (const armed of [true, false, true]) {
    await tap(DOOR);
    await pass(1000);
    expect(isArmed(DOOR)).toBe(armed);
  }
});

test("a switch tells what holds, also after a lost answer or one from before the change", async () => {
  const { phone, gateway, device } = await openFromHome("阳台门磁");
  await pass(1000);
  // The cloud has armed the sensor, though the phone doesn't hear of it.
  phone.answer("jpush.php", { text: "<html>", delay: 500 });
  await tap(DOOR);
  // The gateway is armed before the unreadable answer arrives, so the reload that follows must
  // find the sensor armed.
  gateway.push(Number(device.uId), true);
  await pass(2000);
  expect(isArmed(DOOR)).toBe(true);

  // The pull takes this late answer, which still says armed, while the tap disarms the sensor. The
  // old list must not overrule the newer change.
  phone.answer("jpush.php", { ...options([String(device.uId), 23, "1"]), delay: 3000 });
  await pull();
  await tap(DOOR);
  await pass(5000);
  expect([isArmed(DOOR), gateway.pushing]).toEqual([false, []]);
});

test("nobody is told that a sensor is armed who can't know", async () => {
  const { phone, gateway, device } = await openFromHome("阳台门磁");
  await pass(1000);
  await tap(DOOR);
  // Disarmed behind the phone's back: the page still believes in the armed state when its refresh
  // fails.
  gateway.push(Number(device.uId), false);
  phone.host.handset.setReachable(false);
  phone.away(60);
  await pass(1000);
  // Exactly one, because sensors shown as disarmed keep their switches.
  expect(screen.getAllByText("未知")).toHaveLength(1);
  act(() => phone.host.handset.setReachable(true));
  await pass(1000);
  expect(isArmed(DOOR)).toBe(false);
});

// The first row breaks the list of sensors, the others the list of armed ones. The last counts two
// devices but names none, which armedIn treats as unknown.
test.each([
  ["DevovuVazaroz.request 426", "busy"],
  ["jpush.php", "busy"],
  ["jpush.php", '{"ErrorMsg":"Password error"}'],
  ["jpush.php", '{"total":2,"item":null}'],
])(
  "where %s answers %s nobody reads that there are no sensors, or none that is armed",
  async (path, text) => {
    const { phone } = await openFromHome("阳台门磁", {
      prepare: simulator => simulator.answer(path, { code: "500", text }),
    });
    await pass(1000);
    expect(screen.queryByText(/您当前暂无布防设备/)).toBeNull();
    await tap("网络异常，请点击屏幕重试~");
    await pass(1000);
    expect([isArmed(DOOR), toasts(phone)]).toEqual([false, []]);
  },
);
