// @ts-check
/** Finds the tables of the areas, `areas/<area>/table.mjs`, and joins their pictures. */
import { readdirSync } from "node:fs";
import { basename, join, sep } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";

/** @typedef {import('./svg.mjs').Picture} Picture */

const AREAS = fileURLToPath(new URL("areas/", import.meta.url));

/**
 * What is wrong with one table is told and leaves out that one alone: others draw while somebody writes it.
 * @returns {Promise<{ pictures: Picture[], problems: string[] }>}
 */
export async function readTables() {
  const tables = readdirSync(AREAS, { recursive: true, encoding: "utf8" })
    .filter(file => basename(file) === "table.mjs")
    .sort();
  /** @type {Map<string, { picture: Picture, table: string }>} */
  const found = new Map();
  /** @type {string[]} */
  const problems = [];
  for (const path of tables) {
    const table = `areas/${path.split(sep).join("/")}`;
    try {
      /** @type {{ pictures?: Picture[] }} */
      const { pictures } = await import(pathToFileURL(join(AREAS, path)).href);
      if (!pictures) throw new Error("it exports no `pictures`");
      for (const picture of pictures) {
        // Some file systems, and Android's resources, take two names for one that differ in capitals only.
        const name = picture.file.toLowerCase();
        const first = found.get(name);
        if (first) problems.push(`${picture.file}.png stands in ${first.table} and again in ${table}`);
        else found.set(name, { picture, table });
      }
    } catch (error) {
      problems.push(`${table} can't be read: ${error instanceof Error ? error.stack : error}`);
    }
  }
  return { pictures: [...found.values()].map(({ picture }) => picture), problems };
}
