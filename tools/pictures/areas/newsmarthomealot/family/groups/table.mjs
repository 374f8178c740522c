// @ts-check
import { circle, colour, HOME, icon, picture } from "../../../../shapes.mjs";

const { green, greenLight, white } = colour;

/**
 * The glyph is centred across, 8 + 12 = 20, but stands one unit above the disc's centre.
 */
export const pictures = [
  picture(
    HOME,
    "familyGroup",
    40,
    circle(`linear(${greenLight},${green})`, 20, 20, 19) + icon("home-account", white, 24, 8, 7),
  ),
];
