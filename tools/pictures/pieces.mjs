// @ts-check
/** Parts that recur across the app: arrows, marks, switches, rings and empty-state scenes. */
import { at, circle, colour, ground, icon, rect, shape, stroke } from "./shapes.mjs";

const { green, greenSoft, greenLight, ink, grey, greyLight, rim, white, amber, coral, blue, violet } = colour;

/** Back arrow on a grid of 20. @param {string} paint */
export const back = paint => stroke("M12.5 3.5L6 10l6.5 6.5", paint, 1.8);

/** Right arrow of a row, on a grid of 10 by 15. @param {string} paint */
export const arrow = paint => stroke("M2.5 2.5L7.5 7.5L2.5 12.5", paint, 1.6);

/** Unfold arrow on a grid of 10 by 6. @param {string} paint */
export const unfold = paint => stroke("M1.5 1.3L5 4.7L8.5 1.3", paint, 1.3);

/** Three dots in a row. @param {number} cx @param {number} cy */
export const dots = (cx, cy, gap = 10, r = 2.6) =>
  [-1, 0, 1].map(step => circle(grey, cx + step * gap, cy, r)).join("");

/** Grey round cross that empties a text field, on a grid of 20. */
export const clearMark = () =>
  circle(greyLight, 10, 10, 8) + stroke("M7.2 7.2l5.6 5.6M12.8 7.2l-5.6 5.6", white, 1.6);

/** Red cross on the corner of a picture, on a grid of 22. */
export const deleteMark = () =>
  circle("#1c3a2f26", 11, 12, 10) +
  circle(coral, 11, 11, 9.5) +
  stroke("M7.8 7.8l6.4 6.4M14.2 7.8l-6.4 6.4", white, 1.8);

/**
 * @param {number} size
 * @param {string} paint
 */
export function plus(size, paint, width = 2.4) {
  const [middle, near, far] = [size / 2, size * 0.14, size * 0.86];
  return stroke(`M${middle} ${near}V${far}M${near} ${middle}H${far}`, paint, width);
}

/** Switch on a grid of 50 by 25. @param {boolean} on */
export const toggle = on =>
  rect(on ? `linear(${greenLight},${green})` : `linear(#d3dad7,${rim})`, 1, 1, 48, 23, 11.5) +
  circle("#1c3a2f33", on ? 37.5 : 12.5, 13.4, 10) +
  circle("linear(#ffffff,#f4f7f6)", on ? 37.5 : 12.5, 12.5, 9.7);

/**
 * Part of a ring whose tail fades out, ending at the top: turned clockwise it looks
 * like a comet. Many faint arcs of growing length lie over each other, which fades
 * without seams.
 * @param {number} cx
 * @param {number} cy
 * @param {number} r
 * @param {number} width
 * @param {string} paint
 * @param {number} span length in degrees
 */
export function comet(cx, cy, r, width, paint, span, strength = 1) {
  const steps = 30;
  const opacity = 1 - 0.03 ** (1 / steps);
  let arcs = "";
  for (let step = 1; step <= steps; step += 1) {
    const angle = ((span * step) / steps / 180) * Math.PI;
    const [x, y] = [cx - r * Math.sin(angle), cy - r * Math.cos(angle)].map(value => value.toFixed(2));
    const large = angle > Math.PI ? 1 : 0;
    arcs += `<path d="M${x} ${y}A${r} ${r} 0 ${large} 1 ${cx} ${cy - r}"/>`;
  }
  const faint = `fill="none" stroke="${paint}" stroke-width="${width}" stroke-opacity="${opacity.toFixed(4)}"`;
  return `<g opacity="${strength}"><g ${faint}>${arcs}</g></g>`;
}

/**
 * White icon on a green disc with a soft edge.
 * @param {string} name
 * @param {number} cx
 * @param {number} cy
 * @param {number} r
 */
export const chip = (name, cx, cy, r, from = greenLight, to = green) =>
  circle(`radial(${to}55,${to}33,${to}00)`, cx, cy + r * 0.18, r * 1.3) +
  circle(`linear(${from},${to})`, cx, cy, r) +
  icon(name, white, r * 1.1, cx - r * 0.55, cy - r * 0.55);

