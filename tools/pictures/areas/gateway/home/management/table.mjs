// @ts-check
/** Entries of the management menu, beside those that both smart homes have. */
import { colour, icon, picture } from "../../../../shapes.mjs";

const { green, amber, coral, blue, violet, greenLight } = colour;

/** @type {[name: string, icon: string, paint: string][]} */
const entries = [
  ["add", "plus-box", green],
  ["scene", "palette", violet],
  ["room", "floor-plan", greenLight],
  ["defense", "shield-home", coral],
  ["timer", "clock-outline", blue],
  ["automation", "home-lightning-bolt", amber],
];

export const pictures = entries.map(([name, glyph, paint]) =>
  picture("gateway/home/management/images", `manage_${name}`, 24, icon(glyph, paint, 22, 1, 1)),
);
