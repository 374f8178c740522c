// @ts-check
/** Pictures of the scene tab, of the scene-switch panel and of their guides. */

import { emptyScene, finger, plus, toggle } from "../../../../pieces.mjs";
import { floorLamp, house, moon, plant, sofa, stars, tree } from "../../../../scenery.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, shape, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

/**
 * Exports square scene pictures, list icons, menu bubbles, toggles and a guide as one list built
 * on load. Each art is a string of SVG whose later parts cover the earlier ones, so squares and
 * discs come before what stands on them.
 */
const { green, greenLight, greenMist, greenSoft, rim, white, amber, blue, blueSoft } = colour;

/**
 * Fills the whole 110 by 110 picture, so it has to be the first part of an art; anything before it
 * would be hidden by an opaque paint.
 */
const square = (/** @type {string} */ paint) => rect(paint, 0, 0, 110, 110);

/** Menu above a scene, with its tip at the bottom. */
const menuBubble = shape(
  "M6 1H99a5 5 0 0 1 5 5V24a5 5 0 0 1-5 5H58L52.5 35L47 29H6a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5Z",
  white,
  `stroke="${rim}" stroke-width=".8"`,
);

/**
 * Some numbers here depend on each other. In scene_double_control the switches are scaled by 0.48,
 * so their middles lie at 4 + 24 = 28 and 58 + 24 = 82, where the dotted bracket ends. The
 * switches follow it and cover its tips. In scene_guide_modal the finger of size 46 starts 19.5
 * left of the rings' middle at 104, the same share of its size as 27 of 64 on the lock keypads.
 * Move the rings and the finger together.
 */
export const pictures = [
  // What is recommended
  picture(
    HOME,
    "scene_commend_0",
    110,
    square("linear(#2b3170,#5560ad)") +
      stars(110, 60, 20) +
      moon(84, 24, 10) +
      rect("linear(#3d2f5e,#2c2248)", 0, 84, 110, 26) +
      at(floorLamp(), 8, 18, 0.68) +
      at(sofa("#8f9cf5", "#6470c9"), 26, 46, 0.58),
  ),
  picture(
    HOME,
    "scene_commend_1",
    110,
    square("linear(#ffb88a,#ffd9a8,#fff0d4)") +
      circle("radial(#fff3cf,#ffe2a080,#ffe2a000)", 86, 40, 34) +
      circle("#fff6dc", 86, 40, 11) +
      shape("M0 82C30 70 70 74 110 84V110H0Z", "#6cc493") +
      at(tree("#57c490", "#36a774"), 78, 40, 0.85) +
      at(house(true, true), 8, 14, 0.86),
  ),
  picture(
    HOME,
    "scene_double_control",
    110,
    square("linear(#e3f6ec,#bfe8d3)") +
      circle("radial(#ffe9a8,#ffe9a866,#ffe9a800)", 55, 30, 30) +
      at(things.bulb, 33, 6, 0.44) +
      stroke("M28 62V52H82V62", green, 2.4, 'stroke-dasharray="1 4.5"') +
      at(things.switch, 4, 56, 0.48) +
      at(things.switch, 58, 56, 0.48),
  ),

  // The list
  picture(
    HOME,
    "no_scene",
    140,
    emptyScene(
      at(house(true), 19, 20, 0.62) +
        at(plant(), 74, 54, 0.46) +
        circle(white, 77, 28, 9) +
        icon("lightning-bolt", amber, 12, 71, 22),
    ),
    100,
  ),
  picture(HOME, "ic_type_scene", 32, circle(greenMist, 16, 16, 16) + icon("gesture-tap", green, 20, 6, 6)),
  picture(
    HOME,
    "ic_type_automatic",
    32,
    circle(blueSoft, 16, 16, 16) + icon("lightning-bolt", blue, 20, 6, 6),
  ),
  picture(
    HOME,
    "ScenceAddDevice",
    20,
    circle(`linear(${greenLight},${green})`, 10, 10, 9) + at(plus(10, white, 1.7), 5, 5),
  ),

  // Guides and menus
  picture(HOME, "menu_bg", [105, 36], menuBubble),
  picture(HOME, "ir_mate_modal", [105, 36], menuBubble),
  picture(HOME, "scene_switch_on", [32, 16], toggle(true), [50, 25]),
  picture(HOME, "scene_switch_off", [32, 16], toggle(false), [50, 25]),
  picture(
    HOME,
    "scene_guide_modal",
    [180, 120],
    rect(`linear(${greenMist},${greenSoft})`, 0, 0, 180, 120, 8) +
      ground(90, 106, 50, 5) +
      at(things.sceneSwitch, 38, 6, 1.04) +
      circle(`${green}33`, 104, 74, 13) +
      circle(`${green}55`, 104, 74, 8) +
      finger(46, 84.5, 73),
  ),
];
