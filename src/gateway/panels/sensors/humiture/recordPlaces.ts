import type { ChartPlot } from "../../../../common/chart/ChartPlot";
import type { HumitureRecord } from "./HumitureRecord";

export interface Place {
  x: number;
  y: number;
}

/** The oldest first, whatever order the cloud has: the texts sort as the times do. */
export const inOrder = (records: readonly HumitureRecord[] = []): HumitureRecord[] =>
  [...records].sort((one, other) =>
    one.updateTime === other.updateTime ? 0 : one.updateTime < other.updateTime ? -1 : 1,
  );

/** When the first and the last of all records were made. The series lie over the same days, also where one is shorter. */
export function firstAndLast(...series: HumitureRecord[][]): [first: string, last: string] {
  const times = series.flatMap(records => [...records.slice(0, 1), ...records.slice(-1)]);
  const [first, ...others] = inOrder(times).map(({ updateTime }) => updateTime);
  return [first ?? "", others.at(-1) ?? first ?? ""];
}

/** Tells how much of the way along the time axis a time lies. */
type TimeAxis = (updateTime: string) => number;

export const hoursOfDay: TimeAxis = updateTime => {
  const [hours, minutes, seconds] = updateTime.slice(11).split(":").map(Number);
  return (hours * 3600 + minutes * 60 + seconds) / 86_400;
};

/** From the first of two times to the last. Where there is but one it lies at the end. */
export function timesBetween(first: string, last: string): TimeAxis {
  const [start, end] = [epoch(first), epoch(last)];
  return end > start ? updateTime => (epoch(updateTime) - start) / (end - start) : () => 1;
}

function epoch(updateTime: string): number {
  const [year, month, day, ...time] = updateTime.split(/\D/).map(Number);
  return new Date(year, month - 1, day, ...time).getTime();
}

/** Where a series lies in a chart whose value axis goes from `low` to `high`. */
export const recordPlaces = (
  records: readonly HumitureRecord[],
  plot: ChartPlot,
  timeAxis: TimeAxis,
  [low, high]: readonly [number, number],
): Place[] =>
  distinctPlaces(
    records.map(({ updateTime, value }) => ({
      x: plot.x(timeAxis(updateTime)),
      y: plot.y((value - low) / (high - low)),
    })),
  );

/**
 * A reading each minute is five times as many as a phone can show side by side: of those that share a point's width the
 * highest and the lowest stay.
 */
function distinctPlaces(places: readonly Place[]): Place[] {
  const columns = new Map<number, [highest: Place, lowest: Place]>();
  for (const place of places) {
    const column = Math.floor(place.x);
    const [highest, lowest] = columns.get(column) ?? [place, place];
    columns.set(column, [place.y < highest.y ? place : highest, place.y > lowest.y ? place : lowest]);
  }
  return [...columns.values()].flatMap(ends => [...new Set(ends)].sort((one, other) => one.x - other.x));
}
