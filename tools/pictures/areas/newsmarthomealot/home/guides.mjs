// @ts-check
/**
 * How to set a device to pairing: the device large, with the key, hole or strip that
 * the instruction names. Everything is placed in the device's own grid of 100, which
 * stands in the middle of the picture with 25 free around it.
 */
import { word } from "../../../letters.mjs";
import { finger } from "../../../pieces.mjs";
import { at, circle, colour, ellipse, ground, HOME, icon, picture, rect, stroke } from "../../../shapes.mjs";
import { coMark, detector, led, things } from "../../../things.mjs";

const { green, greenLight, greenSoft, greyLight, rim, slate, white, amber, coral, blue } = colour;

/** Finger on a key. @param {number} x @param {number} y */
const press = (x, y) =>
  circle(`${green}33`, x, y, 11) + circle(`${green}55`, x, y, 7) + finger(40, x - 17, y - 1);

/** Pin in a small hole, held from the lower right. @param {number} x @param {number} y */
const pin = (x, y) =>
  circle(`${green}33`, x, y, 9) +
  circle("#33433f", x, y, 1.8) +
  stroke(`M${x} ${y}L${x + 21} ${y + 21}`, "#8b9a95", 2) +
  circle("none", x + 27, y + 27, 8, 'stroke="#8b9a95" stroke-width="3"');

/** Flashing indicator. @param {number} x @param {number} y */
const blink = (x, y, paint = green) =>
  led(x, y, 3, paint) +
  [0, 60, 120, 180, 240, 300]
    .map(
      turn => `<g transform="translate(${x} ${y}) rotate(${turn})">${stroke("M0-7.5V-11", paint, 1.8)}</g>`,
    )
    .join("");

/** How long to hold a key. @param {number} x @param {number} y @param {string} seconds */
const hold = (x, y, seconds) =>
  circle("#1c3a2f1f", x, y + 1.5, 12) +
  circle(white, x, y, 11.5) +
  circle("none", x, y, 9.5, `stroke="${greenSoft}" stroke-width="2"`) +
  stroke(`M${x} ${y - 9.5}a9.5 9.5 0 1 1-9.5 9.5`, green, 2) +
  word(`${seconds}s`, x, y - 3.5, 7, slate, 1);

/** Insulating strip drawn out of the battery compartment, to the left. @param {number} x @param {number} y */
const strip = (x, y) =>
  rect(`linear(#ffd98a,${amber})`, x - 20, y - 4.5, 22, 9, 1.5) +
  circle("#ffffffaa", x - 15, y, 1.8) +
  stroke(`M${x - 25} ${y}H${x - 34}M${x - 30} ${y - 4}L${x - 34} ${y}L${x - 30} ${y + 4}`, amber, 2.4);

/** Enlarged detail. @param {number} cx @param {number} cy @param {number} r @param {string} content around 0, 0 */
const lens = (cx, cy, r, content) =>
  circle("#1c3a2f1f", cx, cy + 2, r + 1) +
  circle("linear(#ffffff,#eef4f1)", cx, cy, r, `stroke="${green}" stroke-width="2"`) +
  at(content, cx, cy);

/** Cable that leaves the picture at the edge. @param {string} d @param {string} paint */
const cable = (d, paint) =>
  stroke(d, "#1c3a2f1a", 4.5, 'transform="translate(0 1.5)"') + stroke(d, paint, 3.4);

/** Mains plug, pins to the right. @param {number} x @param {number} y */
const plug = (x, y) =>
  rect("#52625d", x - 9, y - 6.5, 13, 13, 3) +
  rect("#b9c6c1", x + 4, y - 4.5, 6, 2.4, 1) +
  rect("#b9c6c1", x + 4, y + 2, 6, 2.4, 1);

/** Back of a switch whose cover was taken off; the key sits at 50, 50. @param {string} cover */
const opened = cover =>
  rect("#a9b8b2", 27, 17, 66, 66, 9) +
  rect("linear(#dfe7e4,#c7d2cd)", 27, 14, 66, 66, 9) +
  rect("linear(#f4f7f6,#e3eae7)", 35, 22, 50, 50, 4) +
  [
    [31, 18],
    [89, 18],
    [31, 76],
    [89, 76],
  ]
    .map(([x, y]) => circle("#9fafa9", x, y, 1.8))
    .join("") +
  circle("#9fafa9", 60, 48, 7.5) +
  circle("linear(#ffffff,#d5deda)", 60, 46.5, 7) +
  blink(72, 32) +
  at(cover, -33, 14, 0.66, -12);

