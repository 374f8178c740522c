// @ts-check
/** Pictures of the scenes, wide enough for the head of the scene editor. */

import {
  bookshelf,
  cat,
  cloud,
  cup,
  fir,
  floorLamp,
  gamepad,
  house,
  moon,
  plant,
  roomWindow,
  sofa,
  stars,
  sun,
  tree,
} from "../../../scenery.mjs";
import {
  at,
  circle,
  colour,
  ellipse,
  ground,
  HOME,
  icon,
  picture,
  rect,
  shape,
  stroke,
} from "../../../shapes.mjs";
import { parasol, things } from "../../../things.mjs";

/**
 * Paints one landscape or room for each scene and exports them under numbered names. Each art is a
 * sum of SVG strings that starts with a wall over the full 375 by 164; floors, hills, furniture
 * and icons follow from back to front. Order carries the depth: in the coming home scene the house
 * stands between two hills, and the nearer one is painted after it to hide its foot. The builders
 * and the desk are constants used while the list is being made, so they have to stay above it.
 */
const { green, greenLight, white, amber, coral, blue, violet, wood } = colour;

/** @param {string} paint */
const wall = paint => rect(paint, 0, 0, 375, 164);
/** @param {string} paint */
const floor = (paint, y = 132) => rect(paint, 0, y, 375, 164 - y);
/** Rolling ground from edge to edge. @param {number} y @param {string} paint */
const hills = (y, paint, swing = 16) =>
  shape(
    `M0 ${y}C70 ${y - swing} 120 ${y - swing} 190 ${y}S310 ${y + swing} 375 ${y - swing / 2}V164H0Z`,
    paint,
  );
/**
 * The top spans 96 to 280 and the legs stand 10 in from either end, reaching from 124 down to 164,
 * the bottom edge of the picture. The work scene adds it after the floor, which begins at 132 and
 * would otherwise cover the legs. The screen's foot is drawn at 112 with a height of 4, so it
 * rests on the top at 116. Screen, neck and foot share the middle 185. None of them is tied to the
 * desk in code, so whoever moves the desk has to move them, the lamp and the cup as well.
 */
const desk =
  rect("linear(#e0ad7c,#c18a59)", 96, 116, 184, 8, 2) +
  rect("#a8734b", 106, 124, 6, 40) +
  rect("#a8734b", 264, 124, 6, 40);

