// @ts-check
/** What links a home with its estate, and the lab that tries new functions. */
import { chip } from "../../../../pieces.mjs";
import { cloud, tree } from "../../../../scenery.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";

/**
 * Draws the lab's wide banner and the small pictures that go with it. Pieces are joined as strings
 * and later ones paint over earlier ones, so the sky comes first and the flask and chips follow
 * the lawn. The lawn starts at 236 and is 54 high, which ends it at the banner's 290.
 */
const { green, greySoft, amberDeep, amber, blue, violet, white } = colour;

/** A flask on a lawn, with what the lab tries rising from it. */
const banner =
  rect("linear(#d6f3e6,#8fdcb9)", 0, 0, 375, 290) +
  circle("radial(#ffffffb0,#ffffff00)", 188, 130, 130) +
  cloud(40, 46) +
  cloud(286, 34, 0.8) +
  rect("linear(#63c99b,#3fae7f)", 0, 236, 375, 54) +
  at(tree(), 18, 168, 1) +
  at(tree(), 318, 176, 0.9) +
  icon("flask", green, 150, 113, 112) +
  stroke(
    "M188 108V84M160 112C150 96 132 92 118 88M216 112C226 96 244 92 258 88",
    white,
    3,
    'stroke-dasharray="1 8"',
  ) +
  chip("light-switch", 188, 56, 24) +
  chip("car-side", 96, 82, 22, "#ffc97d", amber) +
  chip("home-account", 280, 82, 22, "#8cc4fb", blue);

/**
 * Only the paint varies; 16 must match the size given to picture below.
 */
const click = (/** @type {string} */ paint) => icon("gesture-tap", paint, 16);

/**
 * The chips sit at 22, half of 44, so a new size needs new coordinates.
 */
export const pictures = [
  picture(HOME, "location", 12, icon("map-marker", green, 12)),
  picture(HOME, "lab_bg_top", [375, 290], banner),
  picture(HOME, "lab_double", 44, chip("light-switch", 22, 20, 17)),
  picture(HOME, "lab_switches", 44, chip("lightbulb-group", 22, 20, 17, "#b3a6f7", violet)),
  picture(HOME, "lab_car", 44, chip("car-side", 22, 20, 17, "#ffc97d", amber)),
  picture(HOME, "lab_user", 44, chip("walk", 22, 20, 17, "#8cc4fb", blue)),
  picture(HOME, "lab_click_yellow", 16, click(amberDeep)),
  picture(HOME, "lab_click_gray", 16, click(greySoft)),
];
