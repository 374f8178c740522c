// @ts-check
import { colour, icon, picture } from "../../../shapes.mjs";

const IMAGES = "common/widgets/images";

/**
 * Both stars share glyph and size, so swapping one for the other changes only the fill.
 */
export const pictures = [
  picture(IMAGES, "service_icon_evaluation", 28, icon("star", "linear(#ffd166,#ffab2e)", 28)),
  picture(IMAGES, "service_icon_evaluation_def", 28, icon("star", colour.greyLight, 28)),
];
