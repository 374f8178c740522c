// @ts-check
/** How a new camera is made ready: the device itself, and where a finger holds its Reset key. */
import { word } from "../../letters.mjs";
import { finger } from "../../pieces.mjs";
import { at, circle, colour, ground, icon, picture, rect, stroke } from "../../shapes.mjs";
import { led, things } from "../../things.mjs";

const { green, greenMist, greenSoft, white, red, slate, greyLight } = colour;

const IMAGES = "camera/images";

const stage = circle(`linear(${greenSoft},${greenMist})`, 140, 140, 132);

/** @param {keyof typeof things} thing @param {string} [light] */
const device = (thing, light = "") => stage + ground(140, 232, 78, 10) + at(things[thing] + light, 40, 38, 2);

const waiting = led(50, 24.5, 2.6, red) + stroke("M40 12L37 6M50 9V2M60 12L63 6", red, 2);

/** "Reset", on a grid 6 high. */
const reset =
  stroke("M0 6V0H1.8a1.6 1.6 0 0 1 0 3.3H0M1.6 3.3L3.4 6", slate, 0.9) +
  word("ese", 11.4, 0, 6, slate) +
  stroke("M20.4 .8V5C20.4 5.8 20.8 6 21.6 6M19.4 2.4H21.6", slate, 0.9);

/** The back of a device with its key, held for five seconds. */
const holding = (/** @type {string} */ back) =>
  stage +
  ground(130, 236, 80, 10) +
  back +
  circle(slate, 130, 166, 13) +
  circle("#2b3a36", 130, 166, 8) +
  circle("none", 130, 166, 22, `stroke="${green}" stroke-width="3" stroke-dasharray="6 5"`) +
  at(reset, 103, 112, 2.5) +
  finger(84, 86, 172) +
  circle(white, 214, 84, 30, `stroke="${green}" stroke-width="3"`) +
  icon("timer-outline", green, 36, 196, 66);

const shell = "linear(#ffffff,#f3f6f5,#dde5e2)";
const edge = `stroke="${greyLight}" stroke-width="2"`;

export const pictures = [
  picture(IMAGES, "smart_cameraIcon", 280, device("camera", waiting)),
  picture(IMAGES, "smart_cameraIconHint", 280, holding(circle(shell, 130, 148, 78, edge))),
  picture(IMAGES, "smart_catEyeIcon", 280, device("doorViewer")),
  picture(IMAGES, "smart_catEyeIconHint", 280, holding(rect(shell, 50, 76, 160, 150, 16, edge))),
  picture(IMAGES, "smart_doorBellIcon", 280, device("doorbell")),
];
