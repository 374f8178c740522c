// @ts-check
/** Pictures of a family group's management. */
import { chip } from "../../../../pieces.mjs";
import { HOME, picture } from "../../../../shapes.mjs";

export const pictures = [picture(HOME, "securityService", [30, 30], chip("shield-home", 15, 14, 11.5))];
