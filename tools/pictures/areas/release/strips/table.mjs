// @ts-check
/** Leave to carry goods out of the estate: the list, what can be done about a strip, and whom to call. */
import { emptyScene, plus } from "../../../pieces.mjs";
import { at, circle, colour, icon, picture, rect, shape, stroke } from "../../../shapes.mjs";

const IMAGES = "release/strips/images";
const { green, greenLight, grey, ink, coral, white, amber, rim } = colour;

/** A pass with a tick, beside a packed box. */
const passAndBox =
  shape("M17 54L42 62V84L17 77Z", "#e3b384") +
  shape("M62 54L42 62V84L62 77Z", "#d29a66") +
  shape("M17 54L38 47L62 54L42 62Z", "#f1cda5") +
  shape("M27 50.6L50 58.8V64L47 65.2V60L24 51.6Z", amber) +
  at(
    rect("linear(#ffffff,#e9efed)", -17, -24, 34, 48, 4) +
      rect(green, -17, -24, 34, 9, 4) +
      rect(rim, -11, -9, 22, 3.6, 1.8) +
      rect(rim, -11, -2, 15, 3.6, 1.8) +
      circle(`linear(${greenLight},${green})`, 7, 13, 7.5) +
      stroke("M3.6 13.2L6.2 15.8L10.6 10.6", white, 1.9),
    66,
    41,
    1,
    8,
  );

/** The box of a menu; its tip points at the header's button. */
const menu =
  shape(
    "M6 8H79L84 2L89 8H94a4 4 0 0 1 4 4V102a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4Z",
    "#1c3a2f26",
    'transform="translate(0 1.5)"',
  ) +
  shape(
    "M6 8H79L84 2L89 8H94a4 4 0 0 1 4 4V102a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4Z",
    white,
    `stroke="${rim}" stroke-width=".6"`,
  );

export const pictures = [
  picture(IMAGES, "noStrips", 100, emptyScene(passAndBox)),
  picture(IMAGES, "applyForStrip", 20, plus(20, ink, 1.7)),
  picture(IMAGES, "moreActions", 20, icon("dots-horizontal", ink, 24, -2, -2)),
  picture(IMAGES, "menu", [100, 108], menu),
  picture(IMAGES, "call", 16, icon("phone", green, 16)),
  picture(IMAGES, "refuse", 20, icon("close-circle-outline", coral, 20)),
  picture(IMAGES, "agree", 20, icon("check-circle-outline", green, 20)),
  picture(IMAGES, "comment", 20, icon("comment-text-outline", grey, 20)),
];
