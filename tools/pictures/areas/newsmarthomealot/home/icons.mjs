// @ts-check
/** Icons and small pictures of the smart home's own screens. */
import { word } from "../../../letters.mjs";
import { dots, plus, successMark, unfold } from "../../../pieces.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../shapes.mjs";

const { green, greenLight, greenMist, ink, grey, slate, white, amber, coral, blue, violet } = colour;

/** Protocol badge on a grid of 41 by 13. @param {string} text @param {string} paint @param {string} soft */
const badge = (text, paint, soft) =>
  rect(soft, 0.4, 0.4, 40.2, 12.2, 6.1, `stroke="${paint}" stroke-width=".7"`) +
  word(text, 20.5, 3.5, 5.4, paint, 0.95);

/** Pointing hand on a grid of 24, turned into a white outline that reads on dark ground. */
const hand =
  icon("hand-pointing-up", white, 40, 0, 14) +
  circle("none", 20, 13, 9, `stroke="${white}" stroke-opacity=".6" stroke-width="1.6"`) +
  circle(white, 20, 13, 3);

/** @type {[name: string, icon: string, paint: string, size?: number][]} */
const menu = [
  ["ic_manage_message", "bell-ring", coral],
  ["ic_manage_device", "home-automation", green],
  // Also stands large in the round frame of a device's details.
  ["ic_manage_gateway", "router-wireless", blue, 48],
  ["ic_manage_member", "account-group", amber],
  ["ic_manage_help", "help-circle", violet],
  ["ic_manage_feedback", "comment-edit", greenLight],
  ["ic_manage_log", "clipboard-text-clock", slate],
];

export const icons = [
  ...menu.map(([name, glyph, paint, size = 20]) =>
    picture(HOME, name, size, icon(glyph, paint, 22, 1, 1), 24),
  ),

  // Header of the home and the cards over it
  picture(HOME, "moreIcon", 40, dots(20, 20, 7, 1.9)),
  picture(HOME, "arrowDownGreen", [10, 6], unfold(green)),
  picture(HOME, "roomTick", [18, 13], stroke("M2 6.5L7 11.2L16 2", green, 2)),
  picture(HOME, "groupTick", 18, stroke("M2.5 9.5L7 14L15.5 4.5", green, 2)),
  picture(HOME, "homeSetting", 30, icon("cog-outline", ink, 24, 3, 3)),
  picture(
    HOME,
    "homeAdd",
    30,
    circle(`linear(${greenLight},${green})`, 15, 15, 12) + at(plus(14, white, 2), 8, 8),
  ),
  picture(HOME, "homeAlarm", 30, icon("bell-outline", ink, 24, 3, 3)),
  picture(HOME, "successIcon", 60, successMark, 100),
  picture(HOME, "deviceAdd", 20, plus(20, green, 1.8)),
  picture(HOME, "roomPin", 12, icon("map-marker-outline", grey, 12)),
  picture(HOME, "bellWhite", 20, icon("bell-ring", white, 20)),

  // First-use guides, drawn on a dark veil
  picture(HOME, "guideHouse", 23, icon("home-variant", green, 23)),
  picture(
    HOME,
    "guide_line",
    [15, 55],
    circle(white, 7.5, 7.5, 3.8) +
      circle("none", 7.5, 7.5, 6.4, 'stroke="#ffffff" stroke-opacity=".5"') +
      stroke("M7.5 15V53", white, 1.3, 'stroke-dasharray="4 3.5"'),
  ),
  picture(
    HOME,
    "guideArrow",
    [40, 60],
    stroke("M10 3C34 12 34 36 20 54", white, 1.8, 'stroke-dasharray="5 4"') +
      stroke("M18 44L19.5 55.5L30 50.5", white, 1.8),
  ),
  picture(HOME, "ic_hand_guide", [40, 60], hand),
  picture(
    HOME,
    "thumbUp",
    50,
    circle("#ffffff2e", 25, 25, 24, 'stroke="#ffffff" stroke-opacity=".7"') +
      icon("thumb-up-outline", white, 26, 12, 11),
  ),
  picture(
    HOME,
    "thumbUpPressed",
    50,
    circle("linear(#ffcf6b,#ff9f43)", 25, 25, 24) + icon("thumb-up", white, 26, 12, 11),
  ),

  // Adding devices
  picture(
    HOME,
    "ic_search_gray",
    16,
    stroke("M7 12.5A5.5 5.5 0 1 0 7 1.5A5.5 5.5 0 0 0 7 12.5ZM11 11L14.5 14.5", grey, 1.4),
  ),
  picture(
    HOME,
    "ic_scan",
    20,
    stroke(
      "M2 6.5V4a2 2 0 0 1 2-2H6.5M13.5 2H16a2 2 0 0 1 2 2V6.5M18 13.5V16a2 2 0 0 1-2 2H13.5M6.5 18H4a2 2 0 0 1-2-2V13.5",
      ink,
      1.6,
    ) + stroke("M4.5 10H15.5", green, 1.8),
  ),
  picture(
    HOME,
    "hot_tap",
    [135, 26],
    rect(`linear(${green},#0fa97a,-90)`, 0, 0, 135, 26, 13) + rect("#ffffff22", 1, 1, 133, 12, 6.5),
  ),
  picture(HOME, "recommond_bg", 14, icon("fire", `linear(#ffe08a,${amber})`, 14)),
  picture(HOME, "ic_device_zigbee", [41, 13], badge("ZigBee", coral, "#fff1ef")),
  picture(HOME, "ic_device_wifi", [41, 13], badge("Wi-Fi", green, greenMist)),
  picture(HOME, "helpIcon", 16, icon("help-circle-outline", grey, 16)),
  picture(HOME, "ic_wifi", 20, icon("wifi", green, 20)),
  picture(HOME, "ic_pwd", 20, icon("lock-outline", green, 20)),
];
