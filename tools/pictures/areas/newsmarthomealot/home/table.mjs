// @ts-check
/** Pictures of the home, its devices and what leads to them. */
import { devices } from "./devices.mjs";
import { guidePictures } from "./guides.mjs";
import { icons } from "./icons.mjs";
import { instructions } from "./instructions.mjs";
import { panels } from "./panels.mjs";
import { views } from "./views.mjs";

export const pictures = [...icons, ...devices, ...guidePictures, ...instructions, ...panels, ...views];
