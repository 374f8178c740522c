/*
 * Compares the APP_ names in the README's table with the keys of the simulator's settings, sorted
 * so that order doesn't matter, leaving out UPDATE_SIGNING_KEY.
 */
import { readFileSync } from "node:fs";
import settings from "../simulator/settings.json";

test("the README's table has every setting that a build takes", () => {
  const columns = readFileSync("README.md", "utf8").match(/^\| `APP_[^|]+/gm) ?? [];
  const listed = columns.flatMap(names => names.match(/APP_\w+/g) ?? []);
  const { UPDATE_SIGNING_KEY, ...taken } = settings;
  expect(listed.sort()).toEqual(Object.keys(taken).sort());
});
