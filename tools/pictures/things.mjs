// @ts-check
/**
 * The devices of the home, each on a grid of 100 with its foot near 88. Tiles, list
 * rows and guides draw the same thing at their own size, so a resident meets one
 * picture of a device everywhere.
 */
import { word } from "./letters.mjs";
import { at, circle, colour, ellipse, icon, rect, shape, stroke } from "./shapes.mjs";

/**
 * Green, coral and violet must stay plain six-digit colours here, because the drawings append two
 * opacity digits to them: `${green}55` turns #rrggbb into #rrggbb55. Were one of them stored with
 * an opacity of its own, the result would have eleven characters. `gradient` reads opacity from
 * values of exactly nine characters, so it would drop both opacities and paint a glow as a solid
 * disc. Code that runs while the module loads, such as `things` and the default paint of `led`,
 * reads these names, so they are taken out before anything is drawn.
 */
const { green, greenSoft, greenLight, greenDeep, greyLight, white, amber, coral, blue, violet } = colour;

/**
 * With no angle at the end, the gradient runs straight down, and its three colours land at offsets
 * 0, 0.5 and 1. It is measured on the box of the shape it fills, so a flat ellipse and a tall
 * housing both go from white at the top to grey at the bottom. For the same reason it can't paint
 * a straight horizontal or vertical line as a stroke: a box without width or height gives the
 * gradient nothing to span, and the line isn't drawn.
 */
const shell = "linear(#ffffff,#f3f6f5,#dde5e2)";
/**
 * It serves both as the outline of a light surface and as the side below it. `housing` first lays
 * a rectangle of this colour lower by `depth`, then covers it with the front, so a strip stays
 * visible. For `panel` the front spans 17 to 83 and the side 21 to 87, which leaves 4 units of
 * thickness and puts the foot near 88. `panel` is built as soon as the module loads, so this
 * constant and `shell` have to stand above it, or loading fails with a ReferenceError.
 */
const edge = "#bccac4";
/**
 * Body paint for dark devices, handed to `housing`, `lock` or `doorbell` in place of their light
 * one. The side colour doesn't follow by itself: `housing` falls back to the pale `edge`, which
 * would ring a dark box in light grey, so `settopBox` passes #1d2825 as well. `lock` and
 * `doorbell` have that dark side built in. `remote` is a finished string rather than a function,
 * so it needs this value while the module loads, and the constant must stay above it.
 */
const dark = "linear(#52625d,#35433f)";
/**
 * Darker than `dark` at both ends, so that a display still stands out on a dark body. In
 * `settopBox` the body runs from 46 to 74 and the window from 53 to 67. At the window's top the
 * body is a quarter through its gradient, with a red value of about 75 against 51 in the glass; at
 * the window's bottom it is about 60 against 31. Lightening this paint, or darkening the other,
 * narrows that gap and lets the window sink into the body.
 */
const glass = "linear(#33433f,#1f2b28)";

/**
 * White housing with a visible thickness.
 * @param {number} x
 * @param {number} y
 * @param {number} width
 * @param {number} height
 * @param {number} radius
 */
const housing = (x, y, width, height, radius, depth = 4, paint = shell, side = edge) =>
  rect(side, x, y + depth, width, height, radius) +
  rect(paint, x, y, width, height, radius, `stroke="${side}" stroke-width="1"`);

/**
 * Glowing indicator.
 * @param {number} cx
 * @param {number} cy
 * @param {number} r
 */
export const led = (cx, cy, r, paint = green) =>
  circle(`radial(${paint}88,${paint}00)`, cx, cy, r * 2.6) +
  circle(paint, cx, cy, r) +
  circle("#ffffffaa", cx - r * 0.3, cy - r * 0.3, r * 0.35);

/**
 * Radio waves above a point.
 * @param {number} cx
 * @param {number} cy
 */
export const waves = (cx, cy, paint = green, scale = 1, turn = 0) =>
  at(
    stroke("M-6-6a8.5 8.5 0 0 1 12 0M-11-11.5a16 16 0 0 1 22 0", paint, 3) + circle(paint, 0, 0, 2.4),
    cx,
    cy,
    scale,
    turn,
  );

