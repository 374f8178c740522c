// @ts-check
/** Remotes whose keys are learned one by one. */
import { at, circle, colour, ground, HOME, picture, rect } from "../../../../shapes.mjs";
import { things, waves } from "../../../../things.mjs";

const { green, greenSoft } = colour;

/** An appliance's own remote, held towards the blaster that copies its keys. */
const copying =
  at(ground(50, 90, 40, 6) + things.infrared, 0, 26, 0.9) +
  at(things.remote, 98, 81, 0.95, -50) +
  waves(127, 42, green, 0.9, -55);

const hills =
  circle(`linear(${greenSoft},#ffffff)`, 92, 92, 86) +
  circle("#ffffff80", 236, 84, 62) +
  circle(`linear(${greenSoft}b0,#ffffff00)`, 232, 92, 72) +
  rect("linear(#ffffff00,#ffffff)", 0, 120, 320, 50);

export const pictures = [
  picture(HOME, "ir_diy_icon", [112, 150], at(ground(50, 92, 34, 5) + things.virtualRemote, -11.5, 8, 1.35)),
  picture(HOME, "ir_add_bg", [320, 170], hills),
  picture(HOME, "ir_add", [210, 130], copying),
];
