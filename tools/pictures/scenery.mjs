// @ts-check
/** Rooms, houses and landscape for the larger illustrations. */
import { at, circle, colour, ellipse, ground, rect, shape, stroke } from "./shapes.mjs";

const { green, greenLight, greenDeep, white, amber, coral, ink, blue, violet } = colour;

/**
 * House on a grid of 100, foot at 88.
 * @param {boolean} lit warm light in the windows
 * @param {boolean} [open] the door stands open
 */
export function house(
  lit,
  open = false,
  roof = `linear(${greenLight},${greenDeep})`,
  wall = "linear(#ffffff,#e3ebe8)",
) {
  const pane = lit ? "linear(#fff0c2,#ffc95e)" : "linear(#cfe3f2,#9fbfd6)";
  /** @param {number} x @param {number} y */
  const window = (x, y) =>
    rect(pane, x, y, 14, 15, 1.5, 'stroke="#ffffff" stroke-width="1.6"') +
    stroke(`M${x + 7} ${y}v15M${x} ${y + 7.5}h14`, white, 1.2);
  return (
    rect("#b9835a", 69, 16, 9, 22, 1) +
    rect(wall, 18, 44, 64, 44) +
    shape("M6 48L50 10L94 48L88 54L50 22L12 54Z", roof) +
    shape("M18 48.5L50 22L82 48.5V50H18Z", wall) +
    circle(pane, 50, 39, 6, 'stroke="#ffffff" stroke-width="1.6"') +
    window(24, 57) +
    window(62, 57) +
    (open
      ? rect("linear(#fff0c2,#ffc95e)", 43, 60, 14, 28, 1) + shape("M57 60L64 63V91L57 88Z", "#a8734b")
      : rect("linear(#c98f63,#a8734b)", 43, 60, 14, 28, 1.5) + circle("#ffe2a0", 54, 75, 1.2))
  );
}

/** Round tree on a grid of 40 by 60, foot at 60. */
export const tree = (leaf = greenLight, shade = "#34b981") =>
  rect("#a8734b", 18, 36, 4, 24, 2) +
  circle(leaf, 20, 22, 17) +
  shape("M20 5a17 17 0 0 1 0 34C30 33 31 13 20 5Z", shade) +
  stroke("M20 38L14 31M20 42L26 34", "#a8734b", 1.8);

/** Fir on a grid of 40 by 60, foot at 60. */
export const fir = (leaf = "#3fa97f", snow = "#ffffff") =>
  rect("#8d6a45", 18, 50, 4, 10) +
  shape("M20 4L31 22H9Z", leaf) +
  shape("M20 14L34 36H6Z", leaf) +
  shape("M20 27L37 52H3Z", leaf) +
  shape("M20 4L25.5 13Q20 10 14.5 13Z", snow);

/**
 * @param {number} width
 * @param {number} height
 * @param {number} count
 */
export const stars = (width, height, count, paint = white) =>
  Array.from({ length: count }, (_, index) => {
    const [x, y] = [(index * 0.754878 * width) % width, (index * 0.56984 * height) % height];
    return circle(
      paint,
      Number(x.toFixed(1)),
      Number(y.toFixed(1)),
      0.6 + (index % 4) * 0.3,
      `opacity="${0.4 + (index % 3) * 0.25}"`,
    );
  }).join("");

/** Moon with a soft halo. @param {number} cx @param {number} cy @param {number} r */
export const moon = (cx, cy, r) =>
  circle("radial(#fff3cf59,#fff3cf26,#fff3cf00)", cx, cy, r * 2.6) +
  circle("linear(#fffbea,#ffe5a3)", cx, cy, r) +
  circle("#f3cf8088", cx - r * 0.3, cy + r * 0.2, r * 0.2) +
  circle("#f3cf8088", cx + r * 0.35, cy - r * 0.25, r * 0.13);

/** Sun with a soft halo. @param {number} cx @param {number} cy @param {number} r */
export const sun = (cx, cy, r) =>
  circle("radial(#ffe9a880,#ffe9a833,#ffe9a800)", cx, cy, r * 2.6) +
  circle("linear(#fff1b8,#ffc54d)", cx, cy, r);

