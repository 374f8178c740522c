/** What a sensor measured in an hour or on a day. */
export interface HumiturePoint {
  /** From the server "2025-01-31 08" for an hour, "2025-01-31" for a day; in the chart with a whole time of day. */
  groupTime: string;
  /** From the server in hundredths of a degree Celsius, in the chart in degrees. */
  temperature: number;
  /** From the server in hundredths of a percent, in the chart on the scale of the degrees. */
  humidity: number;
  /**
   * A day before the sensor was there, or a time without both values. It has its place on the time axis and nothing on
   * the curves.
   */
  missing?: boolean;
}

/** The chart's humidity axis ends at 90 % where the other one ends at 36 ℃. */
export const PERCENT_PER_DEGREE = 2.5;

/** Servers leave a value out, or send null, where a sensor was silent. */
const isMeasured = (value?: number | null): boolean => value !== null && Number.isFinite(Number(value));

const inChart = ({ groupTime, temperature, humidity, missing }: HumiturePoint): HumiturePoint => ({
  groupTime,
  missing: missing || !isMeasured(temperature) || !isMeasured(humidity),
  temperature: temperature / 100,
  humidity: Math.round(humidity / PERCENT_PER_DEGREE) / 100,
});

export const hoursInChart = (hours: HumiturePoint[]): HumiturePoint[] =>
  hours.map(hour => inChart({ ...hour, groupTime: `${hour.groupTime}:00:00` }));

/** The days spread over the chart as if over one day's hours. */
export function daysInChart(known: HumiturePoint[], count: number): HumiturePoint[] {
  const days = [...known];
  while (days.length > 0 && days.length < count)
    days.unshift({ groupTime: dayBefore(days[0].groupTime), temperature: 0, humidity: 0, missing: true });
  return days.map((day, index) =>
    inChart({ ...day, groupTime: `${day.groupTime} ${timeOfDay(index / days.length)}` }),
  );
}

function dayBefore(date: string): string {
  const [year, month, day] = date.split("-").map(Number);
  return new Date(Date.UTC(year, month - 1, day - 1)).toISOString().slice(0, 10);
}

/** "12:00:00" for half a day. */
const timeOfDay = (part: number): string => new Date(part * 86_400_000).toISOString().slice(11, 19);

export const dayOfMonth = ({ groupTime }: HumiturePoint): number => Number(groupTime.slice(8, 10));
