// @ts-check
/** The gate of the estate, above the passes that open it. */
import { cloud, house, phone, sun, tree } from "../../../scenery.mjs";
import { at, circle, colour, picture, rect, shape, stroke } from "../../../shapes.mjs";

const IMAGES = "unit/passes/images";
const { green, greenLight, greenDeep, white, coral, ink, slate } = colour;

/** The modules of a made-up code, five to a row. */
const code = [0b11101, 0b10110, 0b01011, 0b11010, 0b10111]
  .flatMap((row, y) => [0, 1, 2, 3, 4].map(x => ((row >> x) & 1 ? rect(ink, x * 5, y * 5, 5, 5) : "")))
  .join("");

/** The bar with its stripes, raised, on a post. */
const barrier =
  at(
    rect(white, 0, -3.5, 92, 7, 3) +
      [10, 32, 54, 76].map(x => shape(`M${x} -3.5h9l-4 7h-9Z`, coral)).join(""),
    196,
    106,
    1,
    -24,
  ) +
  rect(`linear(${slate},${ink})`, 186, 96, 18, 34, 3) +
  circle(greenLight, 195, 105, 3.5);

const lodge =
  rect("linear(#ffffff,#e3ebe8)", 128, 74, 46, 56, 2) +
  rect("linear(#cfe3f2,#9fbfd6)", 135, 84, 32, 20, 2) +
  rect(`linear(${greenLight},${greenDeep})`, 122, 66, 58, 10, 3);

export const pictures = [
  picture(
    IMAGES,
    "passBanner",
    [414, 150],
    rect("linear(#bfe9f5,#ecfaf3)", 0, 0, 414, 150) +
      sun(182, 32, 12) +
      cloud(78, 14, 0.8) +
      cloud(250, 14, 1) +
      at(house(false), 44, 56, 0.84) +
      at(tree(), 12, 70, 1) +
      at(tree(), 368, 73, 0.95) +
      rect(`linear(#d5dedb,#bccac5)`, 0, 128, 414, 22) +
      stroke("M14 139H400", white, 2, 'stroke-dasharray="16 14"') +
      lodge +
      barrier +
      at(phone(46, 84, at(code, 10.5, 20) + rect(green, 9, 56, 28, 7, 3.5)), 308, 36, 1, 8),
  ),
];