/** Wall panel of the switches. */
const panel = housing(17, 17, 66, 66, 9);

/** Light bulb. @param {string} paint @param {string} inside what shows in its glass */
export const bulb = (paint, inside, attributes = "") =>
  shape(
    "M50 12C33 12 22 24 22 39C22 52 33 57 37 70H63C67 57 78 52 78 39C78 24 67 12 50 12Z",
    paint,
    attributes,
  ) +
  inside +
  rect("linear(#e8eeec,#b5c2bd)", 37, 70, 26, 6, 2.5) +
  rect("linear(#dce4e1,#a5b4ae)", 38.5, 77, 23, 5, 2.5) +
  shape("M41 83H59L55 89H45Z", "#7f908a");

/** Round detector for the ceiling, seen a little from below. @param {string} centre */
export const detector = centre =>
  ellipse(edge, 50, 60, 39, 24) +
  ellipse("linear(#ffffff,#eef3f1)", 50, 55, 39, 24, `stroke="${edge}" stroke-width="1"`) +
  ellipse("#d5deda", 50, 56, 27, 15.5) +
  ellipse("linear(#f4f7f6,#ffffff)", 50, 53, 26, 14.5) +
  centre;

/** Hand-held or standing meter with a dark display. @param {string} display */
const meter = display =>
  housing(24, 14, 52, 70, 12) +
  rect(glass, 30, 21, 40, 34, 6) +
  display +
  circle(greenSoft, 50, 68, 7) +
  circle(green, 50, 68, 4);

/** What the lid of the CO detector reads. */
export const coMark = word("CO", 50, 47, 12, "#44544f", 1.1);

/** Front of a door lock with handle, keypad and reader. @param {string} paint @param {string} head */
const lock = (paint, head) =>
  rect("#1d2825", 33, 11, 30, 80, 9) +
  rect(paint, 33, 8, 30, 80, 9) +
  head +
  [0, 1, 2]
    .map(row =>
      [0, 1, 2].map(column => circle("#ffffffb0", 41.5 + column * 6.5, 31 + row * 6.5, 1.6)).join(""),
    )
    .join("") +
  rect("#1d282555", 45, 61, 34, 8, 4) +
  rect("linear(#f7f9f8,#b9c6c1)", 44, 58, 35, 8.5, 4.2) +
  circle("linear(#f7f9f8,#b9c6c1)", 48, 62, 8) +
  circle("#8b9a95", 48, 78.5, 2.2);

/** Video door bell. @param {string} paint */
const doorbell = paint =>
  rect("#1d2825", 32, 12, 36, 78, 14) +
  rect(paint, 32, 9, 36, 78, 14) +
  circle("#10181699", 50, 29, 12.5) +
  circle("radial(#5b7f9d,#2b3d4f,#0d1418)", 50, 29, 10) +
  circle("#ffffffcc", 46.5, 25.5, 2.2) +
  circle(`radial(${green}00,${green}55,${green}00)`, 50, 66, 16) +
  circle("linear(#ffffff,#dfe7e4)", 50, 66, 10.5, `stroke="${green}" stroke-width="2.6"`) +
  icon("bell", greenDeep, 11, 44.5, 60.3);

/** Sheet of glass or fabric falling from a rail. */
const drape = (
  /** @type {number} */ x,
  /** @type {number} */ width,
  /** @type {string} */ paint,
  /** @type {string} */ fold,
) =>
  rect(paint, x, 22, width, 62, 2) +
  [0.25, 0.5, 0.75].map(share => rect(fold, x + width * share - 1, 22, 2, 62)).join("");

/** Remote control standing upright. */
const remote =
  rect("#1d2825", 33, 11, 34, 80, 12) +
  rect(dark, 33, 8, 34, 80, 12) +
  circle(coral, 43, 19, 3.4) +
  circle("#ffffff88", 57, 19, 2.4) +
  circle("linear(#71837d,#4d5c57)", 50, 38, 12) +
  circle("linear(#f7f9f8,#cfd9d5)", 50, 38, 5) +
  [0, 1, 2]
    .map(row =>
      [0, 1].map(column => rect("#ffffffa0", 40 + column * 11.5, 56 + row * 9, 8.5, 5, 2.5)).join(""),
    )
    .join("");

