// @ts-check
/** The welcome to the gateway's smart home. */
import { cat, cloud, plant, roomWindow, sofa, sun } from "../../../../scenery.mjs";
import { at, circle, colour, ellipse, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { things } from "../../../../things.mjs";

const IMAGES = "gateway/home/page/images";
const { green, greenLight, white, amber } = colour;

/** A room in the evening sun: wall above 560, floor below, a rug where the start button stands. */
const room =
  rect("linear(#0f5a49,#1b7a61,#3fa482)", 0, 0, 375, 812) +
  circle("radial(#ffe9a840,#ffe9a81a,#ffe9a800)", 188, 400, 220) +
  at(
    roomWindow(
      rect("linear(#8fd6e8,#e9f8ef)", 0, 0, 100, 90) +
        sun(70, 26, 10) +
        cloud(8, 18, 0.6) +
        cloud(40, 48, 0.5),
      "#d9f2e7",
      "evening",
    ),
    125,
    318,
    1.25,
  ) +
  rect("linear(#0d4c3e,#0a3b31)", 0, 560, 375, 252) +
  rect("#7cc9ab", 0, 556, 375, 5) +
  at(plant(), 316, 470, 1.5) +
  ellipse("#2c8e70", 188, 668, 156, 46) +
  ellipse("#3aa583", 188, 668, 138, 38) +
  ellipse("#2c8e70", 188, 668, 118, 31);

/** A blink on the grid of the cat. */
const lids = [26, 42]
  .map(x => ellipse("#8a7a66", x, 27, 4.6, 5.2) + stroke(`M${x - 4} 28Q${x} 31 ${x + 4} 28`, "#3f352a", 1.4))
  .join("");
const tabby = cat("#8a7a66", "#f0e4d2", "#6f6150");

/** More air, between that of the still picture. */
const breeze = stroke("M39 66C43 72 35 76 39 84M61 66C65 72 57 76 61 84", "#a9d5fb", 4);

/** The ring around the start button: one lamp after the other lights up. @param {number} lit */
const lamps = lit =>
  circle(`radial(${amber}${["40", "4d", "5c", "6b", "7a", "8a", "99"][lit]},${amber}00)`, 70, 70, 70) +
  circle("#ffffff2e", 70, 70, 60) +
  circle(`linear(${greenLight},${green})`, 70, 70, 48, `stroke="${white}" stroke-width="2"`) +
  Array.from({ length: 6 }, (_, lamp) => {
    const turn = (lamp * Math.PI) / 3 - Math.PI / 2;
    const [x, y] = [70 + 58 * Math.cos(turn), 70 + 58 * Math.sin(turn)];
    return circle(lamp < lit ? "#ffe08a" : "#ffffff66", x, y, lamp < lit ? 5 : 3.5);
  }).join("");

const frames = ["", "_one", "_two", "_three", "_four", "_five", "_six"];

export const pictures = [
  picture(IMAGES, "feebi_start_bg", [375, 812], room),
  picture(IMAGES, "air_conditioner_bg", [130, 100], at(things.airConditioner, 2, -18, 1.28)),
  picture(IMAGES, "air_conditioner_bg_two", [130, 100], at(things.airConditioner + breeze, 2, -18, 1.28)),
  picture(IMAGES, "cat_animation", [56, 64], tabby, [70, 80]),
  picture(IMAGES, "cat_animation_two", [56, 64], tabby + lids, [70, 80]),
  picture(IMAGES, "soft_bg", [168, 96], sofa("#ffd08a", "#e8a44f"), [140, 80]),
  picture(IMAGES, "robot_animation", 64, things.petRobot, 100),
  picture(IMAGES, "feebi_home_btn", 40, icon("home-heart", white, 40)),
  ...frames.map((name, lit) => picture(IMAGES, `feebi_open${name}`, 140, lamps(lit))),
];
