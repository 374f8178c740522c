// @ts-check
/** Two switches that follow each other. */
import { floorLamp, plant, sofa } from "../../../../scenery.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

/**
 * Builds a wide banner, a small link sign and two power icons that differ in colour alone, all as
 * SVG strings made on load.
 */
const { green, greenLight, greyLight, white } = colour;

/** One lamp between two switches, each on its own wall. */
const banner =
  rect("linear(#e9f8f1,#bfe9d5)", 0, 0, 375, 164) +
  rect("linear(#9fd9bf,#86cdaf)", 0, 138, 375, 26) +
  circle("radial(#fff0c2,#fff0c200)", 226, 66, 64) +
  at(sofa(white, "#dfeee7"), 110, 88, 0.9) +
  at(floorLamp(), 208, 44, 1.05) +
  at(plant(), 88, 98, 0.8) +
  at(things.switch, 14, 30, 0.85) +
  at(things.switch, 276, 30, 0.85) +
  stroke("M104 40C140 14 236 14 272 40", green, 2.5, 'stroke-dasharray="1 7"');

/**
 * The dots run from 3 to 15 and from 35 to 47. The icon is 20 wide and starts at 15, so it fills
 * the gap exactly and its middle falls at 25,12, the middle of the 50 by 24 picture.
 */
const link =
  stroke("M3 12H15M35 12H47", greyLight, 1.6, 'stroke-dasharray="0.1 4"') +
  icon("link-variant", greenLight, 20, 15, 2);

export const pictures = [
  picture(HOME, "doubleControlBanner", [375, 164], banner),
  picture(HOME, "doubleControlLink", [50, 24], link),
  picture(HOME, "doubleControlOn", 18, icon("power", green, 18)),
  picture(HOME, "doubleControlOff", 18, icon("power", greyLight, 18)),
];
