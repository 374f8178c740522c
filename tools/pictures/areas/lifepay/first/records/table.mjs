// @ts-check
/** The records of what a resident has paid. */
import { emptyScene, subjects } from "../../../../pieces.mjs";
import { colour, icon, picture } from "../../../../shapes.mjs";

const IMAGES = "lifepay/images";

export const pictures = [
  picture(IMAGES, "house", 16, icon("home-variant", colour.green, 16)),
  picture(IMAGES, "noPayments", 100, emptyScene(subjects.records)),
];
