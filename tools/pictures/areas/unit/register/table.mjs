// @ts-check
/** The family at home, and the thermometer that is held to their foreheads. */
import { cloud, house, sun, tree } from "../../../scenery.mjs";
import { at, circle, colour, ellipse, ground, icon, picture, rect, shape, stroke } from "../../../shapes.mjs";

/**
 * Composes one wide banner and several small signs by joining shapes into one string, where what
 * is added later lies over what came before. The people and the thermometer are drawn once, each
 * on a grid of its own, and `at` moves and scales them into a picture, so their inner numbers stay
 * the same wherever they are used. The exported list is what the drawing run takes in.
 */
const IMAGES = "unit/register/images";
const { green, greenDeep, greenLight, white, amber, coral, blue, ink } = colour;

/**
 * Somebody down to the waist, on a grid of 40 by 60.
 * @param {string} coat
 * @param {string} hair
 */
const person = (coat, hair) =>
  shape("M4 60C4 42 10 34 20 34S36 42 36 60Z", coat) +
  rect("#f3c3a0", 16, 26, 8, 11, 4) +
  circle("#ffd9bd", 20, 18, 11) +
  shape("M8 18C6 2 34 2 32 18C28 12 18 14 8 18Z", hair) +
  circle(ink, 16, 20, 1.2) +
  circle(ink, 24, 20, 1.2) +
  stroke("M17 24.5Q20 26.8 23 24.5", "#c9765a", 1.2);

/** On a grid of 200 by 220: its head points to the left. */
const thermometer =
  ground(112, 206, 52, 8) +
  shape("M92 84L136 76L154 190Q156 202 144 204L118 206Q107 206 106 196Z", "linear(#ffffff,#d5e3dd)") +
  shape("M98 108L88 112Q82 116 85 124L92 134L102 132Z", `linear(${greenLight},${greenDeep})`) +
  rect("linear(#ffffff,#e3eeea)", 46, 36, 118, 54, 22, 'stroke="#d5e3dd" stroke-width="1.5"') +
  rect(`linear(${greenLight},${greenDeep})`, 30, 44, 26, 38, 9) +
  ellipse("#26332f", 33, 63, 5, 12) +
  rect("#26332f", 74, 46, 66, 32, 6) +
  rect("linear(#d9f9ea,#a9edcd)", 78, 50, 58, 24, 3) +
  stroke("M84 55h7v14h-7M85 62h6M104 55h-7v14h7v-7h-7M121 55h-7v7h7v7h-7", greenDeep, 2) +
  circle(greenDeep, 109, 69, 1.4) +
  circle("none", 129, 57, 2.2, `stroke="${greenDeep}" stroke-width="1.4"`) +
  circle(green, 124, 112, 8) +
  icon("bluetooth", white, 11, 118.5, 106.5);

/**
 * In the banner the ground band comes after the house and the trees and hides their feet, but
 * before the people, who stand in front of it. Each person's grid is 60 high and should end near
 * 120, just below the band's top at 118: 48 + 60 × 1.2 = 120, and 72 + 60 × 0.8 = 120. Whoever
 * changes a scale must move y with it.
 */
export const pictures = [
  picture(
    IMAGES,
    "registerBanner",
    [414, 150],
    rect("linear(#bfe9f5,#ecfaf3)", 0, 0, 414, 150) +
      sun(374, 30, 12) +
      cloud(26, 20, 0.9) +
      cloud(290, 16, 0.8) +
      at(tree(), 20, 66, 1) +
      at(house(false), 56, 24, 1.1) +
      at(tree(), 350, 62, 1.05) +
      rect("linear(#cdeedd,#a8dfc4)", 0, 118, 414, 32) +
      at(person(coral, "#5d4037"), 184, 56, 1.05) +
      at(person(blue, "#3b2f2a"), 222, 48, 1.2) +
      at(person(amber, "#4e342e"), 266, 72, 0.8) +
      at(person(green, "#d5dcd9"), 296, 54, 1.08),
  ),
  picture(
    IMAGES,
    "building",
    36,
    circle(colour.greenSoft, 18, 18, 18) + icon("office-building", green, 22, 7, 7),
  ),
  picture(
    IMAGES,
    "thermometer",
    320,
    circle("radial(#d9f4e7,#eefaf4,#eefaf400)", 160, 160, 156) +
      stroke("M62 84Q46 108 62 132M44 70Q20 108 44 146", greenLight, 4) +
      at(thermometer, 62, 46, 1.05),
  ),
  picture(IMAGES, "bluetooth", 18, icon("bluetooth", green, 18)),
  picture(IMAGES, "success", 56, circle(green, 28, 28, 26) + stroke("M17 29L25 37L40 20", white, 4)),
];
