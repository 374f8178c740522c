// @ts-check
/** Pictures of the tab that arms the whole home. */
import { colour, HOME, icon, picture } from "../../../../shapes.mjs";

const { green, greyLight } = colour;

export const pictures = [
  picture(HOME, "armAllOn", [18, 18], icon("shield-lock", green, 18)),
  picture(HOME, "armAllOff", [18, 18], icon("shield-lock-outline", greyLight, 18)),
  picture(HOME, "disarmAllOn", [18, 18], icon("shield-off", green, 18)),
  picture(HOME, "disarmAllOff", [18, 18], icon("shield-off-outline", greyLight, 18)),
];
