// @ts-check
/** What orders, praise and release sheets share: the progress, and the way to a new one. */
import { plus } from "../../../pieces.mjs";
import { at, circle, colour, picture } from "../../../shapes.mjs";

const IMAGES = "property/details/images";
const { green, greenLight, white } = colour;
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
  // Floats over a list; its soft shadow lifts it off the rows.
  picture(
    IMAGES,
    "addRecord",
    67,
    circle(`radial(${green}66,${green}33,${green}00)`, 33.5, 37, 30) +
      circle(`linear(${greenLight},${green})`, 33.5, 32, 27) +
      at(plus(26, white, 2.6), 20.5, 19),
  ),
];
