// @ts-check
/** What the details of orders, praise and release sheets share: the progress and the rating. */
import { circle, colour, icon, picture } from "../../../shapes.mjs";

const IMAGES = "property/details/images";
const { greyLight, white } = colour;
const ORANGE = "#ffb23e";

export const pictures = [
  // Where a matter began; the line of its progress ends here.
  picture(
    IMAGES,
    "service_icon_node",
    20,
    circle(`${ORANGE}40`, 10, 10, 10) + circle(ORANGE, 10, 10, 7) + circle(white, 10, 10, 3),
  ),
  picture(IMAGES, "service_icon_node1", 10, circle(ORANGE, 5, 5, 5)),
  picture(IMAGES, "service_icon_evaluation", 28, icon("star", "linear(#ffd166,#ffab2e)", 28)),
  picture(IMAGES, "service_icon_evaluation_def", 28, icon("star", greyLight, 28)),
];
