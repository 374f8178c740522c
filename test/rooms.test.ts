import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const sources = readdirSync("src", { recursive: true, encoding: "utf8" })
  .filter(path => /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path))
  .map(path => path.replaceAll("\\", "/"));

/** Each folder with the neighbours it imports from, and one import of each as an example. */
function roomsAndTheirGround(): Map<string, Map<string, string>> {
  const rooms = new Map<string, Map<string, string>>();
  for (const path of sources) {
    const from = path.split("/");
    for (const [, specifier] of readFileSync(join("src", path), "utf8").matchAll(/from "(\.[^"]+)"/g)) {
      const to = join(dirname(path), specifier).split(/[\\/]/);
      const fork = from.findIndex((part, depth) => part !== to[depth]);
      // The linter knows which areas may stand on which; files beside the rooms, such as route tables, join them.
      if (fork < 1 || fork >= from.length - 1 || fork >= to.length - 1) continue;
      const [room, ground] = [from, to].map(parts => parts.slice(0, fork + 1).join("/"));
      const grounds = rooms.get(room) ?? new Map<string, string>();
      rooms.set(room, grounds.set(ground, `${path} imports ${to.join("/")}`));
    }
  }
  return rooms;
}

test("the rooms of an area stand on one another, never in a ring", () => {
  const rooms = roomsAndTheirGround();
  const below = (room: string, seen = new Set<string>()): Set<string> => {
    for (const ground of rooms.get(room)?.keys() ?? []) {
      if (!seen.has(ground)) below(ground, seen.add(ground));
    }
    return seen;
  };
  const rings = [...rooms].flatMap(([room, grounds]) =>
    [...grounds].filter(([ground]) => below(ground).has(room)).map(([, example]) => example),
  );
  expect(rings).toEqual([]);
});
