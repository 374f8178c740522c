// @ts-check
/** Pictures of the estate's security service. */
import { chip, finger, toggle } from "../../../../pieces.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const { green, greenLight, greenSoft, greenMist, ground, ink, grey, greySoft, lineSoft, blue, white } =
  colour;

/** A line of text, told by its length alone. @param {number} x @param {number} y @param {number} width */
const words = (x, y, width, paint = lineSoft, height = 9) => rect(paint, x, y, width, height, height / 2);

/** The guide's pictures are pieces of screens, on a grid of 345 across. @param {number} height */
const screen = height => rect(ground, 0, 0, 345, height);

/** The service with its button. @param {number} y @param {string} button */
const service = (y, button) =>
  rect(white, 0, y, 345, 96) +
  chip("shield-home", 40, y + 48, 17) +
  words(72, y + 32, 130, greySoft) +
  words(72, y + 54, 96) +
  button;

const tick = (/** @type {number} */ x, /** @type {number} */ y) =>
  circle(green, x, y, 9) + stroke(`M${x - 4} ${y}L${x - 1} ${y + 3}L${x + 4.5} ${y - 3}`, white, 2);

/** The button "同意授权" without its text. @param {number} y @param {string} paint */
const consent = (y, paint) => rect(paint, 60, y, 225, 38, 19) + words(140, y + 15, 65, white, 8);

/** A sensor in a list. @param {string} art @param {number} y */
const sensor = (art, y) =>
  rect(white, 15, y, 315, 84, 8) +
  at(art, 26, y + 14, 0.56) +
  words(96, y + 26, 92, greySoft) +
  words(96, y + 48, 58) +
  at(toggle(true), 262, y + 30);

const guide = [
  [
    168,
    service(
      36,
      rect(white, 236, 66, 92, 34, 17) +
        stroke("M253 66H311A17 17 0 0 1 311 100H253A17 17 0 0 1 253 66Z", green, 1.6) +
        words(256, 79, 52, green, 8) +
        finger(44, 272, 92),
    ),
  ],
  [
    520,
    rect("#0000007f", 0, 0, 345, 520) +
      rect(white, 30, 40, 285, 440, 10) +
      words(112, 66, 120, ink, 12) +
      [0, 1, 2].map(line => words(54, 108 + 24 * line, line === 2 ? 130 : 237)).join("") +
      words(54, 180, 190, blue) +
      [0, 1, 2, 3, 4].map(line => words(54, 222 + 24 * line, line === 4 ? 100 : 237)).join("") +
      stroke("M54 366H70V382H54Z", greySoft, 1.8) +
      words(82, 370, 150, blue) +
      consent(406, greySoft) +
      finger(44, 196, 190),
  ],
  [
    251,
    rect(white, 30, 0, 285, 220, 10) +
      [0, 1].map(line => words(54, 24 + 24 * line, 237 - 90 * line)).join("") +
      tick(63, 96) +
      words(82, 92, 150, blue) +
      consent(136, `linear(${greenLight},${green})`) +
      finger(44, 196, 158),
  ],
  [161, service(32, circle(greenSoft, 246, 80, 8) + circle(green, 246, 80, 4.5) + words(262, 76, 56, green))],
  [
    301,
    rect(`linear(${greenSoft},${greenMist})`, 0, 0, 345, 96) +
      words(20, 30, 90, ink, 12) +
      icon("cog-outline", ink, 24, 300, 24) +
      [0, 1, 2].map(tab => words(24 + 70 * tab, 70, 40, tab === 2 ? green : grey)).join("") +
      rect(green, 174, 86, 20, 3, 1.5) +
      rect(white, 15, 112, 315, 170, 10) +
      words(32, 132, 80, ink, 11) +
      at(things.doorSensor, 36, 166, 0.9) +
      words(150, 188, 110, greySoft) +
      words(150, 214, 74) +
      finger(44, 196, 78),
  ],
  [
    477,
    words(112, 24, 120, ink, 12) +
      [things.doorSensor, things.motionSensor, things.smokeDetector, things.waterSensor]
        .map((art, place) => sensor(art, 60 + 100 * place))
        .join("") +
      finger(44, 282, 106),
  ],
].map(([height, art], place) =>
  picture(HOME, `security_guide${place + 1}`, [345, Number(height)], screen(Number(height)) + art),
);

export const pictures = [
  picture(HOME, "alarmSecurityIcon", [24, 24], icon("shield-home", green, 24)),
  picture(HOME, "alarmService", [100, 100], chip("shield-home", 50, 46, 38)),
  picture(HOME, "contactProperty", [20, 20], icon("phone", green, 20)),
  picture(HOME, "videoDemoIcon", [20, 20], icon("play-circle-outline", colour.greyDeep, 20)),
  ...guide,
];
