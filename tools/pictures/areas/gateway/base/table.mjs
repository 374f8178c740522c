// @ts-check
/** What all screens of the gateway's smart home show: icons of scenes, cards of automations, controls of devices. */
import { word } from "../../../letters.mjs";
import { circle, colour, icon, picture, rect, stroke } from "../../../shapes.mjs";

const IMAGES = "gateway/base/images";
const { green, greenLight, greyLight, rim, white, amber, coral, blue, violet } = colour;
const PINK = "#f0789b";

/** By the words of their files. @type {[word: string, icon: string][]} */
const scenes = [
  ["default", "home-automation"],
  ["light_on", "lightbulb-on"],
  ["light_off", "lightbulb-off-outline"],
  ["meal", "silverware-fork-knife"],
  ["meeting", "presentation"],
  ["left_home", "home-export-outline"],
  ["get_up", "weather-sunset-up"],
  ["sleep", "bed"],
  ["relax", "sofa"],
  ["video", "movie-open"],
  ["game", "gamepad-variant"],
  ["back_home", "home-import-outline"],
];

/** @type {[name: string, light: string, deep: string][]} */
const cards = [
  ["purple", "#b9a9f7", violet],
  ["blue", "#8cc4fb", blue],
  ["pink", "#ffb3c7", PINK],
  ["orange", "#ffb38a", coral],
  ["green", greenLight, green],
  ["yellow", "#ffd98a", amber],
];

/** Upper part of an automation's card. @param {string} light @param {string} deep */
const ground = (light, deep) =>
  rect(`linear(${light},${deep},30)`, 0, 0, 176, 74) +
  circle("#ffffff24", 158, 4, 44) +
  circle("#ffffff1c", 20, 82, 40);

/** Switch on a card, white on its ground: the knob has the card's colour. @param {string} paint */
const cardSwitch = (paint, on = true) =>
  rect("#ffffffe6", 6, 3, 52, 24, 12, `stroke="${on ? paint : rim}"`) + circle(paint, on ? 46 : 18, 15, 9);

/** On a white disc, for a card that is switched off has no ground. @param {string} art */
const badge = art => circle(white, 22, 22, 21, `stroke="${rim}"`) + art;

/** What sets an automation off. @type {[name: string, icon: string, paint: string][]} */
const triggers = [
  ["door_windows_open", "door-open", violet],
  ["door_windows_close", "door-closed", blue],
  ["ir_human_check", "walk", PINK],
  ["smorking_bg", "smoke", violet],
  ["gass_check_alarm", "gas-burner", coral],
  ["water_working", "water-alert", green],
  ["sos_working", "alarm-light", coral],
  ["temper_bg", "thermometer", amber],
  ["humidity_alarming", "water-percent", green],
  ["door_lock_open", "lock-open-variant", green],
  ["timer", "clock-outline", PINK],
];

/** Switch of a device's row. @param {boolean} on */
const toggle = on =>
  rect(on ? `linear(${greenLight},${green})` : rim, 4, 12, 37, 21, 10.5) +
  circle(white, on ? 30.5 : 14.5, 22.5, 8.5);

export const pictures = [
  ...scenes.flatMap(([name, glyph]) => [
    picture(IMAGES, `ic_scene_${name}`, 50, circle("#e4f5ec", 25, 25, 24) + icon(glyph, green, 30, 10, 10)),
    picture(IMAGES, `ic_scene_${name}_focused`, 50, icon(glyph, white, 42, 4, 4)),
  ]),
  ...cards.flatMap(([name, light, deep]) => [
    picture(IMAGES, `linkage_${name}_bg`, [176, 74], ground(light, deep)),
    picture(IMAGES, `linkage_switch_${name}_bg`, [64, 30], cardSwitch(deep)),
  ]),
  picture(IMAGES, "linkage_switch_gray_bg", [64, 30], cardSwitch(greyLight, false)),
  ...triggers.map(([name, glyph, paint]) =>
    picture(IMAGES, `linkage_${name}`, 44, badge(icon(glyph, paint, 28, 8, 8))),
  ),
  picture(IMAGES, "linkage_co_alarming", 44, badge(word("CO", 22, 16, 12, blue, 1.4))),

  picture(IMAGES, "control_on", 45, toggle(true)),
  picture(IMAGES, "control_off", 45, toggle(false)),
  picture(IMAGES, "control_lock", 45, icon("lock-open-outline", green, 28, 8.5, 8.5)),
  picture(IMAGES, "control_curtain", 45, icon("curtains", green, 28, 8.5, 8.5)),
  picture(IMAGES, "control_doorBell", 45, icon("doorbell-video", green, 28, 8.5, 8.5)),
  picture(IMAGES, "control_open", 45, stroke("M20 15L27.5 22.5L20 30", greyLight, 2.2)),
];
