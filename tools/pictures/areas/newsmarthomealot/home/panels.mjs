// @ts-check
/** Pictures of the device control panels. */
import { panelButton } from "../../../pieces.mjs";
import { at, circle, colour, ground, HOME, icon, picture, rect, shape, stroke } from "../../../shapes.mjs";
import { bulb } from "../../../things.mjs";

const { green, greenLight, greenMist, greyLight, rim, slate, white, amber, blue, yellow } = colour;

/**
 * Colour wheel of the lamp on a grid of D = 100. A touched point becomes a colour,
 * so the geometry is exact and whoever computes the colour must follow it:
 *
 * - centre (0.5 D, 0.5 D); colours from 0.24 D to 0.455 D from it, nothing elsewhere;
 * - hue: the angle from three o'clock, clockwise as the screen's y points down, as a
 *   part of the full turn: atan2(y, x) / 2π, 0 red, 1/3 green, 2/3 blue;
 * - saturation: 0 (white) at the inner edge, growing evenly to 1 at the outer edge;
 * - value: 1 everywhere.
 *
 * Every degree is one slice, a little wider than its share so that no seam shows.
 * White fading outwards over the full hues is exactly the falling saturation.
 * @param {boolean} lit grey when not
 */
function colourWheel(lit) {
  const [inner, outer] = [24, 45.5];
  /** @param {number} degrees */
  const spoke = degrees => {
    const angle = (degrees / 180) * Math.PI;
    return `${(50 + 50 * Math.cos(angle)).toFixed(3)} ${(50 + 50 * Math.sin(angle)).toFixed(3)}`;
  };
  let slices = "";
  for (let hue = 0; hue < 360; hue += 1) {
    slices += shape(
      `M50 50L${spoke(hue - 0.5)}L${spoke(hue + 1)}Z`,
      lit ? `hsl(${hue},100%,50%)` : "#b9c4c0",
    );
  }
  return (
    `<radialGradient id="fade" gradientUnits="userSpaceOnUse" cx="50" cy="50" r="${outer}">` +
    `<stop offset="${inner / outer}" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>` +
    `<mask id="ring">${circle("none", 50, 50, (inner + outer) / 2, `stroke="#fff" stroke-width="${outer - inner}"`)}</mask>` +
    `<g mask="url(#ring)">${slices}${circle("url(#fade)", 50, 50, 50)}</g>`
  );
}

/** Window of the curtain panel on a grid of 210, with its curtains drawn aside or closed. @param {boolean} closed */
function curtainWindow(closed) {
  const frame =
    ground(105, 197, 90, 8) +
    rect("linear(#fdfefe,#d9e2de)", 24, 34, 162, 150, 6, `stroke="${greyLight}"`) +
    rect("linear(#a8d8ff,#dff2ff,#fff3d6)", 33, 43, 144, 132, 2) +
    circle("#fff6d8", 140, 74, 13) +
    shape("M33 140C60 118 82 128 105 138S150 122 177 132V175H33Z", "#9fdcbc") +
    shape("M33 156C66 142 96 150 125 158S160 150 177 154V175H33Z", greenLight) +
    rect(white, 102, 43, 6, 132) +
    rect(white, 33, 101, 144, 6);
  /** @param {number} x @param {number} width @param {number} folds */
  const cloth = (x, width, folds) => {
    const share = width / folds;
    const waves = Array.from({ length: folds }, () => `q${share / 2} 7 ${share} 0`).join("");
    const shades = Array.from({ length: folds }, (_, fold) =>
      rect("linear(#0f7a4b00,#0f7a4b30,0)", x + share * (fold + 0.62), 30, share * 0.38, 156),
    ).join("");
    return (
      shape(
        `M${x} 28H${x + width}V186${waves.replace(/q([\d.]+) 7 ([\d.]+) 0/g, "q-$1 7 -$2 0")}Z`,
        "linear(#8be0ba,#3cc58b,#25ad73)",
      ) + shades
    );
  };
  const rail =
    rect("linear(#f4f7f6,#a3b3ad)", 8, 20, 194, 9, 4.5) +
    circle("#8fa09a", 9, 24.5, 7) +
    circle("#8fa09a", 201, 24.5, 7);
  return (
    frame +
    (closed
      ? cloth(17, 88, 6) + cloth(105, 88, 6)
      : cloth(17, 34, 4) + cloth(159, 34, 4) + rect(amber, 17, 118, 34, 4) + rect(amber, 159, 118, 34, 4)) +
    rail
  );
}

/** @type {[name: string, icon: string, from?: string, to?: string][]} */
const buttons = [
  ["lampLoop", "palette", "#ffb36b", "#d86bd0"],
  ["lampSwitch", "power"],
  ["lampWhite", "white-balance-sunny", "#ffd98a", "#ffae35"],
  ["thermostatPower", "power"],
  ["thermostatCool", "snowflake", "#8cc6fb", blue],
  ["thermostatHeat", "white-balance-sunny", "#ffb48a", "#ff7a59"],
];

/** @type {[name: string, icon: string][]} */
const robotFunctions = [
  ["robotSwitchOff", "power"],
  ["robotAuto", "robot-vacuum"],
  ["robotMop", "water-sync"],
  ["robotCharge", "home-lightning-bolt"],
  ["robotManual", "gamepad-variant"],
  ["robotSpot", "target"],
  ["robotEdge", "border-outside"],
];

