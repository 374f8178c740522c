// @ts-check
/** Where life payment begins. */
import { colour, icon, picture, rect } from "../../../../shapes.mjs";

const IMAGES = "lifepay/images";
const { amber, coral, white } = colour;

export const pictures = [
  // In the green title bar.
  picture(IMAGES, "recordsWhite", 20, icon("text-box-outline", white, 20)),
  picture(
    IMAGES,
    "promotion",
    48,
    rect(`linear(${amber},${coral})`, 0, 0, 48, 48, 10) + icon("gift", white, 28, 10, 9),
  ),
];
