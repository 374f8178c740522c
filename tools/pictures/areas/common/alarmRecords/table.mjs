// @ts-check
/** The records of what a smart home has noticed. */
import { chip, emptyScene, subjects } from "../../../pieces.mjs";
import { circle, colour, icon, picture } from "../../../shapes.mjs";

const IMAGES = "common/alarmRecords/images";
const { green, greenLight, white } = colour;

/**
 * The white disc is 1.5 wider in radius than the green one and leaves a rim around it. The bell of
 * 16 starts at 66, 64 to centre on 74, 72.
 */
export const pictures = [
  picture(IMAGES, "alarm", 30, chip("bell-ring", 15, 14, 12)),
  picture(
    IMAGES,
    "noAlarms",
    100,
    emptyScene(subjects.records) +
      circle(white, 74, 72, 14) +
      circle(`linear(${greenLight},${green})`, 74, 72, 12.5) +
      icon("bell-check", white, 16, 66, 64),
  ),
];
