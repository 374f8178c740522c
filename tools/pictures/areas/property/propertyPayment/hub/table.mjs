// @ts-check
/** Where property payment begins. */
import { cloud, house, tree } from "../../../../scenery.mjs";
import { at, circle, colour, icon, picture, rect } from "../../../../shapes.mjs";

const IMAGES = "property/propertyPayment/images";
const { amber, amberSoft, azure, blueSoft, coral, coralSoft, green, greenLight, greenSoft } = colour;

/** @param {string} name @param {string} sign @param {string} paint @param {string} soft */
const entry = (name, sign, paint, soft) =>
  picture(IMAGES, name, 36, circle(soft, 18, 18, 17.5) + icon(sign, paint, 20, 8, 8));

export const pictures = [
  entry("allBills", "file-document-outline", green, greenSoft),
  entry("prepayment", "calendar-check", azure, blueSoft),
  entry("records", "clipboard-text-clock-outline", amber, amberSoft),
  entry("coupons", "ticket-percent", coral, coralSoft),
  // Lies behind the title bar and the house's name, and is stretched to the window's width.
  picture(
    IMAGES,
    "hubBackground",
    [414, 240],
    rect(`linear(${green},${greenLight},${greenLight}00)`, 0, 0, 414, 240) +
      cloud(300, 28, 0.8, "#ffffff30") +
      cloud(52, 44, 0.6, "#ffffff26") +
      `<g opacity=".35">${at(house(true), 300, 70, 0.85)}${at(tree(), 274, 108, 0.6)}${at(tree(), 380, 112, 0.55)}</g>`,
  ),
];
