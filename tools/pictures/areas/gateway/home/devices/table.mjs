// @ts-check
/** The settings of devices: white icons on the buttons of remotes, and the caption over these. */
import { colour, icon, picture, rect } from "../../../../shapes.mjs";

const IMAGES = "gateway/home/devices/images";
const { green, grey, white } = colour;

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

export const pictures = [
  ...remotes.map(([name, glyph]) =>
    picture(IMAGES, `list_${name}_selected`, 35, icon(glyph, white, 20, 7.5, 7.5)),
  ),
  picture(IMAGES, "bg_remote_controller", [200, 30], caption),
  picture(IMAGES, "devices_edit", 20, icon("pencil-outline", grey, 20)),
];
