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

/** The values of both axes, from the bottom up. */
export const DEGREES = [0, 6, 12, 18, 24, 30, 36];
export const PERCENTS = DEGREES.map(degrees => degrees * PERCENT_PER_DEGREE);
const TOP_DEGREE = 36;

/** Where things lie in a chart of a certain size. */
export class ChartPlot {
  readonly left = 24;
  readonly top = 6;
  readonly right: number;
  readonly bottom: number;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.right = width - 20;
    this.bottom = height - 24;
  }

  /** A part of the way along the time axis. */
  x(part: number): number {
    return this.left + (this.right - this.left) * part;
  }

  /** A value beyond the axis lies at its end. */
  y(degrees: number): number {
    const shown = Math.max(0, Math.min(degrees, TOP_DEGREE));
    return this.bottom - ((this.bottom - this.top) * shown) / TOP_DEGREE;
  }

  place(point: HumiturePoint, type: ChartType): Place {
    return {
      point,
      x: this.x(hourOf(point) / hoursAcross(type)),
      temperature: this.y(point.temperature),
      humidity: this.y(point.humidity),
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
