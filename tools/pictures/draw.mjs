// @ts-check
/**
 * Draws the app's pictures as PNG files at 1x, 2x and 3x from the tables of the areas. Run it as
 * `node tools/pictures/draw.mjs`; run again it only redraws what changed.
 *
 * An area adds its pictures in a table of its own, `areas/<area>/table.mjs`, which is found by itself:
 *
 *     // @ts-check
 *     import { colour, icon, picture } from "../../shapes.mjs";
 *
 *     // Below `src`; the folder is made when it isn't there.
 *     const IMAGES = "park/images";
 *
 *     export const pictures = [picture(IMAGES, "noCar", 100, icon("car-off", colour.greyLight, 100))];
 *
 * A screen then imports `park/images/noCar.png`. The size, in points, is the largest at which a screen shows
 * the picture. What it is drawn with: `shapes.mjs` and its neighbours, and `svg.mjs` for the paints. A table
 * that grows long takes other files of its folder in; `areas/newsmarthomealot/home` does.
 *
 * Drawn files aren't committed: each folder gets a `.gitignore` that lists them, and them only. A PNG that
 * isn't ours is a designer's: it is never touched, and the drawing of that name steps aside in all three
 * densities. What no table draws any more is removed, with the `.gitignore` of a folder that holds no drawing.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { basename, dirname, join, relative, sep } from "node:path";
import { fileURLToPath } from "node:url";
import { hash, readMark, withMark } from "./mark.mjs";
import { toSvg } from "./svg.mjs";
import { readTables } from "./tables.mjs";

const SRC = fileURLToPath(new URL("../../src/", import.meta.url));
const DENSITIES = [1, 2, 3];
const IGNORE = ".gitignore";
const IGNORE_HEAD = "# Written by tools/pictures/draw.mjs";

/** Every PNG below `src`, as `folder/name@2x.png`, with its mark, and every `.gitignore` of ours. */
function readSources() {
  /** @type {Map<string, string | undefined>} */
  const pngs = new Map();
  /** @type {string[]} */
  const ignoreLists = [];
  for (const entry of readdirSync(SRC, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const path = join(entry.parentPath, entry.name);
    const file = relative(SRC, path).split(sep).join("/");
    if (entry.name.endsWith(".png")) pngs.set(file, readMark(readFileSync(path)));
    else if (entry.name === IGNORE && readFileSync(path, "utf8").startsWith(IGNORE_HEAD)) {
      ignoreLists.push(file);
    }
  }
  return { pngs, ignoreLists };
}

/**
 * Writes through a temporary name, so that no reader and no second run sees half a file.
 * @param {string} file
 * @param {string | Uint8Array} data
 */
function write(file, data) {
  const path = join(SRC, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.${process.pid}`, data);
  renameSync(`${path}.${process.pid}`, path);
}

/**
 * @param {Iterable<string>} drawn files
 * @param {string[]} old lists
 */
function writeIgnoreLists(drawn, old) {
  /** @type {Map<string, string[]>} */
  const lists = new Map(old.map(list => [list, []]));
  for (const file of drawn) {
    const list = `${dirname(file)}/${IGNORE}`;
    const names = lists.get(list) ?? [];
    names.push(`/${basename(file)}`);
    lists.set(list, names);
  }
  for (const [list, names] of lists) {
    const path = join(SRC, list);
    const text = [IGNORE_HEAD, `/${IGNORE}`, ...names.sort(), ""].join("\n");
    if (names.length === 0) rmSync(path, { force: true });
    else if (!existsSync(path) || readFileSync(path, "utf8") !== text) write(list, text);
  }
}

const started = Date.now();
const { pictures, problems } = await readTables();
const { pngs, ignoreLists } = readSources();
/** @type {Set<string>} */
const drawn = new Set();
/** @type {{ file: string, svg: string, drawing: string, width: number }[]} */
const todo = [];
let kept = 0;

for (const picture of pictures) {
  const files = DENSITIES.map(density => `${picture.file}${density === 1 ? "" : `@${density}x`}.png`);
  if (files.some(file => pngs.has(file) && !pngs.get(file))) {
    kept += 1;
    continue;
  }
  const svg = toSvg(picture);
  for (const [index, file] of files.entries()) {
    const width = Math.round(picture.size[0] * DENSITIES[index]);
    const drawing = hash(`${width} ${svg}`);
    drawn.add(file);
    if (pngs.get(file) !== drawing) todo.push({ file, svg, drawing, width });
  }
}

const others = [...pngs].filter(([file, mark]) => mark && !drawn.has(file)).map(([file]) => file);
// They may belong to a table that can't be read at the moment.
const stale = problems.length > 0 ? [] : others;
for (const file of stale) rmSync(join(SRC, file), { force: true });
// Written first, so that a run that is broken off leaves nothing to be committed.
writeIgnoreLists(problems.length > 0 ? [...drawn, ...others] : drawn, ignoreLists);

if (todo.length > 0) {
  const { renderAsync } = await import("@resvg/resvg-js");
  await Promise.all(
    todo.map(async ({ file, svg, drawing, width }) => {
      const image = await renderAsync(svg, {
        fitTo: { mode: "width", value: width },
        font: { loadSystemFonts: false },
      });
      write(file, withMark(image.asPng(), drawing));
    }),
  );
}

console.log(
  `Pictures: ${pictures.length} in the tables, ${todo.length} files drawn, ${stale.length} removed, ` +
    `${kept} left to a designer's own, ${((Date.now() - started) / 1000).toFixed(1)} s`,
);
if (problems.length > 0) {
  console.error(`\nSome pictures are missing:\n${problems.join("\n")}`);
  process.exitCode = 1;
}
