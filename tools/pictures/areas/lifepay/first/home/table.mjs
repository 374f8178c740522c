// @ts-check
/** The check marks of what a resident may not choose by itself; the others are `checkBoxSelect` and its twin. */
import { circle, colour, picture, stroke } from "../../../../shapes.mjs";

const IMAGES = "lifepay/images";
const GREY = "#707070";

export const pictures = [
  picture(
    IMAGES,
    "checkedFixed",
    20,
    circle(GREY, 10, 10, 8.6) + stroke("M6 10.2L9 13L14.2 7.4", colour.white, 1.8),
  ),
  picture(
    IMAGES,
    "uncheckedFixed",
    20,
    circle(colour.lineFaint, 10, 10, 7.9, `stroke="${GREY}" stroke-width="1.4"`),
  ),
];
