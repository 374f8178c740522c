// @ts-check
/** Colours and building blocks that every table composes its pictures from. */
import { readFileSync } from "node:fs";
import { outline } from "./svg.mjs";

/** @typedef {import('./svg.mjs').Picture} Picture */

/**
 * The app's colours, named as on its screens. Those with opacity get it as eight digits,
 * since they may stand inside the shorthands for paints.
 * @type {typeof import("../../src/common/palette.json")}
 */
export const colour = JSON.parse(
  readFileSync(new URL("../../src/common/palette.json", import.meta.url), "utf8"),
  (_, value) => (typeof value === "string" && value.startsWith("rgba") ? eightDigits(value) : value),
);

/** @param {string} rgba */
function eightDigits(rgba) {
  const [red, green, blue, opacity] = /** @type {string[]} */ (rgba.match(/[\d.]+/g)).map(Number);
  const digits = [red, green, blue, opacity * 255].map(value =>
    Math.round(value).toString(16).padStart(2, "0"),
  );
  return `#${digits.join("")}`;
}

/** Folder of the community pictures and folder of the smart-home pictures. */
export const COMMUNITY = "images";
export const HOME = "newsmarthomealot/images";

/**
 * A line of a table.
 * @param {string} folder
 * @param {string} name file name, with its subfolder if it has one
 * @param {number | [number, number]} size in points
 * @param {string} art
 * @param {number | [number, number]} [grid] grid of the art when it isn't the size
 * @returns {Picture}
 */
export function picture(folder, name, size, art, grid = size) {
  return { file: `${folder}/${name}`, size: pair(size), grid: pair(grid), art };
}

/**
 * @param {number | [number, number]} value
 * @returns {[number, number]}
 */
const pair = value => (typeof value === "number" ? [value, value] : value);

/**
 * An icon of the icon set in a box of `size` with its top left corner at x, y.
 * @param {string} name
 * @param {string} paint
 * @param {number} size
 */
export function icon(name, paint, size, x = 0, y = 0, attributes = "") {
  return `<path d="${outline(name)}" fill="${paint}" transform="translate(${x} ${y}) scale(${size / 24})" ${attributes}/>`;
}

/**
 * A line icon drawn by hand: round ends, no fill.
 * @param {string} d
 * @param {string} paint
 */
export function stroke(d, paint, width = 1.6, attributes = "") {
  return `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${attributes}/>`;
}

/**
 * @param {string} paint
 * @param {number} cx
 * @param {number} cy
 * @param {number} r
 */
export const circle = (paint, cx, cy, r, attributes = "") =>
  `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${paint}" ${attributes}/>`;

/**
 * @param {string} paint
 * @param {number} cx
 * @param {number} cy
 * @param {number} rx
 * @param {number} ry
 */
export const ellipse = (paint, cx, cy, rx, ry, attributes = "") =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${paint}" ${attributes}/>`;

/**
 * @param {string} paint
 * @param {number} x
 * @param {number} y
 * @param {number} width
 * @param {number} height
 * @param {number} [radius]
 */
export const rect = (paint, x, y, width, height, radius = 0, attributes = "") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${paint}" ${attributes}/>`;

/**
 * @param {string} d
 * @param {string} paint
 */
export const shape = (d, paint, attributes = "") => `<path d="${d}" fill="${paint}" ${attributes}/>`;

/**
 * Moves and scales a piece of art.
 * @param {string} art
 * @param {number} x
 * @param {number} y
 */
export const at = (art, x, y, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${art}</g>`;

/**
 * Soft shadow on the ground under a thing.
 * @param {number} cx
 * @param {number} cy
 * @param {number} rx
 */
export const ground = (cx, cy, rx, ry = rx / 5, strength = "3d") =>
  ellipse(`radial(#1c3a2f${strength},#1c3a2f${strength === "3d" ? "26" : "14"},#1c3a2f00)`, cx, cy, rx, ry);
