// @ts-check
/** The utilities that are paid through Alipay. */
import { circle, colour, icon, picture } from "../../../shapes.mjs";

const IMAGES = "lifepay/images";
const {
  blue,
  blueSoft,
  amberDeep,
  amberSoft,
  coral,
  coralSoft,
  violet,
  violetSoft,
  green,
  greenSoft,
  azure,
} = colour;

/** @param {string} name @param {string} sign @param {string} paint @param {string} soft */
const utility = (name, sign, paint, soft) =>
  picture(IMAGES, name, 44, circle(soft, 22, 22, 21.5) + icon(sign, paint, 26, 9, 9));

export const pictures = [
  utility("water", "water", blue, blueSoft),
  utility("electricity", "lightning-bolt", amberDeep, amberSoft),
  utility("gas", "fire", coral, coralSoft),
  utility("television", "television-classic", violet, violetSoft),
  utility("telephone", "deskphone", green, greenSoft),
  utility("internet", "wifi", azure, blueSoft),
];
