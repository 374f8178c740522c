// @ts-check
/** Icons of the scene editor. */
import { circle, colour, HOME, icon, picture } from "../../../../shapes.mjs";

const { green, greenSoft, ink, white } = colour;

export const pictures = [
  // Closes a sheet that slides up.
  picture(HOME, "sheetDown", 30, icon("chevron-down", ink, 30)),
  // Marks each condition and action.
  picture(HOME, "sceneRowIcon", 16, circle(greenSoft, 8, 8, 8) + icon("lightning-bolt", green, 12, 2, 2)),
  picture(HOME, "sceneRename", 15, icon("pencil", ink, 15)),
  // Lies on scene pictures of any colour.
  picture(
    HOME,
    "sceneChangePicture",
    30,
    circle("#00000066", 15, 15, 15) + icon("image-edit-outline", white, 18, 6, 6),
  ),
];
