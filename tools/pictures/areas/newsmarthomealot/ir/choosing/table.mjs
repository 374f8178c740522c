// @ts-check
/** What a new remote can be for. */
import { at, circle, colour, ground, HOME, icon, picture, rect } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

/**
 * Pairs four picture names with the art of an appliance or of a remote with a pencil, and draws
 * each on the same rounded tile with a shadow.
 */
const { green, greenLight, white } = colour;

/**
 * The pencil is 22 wide and starts at 59,55, so its middle meets the disc's at 70,66.
 */
const ownKeys =
  at(things.remote, -10, 0) +
  circle(`linear(${greenLight},${green})`, 70, 66, 18) +
  icon("pencil", white, 22, 59, 55);

/** @type {[name: string, art: string][]} */
const kinds = [
  ["list_aricondition_nomal", things.airConditioner],
  ["list_tv_nomal", things.television],
  ["list_stb_selected", things.settopBox],
  ["list_selfedit_nomal", ownKeys],
];

export const pictures = kinds.map(([name, art]) =>
  picture(
    HOME,
    name,
    50,
    rect("linear(#f1f8f5,#e4efea)", 0, 0, 100, 100, 24) + at(ground(50, 91, 36, 5) + art, 10, 9, 0.8),
    100,
  ),
);
