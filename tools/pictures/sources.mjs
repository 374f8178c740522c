// @ts-check
/** The pictures that lie below `src`, and the lists that keep the drawn ones out of git. */
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { basename, dirname, join, relative, sep } from "node:path";
import { fileURLToPath } from "node:url";
import { readMark } from "./mark.mjs";

const SRC = fileURLToPath(new URL("../../src/", import.meta.url));
const IGNORE = ".gitignore";
const IGNORE_HEAD = "# Written by tools/pictures/draw.mjs";

/** Every PNG, as `folder/name@2x.png`, with its mark, and every `.gitignore` of ours. */
export function readSources() {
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
export function write(file, data) {
  const path = join(SRC, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.${process.pid}`, data);
  renameSync(`${path}.${process.pid}`, path);
}

/** @param {string} file */
export const remove = file => rmSync(join(SRC, file), { force: true });

/**
 * Lists the drawn files of each folder in a `.gitignore` there; a folder without any loses its list.
 * @param {Iterable<string>} drawn
 * @param {string[]} oldLists
 */
export function writeIgnoreLists(drawn, oldLists) {
  /** @type {Map<string, string[]>} */
  const lists = new Map(oldLists.map(list => [list, []]));
  for (const file of drawn) {
    const list = `${dirname(file)}/${IGNORE}`;
    const names = lists.get(list) ?? [];
    names.push(`/${basename(file)}`);
    lists.set(list, names);
  }
  for (const [list, names] of lists) {
    const path = join(SRC, list);
    const text = [IGNORE_HEAD, `/${IGNORE}`, ...names.sort(), ""].join("\n");
    if (names.length === 0) remove(list);
    else if (!existsSync(path) || readFileSync(path, "utf8") !== text) write(list, text);
  }
}
