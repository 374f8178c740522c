// @ts-check
/** Pictures of what the home does when a car or the resident passes the community's gates. */
import { chip, finger } from "../../../../pieces.mjs";
import { house, stars, tree } from "../../../../scenery.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, shape, stroke } from "../../../../shapes.mjs";

const { green, greenLight, greenSoft, greenMist, greySoft, grey, white, amber, coral, lineSoft } = colour;

/** Evening at the gate, dark enough for white words. */
const evening =
  rect("linear(#28566b,#2f7d76)", 0, 0, 375, 164) +
  stars(375, 60, 26, "#ffffff66") +
  rect("linear(#21464f,#1a363f)", 0, 126, 375, 38);

/** A barrier that stands open. */
const barrier =
  rect("#e9efec", 0, 0, 12, 40, 2) +
  rect(green, 2, 6, 8, 6, 1) +
  at([0, 1, 2, 3].map(part => rect(part % 2 ? white : coral, part * 17, -2, 17, 4)).join(""), 6, 6, 1, -52);

const carBanner =
  evening +
  `<g opacity=".75">${at(barrier, 306, 88)}${icon("car-side", "linear(#8fd8f2,#4a9ff5)", 74, 18, 84)}</g>`;

const userBanner =
  evening +
  `<g opacity=".75">${at(house(true), 12, 62, 0.74)}${at(tree("#3c9d80", "#2f8a6f"), 78, 92, 0.62)}${icon("walk", white, 46, 306, 88)}</g>`;

/** The machine at the car park's entrance, on a grid of 100. @param {string} [screen] */
const robot = (screen = circle(greenLight, 50, 34, 7)) =>
  ground(50, 92, 26) +
  rect("linear(#ffffff,#dbe4e0)", 28, 12, 44, 78, 7, 'stroke="#bccac4"') +
  rect("linear(#33433f,#1f2b28)", 33, 18, 34, 32, 3) +
  screen +
  rect(greySoft, 40, 60, 20, 3, 1.5) +
  circle(green, 50, 74, 4);

/** @param {string} art on a grid of 300 */
const step = art => rect(`linear(${greenMist},${greenSoft})`, 0, 0, 300, 300, 10) + art;

/** A page of the machine's settings. @param {string} rows */
const settings = rows =>
  rect("linear(#33433f,#1f2b28)", 24, 40, 252, 220, 12) + rect(white, 34, 50, 232, 200, 4) + rows;

/** @param {number} y */
const words = (y, x = 56, width = 110, paint = lineSoft) => rect(paint, x, y, width, 11, 5.5);

const guide = [
  at(robot(), 16, 66, 1.9) +
    icon("cloud-upload", `linear(${greenLight},${green})`, 92, 182, 46) +
    icon("car-side", "linear(#ff8a7e,#ef5a4a)", 104, 180, 168),
  // The back of the machine, with its cover open
  rect("linear(#ffffff,#dbe4e0)", 92, 30, 120, 240, 14, 'stroke="#bccac4"') +
    rect("linear(#52625d,#35433f)", 104, 46, 96, 150, 6) +
    shape("M104 46L52 64V212L104 196Z", "linear(#f3f6f5,#c8d3ce)") +
    circle(greySoft, 126, 68, 8) +
    circle(amber, 182, 68, 9) +
    [0, 1, 2].map(line => rect("#ffffff40", 118, 102 + 26 * line, 68, 10, 3)).join("") +
    finger(64, 158, 76),
  // The button from near
  rect("linear(#52625d,#35433f)", 30, 60, 240, 180, 16) +
    circle("#ffffff30", 92, 150, 30) +
    chip("cog", 200, 132, 40, amber, "#f29a1f") +
    finger(84, 166, 150),
  settings(
    rect(colour.groundSoft, 34, 50, 96, 200, 4) +
      [0, 1, 2, 3].map(line => words(76 + 44 * line, 48, 66, line === 2 ? green : greySoft)).join("") +
      stroke("M142 150H196M182 138L196 150L182 162", grey, 5) +
      finger(56, 66, 168),
  ),
  settings(
    [0, 1, 2, 3]
      .map(
        line =>
          words(78 + 44 * line, 56, line === 2 ? 140 : 110, line === 2 ? green : lineSoft) +
          (line === 2
            ? rect(green, 222, 160, 22, 22, 4) + stroke("M227 171L231.5 175.5L239 166.5", white, 3)
            : rect("none", 222, 72 + 44 * line, 22, 22, 4, `stroke="${greySoft}" stroke-width="2"`)),
      )
      .join("") + finger(56, 206, 180),
  ),
];

/** Who passes, and an arrow that tells which way. @param {string} way */
const passage = way => icon(way, grey, 24);

export const pictures = [
  picture(HOME, "lab_bg_car", [375, 164], carBanner),
  picture(HOME, "lab_bg_user", [375, 164], userBanner),
  picture(HOME, "lab_leave_gray", 24, passage("logout-variant")),
  picture(HOME, "lab_back_gray", 24, passage("login-variant")),
  picture(HOME, "lab_car_help", 24, passage("help-circle-outline")),
  picture(HOME, "lab_btn_sel", 20, icon("check-circle", green, 20)),
  picture(HOME, "lab_btn_nor", 20, icon("circle-outline", greySoft, 20)),
  ...guide.map((art, place) => picture(HOME, `park_guide_${place + 1}`, 300, step(art))),
];
