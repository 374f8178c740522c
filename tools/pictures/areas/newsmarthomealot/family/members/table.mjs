// @ts-check
/** People who are invited, and how they find the account to give. */
import { finger, plus } from "../../../../pieces.mjs";
import { house, phone, sun, tree } from "../../../../scenery.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, shape } from "../../../../shapes.mjs";

const { green, greenLight, greenSoft, greyLight, mist, rim, slate, white, amber, coral, blue, violet } =
  colour;

/** Line of text on a drawn screen. @param {number} x @param {number} y @param {number} width */
const text = (x, y, width, paint = rim, height = 6) => rect(paint, x, y, width, height, height / 2);

/** @param {number} height */
const sheet = height =>
  rect("linear(#ffffff,#eef8f3)", 0, 0, 345, height, 10) + ground(172, height - 26, 110, 9);

/** The app's sign. @param {number} size */
const app = size =>
  rect(`linear(${greenLight},${green})`, 0, 0, size, size, size / 4) +
  icon("home-group", white, size * 0.7, size * 0.15, size * 0.15);

/** Another app of the store. @param {number} y @param {string} paint @param {string} glyph */
const otherApp = (y, paint, glyph) =>
  rect(paint, 18, y, 34, 34, 9) +
  icon(glyph, white, 20, 25, y + 7) +
  text(62, y + 7, 70, greyLight) +
  text(62, y + 20, 46) +
  rect(mist, 150, y + 8, 34, 18, 9);

const download =
  sheet(372) +
  at(
    phone(
      200,
      320,
      rect(mist, 16, 26, 168, 24, 12) +
        icon("magnify", greyLight, 15, 22, 30.5) +
        text(44, 35, 60, slate) +
        rect(white, 12, 62, 176, 92, 12, `stroke="${green}" stroke-width="1.6"`) +
        at(app(52), 22, 72) +
        text(84, 80, 80, slate, 8) +
        text(84, 96, 60) +
        icon("star", amber, 11, 84, 108) +
        icon("star", amber, 11, 96, 108) +
        icon("star", amber, 11, 108, 108) +
        rect(`linear(${greenLight},${green})`, 84, 126, 92, 20, 10) +
        icon("download", white, 15, 122, 128.5) +
        otherApp(170, blue, "weather-partly-cloudy") +
        otherApp(218, coral, "music") +
        otherApp(266, violet, "image"),
    ),
    72,
    22,
  ) +
  finger(58, 206, 164);

/** Field of a drawn form. @param {number} y @param {string} glyph @param {string} content */
const field = (y, glyph, content) =>
  rect(white, 20, y, 170, 34, 8, `stroke="${greyLight}"`) + icon(glyph, green, 18, 28, y + 8) + content;

/** @param {number} y @param {number} count */
const secret = (y, count) =>
  Array.from({ length: count }, (_, dot) => circle(slate, 62 + dot * 11, y, 3)).join("");

const register =
  sheet(441) +
  at(
    phone(
      210,
      386,
      circle(`radial(${green}33,${green}00)`, 105, 76, 62) +
        at(app(64), 73, 44) +
        text(62, 122, 86, slate, 8) +
        field(154, "cellphone", text(56, 167, 92, slate, 8)) +
        field(200, "message-lock-outline", text(56, 214, 40, slate) + rect(greenSoft, 138, 208, 44, 18, 9)) +
        field(246, "lock-outline", secret(263, 8)) +
        rect(`linear(${greenLight},${green})`, 20, 300, 170, 32, 16) +
        text(82, 312, 46, white, 8) +
        text(76, 348, 58, greyLight),
    ),
    67,
    24,
  ) +
  finger(62, 190, 340);

const backdrop =
  rect("linear(#8fd8b4,#c8efdc)", 0, 0, 375, 274) +
  sun(300, 70, 24) +
  shape("M0 190C70 160 130 176 200 184S320 176 375 150V274H0Z", "#7fcfa6") +
  at(tree(), 44, 104, 1.5) +
  at(house(false), 84, 66, 1.3) +
  at(tree(), 262, 112, 1.35) +
  shape("M0 214C90 190 190 220 375 200V274H0Z", "#55b98a");

export const pictures = [
  picture(
    HOME,
    "memberAdd",
    50,
    circle("none", 25, 25, 23.5, `stroke="${greyLight}" stroke-width="1.4" stroke-dasharray="4 3"`) +
      at(plus(24, green, 2), 13, 13),
  ),
  picture(HOME, "memberBackdrop", [375, 274], backdrop),
  picture(HOME, "accountDownload", [345, 372], download),
  picture(HOME, "accountRegister", [345, 441], register),
];
