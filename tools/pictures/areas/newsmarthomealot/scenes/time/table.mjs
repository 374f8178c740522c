// @ts-check
import { colour, HOME, icon, picture } from "../../../../shapes.mjs";

/**
 * Draws one green clock; picture and icon share the size 20.
 */
export const pictures = [picture(HOME, "sceneClock", 20, icon("clock-outline", colour.green, 20))];