/** In the order of the scenes' numbers. */
const scenes = [
  // Film
  wall("linear(#2d2a55,#4a3f7d)") +
    floor("linear(#241f45,#1b1736)") +
    shape("M122 18H254L330 164H46Z", "linear(#c9d6ff40,#c9d6ff00)") +
    rect("#16132c", 118, 14, 140, 84, 5) +
    rect(`linear(#5aa9f7,${violet},#ff9d8a,30)`, 123, 19, 130, 74, 3) +
    circle("#ffffffe6", 188, 56, 17) +
    shape("M183 47L198 56L183 65Z", "#6a5bd0") +
    at(sofa("#f07f74", "#c9554a"), 118, 96, 1) +
    at(
      shape("M4 14H32L28 44H8Z", white) +
        shape("M10 14H15L15.5 44H12ZM21 14H26L24 44H20.5Z", coral) +
        [
          [8, 11],
          [15, 7],
          [22, 9],
          [28, 12],
          [18, 12],
        ]
          .map(([x, y]) => circle("#fff0c2", x, y, 5))
          .join(""),
      288,
      104,
      1.1,
    ),
  // Winter
  wall("linear(#9fc9ef,#d9ecfb,#f4fafe)") +
    stars(375, 150, 60) +
    hills(118, "#dcebf7") +
    at(fir(), 40, 70, 1.1) +
    at(fir(), 82, 84, 0.8) +
    at(fir(), 292, 62, 1.25) +
    at(fir(), 262, 88, 0.75) +
    stroke("M218 28C210 20 226 16 218 8", "#ffffffc0", 5) +
    at(house(true, false, "linear(#ffffff,#e3eef8)", "linear(#e9a98f,#cf7f68)"), 138, 36, 1.05) +
    hills(138, "linear(#ffffff,#e6f1fa)", 10),
  // Reading
  wall("linear(#fff3df,#fbe2c0)") +
    floor(`linear(${wood},#c18a59)`) +
    at(bookshelf(), 52, 28, 1.15) +
    at(floorLamp(), 268, 26, 1.05) +
    at(sofa(greenLight, "#26a76d"), 160, 76, 0.85) +
    ground(196, 122, 20, 3) +
    at(
      shape(
        "M0 4C10-2 20-2 28 4C36-2 46-2 56 4V30C46 24 36 24 28 30C20 24 10 24 0 30Z",
        white,
        'stroke="#c9b08c" stroke-width="1.2"',
      ) +
        stroke("M28 4V30M6 9Q14 6 22 10M6 15Q14 12 22 16M34 10Q42 6 50 9M34 16Q42 12 50 15", "#c9b08c", 1.4),
      190,
      94,
      0.95,
    ),
  // Work
  wall("linear(#e4f3fb,#cfe5f3)") +
    floor("#b7cfde") +
    at(
      roomWindow(
        rect("linear(#a8d8ff,#eaf7ff)", 0, 0, 100, 90) + cloud(10, 22, 0.8) + cloud(56, 44, 0.7),
        white,
        "sky",
      ),
      28,
      20,
      0.7,
    ) +
    desk +
    rect("#8fa09a", 180, 104, 10, 12) +
    rect("#8fa09a", 166, 112, 38, 4, 2) +
    rect("#26332f", 136, 38, 98, 68, 5) +
    rect("linear(#355a55,#26413d)", 141, 43, 88, 56, 2) +
    stroke("M149 53H176M155 62H192M155 71H182M149 80H168", "#7fe3b6", 3) +
    stroke("M200 84L208 72L215 78L222 62", amber, 2.6) +
    at(things.deskLamp, 232, 56, 0.68) +
    at(cup(), 100, 84, 0.66) +
    at(plant(), 310, 82, 1.05),
  // Coming home
  wall("linear(#ffb88a,#ffd9a8,#fff0d4)") +
    circle("radial(#fff3cf,#ffe2a080,#ffe2a000)", 282, 92, 64) +
    circle("#fff6dc", 282, 92, 22) +
    hills(116, "#8fcf9f") +
    at(tree("#57c490", "#36a774"), 68, 60, 1.15) +
    at(tree("#57c490", "#36a774"), 308, 66, 1.05) +
    at(house(true, true), 130, 22, 1.18) +
    hills(136, "#4fb483", 8) +
    shape("M186 126H200L236 164H152Z", "#ffe9c4") +
    circle("radial(#ffe9a8aa,#ffe9a800)", 192, 116, 26),
  // Leaving home
  wall("linear(#bfe3f7,#e9f7fb)") +
    cloud(60, 18) +
    cloud(250, 28, 0.8) +
    hills(118, "#a9dcc0") +
    at(house(false), 66, 28, 1.1) +
    at(tree(), 178, 68, 0.95) +
    hills(134, "#7fcaa3", 6) +
    shape("M0 146H375V164H0Z", "#c7d3d0") +
    stroke("M12 155H375", white, 2, 'stroke-dasharray="16 12"') +
    circle(`linear(${greenLight},${green})`, 156, 52, 15, 'stroke="#ffffff" stroke-width="3"') +
    icon("lock", white, 17, 147.5, 43) +
    ground(272, 150, 52, 5) +
    shape("M246 116L256 100H288L298 116Z", "#d5ecf7") +
    icon("car-side", "linear(#ff8a7e,#ef5a4a)", 96, 224, 82),
  // Summer
  wall("linear(#6fc7f5,#c9efff)") +
    sun(78, 40, 18) +
    cloud(130, 20) +
    cloud(300, 34, 0.7) +
    rect("linear(#3fa9dd,#7fd3ec)", 0, 92, 375, 50) +
    stroke("M20 104h30M90 112h24M150 101h34M300 108h36M240 118h22", "#ffffff99", 2.4) +
    shape("M0 134C80 116 150 122 220 128S330 124 375 116V164H0Z", "linear(#ffe7b3,#f7cf8b)") +
    at(parasol, 186, 38, 1.12) +
    ground(214, 149, 40, 4) +
    stroke("M160 146L200 138L220 122", coral, 6) +
    stroke("M170 146V155M198 140V154", "#b9835a", 3) +
    circle(white, 290, 140, 10) +
    shape("M290 130a10 10 0 0 1 9 14L290 140Z", coral) +
    shape("M281 144a10 10 0 0 1 0-9L290 140Z", blue),
  // Leisure
  wall("linear(#e3f6ec,#c5ead7)") +
    floor("linear(#e3bd92,#d0a273)") +
    at(
      roomWindow(
        rect("linear(#bfe6ff,#fff6dc)", 0, 0, 100, 90) +
          sun(72, 24, 9) +
          shape("M0 66C30 50 60 70 100 56V90H0Z", greenLight),
        white,
        "garden",
      ),
      38,
      18,
      0.88,
    ) +
    at(plant(), 318, 72, 1.2) +
    ellipse("#ffffff88", 190, 148, 120, 11) +
    at(sofa("#ffc98a", "#f0a150"), 142, 54, 1.12) +
    at(cat("linear(#ffffff,#e3e9e6)", "#c2cec9", "#d5dedb"), 228, 52, 0.68) +
    icon("music", green, 26, 146, 22) +
    icon("music-note", greenLight, 20, 182, 12),
  // Night
  wall("linear(#1f2552,#38407f)") +
    floor("linear(#171b3f,#11142f)", 140) +
    at(
      roomWindow(
        rect("linear(#141a45,#4b569f)", 0, 0, 100, 90) + stars(100, 80, 22) + moon(66, 28, 11),
        "#7d86c4",
        "night",
      ),
      44,
      18,
      0.95,
    ) +
    rect("#5a4a7a", 160, 66, 12, 82, 4) +
    rect("#5a4a7a", 322, 96, 10, 52, 4) +
    rect("linear(#f1f3ff,#c3c9ee)", 168, 112, 158, 24, 6) +
    rect("linear(#ffffff,#dfe3fb)", 176, 96, 44, 20, 9) +
    shape("M214 104C250 96 300 98 326 108V138H214Z", "linear(#7f8ae0,#5a64b8)") +
    stroke("M214 118C250 110 300 112 326 120", "#a9b2f2", 2) +
    icon("sleep", "#ffe5a3", 30, 226, 52) +
    icon("sleep", "#ffe5a388", 18, 262, 36),
  // Games
  wall("linear(#3a1f6b,#6b2f8f,#b0447f,20)") +
    [0, 1, 2, 3, 4, 5, 6, 7, 8]
      .map(line => stroke(`M${line * 62 - 60} 164L${150 + line * 9} 106`, "#ff9de055", 1.2))
      .join("") +
    stroke("M0 112H375M0 124H375M0 142H375", "#ff9de055", 1.2) +
    circle("radial(#ff9de080,#ff9de000)", 188, 86, 92) +
    at(gamepad, 108, 32, 1.34) +
    icon("star-four-points", "#ffe08a", 24, 72, 32) +
    icon("heart", "#ff8fb0", 22, 286, 26) +
    icon("hexagon-outline", "#7fe3ff", 18, 312, 84) +
    icon("plus-thick", "#9dffcf", 22, 52, 92),
  // Morning
  wall("linear(#fff6e3,#ffe9cc)") +
    floor("linear(#e8c59b,#d9ad7c)", 138) +
    at(
      roomWindow(
        rect("linear(#8fd0ff,#ffe9b8,#ffcf8a)", 0, 0, 100, 90) +
          sun(50, 58, 15) +
          shape("M0 66C30 56 60 72 100 60V90H0Z", "#8fd6ab"),
        white,
        "dawn",
      ),
      120,
      12,
      1.3,
    ) +
    shape("M92 8H134C132 60 124 100 98 132H92Z", `linear(#a9ebcb,${greenLight})`) +
    shape("M284 8H242C244 60 252 100 278 132H284Z", `linear(#a9ebcb,${greenLight})`) +
    rect("#b9835a", 84, 4, 208, 5, 2.5) +
    at(cup("linear(#ff9d8f,#e8705f)"), 296, 94, 1) +
    at(plant(), 38, 78, 1.05),
];

/**
 * The position in the list is the number in the name: film is ic_scene_0 and morning ic_scene_10.
 * A new scene belongs at the end, since one put in between would shift the names of all that
 * follow. The size given here is also written into the builders. A floor is 164 - y high, so the
 * default 132 leaves 32 and the night's 140 leaves 24, and hills close their path along 164. With
 * hills(118, paint) the ground starts at 118 on the left and ends at 110 on the right. Another
 * height means changing all of these.
 */
export const pictures = scenes.map((art, number) => picture(HOME, `ic_scene_${number}`, [375, 164], art));
