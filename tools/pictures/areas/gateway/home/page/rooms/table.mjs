// @ts-check
/** The devices of a room. */
import { circle, colour, picture, shape } from "../../../../../shapes.mjs";

const IMAGES = "gateway/home/page/rooms/images";
const { green, greenSoft } = colour;

export const pictures = [
  // The control of whatever shows a live picture.
  picture(
    IMAGES,
    "devicePlay",
    45,
    circle(greenSoft, 22.5, 22.5, 14) + shape("M19 16.5V28.5L29 22.5Z", green),
  ),
];
