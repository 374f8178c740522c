// @ts-check
/** How a payment or recharge of the consume card has ended, and the way to recharge it. */
import { circle, colour, icon, picture, rect } from "../../../shapes.mjs";

const IMAGES = "wallet/images";
const { green, greenLight, amber, amberDeep, coral, red, blue, white } = colour;

/** @param {string} name @param {string} paint @param {string} sign */
const ending = (name, paint, sign) =>
  picture(IMAGES, name, 80, circle(paint, 40, 40, 38) + icon(sign, white, 44, 18, 18));

export const pictures = [
  ending("cardSuccess", `linear(${greenLight},${green})`, "check-bold"),
  ending("cardProcessing", `linear(${amber},${amberDeep})`, "timer-sand"),
  ending("cardFailed", `linear(${coral},${red})`, "exclamation-thick"),
  picture(IMAGES, "alipay", 28, rect(blue, 0, 0, 28, 28, 6) + icon("wallet", white, 18, 5, 5)),
];
