// @ts-check
/** What an instruction tells, on the screens of drawn phones: joining a hotspot, linking a speaker. */
import { finger } from "../../../pieces.mjs";
import { phone } from "../../../scenery.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, stroke } from "../../../shapes.mjs";
import { things } from "../../../things.mjs";

/**
 * Builds five instruction pictures as SVG strings: a phone joining a device's network, a speaker
 * surrounded by what it controls, and three pairs of phones that show steps of linking the
 * speaker. Small helpers draw text bars, rows, buttons and arrows; the scenes join these by string
 * concatenation, and the exported list hands each scene to picture with its size. Everything is
 * evaluated once on import, so a constant such as skillCard must stand above the scene that uses
 * it. Later strings paint over earlier ones, so backgrounds come first.
 */
const {
  green,
  greenDeep,
  greenLight,
  greenMist,
  greenSoft,
  greyLight,
  grey,
  rim,
  mist,
  slate,
  white,
  amber,
  coral,
  blue,
  violet,
} = colour;

/** Line of text on a drawn screen. @param {number} x @param {number} y @param {number} width */
const text = (x, y, width, paint = rim, height = 5) => rect(paint, x, y, width, height, height / 2);

/** Row of a drawn settings screen with a round icon. @param {number} y @param {string} glyph @param {string} paint */
const row = (y, glyph, paint, width = 110) =>
  rect(mist, 12, y, width, 26, 6) +
  circle(paint, 26, y + 13, 8) +
  icon(glyph, white, 10, 21, y + 8) +
  text(40, y + 10, width - 62, greyLight);

/** Button of a drawn screen. @param {number} x @param {number} y @param {number} width */
const button = (x, y, width) =>
  rect(`linear(${greenLight},${green})`, x, y, width, 18, 9) + text(x + width / 2 - 14, y + 7, 28, white, 4);

/**
 * Pale card behind a pair of phones. It must open its scene, since placed later it would cover the
 * phones, and its width and height repeat the picture's size in the list below, such as 345 by
 * 290.
 */
const sheet = (/** @type {number} */ width, /** @type {number} */ height) =>
  rect("linear(#ffffff,#eef8f3)", 0, 0, width, height, 10);

/** Signal from the phone to the device whose network it joins. */
const hotspot =
  circle("linear(#e2f5ec,#f6fbf9)", 157, 158, 152) +
  ground(110, 290, 74, 9) +
  at(
    phone(
      140,
      250,
      text(46, 26, 48, slate, 6) +
        icon("wifi", green, 38, 51, 42) +
        row(92, "wifi", greyLight, 116) +
        rect(greenMist, 12, 124, 116, 30, 6, `stroke="${green}" stroke-width="1.6"`) +
        circle(green, 27, 139, 9) +
        icon("wifi", white, 11, 21.5, 133.5) +
        text(42, 136, 50, greenDeep, 6) +
        stroke("M107 139L112 144L121 133", green, 2.6) +
        row(160, "wifi", greyLight, 116) +
        row(192, "wifi", greyLight, 116),
    ),
    36,
    34,
  ) +
  ground(246, 268, 54, 8) +
  at(things.infrared, 198, 176, 0.98) +
  stroke("M184 170C200 150 214 148 230 160", green, 2.4, 'stroke-dasharray="5 5"');

/**
 * Everything mirrors around x = 173, half of 346: the sound arcs start at 108 and 238, the outer
 * ones at 94 and 252. The floor starts at 138 and is 35 high, which ends it at 173, the picture's
 * height. Each icon of 24 is shifted by 12 to centre it on its disc, so the lamp at 46, 40 is
 * drawn from 34, 28. Number and String only satisfy the type check, as the rows mix both types.
 */
const speakerRoom =
  rect("linear(#dfe8ff,#f1f4ff)", 0, 0, 346, 173, 10) +
  rect("linear(#e9c9a2,#cf9f6d)", 0, 138, 346, 35) +
  ground(173, 150, 60, 7) +
  at(things.speaker, 112, 28, 1.22) +
  stroke(
    "M108 62a40 40 0 0 0 0 44M94 50a60 60 0 0 0 0 68M238 62a40 40 0 0 1 0 44M252 50a60 60 0 0 1 0 68",
    blue,
    4,
    'opacity=".7"',
  ) +
  [
    ["lightbulb-on", amber, 46, 40],
    ["curtains", green, 46, 100],
    ["air-conditioner", blue, 300, 40],
    ["television", violet, 300, 100],
  ]
    .map(
      ([glyph, paint, x, y]) =>
        circle("#1c3a2f14", Number(x), Number(y) + 2, 21) +
        circle(white, Number(x), Number(y), 20) +
        icon(String(glyph), String(paint), 24, Number(x) - 12, Number(y) - 12),
    )
    .join("");

/** Arrow from one drawn phone to the next. @param {number} x @param {number} y */
const next = (x, y) =>
  stroke(`M${x} ${y}H${x + 22}M${x + 14} ${y - 8}L${x + 22} ${y}L${x + 14} ${y + 8}`, green, 3.4);

/** Card of the home's skill in the speaker's app, on a grid of 110 by 54. */
const skillCard =
  rect("#1c3a2f14", 0, 3, 110, 52, 8) +
  rect(white, 0, 0, 110, 52, 8, `stroke="${green}" stroke-width="1.4"`) +
  rect(`linear(${greenLight},${green})`, 9, 10, 32, 32, 8) +
  icon("home-automation", white, 24, 13, 14) +
  text(49, 15, 46, slate, 6) +
  text(49, 29, 34);

