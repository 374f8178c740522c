// @ts-check
/** A few letters as strokes, since a machine that draws may have no fonts. */
import { stroke } from "./shapes.mjs";

/** Each letter stands on a grid 6 high; the first number is its width. @type {Record<string, [number, string]>} */
const letters = {
  B: [3.4, "M0 0V6H1.9a1.6 1.6 0 0 0 0-3.2H0M0 0H1.6a1.4 1.4 0 0 1 0 2.8"],
  C: [4, "M4 1.2A2.6 3 0 1 0 4 4.8"],
  F: [3, "M3 0H0V6M0 2.9H2.5"],
  M: [4.4, "M0 6V0L2.2 3.6L4.4 0V6"],
  O: [4.4, "M2.2 0A2.2 3 0 1 0 2.2 6A2.2 3 0 1 0 2.2 0Z"],
  P: [3.4, "M0 6V0H1.8a1.6 1.6 0 0 1 0 3.3H0"],
  S: [
    3.4,
    "M3.3 1.1C2.9 .3 2.3 0 1.7 0C.8 0 .1 .6 .1 1.5C.1 3.5 3.4 2.5 3.4 4.5C3.4 5.4 2.7 6 1.7 6C1 6 .3 5.6 0 4.8",
  ],
  W: [5.6, "M0 0L1.4 6L2.8 1L4.2 6L5.6 0"],
  Z: [3.6, "M0 0H3.6L0 6H3.6"],
  e: [3, "M.1 4.1H3A1.5 1.9 0 1 0 2.7 5.3"],
  g: [3, "M3 2.2V6.6a1.5 1.3 0 0 1-2.8 .6M3 4.1A1.5 1.9 0 1 0 3 4.2"],
  i: [0, "M0 2.4V6M0 .4V.5"],
  s: [2.6, "M2.5 2.9C2.2 2.4 .3 2 .3 3.2C.3 4.3 2.6 3.7 2.6 4.9C2.6 6.2 .6 6.2 0 5.2"],
  "-": [1.6, "M0 3.4H1.6"],
  2: [3.2, "M.1 1.4C.3 .5 .9 0 1.6 0C2.5 0 3.1 .6 3.1 1.5C3.1 3 .3 4 0 6H3.2"],
  3: [
    3.2,
    "M.2 .8C.6 .3 1 0 1.6 0C2.4 0 3 .6 3 1.4S2.4 2.8 1.4 2.8C2.6 2.8 3.2 3.5 3.2 4.4S2.5 6 1.6 6C.9 6 .3 5.6 0 5",
  ],
  5: [3.2, "M3 0H.5L.2 2.7C1.5 1.9 3.2 2.5 3.2 4.1C3.2 6.3 .8 6.5 0 5"],
  6: [3.2, "M2.7 0C1.2 1 0 2.5 0 4.2A1.6 1.8 0 1 0 .1 3.7"],
  ".": [0.2, "M.1 5.9V6"],
};

/**
 * @param {string} text
 * @param {number} cx middle of the word
 * @param {number} y top of the capitals
 * @param {number} height of the capitals
 * @param {string} paint
 */
export function word(text, cx, y, height, paint, weight = 0.9) {
  const gap = 1.5 + weight * 0.4;
  const glyphs = [...text].map(letter => letters[letter]);
  let x = -(glyphs.reduce((sum, [width]) => sum + width + gap, 0) - gap) / 2;
  const strokes = glyphs.map(([width, d]) => {
    const glyph = `<g transform="translate(${x} 0)">${stroke(d, paint, weight)}</g>`;
    x += width + gap;
    return glyph;
  });
  return `<g transform="translate(${cx} ${y}) scale(${height / 6})">${strokes.join("")}</g>`;
}
