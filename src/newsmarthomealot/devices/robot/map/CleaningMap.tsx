import { observer } from "mobx-react";
import { memo } from "react";
import { View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { colours } from "../../../../common/colours";
import type { SweepRobotStore } from "../SweepRobotStore";

const SIZE = 255;
/** A place's side, and how far apart two places are drawn. */
const PLACE = 4;
/** So many points are drawn together. What the robot adds then leaves most of the drawing as it is. */
const PIECE = 100;

const colors: Record<string, string> = { 2: colours.grey, 3: "red" };

/** The places where a robot has been. */
export const CleaningMap = observer(function CleaningMap({ robotVm }: { robotVm: SweepRobotStore }) {
  const { mapData } = robotVm;
  const pieces = [];
  for (let start = 0; start < mapData.length; start += PIECE) {
    const points = mapData.slice(start, start + PIECE).join(";");
    pieces.push(<MapPiece key={start} first={mapData[0]} points={points} />);
  }
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="清扫地图">
      <Svg width={SIZE} height={SIZE}>
        {pieces}
      </Svg>
    </View>
  );
});

interface Props {
  /** The map's first point stands where its own numbers say; the others lie round it. */
  first: string;
  /** Separated by ";". Texts, unlike lists, tell by themselves whether anything has changed. */
  points: string;
}

const MapPiece = memo(function MapPiece({ first, points }: Props) {
  const [x0, y0] = first.split(",").map(Number);
  const runs: { color: string; outline: string }[] = [];
  for (const point of points.split(";")) {
    const [x, y, kind] = point.split(",");
    const color = colors[kind] ?? colours.green;
    if (runs.at(-1)?.color !== color) runs.push({ color, outline: "" });
    const corner = `${PLACE * Number(x) - 3 * x0} ${PLACE * Number(y) - 3 * y0}`;
    runs[runs.length - 1].outline += `M${corner}h${-PLACE}v${-PLACE}h${PLACE}z`;
  }
  return runs.map(({ color, outline }, index) => (
    <Path key={index} d={outline} fill={color} stroke={color} strokeWidth={1} />
  ));
});