/**
 * The green tab is the chosen one: it runs from 44 to 74, so its underline of 14 starts at 52 to
 * share the centre 59. Moving or widening the tab means moving the line too.
 */
const tabs =
  text(14, 22, 22, greyLight) +
  text(44, 22, 30, green) +
  text(84, 22, 22, greyLight) +
  rect(green, 52, 31, 14, 2.5, 1.2);

/**
 * Contents use each phone's own coordinates. On the first, 134 wide, the card of 110 at 12 leaves
 * 12 on both sides; it ends at 126, and the rows of 26 follow every 32 from 140. On the second,
 * 122 wide, the pieces centre on 61. The arrow from 168 to 190 fits the gap between 160 and 200.
 */
const findSkill =
  sheet(345, 290) +
  at(
    phone(
      134,
      244,
      tabs +
        rect(mist, 12, 42, 110, 20, 10) +
        icon("magnify", grey, 13, 18, 45.5) +
        text(36, 50, 52, slate) +
        at(skillCard, 12, 74) +
        [140, 172, 204].map(y => row(y, "star", "#c3cfe9")).join(""),
    ),
    26,
    24,
  ) +
  next(168, 140) +
  at(
    phone(
      122,
      222,
      circle(`radial(${green}33,${green}00)`, 61, 72, 50) +
        rect(`linear(${greenLight},${green})`, 36, 42, 50, 50, 13) +
        icon("home-automation", white, 38, 42, 47) +
        text(31, 106, 60, slate, 7) +
        text(22, 122, 78) +
        text(30, 133, 62) +
        button(20, 168, 82),
    ),
    200,
    36,
  );

/**
 * Here the narrow phone comes first, ending at 146, and the arrow runs from 160 to 182 before the
 * wide one at 192. The finger is drawn after the button so that it lies on top. The password dots
 * sit at y = 159, the middle of a field that starts at 146 and is 26 high.
 */
const bindAccount =
  sheet(345, 290) +
  at(
    phone(
      122,
      222,
      rect(`linear(${greenLight},${green})`, 36, 34, 50, 50, 13) +
        icon("home-automation", white, 38, 42, 39) +
        text(31, 96, 60, slate, 7) +
        text(24, 112, 74) +
        button(20, 150, 82) +
        finger(40, 52, 160),
    ),
    24,
    36,
  ) +
  next(160, 140) +
  at(
    phone(
      134,
      244,
      circle("linear(#dff5ea,#b9e8d0)", 67, 58, 24) +
        icon("account", white, 34, 50, 41) +
        text(40, 92, 54, slate, 6) +
        rect(white, 14, 112, 106, 26, 6, `stroke="${greyLight}"`) +
        icon("account-outline", green, 14, 20, 118) +
        text(40, 122.5, 58, slate) +
        rect(white, 14, 146, 106, 26, 6, `stroke="${greyLight}"`) +
        icon("lock-outline", green, 14, 20, 152) +
        [0, 1, 2, 3, 4, 5].map(dot => circle(slate, 43 + dot * 9, 159, 2.6)).join("") +
        button(14, 190, 106),
    ),
    192,
    24,
  );

/** @param {string} content */
const halfPhone = content =>
  `<clipPath id="half"><rect width="140" height="166" x="-6" y="-6"/></clipPath><g clip-path="url(#half)">${phone(130, 230, content)}</g>`;

/**
 * The clip shows each phone down to 160 of its 230; placed at 32 that reaches 192, just past the
 * sheet's 190, so the cut edge stays out of sight. The green outline repeats the first row's box,
 * 12, 42, 106 by 26, and must move with it.
 */
const refreshList =
  sheet(345, 190) +
  at(
    halfPhone(
      text(42, 22, 46, slate, 6) +
        [
          ["sofa", amber],
          ["bed", violet],
          ["silverware-fork-knife", coral],
        ]
          .map(([glyph, paint], index) => row(42 + index * 34, glyph, paint, 106))
          .join("") +
        rect("none", 12, 42, 106, 26, 6, `stroke="${green}" stroke-width="1.8"`) +
        finger(38, 78, 54),
    ),
    24,
    32,
  ) +
  next(162, 106) +
  at(
    halfPhone(
      circle(greenSoft, 20, 25, 11) +
        stroke("M23 19L17 25L23 31", greenDeep, 2.8) +
        text(42, 22, 46, slate, 6) +
        [
          ["lightbulb", amber],
          ["air-conditioner", blue],
          ["curtains", green],
        ]
          .map(([glyph, paint], index) => row(48 + index * 34, glyph, paint, 106))
          .join("") +
        icon("refresh", green, 20, 98, 15),
    ),
    194,
    32,
  );

/**
 * No separate grid is passed, so each scene is drawn directly in the units of the size given here.
 * Changing a size means redrawing its scene and sheet to match.
 */
export const instructions = [
  picture(HOME, "wifiHotspot", [314, 322], hotspot),
  picture(HOME, "speakerHeader", [346, 173], speakerRoom),
  picture(HOME, "speakerSkill", [345, 290], findSkill),
  picture(HOME, "speakerBind", [345, 290], bindAccount),
  picture(HOME, "speakerRefresh", [345, 190], refreshList),
];
