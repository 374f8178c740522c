// @ts-check
/**
 * Draws the app's pictures as PNG files at 1x, 2x and 3x from the tables beside
 * this file. Run it as `node tools/pictures/draw.mjs`; run again it only redraws
 * what changed.
 *
 * Drawn files aren't committed. Each carries a mark (a PNG text chunk) with the
 * hash of the drawing it shows and of its own pixels, so the files themselves
 * tell what is ours and up to date. A PNG without a valid mark is a designer's:
 * it is never touched, and the drawing of that name steps aside in all three
 * densities. The `.gitignore` written into each picture folder lists the drawn
 * files only, so a designer's PNG can be added to git like any other file.
 */
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join, relative, sep } from "node:path";
import { fileURLToPath } from "node:url";
import { crc32 } from "node:zlib";
import { toSvg } from "./svg.mjs";
import { pictures } from "./table.mjs";

const SRC = fileURLToPath(new URL("../../src/", import.meta.url));
const FOLDERS = ["images", "newsmarthomealot/images"];
const DENSITIES = [1, 2, 3];

const MARK = "Drawn";
/** The mark stands right after the signature (8 bytes) and the header chunk (25 bytes). */
const MARK_AT = 33;
/** Length, type, "Drawn", a zero byte, two 40-digit hashes, checksum. */
const MARK_SIZE = 4 + 4 + MARK.length + 1 + 80 + 4;

/** @param {string | Uint8Array} data */
const hash = data => createHash("sha1").update(data).digest("hex");

/**
 * @param {Buffer} png
 * @param {string} drawing hash of the drawing
 */
function withMark(png, drawing) {
  const chunk = Buffer.alloc(MARK_SIZE);
  chunk.writeUInt32BE(MARK_SIZE - 12, 0);
  chunk.write(`tEXt${MARK}\0${drawing}${hash(png)}`, 4, "latin1");
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), MARK_SIZE - 4);
  return Buffer.concat([png.subarray(0, MARK_AT), chunk, png.subarray(MARK_AT)]);
}

/**
 * The hash of the drawing a file shows, or undefined when the file isn't ours.
 * @param {Buffer} file
 */
function readMark(file) {
  const text = file.toString("latin1", MARK_AT + 4, MARK_AT + MARK_SIZE - 4);
  if (!text.startsWith(`tEXt${MARK}\0`)) return undefined;
  const pixels = Buffer.concat([file.subarray(0, MARK_AT), file.subarray(MARK_AT + MARK_SIZE)]);
  return text.endsWith(hash(pixels)) ? text.slice(-80, -40) : undefined;
}

/** Every PNG below the picture folders, as `folder/name@2x.png`, with its mark. */
function readFolders() {
  /** @type {Map<string, string | undefined>} */
  const found = new Map();
  for (const folder of FOLDERS) {
    if (!existsSync(join(SRC, folder))) continue;
    for (const entry of readdirSync(join(SRC, folder), { recursive: true, withFileTypes: true })) {
      if (!entry.isFile() || !entry.name.endsWith(".png")) continue;
      const path = join(entry.parentPath, entry.name);
      found.set(relative(SRC, path).split(sep).join("/"), readMark(readFileSync(path)));
    }
  }
  return found;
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

/** @param {string[]} drawn */
function writeIgnoreLists(drawn) {
  for (const folder of FOLDERS) {
    const names = drawn.filter(file => file.startsWith(`${folder}/`)).map(file => file.slice(folder.length));
    const list = ["# Written by tools/pictures/draw.mjs", "/.gitignore", ...names.sort(), ""].join("\n");
    const path = join(SRC, folder, ".gitignore");
    if (!existsSync(path) || readFileSync(path, "utf8") !== list) write(`${folder}/.gitignore`, list);
  }
}

const started = Date.now();
const found = readFolders();
/** @type {string[]} */
const drawn = [];
/** @type {{ file: string, svg: string, drawing: string, width: number }[]} */
const todo = [];
let kept = 0;

for (const picture of pictures) {
  const files = DENSITIES.map(density => `${picture.file}${density === 1 ? "" : `@${density}x`}.png`);
  if (files.some(file => found.has(file) && !found.get(file))) {
    kept += 1;
    continue;
  }
  const svg = toSvg(picture);
  for (const [index, file] of files.entries()) {
    const width = Math.round(picture.size[0] * DENSITIES[index]);
    const drawing = hash(`${width} ${svg}`);
    drawn.push(file);
    if (found.get(file) !== drawing) todo.push({ file, svg, drawing, width });
  }
}

const current = new Set(drawn);
const stale = [...found].filter(([file, mark]) => mark && !current.has(file)).map(([file]) => file);
for (const file of stale) rmSync(join(SRC, file), { force: true });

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
writeIgnoreLists(drawn);

console.log(
  `Pictures: ${pictures.length} in the table, ${todo.length} files drawn, ${stale.length} removed, ` +
    `${kept} left to a designer's own, ${((Date.now() - started) / 1000).toFixed(1)} s`,
);
