import type { ColorValue } from "react-native";
import { G, Path, Svg } from "react-native-svg";

type Percent = number | string | null | undefined;

interface Props {
  /** Of the square that it is drawn in. */
  width?: number;
  /** In drawing order, as numbers or as texts such as "45.67%". What is absent, empty or 0 takes no place. */
  percents?: readonly Percent[];
  colors?: readonly ColorValue[];
  borderWidth?: number;
  /** In degrees, counter-clockwise from the right. */
  startAngle?: number;
  /** "0" runs counter-clockwise, any other clockwise. */
  direction?: string;
  /** Bit 1 fills each arc as a wedge, bit 2 strokes it. */
  showStyle?: string;
}

const clamp = (value: number, end: number): number => Math.max(0, Math.min(value, end));

/** Arcs that follow one another around a ring or a pie. */
export function XMStorageRingChart({
  width = 80,
  percents = [],
  colors = [],
  borderWidth = 0,
  startAngle = 270,
  direction = "1",
  showStyle = "2",
}: Props) {
  const border = clamp(borderWidth, width);
  const style = Number(showStyle);
  const filled = (style & 1) !== 0;
  const stroked = (style & 2) !== 0;
  const ring: Ring = { centre: width / 2, radius: (width - border) / 2, clockwise: direction !== "0" };
  let angle = clamp(startAngle, 360);
  return (
    <Svg width={width} height={width}>
      <G>
        {percents.filter(Boolean).map((percent, place) => {
          const sweep = clamp((Number.parseFloat(String(percent)) || 0) * 3.6, 360);
          const start = angle;
          angle += ring.clockwise ? -sweep : sweep;
          const color = colors[place] ?? "transparent";
          return (
            <Path
              key={place}
              d={arcPath(ring, start, sweep, filled)}
              fill={filled ? color : "none"}
              stroke={stroked ? color : "none"}
              strokeWidth={stroked ? border : 0}
            />
          );
        })}
      </G>
    </Svg>
  );
}

interface Ring {
  centre: number;
  radius: number;
  clockwise: boolean;
}

function arcPath({ centre, radius, clockwise }: Ring, start: number, sweep: number, wedge: boolean): string {
  const pointAt = (turned: number): string => {
    const angle = ((start + (clockwise ? -turned : turned)) * Math.PI) / 180;
    const x = centre + radius * Math.cos(angle);
    const y = centre - radius * Math.sin(angle);
    return `${x.toFixed(3)} ${y.toFixed(3)}`;
  };
  const arcTo = (turned: number, large: boolean): string =>
    `A ${radius} ${radius} 0 ${large ? 1 : 0} ${clockwise ? 1 : 0} ${pointAt(turned)}`;
  // An arc that ends where it starts isn't drawn at all: a whole ring takes two halves.
  if (sweep === 360) return `M ${pointAt(0)} ${arcTo(180, false)} ${arcTo(360, false)} Z`;
  const arc = arcTo(sweep, sweep > 180);
  return wedge ? `M ${centre} ${centre} L ${pointAt(0)} ${arc} Z` : `M ${pointAt(0)} ${arc}`;
}
