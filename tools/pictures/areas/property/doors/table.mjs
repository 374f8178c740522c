// @ts-check
/** Doors that open from afar, and the visitor codes of doors. */
import { emptyScene } from "../../../pieces.mjs";
import { circle, colour, icon, picture, rect, shape, stroke } from "../../../shapes.mjs";

const IMAGES = "property/doors/images";
const { green, greenDeep, greenSoft, greenLight, greyLight, coral, white } = colour;

/** A button that tiles stretch to their width. @param {string} from @param {string} to */
const button = (from, to) => rect(`linear(${from},${to})`, 0, 0, 170, 100, 10);

/** A closed door beside an aerial that is crossed out. */
const doorWithoutAerial =
  rect("#d29a66", 27, 24, 34, 58, 2) +
  rect("linear(#f1cda5,#e3b384)", 31, 28, 26, 54, 1) +
  circle(colour.wood, 52, 56, 2.2) +
  stroke("M66 40a11 11 0 0 1 15 0M69.5 45a6 6 0 0 1 8 0", greyLight, 2.6) +
  circle(greyLight, 73.5, 49.5, 1.9) +
  stroke("M66 33L82 53", coral, 2.4) +
  shape("M22 82H66V84H22Z", greenLight);

export const pictures = [
  picture(IMAGES, "community", 18, icon("map-marker", green, 18)),
  picture(IMAGES, "button", [170, 100], button(green, greenDeep)),
  picture(IMAGES, "buttonFailed", [170, 100], button("#f0625a", "#d9453f")),
  picture(IMAGES, "door", 34, icon("door-closed", white, 34)),
  picture(IMAGES, "waiting", 34, icon("timer-sand", white, 34)),
  picture(IMAGES, "opened", 34, icon("door-open", white, 34)),
  picture(IMAGES, "failed", 34, icon("alert-circle-outline", white, 34)),
  picture(IMAGES, "noDoors", 100, emptyScene(doorWithoutAerial)),
  picture(IMAGES, "codeDoor", 32, rect(greenSoft, 0, 0, 32, 32, 8) + icon("door", green, 20, 6, 6)),
  picture(IMAGES, "share", 20, icon("share-variant", green, 20)),
];