/** Curtain switch: open, stop, close. */
const curtainSwitch =
  rect("#bccac4", 17, 21, 66, 66, 9) +
  rect("linear(#ffffff,#dde5e2)", 17, 17, 66, 66, 9, 'stroke="#bccac4"') +
  ["arrow-expand-horizontal", "pause", "arrow-collapse-horizontal"]
    .map(
      (name, index) =>
        rect("linear(#ffffff,#edf2f0)", 23 + index * 18.5, 24, 17, 52, 4, `stroke="${greyLight}"`) +
        icon(name, slate, 11, 26 + index * 18.5, 44),
    )
    .join("");

/** Detector turned out of its base, with the turning arrow. @param {string} thing */
const unscrewed = thing =>
  ellipse("#b3c1bb", 50, 13, 34, 12) +
  ellipse("linear(#e3eae7,#f7f9f8)", 50, 10, 34, 12, `stroke="${greyLight}"`) +
  ellipse("#cbd6d1", 50, 11, 20, 6) +
  at(thing, 0, 18) +
  stroke("M88 30C100 38 102 52 92 60", green, 3.4) +
  stroke("M86 38L87 29L96 28", green, 3.4);

/** Back of the video door bell. */
const bellBack =
  rect("#a9b8b2", 28, 8, 44, 82, 14) +
  rect("linear(#f4f7f6,#cfd9d5)", 28, 5, 44, 82, 14, `stroke="${greyLight}"`) +
  rect("#b9c6c1", 36, 15, 28, 15, 3) +
  [0, 1, 2, 3].map(screw => circle("#8b9a95", 40 + screw * 6.6, 22.5, 1.7)).join("") +
  circle("#9fafa9", 50, 47, 6) +
  circle("linear(#ffffff,#d5deda)", 50, 46, 5.5) +
  rect("#52625d", 42, 70, 16, 11, 2) +
  rect(amber, 45, 73, 10, 2, 0.5);

const valveOpened =
  at(things.valve, 0, 8) +
  rect("#9fafa9", 18, 6, 64, 44, 8) +
  rect("linear(#eef3f1,#d9e2de)", 18, 3, 64, 44, 8, `stroke="${greyLight}"`) +
  rect("linear(#2fa876,#1c8059)", 25, 10, 50, 30, 3) +
  stroke("M30 16H42V26H52M58 34V28H68M34 34H46", "#8fe0ba", 1.3) +
  rect("#26332f", 55, 14, 13, 9, 1.5) +
  circle("#e3eae7", 38, 30, 4.6) +
  circle(coral, 38, 30, 3);

