// @ts-check
/** What the resident sees while a Wi-Fi lock takes a new fingerprint. */
import { at, circle, colour, HOME, icon, picture, stroke } from "../../../../shapes.mjs";

const { green, greenLight, greenMist, greyLight, coral, coralSoft, white } = colour;

/** @param {string} ground @param {string} paint */
const finger = (ground, paint) => circle(ground, 31.5, 31.5, 31) + icon("fingerprint", paint, 46, 8.5, 8.5);

const cross =
  circle(white, 0, 0, 11) +
  circle(coral, 0, 0, 9.5) +
  stroke("M-3.4 -3.4L3.4 3.4M3.4 -3.4L-3.4 3.4", white, 2);

export const pictures = [
  picture(HOME, "lockFingerprint", 63, finger(greenMist, `linear(${greenLight},${green})`)),
  picture(HOME, "lockFingerprintFailed", 63, finger(coralSoft, greyLight) + at(cross, 51, 51)),
];
