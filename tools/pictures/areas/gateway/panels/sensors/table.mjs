// @ts-check
import { circle, colour, icon, picture } from "../../../../shapes.mjs";

const IMAGES = "gateway/panels/sensors/humiture/images";
const { green, greenMist, yellow } = colour;

export const pictures = [
  // Opens the choice of a history's days.
  picture(IMAGES, "calendar", 22, icon("calendar-month", green, 22)),
  // In the colours of their curves.
  picture(IMAGES, "temperature", 44, circle("#fff8e0", 22, 22, 21) + icon("thermometer", yellow, 28, 8, 8)),
  picture(IMAGES, "humidity", 44, circle(greenMist, 22, 22, 21) + icon("water-percent", green, 28, 8, 8)),
];
