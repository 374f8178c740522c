import type { Tile } from "../../areas/Area";
import { areas } from "../../areas/areas";

/** The tiles of the host's home page, by entry key. */
export const tiles: Record<string, Tile> = Object.assign({}, ...areas.map(area => area.tiles));

export const links = areas.flatMap(area => area.links ?? []);
