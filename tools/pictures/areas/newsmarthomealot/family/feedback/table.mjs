// @ts-check
/** Pictures of the form for opinions. */
import { cloud, house, tree } from "../../../../scenery.mjs";
import { at, circle, colour, HOME, icon, picture, rect, shape } from "../../../../shapes.mjs";

const { green, greenLight, greenSoft, white, amber } = colour;

/** A home that speaks, and somebody who listens. */
const poster =
  rect("linear(#e6f7ef,#c9eedd)", 0, 0, 375, 150) +
  cloud(30, 24) +
  cloud(300, 18, 0.8) +
  shape("M0 122C90 104 160 116 220 122S330 128 375 112V150H0Z", greenLight) +
  at(house(true), 40, 40, 0.95) +
  at(tree(), 6, 84, 0.8) +
  rect(white, 152, 22, 118, 62, 12) +
  shape("M170 82L160 100L190 84Z", white) +
  rect(greenSoft, 168, 38, 86, 7, 3.5) +
  rect(greenSoft, 168, 52, 64, 7, 3.5) +
  icon("heart", "#ff8a7e", 14, 238, 62) +
  circle(`linear(${greenLight},${green})`, 308, 88, 30) +
  icon("face-agent", white, 38, 289, 69) +
  icon("star", amber, 16, 262, 100);

/**
 * The poster's size repeats the 375 by 150 of its background and of the hill's lower edge, so
 * these change together. Later shapes cover earlier ones: the tail of the speech bubble starts at
 * 82, inside the bubble that ends at 22 + 62 = 84, so that no gap shows between them.
 */
export const pictures = [
  picture(HOME, "feedbackPoster", [375, 150], poster),
  picture(HOME, "feedbackQuestion", [16, 16], icon("help-circle", green, 16)),
];
