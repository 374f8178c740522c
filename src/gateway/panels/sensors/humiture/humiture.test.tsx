/*
 * Checks the chart alone with readings made by hand, and the whole page opened from a simulated
 * home whose cloud answers can be queued beforehand. Both kinds look at the drawn paths: `measure`
 * gives the chart its size, then `lines` reads the places back as numbers. With that size the time
 * axis runs from x 24 to 324 and the value axis from y 256 at the bottom to 6 at the top.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { Path } from "react-native-svg";
import { climate } from "../../../../../simulator/areas/gateway/home/kinds";
import { reportClimate } from "../../../../../simulator/areas/gateway/panels/sensorStates";
import { openFromHome } from "../../../../../test/gatewayPanels";
import { pass, pressBackKey, show, tap, toasts } from "../../../../../test/kit";
import { FeebiHumitureChartView } from "./FeebiHumitureChartView";
import type { HumitureRecord } from "./HumitureRecord";

/** A chart with 300 points between its value axes, and 250 from the lowest value to the highest. */
const measure = () =>
  fireEvent(screen.getByLabelText("温湿度曲线"), "layout", {
    nativeEvent: { layout: { width: 348, height: 280 } },
  });

/** The places that each line passes. */
const lines = () =>
  screen
    .UNSAFE_queryAllByType(Path)
    .filter(({ props }) => props.fill === "none")
    .map(({ props }) => {
      // Takes the pairs that end a segment, those before a C, an L, a Z or the end of the path; a
      // curve's control points are passed over.
      const places: string[] = props.d.match(/[\d.]+,[\d.]+(?= [CL]|Z|$)/g);
      return places.map(place => place.split(",").map(Number));
    });

function draw(chart: ComponentProps<typeof FeebiHumitureChartView>): void {
  show(<FeebiHumitureChartView {...chart} />);
  measure();
}

const at = (updateTime: string, value: number): HumitureRecord => ({ updateTime, value });
const today = (time: string, value: number) => at(`2025/05/20 ${time}`, value);

test("today's readings stand over their hours, those beyond the axis at its end", () => {
  // 18:00 is three quarters of the day: 24 + 300 × 0.75 = 249. The value 15 lies halfway up, at
  // 256 - 125 = 131, while 55 and -20 end at the edges. The readings come newest first and must be
  // drawn oldest first.
  draw({
    isDay: 0,
    tempdatas: [today("18:00:00", 55), today("12:00:00", 15), today("00:00:00", -20)],
    humiditydatas: [today("06:00:00", 120)],
  });
  expect(lines()).toEqual([
    [
      [24, 256],
      [174, 131],
      [249, 6],
    ],
    // A single reading is an upright stroke.
    [
      [99, 256],
      [99, 6],
      [99, 256],
    ],
  ]);
});

test("a month's readings stand under their days, in whatever order they come", () => {
  draw({
    isDay: 1,
    tempdatas: [at("2025/04/30 08:00:00", 15), at("2025/05/02 08:00:00", -10), at("2025/04/28 08:00:00", 40)],
    humiditydatas: [at("2025/05/01 08:00:00", 50), at("2025/04/29 08:00:00", 0)],
  });
  // Both series share the axis from 28 April to 2 May, four days. So 30 April lies at 24 + 300 ×
  // 2/4 = 174, and the humidities begin at 99, a quarter along, not at the left edge.
  expect(lines().map(places => places.map(([x]) => x))).toEqual([
    [24, 174, 324],
    [99, 249],
  ]);
  expect(screen.getAllByText(/^2025/).map(({ props }) => props.children)).toEqual([
    "2025/04/28",
    "2025/05/02",
  ]);
  // Where there is but one time it lies at the end.
  draw({ isDay: 1, humiditydatas: [at("2025/04/29 08:00:00", 0)] });
  expect(lines()[0][0]).toEqual([324, 256]);
});

test("a reading each minute draws no more than a phone can show, with every peak", () => {
  const minutes = Array.from({ length: 1440 }, (_, minute) => {
    // `Date` carries minutes over into hours: minute 701 becomes 11:41.
    const time = new Date(2025, 4, 20, 0, minute).toTimeString().slice(0, 8);
    return today(time, minute === 701 ? 40 : 20 + (minute % 3));
  });
  draw({ isDay: "0", tempdatas: minutes.reverse() });
  const [places] = lines();
  // 300 columns with at most a highest and a lowest reading each make 600. The peak at minute 701
  // shares its column with the four minutes after it and must survive.
  expect(places.length).toBeLessThanOrEqual(600);
  expect(Math.min(...places.map(([, y]) => y))).toBe(6);
});

