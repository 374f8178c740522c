// @ts-check
/** The ways to pay, as cashiers show them. */
import { colour, icon, picture, rect } from "../../../shapes.mjs";

const IMAGES = "common/payment/cashier/images";
const { green, blue, amber, amberDeep, slate, white } = colour;

/** @param {string} name @param {string} paint @param {string} sign */
const way = (name, paint, sign) =>
  picture(IMAGES, name, 22, rect(paint, 0, 0, 22, 22, 5) + icon(sign, white, 15, 3.5, 3.5));

export const pictures = [
  way("payWeChat", green, "chat-processing"),
  way("payAlipay", blue, "wallet"),
  way("payConstructionBank", "linear(#4a7fd6,#2456a8)", "bank"),
  way("payRuifengBank", `linear(${amber},${amberDeep})`, "bank"),
  way("payTransfer", slate, "credit-card-outline"),
];
