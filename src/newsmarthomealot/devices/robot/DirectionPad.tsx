import { Image, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import downIcon from "../../images/robotDown.png";
import leftIcon from "../../images/robotLeft.png";
import pad from "../../images/robotPad.png";
import rightIcon from "../../images/robotRight.png";
import upIcon from "../../images/robotUp.png";
import { ARROW, PadArrow } from "./PadArrow";
import { STOP } from "./robotFunctions";

const SIZE = 200;
/** Where an arrow begins: at the near edge, in the middle, at the far edge. */
const NEAR = 6;
const MIDDLE = (SIZE - ARROW) / 2;
const FAR = SIZE - ARROW - NEAR;

/** In the robot's own numbers. */
const arrows = [
  { direction: 0, label: "前进", icon: upIcon, style: { left: MIDDLE, top: NEAR } },
  { direction: 1, label: "向左", icon: leftIcon, style: { left: NEAR, top: MIDDLE } },
  { direction: 2, label: "向右", icon: rightIcon, style: { left: FAR, top: MIDDLE } },
  { direction: 3, label: "后退", icon: downIcon, style: { left: MIDDLE, top: FAR } },
];

/** Drives a robot while one of its arrows is held. */
export const DirectionPad = ({ onMove }: { onMove(direction: number): void }) => (
  <View style={styles.pad}>
    <Image source={pad} style={styles.ground} />
    {arrows.map(({ direction, ...arrow }) => (
      <PadArrow key={direction} {...arrow} onHold={() => onMove(direction)} onLetGo={() => onMove(STOP)} />
    ))}
  </View>
);

const styles = makeStyles(() => ({
  pad: { width: SIZE, height: SIZE },
  ground: { position: "absolute", width: SIZE, height: SIZE },
}));
