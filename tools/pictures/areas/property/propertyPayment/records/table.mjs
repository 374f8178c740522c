// @ts-check
import { at, circle, colour, picture, rect } from "../../../../shapes.mjs";

const { green, greenLight, white } = colour;

/** A receipt with its torn edge, on a grid of 60 by 70. */
const receipt =
  `<path d="M4 0H56a4 4 0 0 1 4 4V66l-7.5-5l-7.5 5l-7.5-5l-7.5 5l-7.5-5l-7.5 5l-7.5-5L0 66V4a4 4 0 0 1 4-4z" fill="${white}"/>` +
  rect(green, 10, 13, 26, 4, 2) +
  rect(green, 10, 25, 40, 4, 2) +
  rect(green, 10, 37, 40, 4, 2);

export const pictures = [
  // Lies behind a sum in white, over the whole width of any phone.
  picture(
    "property/propertyPayment/images",
    "receiptBanner",
    [420, 120],
    rect(`linear(${greenLight},${green})`, 0, 0, 420, 120) +
      circle("#ffffff14", 40, 130, 90) +
      circle("#ffffff14", 392, 8, 74) +
      `<g opacity="0.16">${at(receipt, 288, 42, 1.1, 14)}</g>`,
  ),
];
