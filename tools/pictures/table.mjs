// @ts-check
/** All pictures, by area. A picture is one line in the table of its area. */
import { devices } from "./devices.mjs";
import { guidePictures } from "./guides.mjs";
import { home } from "./home.mjs";
import { instructions } from "./instructions.mjs";
import { kit } from "./kit.mjs";
import { panels } from "./panels.mjs";
import { scenePictures } from "./scenes.mjs";
import { views } from "./views.mjs";

export const pictures = [
  ...kit,
  ...home,
  ...devices,
  ...guidePictures,
  ...instructions,
  ...panels,
  ...scenePictures,
  ...views,
];