/**
 * Two arcs on each side of the remote, mirrored about x = 50: starts at 24 and 16 on the left
 * answer to 76 and 84 on the right. The small `a` makes the end point relative, so `M24 20a16 16 0
 * 0 0-3 10` ends at 21, 30, and its twin at 79, 30. The flag before the end point is 0 on the left
 * and 1 on the right; with the same flag on both sides, one pair would bow towards the remote. To
 * move an arc, change its twin too, with the sign of x reversed.
 */
const remoteWaves =
  stroke("M24 20a16 16 0 0 0-3 10M16 15a26 26 0 0 0-5 16", green, 3) +
  stroke("M76 20a16 16 0 0 1 3 10M84 15a26 26 0 0 1 5 16", green, 3);

/** Sunshade on its stand. */
export const parasol =
  stroke("M50 20V86", "#9fb0aa", 4) +
  ellipse("#b3c1bb", 50, 87, 16, 4) +
  shape(
    "M8 46C10 24 28 12 50 12S90 24 92 46C84 40 76 40 71 46C64 40 57 40 50 46C43 40 36 40 29 46C24 40 16 40 8 46Z",
    `linear(${greenLight},${green})`,
  ) +
  shape("M29 46C30 28 38 16 50 12C62 16 70 28 71 46C64 40 57 40 50 46C43 40 36 40 29 46Z", "#ffffffd0");

/**
 * Each value is a finished piece of markup without an `<svg>` around it, joined once when the
 * module loads. Later parts cover earlier ones, so the order of the terms is the order of the
 * layers: sides and shadows first, lights and signs last. Positions depend on each other too. In
 * `doorbellWired` the bell's dark side would end at 90; `at` lifts it by 4 to 86, exactly where
 * the wire starts. `strip` may call `ring` from further down because function declarations are
 * hoisted, whereas helpers held in constants must stand above.
 */
