// @ts-check
import { emptyScene } from "../../../../pieces.mjs";
import { colour, icon, picture } from "../../../../shapes.mjs";

const { green, greenLight } = colour;

/**
 * The alarm takes a gradient as its paint; 60 wide from 16 and 14, it sits slightly left of and
 * above the middle of the 100.
 */
export const pictures = [
  picture(
    "gateway/scenes/timers/images",
    "noTiming",
    100,
    emptyScene(icon("alarm", `linear(${greenLight},${green})`, 60, 16, 14)),
  ),
];
