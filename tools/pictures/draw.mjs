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
 * the picture; an image whose style has no size takes this one. What there is to draw with: `shapes.mjs` and
 * its neighbours, and the paints of `svg.mjs`. A table that grows long takes in other files of its folder, as
 * `areas/newsmarthomealot/home` does.
 *
 * Drawn files aren't committed: each folder gets a `.gitignore` that lists them, and them only. A PNG that
 * isn't ours is a designer's: it is never touched, and the drawing of that name steps aside in all three
 * densities. What no table draws any more is removed, with the `.gitignore` of a folder that holds no drawing.
 */
import { once } from "node:events";
import { readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { Worker } from "node:worker_threads";
import { hash, withMark } from "./mark.mjs";
import { readSources, remove, write, writeIgnoreLists } from "./sources.mjs";
import { toSvg } from "./svg.mjs";
import { readTables } from "./tables.mjs";

const DENSITIES = [1, 2, 3];
/** Stands in each file's mark, so that a new way of packing draws every file anew. */
const PACKING = hash(readFileSync(new URL("png.mjs", import.meta.url)));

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
    const drawing = hash(`${PACKING} ${width} ${svg}`);
    drawn.add(file);
    if (pngs.get(file) !== drawing) todo.push({ file, svg, drawing, width });
  }
}

let removed = 0;
for (const [file, mark] of pngs) {
  if (!mark || drawn.has(file)) continue;
  // It may belong to a table that can't be read at the moment.
  if (problems.length > 0) drawn.add(file);
  else {
    remove(file);
    removed += 1;
  }
}
// Before the drawing: a run that is broken off leaves nothing to be committed.
writeIgnoreLists(drawn, ignoreLists);

// The largest come last here and are drawn first, so that the threads end together.
todo.sort((one, other) => one.width - other.width);
const count = todo.length;
await Promise.all(Array.from({ length: Math.min(count, availableParallelism()) }, drawInThread));

console.log(
  `Pictures: ${pictures.length} in the tables, ${count} files drawn, ${removed} removed, ` +
    `${kept} left to a designer's own, ${((Date.now() - started) / 1000).toFixed(1)} s`,
);
if (problems.length > 0) {
  console.error(`\nSome pictures are missing:\n${problems.join("\n")}`);
  process.exitCode = 1;
}

/** Draws in a thread of its own until nothing is left to do. */
async function drawInThread() {
  const painter = new Worker(new URL("painter.mjs", import.meta.url));
  for (let next = todo.pop(); next; next = todo.pop()) {
    painter.postMessage(next);
    const [{ png, problem }] = await once(painter, "message");
    if (problem) problems.push(`${next.file}: ${problem}`);
    else write(next.file, withMark(Buffer.from(png), next.drawing));
  }
  await painter.terminate();
}
