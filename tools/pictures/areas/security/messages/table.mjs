// @ts-check
/** What the alarm system has told: its messages, and the smart home's records. */
import { chip, emptyScene, subjects } from "../../../pieces.mjs";
import { circle, colour, icon, picture } from "../../../shapes.mjs";

const IMAGES = "security/messages/images";
const { green, greenLight, grey, white, coral } = colour;

export const pictures = [
  picture(
    IMAGES,
    "unread",
    20,
    icon("email-outline", grey, 17, 0, 2.5) + circle(white, 16, 5, 4.5) + circle(coral, 16, 5, 3.5),
  ),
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
