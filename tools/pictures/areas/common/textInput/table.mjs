// @ts-check
import { COMMUNITY, colour, picture, stroke } from "../../../shapes.mjs";

/**
 * The handle starts at 11, 11, where the ring around 7, 7 ends diagonally.
 */
export const pictures = [
  picture(
    COMMUNITY,
    "searchField",
    16,
    stroke("M7 12.5A5.5 5.5 0 1 0 7 1.5A5.5 5.5 0 0 0 7 12.5ZM11 11L14.5 14.5", colour.grey, 1.4),
  ),
];
