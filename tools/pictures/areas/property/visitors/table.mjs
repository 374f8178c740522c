// @ts-check
import { plus } from "../../../pieces.mjs";
import { colour, picture } from "../../../shapes.mjs";

/**
 * Draws a green plus, sized 20 like the picture that holds it.
 */
export const pictures = [picture("property/visitors/images", "addVisitor", 20, plus(20, colour.green, 1.8))];
