// @ts-check
/** The keys of infrared remotes: white and raised once they have a code, flat and grey before. */
import { circle, colour, icon, picture, rect } from "../../../../shapes.mjs";

const IMAGES = "gateway/ir/remote/images";
const { coral, green, greenDeep, greenLight, grey, greyLight, rim, slate, white } = colour;

/** @type {[name: string, glyph: string, paint?: string][]} */
const keys = [
  ["open", "power", green],
  ["mute", "volume-off"],
  ["add", "plus"],
  ["sub", "minus"],
  ["up", "chevron-up"],
  ["down", "chevron-down"],
  ["left", "chevron-left"],
  ["right", "chevron-right"],
  ["look_back", "history"],
  ["back", "keyboard-backspace"],
  ["home", "home"],
  ["cold", "snowflake"],
  ["hot", "white-balance-sunny"],
  ["wet", "water-percent"],
  ["auto_swing", "arrow-oscillating"],
  ["low_wind", "fan-speed-1"],
  ["mid_wind", "fan-speed-2"],
  ["high_wind", "fan-speed-3"],
  ["stop_swing", "arrow-oscillating-off"],
];

/** An air conditioner's keys. It is driven by its whole state, and looks the same with and without codes. */
const airKeys = [
  ["ic_ir_key_air_mode", "sync"],
  ["ic_ir_key_air_wind_speed", "fan"],
  ["ic_ir_key_air_auto_wind_direction", "arrow-oscillating"],
  ["ic_ir_key_air_wind_direction", "arrow-up-down"],
  ["ic_ir_air_add", "plus"],
  ["ic_ir_air_sub", "minus"],
];

/** On the panel that shows an air conditioner's state. */
const airStates = [
  ["auto", "autorenew"],
  ["cold", "snowflake"],
  ["ehumidifier", "water-percent"],
  ["send_wind", "fan"],
  ["hot", "white-balance-sunny"],
  ["breeze", "fan-speed-1"],
  ["mid_wind", "fan-speed-2"],
  ["high_wind", "fan-speed-3"],
  ["auto_wind", "arrow-oscillating"],
  ["wind_horizontal", "arrow-right"],
  ["wind_skew", "arrow-bottom-right"],
  ["wind_vertical", "arrow-down"],
];

/**
 * The ground of a key or a pad.
 * @param {number} width
 * @param {number} height
 * @param {number} radius
 */
const raised = (width, height, radius) =>
  [5, 4, 3, 2]
    .map(spread =>
      rect(
        "#1c3a2f0a",
        5 - spread,
        7 - spread,
        width - 10 + 2 * spread,
        height - 12 + 2 * spread,
        radius + spread,
      ),
    )
    .join("") +
  rect(
    "linear(#ffffff,#fafcfb)",
    5,
    4,
    width - 10,
    height - 11,
    radius,
    `stroke="${rim}" stroke-width="0.5"`,
  );

/**
 * @param {number} width
 * @param {number} height
 * @param {number} radius
 */
const flat = (width, height, radius) =>
  rect("#eceff0", 5, 4, width - 10, height - 11, radius, `stroke="${rim}" stroke-width="0.5"`);

/** @type {[learned: string, unlearned: string, size: [number, number], radius: number][]} */
const grounds = [
  ["bg_ir_key_default", "bg_ir_key_no_code_default", [60, 60], 24.5],
  ["bg_ir_key_add_and_sub", "bg_ir_key_add_and_sub_no_code", [64, 160], 27],
  ["bg_ir_key_direction", "bg_ir_key_direction_no_code", [160, 160], 74.5],
];

const power =
  circle("#1c3a2f12", 40, 43, 36) +
  circle(`linear(${greenLight},${green})`, 40, 39, 33) +
  icon("power", white, 34, 23, 22);

const airPanel =
  rect(`linear(${greenLight},${green},${greenDeep})`, 0, 0, 375, 280) +
  circle("#ffffff14", 330, 30, 120) +
  circle("#ffffff10", 40, 270, 110);

export const pictures = [
  ...keys.flatMap(([name, glyph, paint = slate]) => [
    picture(IMAGES, `ic_ir_key_${name}`, 26, icon(glyph, paint, 26)),
    picture(IMAGES, `ic_ir_key_${name}_no_code`, 26, icon(glyph, greyLight, 26)),
  ]),
  picture(IMAGES, "ic_ir_key_close", 26, icon("power", coral, 26)),
  ...airKeys.map(([name, glyph]) => picture(IMAGES, name, 26, icon(glyph, slate, 26))),
  picture(IMAGES, "ic_ir_key_air_power", 80, power),
  ...airStates.map(([name, glyph]) => picture(IMAGES, `ic_ir_air_${name}`, 18, icon(glyph, white, 18))),
  ...grounds.flatMap(([learned, unlearned, size, radius]) => [
    picture(IMAGES, learned, size, raised(...size, radius)),
    picture(IMAGES, unlearned, size, flat(...size, radius)),
  ]),
  picture(IMAGES, "bg_ir_key_custom", [154, 56], raised(154, 56, 6)),
  picture(IMAGES, "bg_ir_air_temperature", [160, 80], raised(160, 80, 34.5)),
  picture(IMAGES, "bg_air_state_info", [375, 280], airPanel),
  picture(IMAGES, "ic_loading", 30, icon("loading", green, 30)),
  picture(IMAGES, "ic_more", 20, icon("dots-horizontal", grey, 20)),
];
