// @ts-check
import { colour, icon, picture, rect } from "../../../shapes.mjs";

const { mist, greyLight } = colour;

export const pictures = [
  // A notice without a picture of its own.
  picture(
    "property/notices/images",
    "tmp",
    [110, 75],
    rect(mist, 0, 0, 110, 75) + icon("bullhorn-outline", greyLight, 36, 37, 19.5),
  ),
];