/** Things for the middle of an empty-state scene, on a grid of 100. */
export const subjects = {
  family:
    shape("M50 24L80 48V76a4 4 0 0 1-4 4H24a4 4 0 0 1-4-4V48Z", "linear(#ffffff,#e9efed)") +
    stroke("M15 51L50 23L85 51", green, 5) +
    circle(amber, 41, 56, 5.5) +
    shape("M31 76c0-8 4-12 10-12s10 4 10 12Z", amber) +
    circle(greenLight, 59, 53, 6.5) +
    shape("M47.5 80c0-11 4.5-16 11.5-16s11.5 5 11.5 16Z", greenLight),
  records:
    rect("linear(#ffffff,#e9efed)", 29, 20, 42, 58, 5) +
    rect(green, 41, 15, 18, 9, 3) +
    rect(greenSoft, 36, 33, 8, 8, 2) +
    rect(rim, 48, 35, 16, 4, 2) +
    rect(greenSoft, 36, 46, 8, 8, 2) +
    rect(rim, 48, 48, 16, 4, 2) +
    rect(greenSoft, 36, 59, 8, 8, 2) +
    rect(rim, 48, 61, 11, 4, 2) +
    at(rect(amber, -2.5, -16, 5, 22, 1) + shape("M-2.5 6L0 12L2.5 6Z", ink), 76, 62, 1, 25),
  box:
    shape("M22 44L50 54V82L22 72Z", "#e3b384") +
    shape("M78 44L50 54V82L78 72Z", "#d29a66") +
    shape("M22 44L50 34L78 44L50 54Z", "#8f6137") +
    shape("M22 44L50 54L42 62L14 52Z", "#f1cda5") +
    shape("M78 44L50 54L58 62L86 52Z", "#e6b988") +
    stroke("M50 42C44 32 54 30 49 22", greenLight, 1.8, 'stroke-dasharray="1 4"') +
    circle(greenLight, 49, 17, 3),
  offline:
    shape("M30 66a14 14 0 0 1-1-28a20 20 0 0 1 38-4a16 16 0 0 1 4 32Z", "linear(#ffffff,#dfe7e4)") +
    stroke("M38 50a17 17 0 0 1 24 0M44 56a8.5 8.5 0 0 1 12 0", greyLight, 3) +
    circle(greyLight, 50, 61, 2.2) +
    circle(coral, 70, 64, 10) +
    stroke("M70 58.5V65", white, 2.6) +
    circle(white, 70, 69.3, 1.5),
};

/**
 * Friendly scene for a screen without content: a thing on soft ground with a little life around it.
 * @param {string} subject art on a grid of 100
 */
export const emptyScene = subject =>
  circle("linear(#e4f5ec,#f4faf7)", 50, 48, 40) + ground(50, 82, 36, 5) + subject;

/**
 * Hand whose finger points up.
 * @param {number} size
 * @param {number} x
 * @param {number} y
 */
export const finger = (size, x, y) =>
  icon("hand-pointing-up", "linear(#ffdcb8,#f7b987)", size, x, y, 'stroke="#c98a5a" stroke-width=".5"');

/**
 * Round button of a control panel, on a grid of 60: coloured while lit, quiet otherwise.
 * @param {string} name icon
 * @param {boolean} lit
 */
export const panelButton = (name, lit, from = greenLight, to = green) =>
  lit
    ? chip(name, 30, 28, 23, from, to)
    : circle("#1c3a2f12", 30, 30, 24.5) +
      circle("linear(#ffffff,#f4f7f6)", 30, 28.5, 23.5, `stroke="${rim}"`) +
      icon(name, greyLight, 25, 17.5, 16);

/** Green disc with a white tick, on a grid of 100. */
export const successMark =
  circle(`radial(${green}4d,${green}26,${green}00)`, 50, 54, 50) +
  circle(`linear(${greenLight},${green})`, 50, 50, 38) +
  stroke("M33 51L45 63L68 39", white, 7);

/**
 * Bits of confetti strewn over an area.
 * @param {number} width
 * @param {number} height
 * @param {number} count
 */
export function confetti(width, height, count) {
  const paints = [amber, coral, greenLight, violet, blue, white];
  return Array.from({ length: count }, (_, index) => {
    const [x, y] = [(index * 0.754878 * width) % width, (index * 0.56984 * height) % height];
    const paint = paints[index % paints.length];
    return index % 3 === 0
      ? circle(paint, x, y, 2)
      : `<g transform="translate(${x} ${y}) rotate(${index * 47})">${rect(paint, -3, -1.4, 6, 2.8, 0.8)}</g>`;
  }).join("");
}