/** The cloud's answer about a series. */
const series = (...values: [time: Date, value: number][]) => ({
  text: JSON.stringify({
    Time: values.map(([time]) => time.getTime() / 1000),
    Value: values.map(([, value]) => value),
  }),
});

test("a late answer for another range doesn't show; what is missing can be asked for again", async () => {
  jest.setSystemTime(new Date(2025, 4, 20, 9));
  const yesterday = new Date(2025, 4, 19, 23, 30);
  const morning = new Date(2025, 4, 20, 6);
  const { phone } = await openFromHome("主卧温湿度", {
    prepare(simulator) {
      // The first two answers are for the range the page opens with and are held back until the
      // month has been chosen. Of the month's two, the first is empty and fails.
      for (const _ of ["temperature", "humidity"])
        simulator.answer("datahistory", { ...series([morning, 1500], [yesterday, 1500]), delay: 4000 });
      simulator.answer("datahistory", { text: "{}" });
      simulator.answer("datahistory", series([morning, 5000], [yesterday, 5000]));
    },
  });
  screen.getByText("24℃");
  measure();
  await tap("选择时间");
  await pressBackKey();
  await tap("最近一个月");
  await pass(5000);
  expect(toasts(phone)).toEqual(["请求失败"]);
  // The one line is the humidity: 5000 is 50 percent, halfway up, which is y 131.
  expect(lines()).toEqual([
    [
      [24, 131],
      [324, 131],
    ],
  ]);

  // The last 24 hours begin yesterday, which isn't today. At eight the sensor was silent.
  const silent = new Date(2025, 4, 20, 8);
  // `JSON.stringify` writes NaN as null, so the answer has a time without a value.
  for (const _ of ["temperature", "humidity"])
    phone.answer("datahistory", series([silent, Number.NaN], [morning, 1500], [yesterday, 1500]));
  await tap("选择时间");
  await tap("今天");
  await pass(1000);
  expect(lines().map(places => places.map(([x]) => x))).toEqual([
    [99, 99, 99],
    [99, 99, 99],
  ]);
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();
});

test("a history that got lost isn't told of over a newer one that is complete", async () => {
  const { phone } = await openFromHome("主卧温湿度", {
    prepare: simulator => simulator.answer("datahistory", { lost: true, times: 2 }),
  });
  await tap("选择时间");
  // Today is already chosen, yet this makes a new pair of series, and the failure of the lost pair
  // is then kept quiet.
  await tap("今天");
  measure();
  await pass(35_000);
  expect([lines().length, toasts(phone)]).toEqual([2, []]);
});

test("without the gateway's password nothing is asked, and the resident can try again", async () => {
  const { phone } = await openFromHome("主卧温湿度", {
    prepare: simulator => simulator.answer("DevovuVazaroz.decryptStr", { error: "failed", times: 2 }),
  });
  const asked = () => phone.requests.filter(({ url }) => url.includes("datahistory")).length;
  expect([new Set(toasts(phone)), asked()]).toEqual([new Set(["请求失败"]), 0]);
  measure();
  await tap("加载失败，点击重试");
  await pass(1000);
  expect([lines().length, asked()]).toEqual([2, 2]);
});

test("after a night the sensor shows what it measures now, and the curve of the new day", async () => {
  jest.setSystemTime(new Date(2025, 4, 20, 21));
  const { phone, gateway, device } = await openFromHome("主卧温湿度");
  reportClimate(phone.estate, gateway, device, climate(19, 60));
  measure();
  // Twelve hours on from 21:00 it is nine in the morning. A curve up to 21:00 would end near x
  // 286.5, the new one ends near 136.5.
  phone.away(12 * 60);
  await pass(4000);
  screen.getByText("19℃");
  // At nine, on a chart of 300 points for the whole day.
  expect(Math.max(...lines()[0].map(([x]) => x))).toBeCloseTo(24 + 300 * (9 / 24), 0);
});
