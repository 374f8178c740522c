// @ts-check
/** The catalogue of what can be added: its banner, and two rows that no other screen has. */
import { at, circle, ground, picture, rect, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const IMAGES = "gateway/home/adding/images";

/** A row's picture, as those of the other kinds. @param {string} art */
const tile = art =>
  rect("linear(#f1f8f5,#e4efea)", 0, 0, 100, 100, 24) + at(ground(50, 91, 36, 5) + art, 10, 9, 0.8);

const sensors = at(things.motionSensor, -4, 16, 0.72) + at(things.doorSensor, 44, 0, 0.6);

/** The corners of a scanner's frame, and its line. */
const frame = stroke(
  "M2 7V4.5A2.5 2.5 0 0 1 4.5 2H7M17 2h2.5A2.5 2.5 0 0 1 22 4.5V7M22 17v2.5a2.5 2.5 0 0 1-2.5 2.5H17M7 22H4.5A2.5 2.5 0 0 1 2 19.5V17M5.5 12H18.5",
  "#ffffff",
  2,
);

/** Wide enough for a tablet; the middle stays calm behind the text. */
const banner =
  rect("linear(#3fd39a,#12a877,-75)", 0, 0, 800, 150) +
  circle("#ffffff1a", 130, 10, 110) +
  circle("#ffffff14", 60, 150, 90) +
  circle("#ffffff1a", 700, 150, 120) +
  circle("#ffffff14", 770, 10, 80);

export const pictures = [
  picture(IMAGES, "ic_sensor", 50, tile(sensors), 100),
  picture(IMAGES, "ic_lamp_tape", 50, tile(things.strip), 100),
  picture(IMAGES, "sacnIcon_white", 24, frame),
  picture(IMAGES, "rozire_scan_des_bg", [800, 150], banner),
];
