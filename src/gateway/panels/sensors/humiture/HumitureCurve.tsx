import { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import { smoothCurve } from "../../../../common/smoothCurve";
import type { Place } from "./recordPlaces";

export interface CurveColours {
  line: string;
  /** From the curve's highest place down to the time axis. */
  area: readonly [string, string, string];
}

interface Props {
  /** Tells the curves of a chart apart. */
  name: string;
  places: readonly Place[];
  bottom: number;
  colours: CurveColours;
}

/** A series over a pale area. A single reading makes no line: it is an upright stroke. */
export function HumitureCurve({ name, places, bottom, colours }: Props) {
  if (places.length === 0) return null;
  const curve = smoothCurve(places);
  const area = `M${places[0].x},${bottom} L${curve.slice(1)} L${places[places.length - 1].x},${bottom}Z`;
  const top = Math.min(...places.map(({ y }) => y));
  const gradient = `url(#${name})`;
  return (
    <>
      <Defs>
        <LinearGradient id={name} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={top} y2={bottom}>
          {colours.area.map((colour, index) => (
            <Stop key={colour} offset={index / 2} stopColor={colour} stopOpacity={0.5} />
          ))}
        </LinearGradient>
      </Defs>
      {places.length === 1 ? (
        <Path d={area} fill="none" stroke={gradient} strokeWidth={2} />
      ) : (
        <>
          <Path d={area} fill={gradient} />
          <Path
            d={curve}
            fill="none"
            stroke={colours.line}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      )}
    </>
  );
}