/** Sofa on a grid of 140 by 80, feet at 78. */
export const sofa = (light = "#ff9d8f", shade = "#e8705f") =>
  ground(70, 77, 72, 7) +
  rect("#7a5a44", 20, 68, 6, 10, 2) +
  rect("#7a5a44", 114, 68, 6, 10, 2) +
  rect(`linear(${light},${shade})`, 18, 12, 104, 46, 12) +
  stroke("M70 16V42", shade, 1.6) +
  rect(`linear(${light},${shade})`, 22, 42, 48, 18, 6, `stroke="${shade}"`) +
  rect(`linear(${light},${shade})`, 70, 42, 48, 18, 6, `stroke="${shade}"`) +
  rect(shade, 18, 57, 104, 13, 5) +
  rect(`linear(${light},${shade})`, 6, 32, 20, 40, 9, `stroke="${shade}"`) +
  rect(`linear(${light},${shade})`, 114, 32, 20, 40, 9, `stroke="${shade}"`) +
  `<g transform="rotate(-14 44 34)">${rect(`linear(#ffe3a8,${amber})`, 32, 22, 24, 22, 5)}</g>`;

/** Sitting cat on a grid of 70 by 80, paws at 76. */
export const cat = (coat = "linear(#5b547f,#3d385e)", light = "#8f88b8", deep = "#4b4570") =>
  ground(34, 76, 32, 5) +
  stroke("M50 70C66 70 68 54 58 46", deep, 6) +
  shape("M16 76C14 52 22 40 34 40S54 52 52 76Z", coat) +
  shape("M15 24L14 6L27 15Z", deep) +
  shape("M53 24L54 6L41 15Z", deep) +
  shape("M18 18L17.5 11L23 15Z", "#f7a8b8") +
  shape("M50 18L50.5 11L45 15Z", "#f7a8b8") +
  ellipse(coat, 34, 28, 21, 17.5) +
  ellipse("#ffd76b", 26, 27, 4, 4.6) +
  ellipse("#ffd76b", 42, 27, 4, 4.6) +
  ellipse(ink, 26, 27, 1.3, 3.8) +
  ellipse(ink, 42, 27, 1.3, 3.8) +
  shape("M32 33H36L34 35.5Z", "#f7a8b8") +
  stroke("M34 35.5Q31 39 28.5 36.5M34 35.5Q37 39 39.5 36.5", light, 1.2) +
  stroke("M16 32L8 30M16 35L8 36M52 32L60 30M52 35L60 36", light, 0.9) +
  ellipse(light, 27, 74, 5, 3) +
  ellipse(light, 41, 74, 5, 3) +
  shape("M30 44Q34 62 38 44Q34 48 30 44Z", light);

/** Pot plant on a grid of 40 by 60, foot at 58. */
export const plant = (pot = "linear(#ffffff,#d9e2de)") =>
  shape("M20 42C4 40 2 22 6 14C16 18 22 28 20 42Z", greenLight) +
  shape("M20 42C36 40 38 22 34 14C24 18 18 28 20 42Z", green) +
  shape("M20 42C12 28 14 10 20 2C26 10 28 28 20 42Z", "#34b981") +
  shape("M9 40H31L28 58H12Z", pot);

/** Floor lamp with its light on a grid of 50 by 110, foot at 108. */
export const floorLamp = (shade = "linear(#fff0c2,#ffc95e)") =>
  shape("M10 30L-14 104H64L40 30Z", "linear(#ffe9b455,#ffe9b400)") +
  stroke("M25 30V106", "#8f9c98", 2.6) +
  ellipse("#8f9c98", 25, 107, 12, 2.6) +
  shape("M14 6H36L44 32H6Z", shade);

/** Bookshelf with three boards on a grid of 80 by 90. */
export function bookshelf(wood = "#b9835a", back = "#8d5f3d") {
  const paints = [green, amber, coral, blue, violet, "#ffe3a8"];
  const books = [0, 1, 2].map(board =>
    Array.from({ length: 8 }, (_, index) => {
      const tall = 15 + ((index * 7 + board * 3) % 6);
      return index === 5 + (board % 2)
        ? ""
        : rect(paints[(index + board * 2) % 6], 7 + index * 8.3, 28 + board * 28 - tall, 6.4, tall, 0.8);
    }).join(""),
  );
  return (
    rect(wood, 0, 0, 80, 90, 3) +
    [0, 1, 2].map(board => rect(back, 4, 4 + board * 28, 72, 24)).join("") +
    books.join("")
  );
}

/**
 * Window with a view, on a grid of 100 by 90.
 * @param {string} view art behind the panes, on the same grid
 */
export const roomWindow = (view, frame = white, id = "view") =>
  `<clipPath id="${id}"><rect width="100" height="90" rx="4"/></clipPath><g clip-path="url(#${id})">${view}</g>` +
  rect("none", 0, 0, 100, 90, 4, `stroke="${frame}" stroke-width="5"`) +
  stroke("M50 0V90M0 45H100", frame, 3.5) +
  rect(frame, -7, 90, 114, 6, 2);

/**
 * Phone with an empty screen.
 * @param {number} width
 * @param {number} height
 * @param {string} content art on the phone's own grid
 */
export const phone = (width, height, content) =>
  rect("#1c3a2f1f", 3, 7, width, height, width * 0.12) +
  rect("linear(#47574f,#26332f)", 0, 0, width, height, width * 0.12) +
  rect("linear(#ffffff,#f6faf8)", 4, 4, width - 8, height - 8, width * 0.09) +
  rect("#26332f", width * 0.36, 4, width * 0.28, 5, 2.5) +
  content;

/** Game pad on a grid of 120 by 80. */
export const gamepad =
  shape(
    "M30 12H90C108 12 114 38 116 58C117 72 104 78 94 66L84 54H36L26 66C16 78 3 72 4 58C6 38 12 12 30 12Z",
    "linear(#ffffff,#cfd6f2)",
  ) +
  rect("#4b4570", 24, 30, 22, 7, 2) +
  rect("#4b4570", 31.5, 22.5, 7, 22, 2) +
  circle(coral, 92, 33.5, 4.5) +
  circle(green, 83, 42, 4.5) +
  circle(amber, 83, 25, 4.5) +
  circle(blue, 74, 33.5, 4.5) +
  circle("#8f88b8", 48, 46, 6.5) +
  circle("#8f88b8", 70, 46, 6.5) +
  circle(green, 60, 24, 3);

/** Steaming cup on a grid of 50 by 50, foot at 48. */
export const cup = (paint = "linear(#ffffff,#dfe7e4)") =>
  stroke("M38 27h4a5.5 5.5 0 0 1 0 11H37", "#dfe7e4", 3.2) +
  shape("M8 22H40V34C40 43 33 48 24 48S8 43 8 34Z", paint) +
  ellipse("#9a6a45", 24, 22.5, 16, 3.2) +
  stroke("M18 15C15 11 21 9 18 4M29 15C26 11 32 9 29 4", "#ffffffb0", 2);

/** @param {number} x @param {number} y */
export const cloud = (x, y, scale = 1, paint = "#ffffffd0") =>
  at(shape("M12 26a10 10 0 0 1 0-20a14 14 0 0 1 26-3a11 11 0 0 1 8 23Z", paint), x, y, scale);
