// @ts-check
/** The home of a house with a gateway: its head, the summary over an evening street, and the tiles of its scenes. */
import { house, moon, stars, tree } from "../../../../../scenery.mjs";
import { at, circle, colour, ellipse, icon, picture, rect, shape, stroke } from "../../../../../shapes.mjs";

const IMAGES = "gateway/home/page/panels/images";
const { green, greenDeep, greenLight, greenMist, amber, blue, ink, line, yellow, slate } = colour;

/** What is to be read stands at the left, below the stars: one before a number would look like a point. */
const evening =
  rect("linear(#12324a,#1f5a63,#2f8a78)", 0, 0, 414, 252) +
  stars(414, 62, 22) +
  moon(352, 44, 15) +
  ellipse("#1d6b5f", 330, 262, 230, 66) +
  at(house(true), 262, 98, 1.25) +
  at(tree("#36a283", "#268069"), 372, 158, 0.75) +
  ellipse("#185c52", 120, 276, 260, 50);

/** A scene's tile, with two soft lights. @param {string} light @param {string} deep */
const tile = (light, deep) =>
  rect(`linear(${light},${deep},-30)`, 0, 0, 112, 112, 8) +
  circle("#ffffff1f", 96, 14, 34) +
  circle("#ffffff17", 10, 104, 30);

const addTile =
  rect(
    greenMist,
    0.75,
    0.75,
    110.5,
    110.5,
    8,
    `stroke="${greenLight}" stroke-width="1.5" stroke-dasharray="6 5"`,
  ) + stroke("M56 40V72M40 56H72", green, 3);

export const pictures = [
  picture(IMAGES, "house_choose_icon", 20, icon("home-city-outline", green, 20)),
  picture(IMAGES, "rozire_message_icon", 25, icon("bell-outline", ink, 23, 1, 1)),
  picture(IMAGES, "rozire_settings_icon", 25, icon("cog-outline", ink, 23, 1, 1)),
  picture(IMAGES, "room_choose", [18, 13], stroke("M2 6.5L7 11L16 2", green, 2)),

  picture(IMAGES, "rozire_main_des_bg", [414, 252], evening),
  picture(IMAGES, "feebi_alarm", 18, icon("alarm-light", yellow, 18)),
  picture(IMAGES, "feebi_more-yellow", [7, 12], stroke("M1.2 1.2L5.8 6L1.2 10.8", yellow, 1.5)),

  picture(IMAGES, "green_bg", 112, tile(greenLight, greenDeep)),
  picture(IMAGES, "blue_bg", 112, tile("#7dbcf8", blue)),
  picture(IMAGES, "yellow_bg", 112, tile("#ffcf7d", amber)),
  picture(IMAGES, "gray_bg", 112, tile("#a9b8b3", slate)),
  picture(IMAGES, "smartAddSence", 112, addTile),

  // Between the rooms' names and the button beside them.
  picture(IMAGES, "home_diviver_bg", [2, 49], shape("M0.5 10H1.5V39H0.5Z", line)),
];
