import { ChartPlot } from "../../../common/chart/ChartPlot";
import { smoothCurve } from "../../../common/smoothCurve";
import { type HumiturePoint, PERCENT_PER_DEGREE } from "./HumiturePoint";

/** Today's hours, or the last 7 or 30 days. */
export type ChartType = 0 | 7 | 30;

export type Series = "temperature" | "humidity";

/** A point with its place on both curves. */
export interface Place extends Record<Series, number> {
  point: HumiturePoint;
  x: number;
}

const DEGREES = [0, 6, 12, 18, 24, 30, 36];
const TOP_DEGREE = 36;

/** What both axes count, from the bottom up. */
export const VALUES = DEGREES.map(degrees => [degrees, degrees * PERCENT_PER_DEGREE] as const);

/** Where a sensor's points lie in a chart. */
export class HumiturePlot extends ChartPlot {
  place(point: HumiturePoint, type: ChartType): Place {
    return {
      point,
      x: this.x(hourOf(point) / hoursAcross(type)),
      temperature: this.y(point.temperature / TOP_DEGREE),
      humidity: this.y(point.humidity / TOP_DEGREE),
    };
  }

  /** The place under a finger. Between two days of a week there is always one. */
  nearest(places: Place[], x: number): Place | undefined {
    const distance = (place: Place) => Math.abs(place.x - x);
    const [first, ...others] = places.filter(place => distance(place) <= this.width / 14);
    return others.reduce((best, place) => (distance(place) < distance(best) ? place : best), first);
  }
}

/** Today's axis has room for the label "24". */
const hoursAcross = (type: ChartType): number => (type === 0 ? 26 : 24);

function hourOf({ groupTime }: HumiturePoint): number {
  const [hours = 0, minutes = 0, seconds = 0] = groupTime.slice(11).split(":").map(Number);
  return hours + minutes / 60 + seconds / 3600;
}

/** A smooth line through one series, as a vector path. */
export const curve = (places: Place[], series: Series): string =>
  smoothCurve(places.map(({ x, [series]: y }) => ({ x, y })));
