// @ts-check
/** Adding a remote: the kinds to choose from, and each appliance with the remote that is pointed at it. And a camera. */
import { at, circle, colour, ground, icon, picture, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const IMAGES = "gateway/ir/adding/images";
const { amber, green, greenMist, greenSoft, grey, rim, white } = colour;

/** @param {string} paint */
const airConditioner = paint =>
  stroke(
    "M3 4.5H19V11H3ZM6 8.5H16M7 14C6 16 8 16.5 7 18.5M11 14C10 16 12 16.5 11 18.5M15 14C14 16 16 16.5 15 18.5",
    paint,
  );

/** @type {[name: string, art: (paint: string) => string][]} */
const kinds = [
  ["tv", paint => icon("television", paint, 22)],
  ["air", airConditioner],
  ["stb", paint => icon("set-top-box", paint, 22)],
  ["custom", paint => icon("remote", paint, 22)],
];

/** @type {[name: string, glyph: string][]} */
const cameraButtons = [
  ["crop", "camera-outline"],
  ["video_ing", "video-outline"],
  ["revert", "flip-horizontal"],
  ["talk", "microphone-outline"],
];

/** @type {[name: string, thing: string][]} */
const appliances = [
  ["tv", things.television],
  ["air", things.airConditioner],
  ["stb", things.settopBox],
];

/** @param {string} thing */
const pointedAt = thing =>
  circle(greenMist, 100, 80, 80) +
  circle(greenSoft, 100, 80, 58) +
  at(ground(50, 91, 36, 5) + thing, 30, 5, 1.3) +
  at(things.virtualRemote, 132, 82, 0.75);

export const pictures = [
  ...kinds.flatMap(([name, art]) => [
    picture(IMAGES, `kind_${name}`, 22, art(grey)),
    picture(IMAGES, `kind_${name}_selected`, 22, art(white)),
  ]),
  ...appliances.map(([name, thing]) => picture(IMAGES, `match_${name}`, [200, 160], pointedAt(thing))),
  ...cameraButtons.map(([name, glyph]) => picture(IMAGES, `camera_${name}`, 30, icon(glyph, green, 30))),
  picture(IMAGES, "camera_button", 70, circle(white, 35, 35, 34, `stroke="${rim}"`)),
  picture(IMAGES, "tip", 20, icon("lightbulb-on-outline", amber, 20)),
];
