// @ts-check
import { plus } from "../../../../pieces.mjs";
import { at, circle, colour, picture } from "../../../../shapes.mjs";

const IMAGES = "gateway/scenes/editor/images";
const { green, greenLight, white } = colour;

/**
 * The smaller plus is centred on its disc: 13.2 wide and set in by 4.4, it fills 4.4 + 13.2 + 4.4
 * = 22.
 */
export const pictures = [
  picture(IMAGES, "add_scene", 30, plus(30, green, 2.2)),
  picture(
    IMAGES,
    "add_member",
    22,
    circle(`linear(${greenLight},${green})`, 11, 11, 10) + at(plus(13.2, white, 1.7), 4.4, 4.4),
  ),
];
