// @ts-check
import { colour, HOME, icon, picture, rect } from "../../../../shapes.mjs";

const { violet, violetSoft } = colour;

/**
 * The glyph is centred in the square: 11 + 28 + 11 = 50, as is 4 + 42 + 4.
 */
export const pictures = [
  picture(
    HOME,
    "automation",
    50,
    rect(violetSoft, 4, 4, 42, 42, 12) + icon("home-lightning-bolt", violet, 28, 11, 11),
  ),
];
