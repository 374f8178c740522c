// @ts-check
/** Pictures of the notice centre. */
import { emptyScene } from "../../../../pieces.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";

/**
 * Draws a speaker icon and the scene for an empty list, a letter with a bell badge.
 */
const { green, greenLight, greyLight, white } = colour;

/** A letter that nobody has written yet. */
const letter =
  rect("linear(#ffffff,#eef3f1)", 0, 0, 48, 34, 4, `stroke="${greyLight}" stroke-width="1.4"`) +
  stroke("M3 4L24 20L45 4", greyLight, 2);

/**
 * The badge is centred on 74, 35: the bell is 12 wide, so it starts at 68, 29. The white circle
 * goes beneath the green one and leaves a rim of 1.5.
 */
export const pictures = [
  picture(HOME, "ir_tv_voice_sel", 20, icon("volume-high", green, 20)),
  picture(
    HOME,
    "message_icon_nodata",
    100,
    emptyScene(
      at(letter, 26, 36) +
        circle(white, 74, 35, 11) +
        circle(`linear(${greenLight},${green})`, 74, 35, 9.5) +
        icon("bell", white, 12, 68, 29),
    ),
  ),
];
