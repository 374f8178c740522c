// @ts-check
/** What the payment code shows. */
import { colour, icon, picture, rect } from "../../../shapes.mjs";

const IMAGES = "wallet/images";
const { green, greenLight, white } = colour;

export const pictures = [
  // Lies over the middle of a QR code; its white rim keeps it apart from the modules.
  picture(
    IMAGES,
    "payCodeMark",
    [64, 41],
    rect(white, 0, 0, 64, 41, 6) +
      rect(`linear(${greenLight},${green})`, 4, 4, 56, 33, 4) +
      icon("contactless-payment", white, 26, 19, 7.5),
  ),
  picture(IMAGES, "renewCode", 18, icon("refresh", white, 18)),
];
