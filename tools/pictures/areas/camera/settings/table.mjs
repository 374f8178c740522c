// @ts-check
import { clearMark } from "../../../pieces.mjs";
import { picture } from "../../../shapes.mjs";

/**
 * Reuses the shared clear mark under the camera's own file name.
 */
export const pictures = [picture("camera/images", "scenceClear", 20, clearMark())];
