// @ts-check
/** Pictures of the sensors and their alarms. */
import { chip } from "../../../../pieces.mjs";
import { colour, HOME, picture, rect } from "../../../../shapes.mjs";

const { green, red, greyLight } = colour;

/** @param {string} paint @param {number} charge from 0 to 1 */
const battery = (paint, charge) =>
  rect("none", 0.7, 0.7, 18.6, 10.6, 2.4, `stroke="${greyLight}" stroke-width="1.2"`) +
  rect(greyLight, 20, 4, 1.8, 4, 0.9) +
  rect(paint, 2.4, 2.4, 15.2 * charge, 7.2, 1.2);

export const pictures = [
  picture(HOME, "electricityFull", [22, 12], battery(green, 1)),
  picture(HOME, "electricityNormal", [22, 12], battery(green, 0.6)),
  picture(HOME, "electricityLow", [22, 12], battery(red, 0.2)),
  picture(HOME, "alarmRing", 36, chip("bell-ring", 18, 17, 14, "#ff9d8a", colour.coral)),
];
