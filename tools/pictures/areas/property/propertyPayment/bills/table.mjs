// @ts-check
/** The faces of coupons, stretched to their cards' size. */
import { circle, colour, icon, picture, stroke } from "../../../../shapes.mjs";

const IMAGES = "property/propertyPayment/images";
const { amber, coral, grey, greyLight, white } = colour;

/** @param {string} name @param {string} from @param {string} to */
const face = (name, from, to) =>
  picture(
    IMAGES,
    name,
    [345, 92],
    `<path d="M0 0H345V92H0Z" fill="linear(${from},${to})"/>` +
      circle("#ffffff1f", 330, 84, 46) +
      circle("#ffffff1a", 16, 4, 34) +
      icon("ticket-percent-outline", "#ffffff1f", 60, 278, 24),
  );

export const pictures = [
  face("couponUsable", amber, coral),
  face("couponSpent", greyLight, grey),
  picture(IMAGES, "couponDivider", [2, 64], stroke("M1 1V63", white, 1, 'stroke-dasharray="3 4"')),
];