/** @type {[name: string, art: string][]} */
const guides = [
  [
    "device_gateway",
    cable("M84 68C102 72 104 62 126 62", "#52625d") + plug(106, 65) + things.gateway + blink(50, 58),
  ],
  [
    "device_gateway_feebi",
    cable("M80 66C98 70 100 58 126 58", "#52625d") +
      cable("M76 74C96 82 104 76 126 78", blue) +
      rect(blue, 86, 73, 12, 8, 1.5) +
      plug(104, 59) +
      things.gateway +
      lens(16, 88, 23, icon("qrcode", slate, 28, -14, -14)),
  ],
  [
    "device_socket",
    things.socket +
      circle("#b9c6c1", 28, 71, 6.5) +
      circle("linear(#ffffff,#e3eae7)", 28, 70, 6.5) +
      icon("power", green, 8, 24, 66) +
      blink(74, 26) +
      press(28, 71) +
      hold(104, 50, "5"),
  ],
  ["device_switch", opened(things.switch) + press(60, 47) + hold(108, 30, "5")],
  ["device_smart_switch", opened(things.sceneSwitch) + press(60, 47) + hold(108, 30, "5")],
  ["device_curtain_feebi", opened(curtainSwitch) + press(60, 47) + hold(108, 30, "5")],
  [
    "wifi_ir_icon",
    cable("M84 70C104 74 106 62 126 62", "#52625d") +
      plug(106, 65) +
      at(things.infrared, 0, -6) +
      blink(50, 57) +
      lens(
        18,
        84,
        25,
        ellipse("#26332f", 0, -3, 19, 13) +
          circle("#71837d", 0, -3, 4.5) +
          circle("#cfd9d5", 0, -3, 3.2) +
          at(press(0, -3), 0, 0, 0.8),
      ),
  ],
  [
    "device_doorlock",
    at(things.lock, -20, 0) +
      blink(28, 19) +
      rect("#9fafa9", 74, 12, 34, 78, 8) +
      rect("linear(#52625d,#35433f)", 74, 9, 34, 78, 8) +
      rect("#1d2825", 79, 26, 24, 48, 3) +
      [0, 1, 2, 3]
        .map(
          cell =>
            rect(
              cell % 2 ? `linear(${greenLight},${green})` : "linear(#ffd98a,#ffae35)",
              81,
              28.5 + cell * 11.3,
              20,
              9.5,
              2,
            ) + rect("#e3eae7", cell % 2 ? 79.8 : 101, 31 + cell * 11.3, 2, 4.5, 0.8),
        )
        .join("") +
      stroke("M114 30C121 38 121 50 114 58M113 50L114 58.5L122 56", green, 2.6),
  ],
  [
    "bg_sweep_robot",
    at(things.robot, -8, 2, 1.1) +
      at(icon("power", green, 13, -6.5, -6.5), 22, 65) +
      circle("none", 22, 65, 9, `stroke="${green}" stroke-width="2"`) +
      lens(
        96,
        20,
        23,
        icon("wifi", green, 26, -13, -14) +
          circle("none", 0, 0, 16, `stroke="${greenSoft}" stroke-width="2"`),
      ) +
      stroke("M82 38L62 62", green, 1.6, 'stroke-dasharray="3 3"') +
      press(60, 68),
  ],
  ["sensor_door_feebi", strip(18, 60) + things.doorSensor + blink(34, 24) + pin(41, 44)],
  ["sensor_human_feebi", strip(22, 64) + things.motionSensor + blink(50, 18) + pin(64, 68)],
  ["sensor_water_feebi", strip(24, 62) + things.waterSensor + blink(50, 52) + pin(68, 56)],
  ["sensor_temp", strip(17, 60) + things.humiture + blink(76, 22) + pin(66, 77)],
  ["button_emergency", strip(15, 62) + things.sosButton + blink(50, 19) + pin(73, 73)],
  ["sensor_smoke", unscrewed(detector("")) + strip(14, 74) + blink(50, 71) + pin(68, 78)],
  ["sensor_co", unscrewed(detector(coMark)) + strip(14, 74) + pin(68, 78)],
  [
    "sensor_gas",
    at(things.socket, 6, -12, 0.9) + at(things.gasDetector, 12, 22, 0.75) + blink(64, 39) + pin(58, 78),
  ],
  [
    "lamp_bulb",
    `${stroke("M50-22V2", "#8b9a95", 3) + rect("linear(#52625d,#35433f)", 39, 0, 22, 16, 4)}<g transform="rotate(180 50 50)">${things.bulb}</g>${at(things.switch, 88, 56, 0.42)}${at(press(108, 80), 32, 22, 0.7)}`,
  ],
  [
    "lamp_tape",
    cable("M12 54C-4 60 -10 66 -26 66", "#8b9a95") +
      things.strip +
      at(things.switch, 88, 10, 0.42) +
      at(press(108, 34), 32, 10, 0.7),
  ],
  [
    "device_doorBell",
    cable("M50 81V96C50 108 80 104 126 104", blue) +
      bellBack +
      press(50, 47) +
      hold(96, 26, "3") +
      lens(4, 82, 20, icon("router-wireless", blue, 26, -13, -14)),
  ],
  ["device_smart_hand", at(things.valve, 0, 6) + blink(62, 35) + press(40, 36) + hold(98, 24, "5")],
  ["device_smart_hand_modal", valveOpened + press(38, 31) + hold(104, 24, "5")],
  [
    "device_temperature_control",
    at(things.thermostat, -6, 0) + upKeys() + press(92, 37) + hold(112, 10, "5"),
  ],
];

/** Keys beside the thermostat's dial. */
function upKeys() {
  return (
    rect("#bccac4", 82, 21, 20, 66, 7) +
    rect("linear(#ffffff,#dde5e2)", 82, 17, 20, 66, 7, 'stroke="#bccac4"') +
    icon("chevron-up", green, 16, 84, 27) +
    icon("chevron-down", slate, 16, 84, 58) +
    stroke("M86 50H98", rim, 1.5)
  );
}

export const guidePictures = guides.map(([name, art]) =>
  picture(
    HOME,
    name,
    335,
    circle("linear(#e2f5ec,#f6fbf9)", 75, 73, 72) + at(ground(50, 92, 46, 7) + art, 25, 25),
    150,
  ),
);
