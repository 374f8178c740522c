/** Where things lie in a chart of a certain size, between the values at both its sides and the times below it. */
export class ChartPlot {
  readonly left = 24;
  readonly top = 6;
  readonly right: number;
  readonly bottom: number;

  constructor(
    readonly width: number,
    readonly height: number,
    endInset = 20,
  ) {
    this.right = width - endInset;
    this.bottom = height - 24;
  }

  /** A part of the way along the time axis. */
  x(part: number): number {
    return this.left + (this.right - this.left) * part;
  }

  /** A part of the way up. What goes beyond an axis lies at its end. */
  y(part: number): number {
    return this.bottom - (this.bottom - this.top) * Math.max(0, Math.min(part, 1));
  }
}
