// @ts-check
/** What several wallet screens show, and the pictures of the bank cards. */
import { emptyScene, plus } from "../../../pieces.mjs";
import { at, circle, colour, icon, picture, rect, shape } from "../../../shapes.mjs";

const IMAGES = "wallet/images";
const { green, greenLight, greenSoft, ink, amber, white } = colour;

/** A bank card on a grid of 60 by 38. @param {string} paint @param {string} chip */
const card = (paint, chip) =>
  rect(paint, 0, 0, 60, 38, 5) +
  rect(chip, 7, 9, 11, 8, 2) +
  rect("#ffffffb0", 7, 25, 28, 3, 1.5) +
  circle("#ffffffb0", 47, 26.5, 4.5) +
  circle("#ffffff70", 51.5, 26.5, 4.5);

export const pictures = [
  picture(
    IMAGES,
    "noCards",
    100,
    emptyScene(
      at(card("linear(#8fc2f5,#4a9ff5)", amber), 27, 26, 0.85, -10) +
        at(card(`linear(${greenLight},${green})`, amber), 24, 40),
    ),
  ),
  picture(
    IMAGES,
    "cardIcon",
    30,
    circle(greenSoft, 15, 15, 14) + at(card(`linear(${greenLight},${green})`, amber), 6.6, 9.7, 0.28),
  ),
  picture(IMAGES, "addWhite", 14, plus(14, white, 2)),
  picture(IMAGES, "addCard", 20, plus(20, ink, 1.7)),
  // Stands for a bank without a logo, on a card's face and in a chooser.
  picture(IMAGES, "bank", 46, circle(white, 23, 23, 22) + icon("bank", green, 26, 10, 9)),
  picture(IMAGES, "cardLimit", 24, icon("gauge", green, 24)),
  // On the blue band of the binding form.
  picture(
    IMAGES,
    "bindingCards",
    [105, 24],
    at(card("#ffffff55", white), 20, 2.4, 0.5) +
      shape("M56 7.2L61 12L56 16.8", "none", `stroke="${white}" stroke-width="1.6" stroke-linecap="round"`) +
      at(card("#ffffff88", amber), 68, 2.4, 0.5),
  ),
];
