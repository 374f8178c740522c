/*
 * Tests the sensor's panel on a simulated phone: answers are queued before the panel opens, and
 * finger events then go to the chart or the read-out. `measure` must come before a test touches
 * the chart or looks for curves, because without a layout event there is no plot. Queued answers
 * are used up in the order of the requests, and the panel asks for the ranges 1, 7 and 30 in turn.
 * The last test calls `daysInChart` directly.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Circle, Path } from "react-native-svg";
import type { Simulator } from "../../../../simulator/Simulator";
import { pass, pressBackKey, sentTo, tap, toasts } from "../../../../test/kit";
import { openPanel } from "../../../../test/panels";
import { HumitureLineChart } from "./HumitureLineChart";
import { daysInChart, type HumiturePoint } from "./HumiturePoint";

/**
 * In hundredths, as the server sends them: 2346 reads 23.5 ℃. Humidity goes through the scale of
 * the degrees and back: 5678 / 2.5 rounds to 2271, is kept as 22.71, and 22.71 x 2.5 reads 56.8 %.
 */
const measured = { temperature: 2346, humidity: 5678 };
const hours = (count: number): HumiturePoint[] =>
  Array.from({ length: count }, (_, hour) => ({
    groupTime: `2025-05-20 ${String(hour).padStart(2, "0")}`,
    ...measured,
  }));

const chart = () => screen.getByLabelText("温湿度曲线");
/** A chart of 344 x 400 whose corner lies at 16, 300 on the page. */
const measure = () => fireEvent(chart(), "layout", { nativeEvent: { layout: { width: 344, height: 400 } } });
/**
 * Page and inner position differ by 16 and 300, from which the chart works out its corner on
 * `responderGrant`.
 */
const at = (x: number, y = 200) => ({
  nativeEvent: { pageX: x + 16, pageY: y + 300, locationX: x, locationY: y },
});
const readout = () => screen.queryByText(/^温度：/);

test("a finger reads the chart, which meanwhile isn't drawn again; a tap closes the read-out", async () => {
  const temperatures = hours(10);
  // Values unlike the other hours' show that the finger has reached the last one, and that a
  // temperature below zero is read properly.
  temperatures[9] = { ...temperatures[9], temperature: -300, humidity: 9500 };
  await openPanel("humiture", (_, phone) => {
    phone.answer("acquireDevicePropertyRecord", { data: temperatures });
  });
  measure();

  // Right of the last hour there is nothing to read.
  fireEvent(chart(), "responderGrant", at(330));
  expect(readout()).toBeNull();

  const drawn = jest.spyOn(HumitureLineChart.prototype, "render");
  fireEvent(chart(), "responderGrant", at(24));
  expect(screen.getByText("2025-05-20 00:00")).toBeTruthy();
  expect(screen.getByText("温度：23.5 ℃")).toBeTruthy();
  expect(screen.getByText("湿度：56.8 %")).toBeTruthy();
  for (let x = 24; x < 140; x += 4) fireEvent(chart(), "responderMove", at(x));
  expect(screen.getByText("2025-05-20 09:00")).toBeTruthy();
  expect(screen.getByText("温度：-3.0 ℃")).toBeTruthy();
  expect(screen.getByText("湿度：95.0 %")).toBeTruthy();
  expect(drawn).not.toHaveBeenCalled();

  // The page reports the key as handled while the read-out is open, so the read-out is still there
  // for the next lines.
  await pressBackKey();
  const shown = screen.getByText("温度：-3.0 ℃");
  fireEvent(shown, "responderGrant", at(24));
  // 36 points from the start is more than the 8 that still pass for a tap, so this slides to hour
  // 3 and the release leaves the read-out open. The second touch doesn't move and closes it.
  fireEvent(shown, "responderMove", at(60));
  fireEvent(shown, "responderRelease", at(60));
  expect(screen.getByText("2025-05-20 03:00")).toBeTruthy();
  fireEvent(shown, "responderGrant", at(24));
  fireEvent(shown, "responderRelease", at(24));
  expect(readout()).toBeNull();
});

/** The ranges that were asked for. */
const asked = (phone: Simulator) =>
  sentTo(phone, "acquireDevicePropertyRecord").map(({ type: range }) => range);

async function choose(range: string) {
  await tap(/^(今天|七天|30天)$/);
  await tap(range);
}

