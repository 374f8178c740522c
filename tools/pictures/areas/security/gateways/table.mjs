// @ts-check
/** The way of a new alarm gateway into the home's Wi-Fi, and the mark of a room's current one. */
import { chip } from "../../../pieces.mjs";
import { circle, colour, picture, stroke } from "../../../shapes.mjs";
import { things } from "../../../things.mjs";

const IMAGES = "security/gateways/images";
const { green, greenLight, greenSoft, white } = colour;

export const pictures = [
  picture(IMAGES, "gatewayDevice", 64, things.gateway, 100),
  picture(IMAGES, "gatewayWifi", 64, chip("wifi", 32, 31, 26)),
  picture(
    IMAGES,
    "gateway_current",
    30,
    circle(greenSoft, 15, 15, 14) +
      circle(`linear(${greenLight},${green})`, 15, 15, 11) +
      stroke("M10 15.3L13.6 18.7L20.2 11.8", white, 2.2),
  ),
];