export const things = {
  gateway:
    shape("M14 58V68C14 78 30 86 50 86S86 78 86 68V58Z", "linear(#e9efed,#c2cec9)") +
    ellipse(shell, 50, 58, 36, 17, `stroke="${edge}" stroke-width="1"`) +
    ellipse("none", 50, 57, 24, 10.5, `stroke="${green}" stroke-width="3.4"`) +
    ellipse(`radial(${green}55,${green}00)`, 50, 57, 30, 14) +
    waves(50, 36, green, 1.25),
  switch:
    panel +
    rect("linear(#ffffff,#e9efec)", 24, 24, 25, 52, 4, `stroke="${greyLight}"`) +
    rect("linear(#e6ecea,#ffffff)", 51, 24, 25, 52, 4, `stroke="${greyLight}"`) +
    led(36.5, 68, 2.6) +
    led(63.5, 68, 2.6, "#b8c4bf"),
  powerSwitch:
    housing(28, 10, 44, 76, 6) +
    rect("#e3eae7", 28, 24, 44, 2) +
    rect("#e3eae7", 28, 70, 44, 2) +
    rect(glass, 39, 30, 22, 36, 4) +
    rect(`linear(${greenLight},${green})`, 42, 33, 16, 15, 3) +
    icon("flash", white, 12, 44, 34.5) +
    circle(greyLight, 50, 17, 3) +
    circle(greyLight, 50, 79, 3),
  dimmer:
    panel +
    stroke("M32 64A22 22 0 1 1 68 64", greyLight, 3.4, 'stroke-dasharray="0.1 6.4"') +
    stroke("M32 64A22 22 0 0 1 50 29", amber, 3.6) +
    circle("#b9c6c1", 50, 53, 14.5) +
    circle("linear(#ffffff,#e2e9e6)", 50, 51, 14.5, `stroke="${edge}"`) +
    stroke("M45 43L42.5 39.5", amber, 3),
  socket:
    panel +
    rect("#3c4b46", 40, 29, 4.5, 11, 2) +
    rect("#3c4b46", 56, 29, 4.5, 11, 2) +
    rect("#3c4b46", 47.8, 50, 4.5, 11, 2) +
    `<g transform="rotate(-32 38 66)">${rect("#3c4b46", 36, 60, 4.5, 11, 2)}</g>` +
    `<g transform="rotate(32 62 66)">${rect("#3c4b46", 60, 60, 4.5, 11, 2)}</g>` +
    led(74, 26, 2.4),
  socketSingle:
    panel +
    circle("linear(#e3eae7,#fafcfb)", 50, 50, 23, `stroke="${greyLight}"`) +
    rect("#3c4b46", 47.5, 35, 5, 12, 2) +
    `<g transform="rotate(-30 41 57)">${rect("#3c4b46", 38.5, 52, 5, 12, 2)}</g>` +
    `<g transform="rotate(30 59 57)">${rect("#3c4b46", 56.5, 52, 5, 12, 2)}</g>`,
  bulb:
    circle(`radial(#ffcf6b66,#ff9f7033,${violet}00)`, 50, 40, 46) +
    bulb("linear(#ffd166,#ff8fa0,#8f9cf5,25)", stroke("M34 40C34 31 40 24 48 23", "#ffffffcc", 4)),
  downlight:
    shape("M30 42L8 88H92L70 42Z", "linear(#ffd98acc,#ffe9b400)") +
    ellipse(edge, 50, 35, 38, 15) +
    ellipse("linear(#ffffff,#e6edea)", 50, 31, 38, 15, `stroke="${edge}"`) +
    ellipse("#c7d2cd", 50, 32, 26, 9) +
    ellipse("radial(#ffffff,#ffe7a8,#ffc861)", 50, 33, 23, 7.5),
  strip:
    circle(edge, 47, 53, 34) +
    circle(shell, 47, 50, 34, `stroke="${edge}"`) +
    circle("none", 47, 50, 25.5, 'stroke="#eef3f1" stroke-width="10"') +
    ring(47, 50, 25.5, 12) +
    circle("linear(#f1f5f3,#c9d4cf)", 47, 50, 15) +
    circle("#ffffff", 47, 50, 8) +
    stroke("M47 84C66 84 80 84 94 78", "#eef3f1", 9) +
    stroke("M47 84C66 84 80 84 94 78", edge, 0.6) +
    circle(coral, 62, 83.7, 2.6) +
    circle(amber, 73, 83, 2.6) +
    circle(violet, 84, 81, 2.6),
  deskLamp:
    shape("M50 33L26 66H70Z", "linear(#ffe2a0cc,#ffefc800)") +
    ellipse(edge, 66, 86, 20, 5) +
    ellipse(shell, 66, 83.5, 20, 5, `stroke="${edge}"`) +
    stroke("M66 82L78 48L52 22", "#9fb0aa", 4.5) +
    circle(green, 78, 48, 4.5) +
    shape("M58 14L66 24L44 45C36 44 28 36 28 29Z", `linear(${greenLight},${green})`) +
    stroke("M28 29C28 36 36 44 44 45", "#fff3cf", 4),
  doorSensor:
    housing(18, 12, 32, 72, 8) +
    housing(58, 30, 18, 54, 7) +
    led(34, 24, 3) +
    rect(greyLight, 28, 72, 12, 2.5, 1.2) +
    stroke("M52.5 46V60M55.5 50V56", green, 1.8),
  motionSensor:
    rect("#c2cec9", 44, 74, 12, 10, 2) +
    ellipse("linear(#eef3f1,#c7d2cd)", 50, 86, 20, 4.5) +
    housing(22, 12, 56, 62, 18) +
    shape(
      "M30 44C30 30 38 22 50 22S70 30 70 44S62 66 50 66S30 58 30 44Z",
      "radial(#ffffff,#f2f6f5,#d3deda)",
      `stroke="${greyLight}"`,
    ) +
    stroke("M31 38H69M31 50H69M42 24C38 38 38 52 42 64M58 24C62 38 62 52 58 64", "#c9d4d0", 1.3) +
    led(50, 70, 2),
  smokeDetector:
    detector(led(50, 53, 3, coral)) +
    stroke("M32 25C24 19 40 15 32 7M50 25C42 19 58 15 50 7M68 25C60 19 76 15 68 7", greyLight, 4.5),
  coDetector:
    detector(coMark) +
    [
      [24, 22, 4],
      [38, 12, 5.5],
      [56, 18, 4],
      [72, 10, 5],
      [80, 24, 3.5],
    ]
      .map(([x, y, r]) => circle("#b9c6c1", x, y, r))
      .join(""),
  gasDetector:
    housing(20, 12, 60, 74, 12) +
    circle("#e7eeeb", 50, 40, 20) +
    icon("fire", `linear(${amber},${coral})`, 30, 35, 24) +
    [0, 1, 2, 3].map(slot => rect("#b3c1bb", 34, 66 + slot * 4, 32, 1.8, 0.9)).join("") +
    led(70, 22, 2.4),
  waterSensor:
    ellipse("linear(#a9d4fb,#6fb4f7)", 50, 76, 43, 12) +
    ellipse("#ffffff66", 36, 74, 16, 3.5) +
    shape("M22 52V66C22 73 34 78 50 78S78 73 78 66V52Z", "linear(#e9efed,#c2cec9)") +
    ellipse(shell, 50, 52, 28, 13, `stroke="${edge}"`) +
    led(50, 52, 2.6) +
    icon("water", `linear(#8cc6fb,${blue})`, 30, 35, 6),
  siren:
    housing(22, 58, 56, 26, 8) +
    circle(`radial(${coral}66,${coral}00)`, 50, 36, 40) +
    shape("M30 58V42C30 29 39 21 50 21S70 29 70 42V58Z", "linear(#ff9a8f,#f0503f)") +
    stroke("M38 50V42C38 36 41 31 46 29.5", "#ffffffaa", 3.4) +
    stroke("M50 13V6M25 21L20 16M75 21L80 16M17 42H10M83 42H90", coral, 3.6) +
    [0, 1, 2, 3, 4].map(hole => circle("#9fafa9", 38 + hole * 6, 71, 1.7)).join(""),
  sosButton:
    circle(edge, 50, 54, 37) +
    circle(shell, 50, 50, 37, `stroke="${edge}"`) +
    circle("#c63d30", 50, 53, 25) +
    circle("linear(#ff8a7e,#ef4f3f)", 50, 50, 25) +
    word("SOS", 50, 44.5, 11.5, white, 1.15),
  glassSensor:
    rect("linear(#d7eafc,#b5d8f8)", 12, 12, 54, 70, 4, 'stroke="#8fb9dd" stroke-width="2.5"') +
    stroke(
      "M36 44L20 30M36 44L32 14M36 44L58 22M36 44L62 52M36 44L44 80M36 44L16 62M27 36L33 28M46 34L53 40M24 53L40 62",
      white,
      2,
    ) +
    housing(56, 40, 32, 44, 9) +
    circle("#e1e9e6", 72, 57, 8.5) +
    [0, 1, 2]
      .map(row =>
        [0, 1, 2].map(column => circle("#94a59f", 68.5 + column * 3.5, 53.5 + row * 3.5, 1)).join(""),
      )
      .join("") +
    led(72, 74, 2),
  camera:
    ellipse(edge, 50, 83, 25, 7) +
    ellipse(shell, 50, 80, 25, 7, `stroke="${edge}"`) +
    rect("linear(#eef3f1,#c9d4cf)", 40, 64, 20, 16, 4) +
    circle(edge, 50, 43, 32) +
    circle(shell, 50, 41, 32, `stroke="${edge}"`) +
    ellipse(glass, 50, 41, 23, 22) +
    circle("radial(#7ba0bf,#34495c,#0f171b)", 50, 42, 12) +
    circle("#ffffffcc", 45.5, 37.5, 2.8) +
    led(50, 24.5, 1.8),
  doorViewer:
    rect("#d7b48c", 10, 8, 80, 80, 6) +
    rect("#c79f74", 10, 8, 10, 80, 5) +
    rect("#c79f7466", 28, 16, 54, 64, 4) +
    circle("#8d6a45", 55, 50, 27) +
    circle("linear(#f4f7f6,#a9b8b2)", 55, 47.5, 27) +
    circle(glass, 55, 47.5, 20) +
    circle("radial(#8fb5d4,#3d566b,#10191e)", 55, 47.5, 13.5) +
    circle("#ffffffd9", 49.5, 42, 3.2) +
    led(55, 71, 1.5),
  doorbell: doorbell("linear(#fbfdfc,#ccd6d2)") + waves(78, 22, green, 0.9, 45),
  doorbellWired: stroke("M50 86V92C50 96 56 96 62 96H92", "#8fa09a", 3.5) + at(doorbell(dark), 0, -4),
  lock: lock(dark, led(48, 19, 2.8)),
  lockWifi:
    lock("linear(#f2e2c9,#b99668)", circle("#1d282566", 48, 19, 7) + circle("#ffffff55", 48, 19, 4)) +
    waves(78, 30, green, 1, 35),
  valve:
    rect("linear(#ffdc9a,#f2a93b,#c97f1c)", 6, 60, 88, 17, 3) +
    rect("linear(#ffe7b8,#e59b2c,#b87317)", 2, 56, 10, 25, 3) +
    rect("linear(#ffe7b8,#e59b2c,#b87317)", 88, 56, 10, 25, 3) +
    rect("linear(#ffe7b8,#e59b2c,#b87317)", 36, 54, 28, 29, 4) +
    rect("#9fafa9", 45, 44, 10, 12) +
    housing(24, 14, 52, 30, 8) +
    circle(greenSoft, 40, 29, 8) +
    icon("power", green, 11, 34.5, 23.5) +
    led(62, 29, 2.8),
  infrared:
    shape("M14 60C14 38 30 24 50 24S86 38 86 60V66C86 76 70 84 50 84S14 76 14 66Z", glass) +
    ellipse("linear(#5d706a,#2d3b37)", 50, 59, 36, 17) +
    shape("M24 50C28 37 38 30 50 30C40 34 33 41 30 52Z", "#ffffff33") +
    led(50, 63, 2.8) +
    stroke("M37 18a19 19 0 0 1 26 0M29 9.5a31 31 0 0 1 42 0", coral, 3.4),
  remote: remote,
  virtualRemote: remote + remoteWaves,
  speaker:
    ellipse("#9aaba5", 50, 84, 28, 7) +
    shape("M22 24V82C22 86 34 90 50 90S78 86 78 82V24Z", "linear(#7f9aee,#5b6fd0,0)") +
    [0, 1, 2, 3, 4, 5]
      .map(row =>
        [0, 1, 2, 3, 4, 5]
          .map(column => circle("#ffffff3a", 29 + column * 8.4, 40 + row * 7.6, 1.7))
          .join(""),
      )
      .join("") +
    ellipse("linear(#ffffff,#e0e7fb)", 50, 24, 28, 9.5) +
    ellipse("none", 50, 24, 20, 6, `stroke="${blue}" stroke-width="2.6"`),
  wallTablet:
    housing(8, 18, 84, 60, 8) +
    rect(`linear(#3e5f8a,${violet})`, 14, 24, 72, 48, 4) +
    icon("music", white, 30, 35, 33) +
    stroke("M22 62V54M28 62V48M72 62V50M78 62V56", "#ffffff99", 3),
  petRobot:
    shape("M22 34L18 10L40 24Z", "#d5dfdb") +
    shape("M78 34L82 10L60 24Z", "#d5dfdb") +
    rect(edge, 16, 24, 68, 48, 22) +
    rect(shell, 16, 20, 68, 48, 22, `stroke="${edge}"`) +
    rect(glass, 24, 30, 52, 28, 14) +
    circle(greenLight, 39, 43, 4.5) +
    circle(greenLight, 61, 43, 4.5) +
    stroke("M45 50Q50 54 55 50", greenLight, 2.4) +
    rect("linear(#f4f7f6,#c7d2cd)", 32, 74, 36, 14, 7) +
    circle(amber, 50, 76, 4),
  sunshade: parasol + circle(amber, 82, 14, 7),
  humiture:
    housing(16, 14, 68, 68, 18) +
    rect("linear(#f3faf7,#e2f1ea)", 24, 22, 52, 52, 12) +
    icon("thermometer", coral, 36, 23, 30) +
    icon("water-percent", blue, 32, 46, 32),
  airBox:
    housing(16, 18, 68, 66, 14) +
    circle("linear(#e6f8ef,#c9eedc)", 50, 46, 22) +
    icon("leaf", `linear(${greenLight},${greenDeep})`, 30, 35, 31) +
    [0, 1, 2, 3, 4, 5, 6].map(slot => rect("#a9b8b2", 29 + slot * 6.5, 72, 3, 6, 1.5)).join(""),
  formaldehyde: meter(icon("molecule", "#7fe3b6", 28, 36, 24)),
  particles: meter(word("PM", 50, 27, 8.5, "#7fe3b6", 1) + word("2.5", 50, 40.5, 8.5, white, 1)),
  sceneSwitch:
    panel +
    [
      ["home-variant", 24, 24, green],
      ["weather-night", 51, 24, violet],
      ["movie-open", 24, 51, coral],
      ["white-balance-sunny", 51, 51, amber],
    ]
      .map(
        ([name, x, y, paint]) =>
          rect("linear(#ffffff,#edf2f0)", Number(x), Number(y), 25, 25, 4, `stroke="${greyLight}"`) +
          icon(String(name), String(paint), 15, Number(x) + 5, Number(y) + 5),
      )
      .join(""),
  thermostat:
    panel +
    circle(glass, 50, 50, 26) +
    stroke("M36 66A21 21 0 1 1 64 66", "#566862", 3.6) +
    stroke("M36 66A21 21 0 0 1 50 29", amber, 3.8) +
    word("26", 50, 43, 14, white, 0.9),
  airer:
    rect("#9fb0aa", 26, 8, 2.4, 26) +
    rect("#9fb0aa", 72, 8, 2.4, 26) +
    housing(10, 6, 80, 9, 4, 2) +
    stroke("M8 36H92", "#7f908a", 4) +
    shape(
      "M18 40L30 36L36 41L42 36L54 40L60 54L52 57V82H20V57L12 54Z",
      `linear(${greenLight},${green})`,
      'transform="translate(2 0)"',
    ) +
    shape("M64 37H88V72C84 75 80 75 76 72S68 69 64 72Z", `linear(#ffd08a,${amber})`),
  curtain:
    rect("linear(#cfe7fc,#eaf5fe)", 18, 20, 64, 60) +
    stroke("M50 20V80M18 50H82", white, 3) +
    drape(12, 24, "linear(#7fdcb3,#2fbf83)", "#1fa56b55") +
    drape(64, 24, "linear(#7fdcb3,#2fbf83)", "#1fa56b55") +
    rect("linear(#f4f7f6,#a9b8b2)", 6, 14, 88, 8, 4) +
    housing(76, 8, 16, 22, 5, 2),
  television:
    rect("#8b9a95", 34, 78, 32, 4, 2) +
    rect("#a9b8b2", 46, 72, 8, 8) +
    rect("#1d2825", 6, 18, 88, 56, 5) +
    rect(`linear(#5aa9f7,${violet},#ff9d8a,30)`, 9.5, 21.5, 81, 49, 2.5) +
    shape(
      "M9.5 62L34 42L50 56L66 38L90.5 58V68a2.5 2.5 0 0 1-2.5 2.5H12a2.5 2.5 0 0 1-2.5-2.5Z",
      "#ffffff66",
    ) +
    circle("#fff3cf", 70, 32, 5),
  airConditioner:
    housing(5, 22, 90, 34, 8, 3) +
    rect("#dfe7e4", 12, 44, 76, 5, 2.5) +
    stroke("M5.5 40H94.5", "#dfe7e4", 1) +
    word("26", 81, 28, 7, green, 0.9) +
    stroke("M28 64C24 70 32 74 28 82M50 64C46 70 54 74 50 82M72 64C68 70 76 74 72 82", "#7dbdf8", 4),
  refrigerator:
    rect("#8fa09a", 28, 86, 8, 4) +
    rect("#8fa09a", 64, 86, 8, 4) +
    housing(22, 6, 56, 80, 7, 2, "linear(#f4f8fb,#ccd9e0)") +
    stroke("M22 36H78", "#9fb2bc", 2) +
    rect("#8fa3ad", 29, 18, 4, 13, 2) +
    rect("#8fa3ad", 29, 42, 4, 22, 2) +
    rect(glass, 52, 14, 18, 11, 3) +
    icon("snowflake", "#9fd4ff", 8, 57, 15.5),
  robot:
    shape("M8 52V62C8 76 26 86 50 86S92 76 92 62V52Z", "linear(#dce4e1,#aebdb7)") +
    ellipse(shell, 50, 52, 42, 25, `stroke="${edge}"`) +
    ellipse("none", 50, 52, 34, 19, `stroke="${greyLight}"`) +
    shape("M36 42V47C36 52 42 55 50 55S64 52 64 47V42Z", "#2b3935") +
    ellipse("linear(#5d706a,#3a4a45)", 50, 42, 14, 7.5) +
    led(50, 64, 2.6) +
    rect("#3a4a45", 30, 77, 40, 3, 1.5),
  fan:
    stroke("M50 62V84", "#9fb0aa", 5) +
    ellipse("#b3c1bb", 50, 87, 20, 4.5) +
    circle("linear(#ffffff,#eaf1ee)", 50, 38, 31, `stroke="${edge}" stroke-width="3"`) +
    icon("fan", `linear(${greenLight},${green})`, 52, 24, 12) +
    circle(white, 50, 38, 4),
  settopBox:
    housing(8, 46, 84, 28, 7, 4, dark, "#1d2825") +
    rect(glass, 16, 53, 40, 14, 3) +
    [0, 1, 2, 3].map(bar => rect(greenLight, 21 + bar * 7.5, 57, 5, 6, 1)).join("") +
    led(68, 60, 2.6) +
    circle("#71837d", 81, 60, 5) +
    stroke("M38 44L24 18M62 44L76 18", "#9fb0aa", 3) +
    circle(green, 24, 17, 3.4) +
    circle(green, 76, 17, 3.4),
};