test("a range that is chosen early shows as soon as it arrives; one without points says so", async () => {
  const { phone } = await openPanel("humiture", (_, servers) => {
    // This answer goes to today's request, the late one to the request for seven days.
    servers.answer("acquireDevicePropertyRecord", { data: [] });
    servers.answer("acquireDevicePropertyRecord", {
      delay: 2000,
      data: [{ groupTime: "2025-05-20", ...measured }],
    });
  });
  measure();
  expect(phone.host.loading).toBe("none");
  expect(screen.getByText("暂无数据")).toBeTruthy();

  await choose("最近七天");
  expect(screen.queryByText("暂无数据")).toBeNull();
  await pass(2000);
  expect(asked(phone)).toEqual([1, 7, 30]);
  measure();
  // The only day so far, on both curves.
  expect(screen.UNSAFE_getAllByType(Circle)).toHaveLength(2);
  // Six missing days were put before the known one, so it stands at 6/7 of the axis' 24 hours, at
  // 20:34:17, which is far to the right.
  fireEvent(chart(), "responderGrant", at(300));
  expect(screen.getByText("2025-05-20")).toBeTruthy();
});

test("a refused history says so and can be asked for again; a value of 0 isn't one", async () => {
  const { phone } = await openPanel("humiture", (_, servers) => {
    servers.answer("acquireDeviceState", { code: "500" });
    servers.answer("acquireDeviceState", {
      data: { deviceStates: [{ state: { temperature: 0, humidity: 5678 } }] },
    });
    servers.answer("acquireDevicePropertyRecord", { code: "500", msg: "服务繁忙", times: 3 });
  });
  // Three ranges were refused, but the page tells of the one that it shows.
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  await tap("当前温湿度加载失败，点击重试");
  expect(screen.getByText("--℃")).toBeTruthy();
  expect(screen.getByText("56.8%")).toBeTruthy();
  await choose("最近30天");
  await tap(/点击屏幕重试/);
  await pass(1000);
  // The second 30 is the retry. The other two ranges aren't asked for again.
  expect(asked(phone)).toEqual([1, 7, 30, 30]);
  measure();
  expect(screen.UNSAFE_getAllByType(Path)).toHaveLength(2);
});

test("after a night the panel shows what is measured now", async () => {
  const { phone } = await openPanel("humiture");
  const value = () => screen.getByText(/^[\d.]+℃$/).props.children;
  const before = value();
  phone.away(10 * 60);
  await pass(1000);
  expect(value()).not.toEqual(before);
});

test("an hour without a value is left out of the curves", async () => {
  const day = hours(4) as Partial<Record<keyof HumiturePoint, unknown>>[];
  // Null and a value left out both make an hour missing. Hours 1 and 2 drop out, so each path is
  // one M and one C from hour 0 to hour 3.
  day[1].temperature = null;
  delete day[2].humidity;
  await openPanel("humiture", (_, phone) => phone.answer("acquireDevicePropertyRecord", { data: day }));
  measure();
  for (const { props } of screen.UNSAFE_getAllByType(Path)) expect(props.d).toMatch(/^M[\d.,]+ C[\d., ]+$/);
  // In the first test 24 reads hour 0 and 60 reads hour 3, so 37 is about where hour 1 would lie.
  // A measured neighbour is read instead.
  fireEvent(chart(), "responderGrant", at(37));
  expect(screen.getByText("温度：23.5 ℃")).toBeTruthy();
});

test("a young sensor's days stand after days of 0, all of them evenly", () => {
  const days = ["2025-02-28", "2025-03-01", "2025-03-02"].map(groupTime => ({ groupTime, ...measured }));
  const week = daysInChart(days, 7);
  expect(week.map(({ groupTime }) => groupTime.slice(0, 10))).toEqual([
    "2025-02-24",
    "2025-02-25",
    "2025-02-26",
    "2025-02-27",
    "2025-02-28",
    "2025-03-01",
    "2025-03-02",
  ]);
  expect(week.map(({ temperature }) => temperature)).toEqual([0, 0, 0, 0, 23.46, 23.46, 23.46]);
  // Thirty days lie 48 minutes apart, so no two share a time of day.
  expect(new Set(daysInChart(days, 30).map(({ groupTime }) => groupTime.slice(11))).size).toBe(30);
  // Without a known day there is no date to count back from, so nothing is filled in.
  expect(daysInChart([], 7)).toEqual([]);
});
