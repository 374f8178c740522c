/** A line through the points as a vector path. It leaves each point level and arrives level. */
export const smoothCurve = (points: readonly { x: number; y: number }[]): string =>
  points
    .map(({ x, y }, place) => {
      if (place === 0) return `M${x},${y}`;
      const from = points[place - 1];
      const third = (x - from.x) / 3;
      return `C${from.x + third},${from.y} ${x - third},${y} ${x},${y}`;
    })
    .join(" ");
