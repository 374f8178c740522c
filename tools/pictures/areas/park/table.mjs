// @ts-check
/** The resident's cars: plates, monthly cards, the plate chooser at the barrier. */
import { emptyScene, unfold } from "../../pieces.mjs";
import { at, circle, colour, icon, picture, rect, shape, stroke } from "../../shapes.mjs";

const IMAGES = "park/images";
const { green, greenLight, greenDeep, greenSoft, grey, rim, coral, amber, amberDeep, white } = colour;

/**
 * A stamp: two rings, a little askew, with an icon in them.
 * @param {string} name
 * @param {string} paint
 */
const stamp = (name, paint) =>
  at(
    circle(`${paint}14`, 0, 0, 28) +
      circle("none", 0, 0, 27, `stroke="${paint}" stroke-width="2"`) +
      circle("none", 0, 0, 22.5, `stroke="${paint}" stroke-width="1" stroke-dasharray="3 2.4"`) +
      icon(name, paint, 27, -13.5, -13.5),
    30,
    30,
    1,
    -14,
  );

/** A small car from the side, on a grid of 100. */
const car =
  shape("M28 53C32 42 36 37 42 37H58C65 37 69 44 74 53Z", `linear(${greenLight},${green})`) +
  shape("M35 52C37 46 40 42.5 44 42.5H49V52Z", "#e8f5fd") +
  shape("M52.500 42.5H57C61.5 42.5 64 47 66.500 52H52.500Z", "#e8f5fd") +
  shape(
    "M19 57a6 6 0 0 1 6-6H74c7 0 11 4 11 10V68a3 3 0 0 1-3 3H22a3 3 0 0 1-3-3Z",
    `linear(${green},${greenDeep})`,
  ) +
  rect("#fff3cf", 79, 57, 6, 5, 2) +
  rect(coral, 19, 57, 4.5, 5, 2) +
  [35, 69].map(x => circle("#34423e", x, 71, 8.5) + circle("#dfe7e4", x, 71, 4)).join("");

/** A receipt over the car. */
const bill =
  shape("M36 12H64V44L59.300 41L54.700 44L50 41L45.300 44L40.700 41L36 44Z", "linear(#ffffff,#e9efed)") +
  rect(greenSoft, 41, 18, 18, 4, 2) +
  rect(rim, 41, 25.5, 18, 3, 1.5) +
  rect(rim, 41, 31.5, 11, 3, 1.5);

export const pictures = [
  picture(IMAGES, "icon_empty", 100, emptyScene(at(car, 0, 8) + stroke("M50 22V34M44 28H56", amber, 3))),
  picture(IMAGES, "noBills", 100, emptyScene(at(car, 12, 34, 0.76) + bill)),
  picture(IMAGES, "icon_wait", 60, stamp("timer-sand", amberDeep)),
  picture(IMAGES, "icon_fail", 60, stamp("close-thick", coral)),
  picture(IMAGES, "icon_expire", 60, stamp("calendar-remove", grey)),
  picture(IMAGES, "ic_arrow_down", [10, 6], unfold(grey)),
  picture(IMAGES, "ic_arrow_up", [10, 6], at(unfold(grey), 10, 6, 1, 180)),
  picture(
    IMAGES,
    "icon_bg",
    [280, 60],
    rect(`linear(${greenLight},${green},0)`, 0, 0, 280, 60) +
      circle("#ffffff1f", 30, 62, 40) +
      circle("#ffffff17", 250, 0, 46) +
      circle("#ffffff14", 214, 58, 22),
  ),
  picture(IMAGES, "icon_close", 20, stroke("M5 5L15 15M15 5L5 15", white, 1.8)),
];
