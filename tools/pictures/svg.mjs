// @ts-check
/**
 * The drawing language of the tables: a picture's `art` is SVG markup on a grid of
 * its own (`grid`, by default the picture's size), with two shorthands for paints
 * that may stand wherever a colour may:
 *
 *   linear(#ffffff,#e6ebe9)       from top to bottom; a third value turns it, in degrees
 *   radial(#20bf7a,#20bf7a00)     from the centre outwards
 *
 * Both take two to four colours; eight digits give a colour with opacity.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

/**
 * @typedef {object} Picture
 * @property {string} file path below `src/`, without density and extension
 * @property {[number, number]} size width and height in points
 * @property {[number, number]} grid width and height of the grid that `art` is drawn on
 * @property {string} art
 */

const require = createRequire(import.meta.url);
/** @type {Map<string, string>} */
const outlines = new Map();

/**
 * Outline of an icon of the icon set, on a grid of 24.
 * @param {string} name
 */
export function outline(name) {
  let path = outlines.get(name);
  if (!path) {
    const svg = readFileSync(require.resolve(`@mdi/svg/svg/${name}.svg`), "utf8");
    path = /** @type {RegExpMatchArray} */ (svg.match(/ d="([^"]+)"/))[1];
    outlines.set(name, path);
  }
  return path;
}

/**
 * @param {string} kind
 * @param {string[]} values
 * @param {string} id
 */
function gradient(kind, values, id) {
  const turn = values.at(-1)?.startsWith("#") ? 0 : Number(values.pop());
  const stops = values
    .map((colour, index) => {
      const opacity =
        colour.length === 9 ? ` stop-opacity="${Number.parseInt(colour.slice(7), 16) / 255}"` : "";
      return `<stop offset="${index / (values.length - 1)}" stop-color="${colour.slice(0, 7)}"${opacity}/>`;
    })
    .join("");
  return kind === "linear"
    ? `<linearGradient id="${id}" x2="0" y2="1" gradientTransform="rotate(${turn} .5 .5)">${stops}</linearGradient>`
    : `<radialGradient id="${id}">${stops}</radialGradient>`;
}

/** @param {Picture} picture */
export function toSvg({ size, grid, art }) {
  /** @type {Map<string, string>} */
  const paints = new Map();
  const body = art.replace(/(linear|radial)\(([^)]*)\)/g, (paint, kind, values) => {
    if (!paints.has(paint)) paints.set(paint, gradient(kind, values.split(","), `paint${paints.size}`));
    return `url(#paint${[...paints.keys()].indexOf(paint)})`;
  });
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" ` +
    `viewBox="0 0 ${grid[0]} ${grid[1]}"><defs>${[...paints.values()].join("")}</defs>${body}</svg>`
  );
}
