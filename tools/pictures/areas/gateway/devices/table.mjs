// @ts-check
/** The settings of devices: white icons on the buttons of remotes, the caption over these, and a battery. */
import { colour, icon, picture, rect } from "../../../shapes.mjs";

const IMAGES = "gateway/devices/images";
const { green, grey, greyLight, white } = colour;

/** @type {[name: string, icon: string][]} */
const remotes = [
  ["tv", "television"],
  ["topbox", "set-top-box"],
  ["aricondition", "air-conditioner"],
  ["selfedit", "remote"],
];

/** The text stands between two lines that fade out. */
const caption =
  rect(`linear(${green}00,${green})`, 0, 14.5, 60, 1) + rect(`linear(${green},${green}00)`, 140, 14.5, 60, 1);

const battery =
  rect("none", 0.6, 0.6, 43.8, 12.8, 2.4, `stroke="${greyLight}" stroke-width="1.2"`) +
  rect(greyLight, 45.4, 4.5, 2, 5, 1);

export const pictures = [
  ...remotes.map(([name, glyph]) =>
    picture(IMAGES, `list_${name}_selected`, 35, icon(glyph, white, 20, 7.5, 7.5)),
  ),
  picture(IMAGES, "bg_remote_controller", [200, 30], caption),
  picture(IMAGES, "bg_electricity", [48, 14], battery),
  // It's drawn as wide as the battery is full, so it has no corners that a stretch would spoil.
  picture(IMAGES, "bg_electricity_find", [40, 9], rect(green, 0, 0, 40, 9)),
  picture(IMAGES, "devices_edit", 20, icon("pencil-outline", grey, 20)),
];
