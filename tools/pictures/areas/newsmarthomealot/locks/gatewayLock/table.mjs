// @ts-check
/** The front of a gateway lock, and how its keypad is woken. */
import { finger } from "../../../../pieces.mjs";
import { phone } from "../../../../scenery.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { led, waves } from "../../../../things.mjs";

const { green, greenLight, greenMist, greenSoft, greyLight, rim, slate, white } = colour;

const dark = "linear(#52625d,#35433f)";
const glass = "linear(#33433f,#1f2b28)";
const keys = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "*", "0", "#"];
const glyphs = { "*": "asterisk", "#": "pound" };

/** @param {string} key @param {string} paint @param {number} size */
const glyph = (key, paint, size, x = 0, y = 0) =>
  icon(glyphs[/** @type {"*"} */ (key)] ?? `numeric-${key}`, paint, size, x, y);

/**
 * The keys of a lock, on a grid of 132 by 176.
 * @param {string[]} lit those to press
 */
const keypad = (lit, quiet = "#8fa39b") =>
  keys
    .map((key, place) => {
      const [x, y] = [22 + 44 * (place % 3), 22 + 44 * Math.floor(place / 3)];
      const pressed = lit.includes(key);
      return (
        circle(pressed ? `linear(${greenLight},${green})` : "#ffffff14", x, y, 18) +
        glyph(key, pressed ? white : quiet, 26, x - 13, y - 13)
      );
    })
    .join("");

/** The open button of the screen lies in the round recess. */
const front =
  circle("linear(#e4f5ec,#f4faf7)", 163, 225, 160) +
  ground(163, 438, 110, 10) +
  rect("#1d2825", 76, 14, 174, 424, 44) +
  rect(dark, 76, 8, 174, 424, 44) +
  rect(glass, 90, 22, 146, 196, 32) +
  at(keypad([], "#c8d6d0"), 97, 34) +
  circle("#1d282566", 163, 300, 66) +
  circle("linear(#3b4a45,#5a6b65)", 163, 300, 62) +
  led(163, 396, 5);

/**
 * A lock's keypad, and the hand that wakes it.
 * @param {string[]} lit
 * @param {[number, number]} tip where the finger touches
 */
const waking = (lit, tip) =>
  rect("linear(#e2f5ec,#f4fbf8)", 0, 0, 345, 200, 10) +
  ground(172, 192, 96, 7) +
  rect("#1d2825", 98, 12, 150, 180, 22) +
  rect(glass, 98, 8, 150, 180, 22) +
  at(keypad(lit), 113, 18, 0.9) +
  (lit.length === 0 ? circle(`radial(${green}88,${green}00)`, tip[0], tip[1], 34) : "") +
  finger(64, tip[0] - 27, tip[1] + 2);

/** Then the phone opens the door. */
const opening =
  rect("linear(#e2f5ec,#f4fbf8)", 0, 0, 345, 200, 10) +
  ground(118, 190, 60, 7) +
  at(
    phone(
      96,
      172,
      rect(greenSoft, 20, 24, 56, 12, 6) +
        rect(green, 34, 28, 28, 4, 2) +
        rect(greenMist, 14, 46, 68, 104, 8) +
        circle(`linear(${greenLight},${green})`, 48, 98, 24) +
        icon("lock-open-variant", white, 24, 36, 86),
    ),
    70,
    14,
  ) +
  stroke("M180 100H208", greyLight, 3, 'stroke-dasharray="0.1 7"') +
  ground(258, 190, 46, 6) +
  rect("#1d2825", 222, 20, 70, 168, 18) +
  rect(dark, 222, 16, 70, 168, 18) +
  rect(glass, 229, 24, 56, 72, 12) +
  at(keypad([], slate), 232, 27, 0.38) +
  waves(257, 136, greenLight, 0.9) +
  rect(rim, 232, 152, 68, 12, 6);

export const pictures = [
  picture(HOME, "doorLockFront", [326, 450], front),
  picture(HOME, "doorLockOpen", 34, icon("lock-open-variant", white, 34)),
  picture(HOME, "doorLockWake1", [345, 200], waking(["6", "#"], [212, 158])),
  picture(HOME, "doorLockWake2", [345, 200], waking([], [172, 98])),
  picture(HOME, "doorLockWake3", [345, 200], waking(["1", "#"], [212, 158])),
  picture(HOME, "doorLockWake4", [345, 200], waking(["#"], [212, 158])),
  picture(HOME, "doorLockOpening", [345, 200], opening),
];
