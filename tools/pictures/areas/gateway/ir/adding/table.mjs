// @ts-check
/** Adding a remote: the kinds to choose from, and each appliance with the remote that is pointed at it. */
import { at, circle, colour, ground, icon, picture } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const IMAGES = "gateway/ir/adding/images";
const { amber, greenMist, greenSoft, grey, white } = colour;

/** @type {[name: string, glyph: string][]} */
const kinds = [
  ["tv", "television"],
  ["air", "air-conditioner"],
  ["stb", "set-top-box"],
  ["custom", "remote"],
];

/** @type {[name: string, thing: string][]} */
const appliances = [
  ["tv", things.television],
  ["air", things.airConditioner],
  ["stb", things.settopBox],
];

/** @param {string} thing */
const pointedAt = thing =>
  circle(greenMist, 100, 80, 80) +
  circle(greenSoft, 100, 80, 58) +
  at(ground(50, 91, 36, 5) + thing, 30, 5, 1.3) +
  at(things.virtualRemote, 132, 82, 0.75);

export const pictures = [
  ...kinds.flatMap(([name, glyph]) => [
    picture(IMAGES, `kind_${name}`, 22, icon(glyph, grey, 22)),
    picture(IMAGES, `kind_${name}_selected`, 22, icon(glyph, white, 22)),
  ]),
  ...appliances.map(([name, thing]) => picture(IMAGES, `match_${name}`, [200, 160], pointedAt(thing))),
  picture(IMAGES, "tip", 20, icon("lightbulb-on-outline", amber, 20)),
];
