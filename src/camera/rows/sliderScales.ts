interface SliderScale {
  unit: string;
  /** Where on the slider a value stands, from 0 to 1. */
  positionOf(value: number): number;
  valueAt(position: number): number;
}

/** The sliders of a camera's recording, by the place of their row. */
export const sliderScales: Record<string, SliderScale> = {
  // The slowest camera takes one frame a second, at the slider's very start.
  3: {
    unit: "帧",
    positionOf: frames => (frames === 1 ? 0 : frames / 13),
    valueAt: position => Math.max(1, Math.round(13 * position)),
  },
  4: {
    unit: "分钟",
    positionOf: minutes => (minutes - 5) / 115,
    valueAt: position => 5 + Math.round(115 * position),
  },
  5: {
    unit: "秒",
    positionOf: seconds => seconds / 30,
    valueAt: position => Math.round(30 * position),
  },
};
