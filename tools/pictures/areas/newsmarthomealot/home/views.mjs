// @ts-check
/** Backgrounds, cards and empty states of the smart home. */
import { chip, comet, confetti, emptyScene, plus, successMark } from "../../../pieces.mjs";
import {
  cat,
  cloud,
  fir,
  floorLamp,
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
import { things } from "../../../things.mjs";

/**
 * Draws the larger scenes of the smart home: full-screen backgrounds, cards, a banner and the
 * small pictures for empty, successful or failed states. The bigger scenes are constants built
 * from shared scenery and devices, while the small ones are composed directly in the exported
 * list, which wraps each in picture and is spread into the table. All strings are built on import,
 * so a part such as the key must be defined before the scene that places it. Within a scene the
 * order is depth: sky or wall first, then ground, then furniture, devices and badges.
 */
const { green, greenLight, greyLight, white, amber } = colour;

/** A room at night: wall above 560, floor below, a rug where the start button stands. */
const welcome =
  rect("linear(#2e2a66,#3d397d,#4a4592)", 0, 0, 375, 812) +
  stars(375, 250, 40, "#bfbffb") +
  circle("radial(#8f88ff40,#8f88ff1a,#8f88ff00)", 188, 400, 220) +
  at(
    roomWindow(
      rect("linear(#1b1a47,#544fa6)", 0, 0, 100, 90) +
        stars(100, 70, 26) +
        moon(70, 26, 10) +
        shape("M0 74L14 74V60H24V70H34V52H46V74H58V64H70V74H82V56H92V74H100V90H0Z", "#2a2760") +
        [
          [17, 64],
          [38, 57],
          [42, 63],
          [62, 69],
          [85, 61],
        ]
          .map(([x, y]) => rect("#ffd98a", x, y, 2.2, 3))
          .join(""),
      "#7a74c9",
      "city",
    ),
    125,
    318,
    1.25,
  ) +
  rect("linear(#2a2663,#1d1a49)", 0, 560, 375, 252) +
  rect("#7a74c9", 0, 556, 375, 5) +
  ellipse("#5a54a8", 188, 668, 156, 46) +
  ellipse("#6d67bd", 188, 668, 138, 38) +
  ellipse("#5a54a8", 188, 668, 118, 31);

/** Morning over an empty plot: the home that is still to be. The upper half stays calm for text. */
const plot =
  rect("linear(#f6fcf9,#eaf7f1,#d5efe3)", 0, 0, 375, 812) +
  sun(312, 466, 22) +
  cloud(40, 470) +
  cloud(214, 440, 0.8) +
  shape("M0 620C70 588 130 592 190 610S310 626 375 590V812H0Z", "#bfe6d1") +
  at(fir("#5fbf95"), 24, 548, 1.2) +
  at(tree(), 296, 552, 1.35) +
  at(fir("#5fbf95"), 262, 570, 0.9) +
  shape("M0 676C90 640 160 650 220 662S320 672 375 648V812H0Z", "#8fd6b1") +
  ellipse("#6fc79a", 182, 690, 92, 14) +
  shape("M110 602V690H254V602L182 540Z", "#ffffff80") +
  stroke(
    "M110 606V690H254V606M96 612L182 538L268 612M168 690V646H196V690",
    green,
    3,
    'stroke-dasharray="9 8"',
  ) +
  chip("plus", 182, 604, 19) +
  shape("M0 742C90 716 200 730 375 712V812H0Z", "#74c99f");

/** Key to the new home. */
const key =
  circle("none", 0, 0, 11, `stroke="${amber}" stroke-width="6"`) +
  stroke("M13 0H46M36 0V9M45 0V11", amber, 6);

/**
 * Drawn on the 326 by 262 of its picture, with the ground and the badge centred on 163, half the
 * width. The trees come before the house so that it overlaps them, and the plant and key come
 * after it to stand in front. The key is drawn around the centre of its ring, so 256, 102 places
 * that ring and the turn of 28 swings the shaft about it. Star positions are top left corners: the
 * one at 60, 96 has its middle at 68, 104. The badge's icon of 18 starts at 154, which centres it
 * on 163.
 */
const newHome =
  shape(
    "M20 150C4 90 60 30 140 22S300 40 314 120S280 236 180 240S36 220 20 150Z",
    "linear(#dff5ea,#f3fbf7)",
  ) +
  cloud(44, 52, 0.9, white) +
  cloud(242, 38, 0.75, white) +
  ground(163, 222, 120, 11) +
  at(tree(), 34, 122, 1.65) +
  at(tree("#7fdcb3", "#57c490"), 246, 142, 1.3) +
  at(house(true, false), 74, 44, 1.8) +
  at(plant(), 226, 172, 0.8) +
  at(key, 256, 102, 1, 28) +
  [
    [60, 96],
    [290, 76],
    [214, 40],
  ]
    .map(([x, y]) => icon("star-four-points", "#ffd166", 16, x, y))
    .join("") +
  circle(`linear(${greenLight},${green})`, 163, 18, 15) +
  icon("wifi", white, 18, 154, 8.5);

/** Living room at dusk on a grid of 424 by 184, the shape of a scene's tile. */
const dusk =
  rect("linear(#2c6e69,#3f9a83,#7cc4a0)", 0, 0, 424, 184) +
  circle("radial(#ffe2a066,#ffe2a000)", 312, 100, 120) +
  at(
    roomWindow(
      rect("linear(#f2a27c,#ffd9a0)", 0, 0, 100, 90) +
        sun(64, 54, 12) +
        shape("M0 62C30 48 60 70 100 54V90H0Z", "#4c9a80"),
      "#e9f6f0",
      "dusk",
    ),
    252,
    12,
    1.05,
  ) +
  rect("linear(#255b57,#1d4a48)", 0, 150, 424, 34) +
  at(floorLamp(), 214, 46, 1.12) +
  at(sofa("#f3b27f", "#db8f5b"), 58, 70, 1.15) +
  at(plant(), 358, 104, 1) +
  at(things.robot, 260, 128, 0.5);

/** Card of the coming shop: an awning above and a shelf of devices below, calm between for its texts and thumb. */
const shopCard =
  rect("linear(#2f8f7a,#1f5f6b,#2b3a6b)", 0, 0, 240, 315) +
  circle("radial(#ffffff2e,#ffffff00)", 120, 170, 130) +
  [0, 1, 2, 3, 4, 5]
    .map(stripe =>
      shape(
        `M${stripe * 40} 0h40v44a20 20 0 0 1-40 0Z`,
        stripe % 2 ? white : `linear(${greenLight},${green})`,
      ),
    )
    .join("") +
  rect("#1c3a2f22", 0, 0, 240, 10) +
  /** @type {const} */ (["speaker", "camera", "bulb", "thermostat", "robot"])
    .map((thing, place) => at(things[thing], 8 + place * 46, 263, 0.42))
    .join("") +
  rect("linear(#ffffff66,#ffffff26)", 10, 300, 220, 5, 2.5);

/** Still picture of the device catalogue: a home and everything that listens to one remote. */
const catalogue =
  rect("linear(#bfeedb,#e3f7ee,-75)", 0, 0, 375, 124) +
  circle("#ffffff66", 60, 20, 70) +
  circle("#ffffff4d", 330, 120, 90) +
  ground(110, 114, 90, 6) +
  at(house(true), 14, 12, 1.08) +
  at(tree(), 112, 58, 0.92) +
  ground(178, 112, 22, 3) +
  at(things.infrared, 148, 56, 0.62) +
  at(things.airConditioner, 206, 6, 0.5) +
  at(things.television, 262, 14, 0.62) +
  at(things.fan, 330, 22, 0.42);

/**
 * Concentric discs around 70, 70, painted from the largest to the smallest, since the reverse
 * order would hide the inner ones. The glow has a radius of 70 and fades to nothing there, so the
 * edge of the 140 picture does not cut it visibly. Its stops append two hex digits of opacity to
 * amber, which works only while that colour is written as six hex digits. The ring in the list
 * below shares this centre and size, and its arcs at 56 and 64 lie outside the disc of 46, so the
 * two pictures can be stacked.
 */
const start =
  circle(`radial(${amber}7a,${amber}33,${amber}00)`, 70, 70, 70) +
  circle("linear(#ffd48a,#ff9f5a)", 70, 70, 46) +
  circle("#ffffff40", 70, 70, 40) +
  circle("linear(#ffc878,#ff8f52)", 70, 70, 36) +
  stroke("M56 70H82M72 59L83.5 70L72 81", white, 5);

/**
 * The size comes first and the drawing's own grid last; without a grid the drawing uses the units
 * of the size. Both need nearly the same proportions: the sofa's 140 by 80 becomes 168 by 96, a
 * factor of 1.2 each way, and the cat's 70 by 80 shrinks by 0.8. In the banner the white wave
 * covers the lower confetti and the house is drawn over both. The status badges first lay down a
 * white disc 1.5 larger than the coloured one, such as 11 under 9.5, which leaves a rim that
 * separates the badge from the device.
 */
export const views = [
  picture(HOME, "welcomeBg", [375, 812], welcome),
  picture(HOME, "welcomeAirConditioner", [130, 100], at(things.airConditioner, 2, -18, 1.28), [130, 100]),
  picture(HOME, "welcomeSofa", [168, 96], sofa("#ff9d8f", "#dd6a72"), [140, 80]),
  picture(HOME, "welcomeCat", [56, 64], cat("linear(#a9a3e6,#7d76c4)", "#e3e0ff", "#6a63b3"), [70, 80]),
  picture(HOME, "welcomeRobot", 64, ground(50, 90, 36, 5) + things.petRobot, 100),
  picture(HOME, "welcomeStart", 140, start),
  picture(
    HOME,
    "welcomeStartRing",
    140,
    comet(70, 70, 56, 3, "#ffd98a", 200) +
      comet(70, 70, 64, 1.6, "#ffffff", 120) +
      circle("#ffe9b4", 70, 14, 4),
  ),
  picture(HOME, "createHomeBg", [375, 812], plot),
  picture(HOME, "confirmHomePicture", [326, 262], newHome),
  picture(
    HOME,
    "homeCreatedBanner",
    [270, 96],
    rect(`linear(${green},${greenLight})`, 0, 0, 270, 96) +
      circle("#ffffff1f", 40, 20, 60) +
      circle("#ffffff1a", 230, 70, 70) +
      confetti(270, 84, 40) +
      shape("M0 82C60 62 100 94 150 82S230 68 270 80V96H0Z", white) +
      at(house(true), 101, 8, 0.7),
  ),
  picture(HOME, "main_top_bg", [193, 84], dusk, [424, 184]),
  picture(HOME, "video_bg", [375, 124], catalogue),
  picture(HOME, "guideShopCard", [240, 315], shopCard),

  picture(
    HOME,
    "noDevice",
    102,
    emptyScene(
      at(things.socket, 10, 30, 0.52) + at(things.bulb, 44, 14, 0.62) + at(plus(12, green, 2.5), 24, 16),
    ),
    100,
  ),
  picture(
    HOME,
    "no_host_deivce",
    100,
    emptyScene(
      at(things.gateway, 14, 6, 0.72) +
        circle(white, 75, 66, 11) +
        circle(greyLight, 75, 66, 9.5) +
        stroke("M71.5 62.5l7 7M78.5 62.5l-7 7", white, 2.2),
    ),
  ),
  picture(
    HOME,
    "noDoorBell",
    120,
    emptyScene(
      at(things.doorbell, 8, 6, 0.78) +
        circle(white, 72, 64, 12) +
        circle(`linear(#ffcf8a,${amber})`, 72, 64, 10.5) +
        icon("magnify", white, 14, 65, 57),
    ),
    100,
  ),
  picture(
    HOME,
    "add_device_success",
    120,
    emptyScene(at(things.gateway, 14, 6, 0.72) + at(successMark, 58, 48, 0.38)),
    100,
  ),
  picture(
    HOME,
    "add_device_failed",
    120,
    emptyScene(
      at(things.gateway, 14, 6, 0.72) +
        circle("#ffffff", 77, 67, 13.5) +
        circle("linear(#ffcf8a,#ff9f43)", 77, 67, 12) +
        stroke("M77 60V68.5", white, 3) +
        circle(white, 77, 73.5, 1.7),
    ),
    100,
  ),
];