/**
 * Ring of coloured light dots.
 * @param {number} cx
 * @param {number} cy
 * @param {number} r
 * @param {number} count
 */
function ring(cx, cy, r, count) {
  // The colours repeat after five dots. With the twelve of `strip`, coral falls on dots 0, 5 and
  // 10 and amber on 1, 6 and 11, while the other three colours come twice. The circle closes with
  // amber next to coral, so no two neighbours match. A count that leaves a remainder of 1 when
  // divided by five breaks this: with eleven dots, the last is coral and sits beside the coral
  // first one.
  const paints = [coral, amber, greenLight, blue, violet];
  // `Array.from` calls the function for every index, whereas `new Array(count).map` would skip the
  // empty slots and draw nothing. A count of 0 gives an empty string, and the division by `count`
  // below is then not reached. The count should be whole: 12.5 would make twelve dots but space
  // them for 12.5, leaving a wider gap at the end. The pieces are joined with an empty string,
  // since adding a bare array to the markup would put commas between the circles.
  return Array.from({ length: count }, (_, index) => {
    // In radians, as `Math.cos` and `Math.sin` expect, unlike the `turn` of `at`, which is in
    // degrees. Dividing by `count` and not by `count - 1` keeps the last dot one step short of a
    // full turn: of twelve dots, number 11 stands at 330 degrees, where otherwise it would land on
    // number 0.
    const angle = (index / count) * 2 * Math.PI;
    // Dot 0 lies to the right of the centre, and the rest follow clockwise, because y grows
    // downwards in SVG. For `strip`, with centre 47, 50 and radius 25.5, dot 0 is coral at 72.5,
    // 50 and dot 3 is blue at 47, 75.5, straight below the centre. A dot reaches 2.8 to either
    // side of the circle, well within the pale band of width 10 drawn there before. The dot size
    // is fixed, so at this radius neighbours start to overlap from 29 dots on.
    return circle(paints[index % paints.length], cx + r * Math.cos(angle), cy + r * Math.sin(angle), 2.8);
  }).join("");
}
