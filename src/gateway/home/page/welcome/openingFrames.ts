import type { ImageSourcePropType } from "react-native";
import rest from "../images/feebi_open.png";
import five from "../images/feebi_open_five.png";
import four from "../images/feebi_open_four.png";
import one from "../images/feebi_open_one.png";
import six from "../images/feebi_open_six.png";
import three from "../images/feebi_open_three.png";
import two from "../images/feebi_open_two.png";

const frames = [rest, one, two, three, four, five, six];

// A welcome that is shown again goes on where the last one stopped.
let shown = 0;
let step = 1;

/** Runs up and down the frames. */
export function nextFrame(): ImageSourcePropType {
  shown += step;
  if (shown === frames.length - 1) step = -1;
  if (shown === 0) step = 1;
  return frames[shown];
}
