// @ts-check
import { colour, icon, picture } from "../../../shapes.mjs";

/**
 * Draws a single amber ticket icon that fills its 18-point picture.
 */
export const pictures = [picture("wallet/images", "coupon", 18, icon("ticket-percent", colour.amber, 18))];
