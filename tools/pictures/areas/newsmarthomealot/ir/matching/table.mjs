// @ts-check
/** How a remote finds the codes of its appliance. */
import { at, circle, colour, ground, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const { coral, green } = colour;

const stage = (/** @type {number} */ cx, /** @type {number} */ cy, /** @type {number} */ r) =>
  circle("linear(#dff4ea,#f6fbf9)", cx, cy, r);

const blaster = stage(110, 80, 78) + ground(110, 138, 62, 9) + at(things.infrared, 52, 16, 1.16);

/** The appliance's own remote lies to the left and sends to the blaster. */
const ownRemote =
  rect("linear(#dff4ea,#f6fbf9)", 0, 0, 375, 225) +
  ground(292, 176, 62, 9) +
  at(things.infrared, 234, 62, 1.16) +
  ground(106, 176, 74, 9) +
  at(things.remote, 182, 54, 1.3, 72) +
  [0, 1, 2]
    .map(step =>
      stroke(
        `M${202 + step * 10} ${112 - step * 8}q${6 + step * 3} ${10 + step * 6} 0 ${20 + step * 12}`,
        coral,
        4,
      ),
    )
    .join("");

export const pictures = [
  picture(HOME, "irBlaster", [220, 160], blaster),
  picture(HOME, "irOwnRemote", [375, 225], ownRemote),
  picture(HOME, "irStartAgain", 20, icon("refresh", green, 20)),
];
