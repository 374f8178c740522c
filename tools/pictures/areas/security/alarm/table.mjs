// @ts-check
/** The home of the alarm system: a room's page, armed and disarmed, and the gateway's terminals. */
import { emptyScene, plus } from "../../../pieces.mjs";
import { cloud, house, tree } from "../../../scenery.mjs";
import { at, circle, colour, icon, picture, rect, shape, stroke } from "../../../shapes.mjs";
import { things } from "../../../things.mjs";

const IMAGES = "security/alarm/images";
const { green, greenLight, greyLight, slate, white, coral, ink } = colour;

/**
 * Houses on both sides of the arm button.
 * @param {string} sky
 * @param {string} land
 * @param {boolean} lit
 * @param {string} extra
 */
const street = (sky, land, lit, extra) =>
  rect(sky, 0, 0, 375, 315) +
  extra +
  shape("M0 212C70 190 120 200 188 206S310 190 375 208V315H0Z", land) +
  at(tree(), 2, 158, 0.95) +
  at(house(lit), 30, 134, 0.86) +
  at(house(lit), 262, 134, 0.86) +
  at(tree(), 340, 162, 0.85);

/** Leaves room for a siren's buttons above, and for the name below. @param {string} thing */
const terminal = thing => at(thing, 19, 19, 0.62);

/** Beams that fall like a curtain. */
const curtainSensor =
  rect("linear(#ffffff,#e3ebe8)", 30, 10, 40, 20, 8, `stroke="${greyLight}"`) +
  circle(coral, 50, 20, 3.5) +
  shape("M36 32H64L80 88H20Z", "linear(#ff6b5e88,#ff6b5e11)") +
  stroke("M40 34L29 84M47 34L43 84M53 34L57 84M60 34L71 84", coral, 1.8);

const unknown =
  rect("linear(#ffffff,#e3ebe8)", 20, 18, 60, 60, 14, `stroke="${greyLight}" stroke-width="1.5"`) +
  icon("help", greyLight, 40, 30, 28);

/** @type {[name: string, art: string][]} */
const terminals = [
  ["door_sensor", things.doorSensor],
  ["default_img", unknown],
  ["recognize_body", things.motionSensor],
  ["smoke_alarm", things.smokeDetector],
  ["gas_detector", things.gasDetector],
  ["help_img", things.sosButton],
  ["door_bell", things.doorbell],
  ["red_curtain", curtainSensor],
  ["voice_alarm", things.siren],
  ["smart_socket", things.socketSingle],
];

export const pictures = [
  picture(
    IMAGES,
    "safetyBack",
    [414, 348],
    street(
      "linear(#8fe0bb,#d8f5e7)",
      "linear(#a9e6c9,#cdf1e0)",
      true,
      cloud(24, 30) + cloud(290, 22, 0.8) + circle("radial(#ffffffcc,#ffffff00)", 188, 140, 130),
    ),
    [375, 315],
  ),
  picture(
    IMAGES,
    "noSafetyBack",
    [414, 348],
    street(
      "linear(#5f7686,#8ea3ae)",
      "linear(#5d7280,#4b5d6a)",
      false,
      cloud(24, 30, 0.9) + cloud(290, 22, 0.7),
    ),
    [375, 315],
  ),
  picture(IMAGES, "bufangIcon", 64, icon("shield-lock", `linear(${greenLight},${green})`, 64)),
  picture(IMAGES, "bufangIconNo", 64, icon("shield-off-outline", slate, 64)),

  picture(IMAGES, "iconDevice", 26, icon("bell-off-outline", white, 26)),
  picture(IMAGES, "page1", 26, icon("clock-outline", ink, 26)),
  picture(IMAGES, "group5", 26, icon("router-wireless", white, 26)),
  picture(IMAGES, "icon", 26, icon("router-wireless", ink, 26)),

  picture(IMAGES, "iconAdd", 20, plus(20, green, 2)),
  picture(
    IMAGES,
    "noDevice",
    100,
    emptyScene(at(things.motionSensor, 20, 16, 0.6)) +
      circle(white, 76, 74, 13) +
      circle(`linear(${greenLight},${green})`, 76, 74, 11.5) +
      at(plus(14, white, 2), 69, 67),
  ),
  ...terminals.map(([name, art]) => picture(IMAGES, name, 185, terminal(art), 100)),
];