/** Sweeping robot from above on a grid of 130. */
const robotFromAbove =
  circle("radial(#1c3a2f40,#1c3a2f2b,#1c3a2f00)", 65, 70, 62) +
  circle("#b4c2bc", 65, 66, 54) +
  circle("linear(#ffffff,#f3f6f5,#dbe4e1)", 65, 63, 54, `stroke="${greyLight}"`) +
  stroke("M18 41A52 52 0 0 1 112 41", "#3a4a45", 5) +
  circle("none", 65, 63, 43, `stroke="${rim}" stroke-width="1.5"`) +
  circle("#22302c", 65, 54, 17) +
  circle("linear(#66796f,#33433f)", 65, 52, 17) +
  circle("#22302c", 65, 52, 7) +
  rect("linear(#f7f9f8,#dfe7e4)", 47, 82, 36, 13, 6.5, `stroke="${greyLight}"`) +
  icon("power", green, 9, 51, 84) +
  icon("home", slate, 9, 70, 84);

export const panels = [
  picture(HOME, "lampWheel", 300, colourWheel(true), 100),
  picture(HOME, "lampWheelOff", 300, colourWheel(false), 100),
  picture(
    HOME,
    "lampBulbOn",
    100,
    circle("radial(#ffcf5e80,#ffdf9440,#ffe9b400)", 50, 42, 50) +
      at(lampBulb("linear(#fff3c9,#ffc94d)", "#ffffffdd"), 10, 8, 0.8),
    100,
  ),
  picture(HOME, "lampBulbOff", 100, at(lampBulb("linear(#f4f7f6,#d5dedb)", "#ffffff"), 10, 8, 0.8), 100),
  picture(HOME, "colorTempLow", 20, icon("white-balance-incandescent", amber, 20)),
  picture(HOME, "colorTempHigh", 20, icon("white-balance-sunny", blue, 20)),
  picture(HOME, "brightnessLow", 20, icon("brightness-5", greyLight, 16, 2, 2)),
  picture(HOME, "brightnessHigh", 20, icon("brightness-7", amber, 20)),
  ...buttons.flatMap(([name, glyph, from, to]) => [
    picture(HOME, `${name}On`, 55, panelButton(glyph, true, from, to), 60),
    picture(HOME, `${name}Off`, 55, panelButton(glyph, false), 60),
  ]),

  picture(HOME, "curtainWindowOpen", 210, curtainWindow(false)),
  picture(HOME, "curtainWindowClosed", 210, curtainWindow(true)),
  picture(
    HOME,
    "curtainButton",
    70,
    circle("radial(#1c3a2f33,#1c3a2f1f,#1c3a2f00)", 35, 38, 32) +
      circle("linear(#ffffff,#f6f9f8)", 35, 34, 28, `stroke="${rim}" stroke-width=".6"`),
  ),
  picture(HOME, "curtainOpen", 28, icon("arrow-expand-horizontal", green, 28)),
  picture(HOME, "curtainStop", 28, icon("pause", green, 28)),
  picture(HOME, "curtainClose", 28, icon("arrow-collapse-horizontal", green, 28)),

  picture(HOME, "humitureTemp", 50, circle(greenMist, 25, 25, 24) + icon("thermometer", green, 32, 9, 9)),
  picture(
    HOME,
    "humitureHumidity",
    50,
    circle("#fff8e0", 25, 25, 24) + icon("water-percent", yellow, 32, 9, 9),
  ),
  picture(HOME, "chartBubble", [110, 72], bubble()),

  picture(HOME, "robot", 130, robotFromAbove),
  picture(
    HOME,
    "robotPad",
    200,
    circle("radial(#1c3a2f33,#1c3a2f1f,#1c3a2f00)", 100, 104, 98) +
      circle("linear(#ffffff,#f1f5f3)", 100, 98, 92, `stroke="${rim}"`) +
      stroke("M58 56L76 74M142 56L124 74M58 140L76 122M142 140L124 122", rim, 2) +
      circle("linear(#eef3f1,#ffffff)", 100, 98, 34, `stroke="${rim}"`) +
      at(robotFromAbove, 76, 74, 0.37),
  ),
  ...[
    ["robotUp", 0],
    ["robotRight", 90],
    ["robotDown", 180],
    ["robotLeft", 270],
  ].map(([name, turn]) =>
    picture(
      HOME,
      String(name),
      30,
      `<g transform="rotate(${turn} 15 15)">${stroke("M7 19L15 11L23 19", green, 3)}</g>`,
    ),
  ),
  picture(HOME, "robotSwitchOn", 28, icon("power", green, 28)),
  ...robotFunctions.map(([name, glyph]) => picture(HOME, name, 28, icon(glyph, slate, 28))),
];

/** The lamp panel's bulb. @param {string} paint @param {string} shine */
function lampBulb(paint, shine) {
  const filament = stroke("M43 69L40 48L46 52L50 46L54 52L60 48L57 69", "#ffffffcc", 2);
  return bulb(paint, filament + stroke("M32 40C32 31 38 23 46 21", shine, 4), `stroke="${greyLight}"`);
}

/** Speech bubble with its tip at the bottom, in the middle. */
function bubble() {
  const outline = "M9 3H101a6 6 0 0 1 6 6V53a6 6 0 0 1-6 6H61L55 66L49 59H9a6 6 0 0 1-6-6V9a6 6 0 0 1 6-6Z";
  return (
    [2.5, 1.5, 0.8]
      .map(spread =>
        shape(
          outline,
          "#1c3a2f14",
          `stroke="#1c3a2f14" stroke-width="${spread}" transform="translate(0 ${spread})"`,
        ),
      )
      .join("") + shape(outline, white, `stroke="${rim}" stroke-width=".8"`)
  );
}
