// @ts-check
/** Pictures of the infrared remotes' panels. */
import { panelButton, plus } from "../../../../pieces.mjs";
import { at, circle, colour, HOME, icon, picture, rect, stroke } from "../../../../shapes.mjs";
import { led, things } from "../../../../things.mjs";

const { amber, green, greyLight, rim, slate } = colour;

/** Indoor unit, as wide as it hangs on a wall, with the air that it blows. */
const airConditioner =
  rect(greyLight, 8, 6, 211, 44, 9) +
  rect("linear(#ffffff,#f2f6f4)", 8, 2, 211, 44, 9, `stroke="${greyLight}"`) +
  stroke("M9 30H218", rim, 1.2) +
  rect("linear(#c5d1cc,#e6edea)", 24, 36, 179, 5, 2.5) +
  led(203, 20, 2.6) +
  [54, 94, 133, 173].map(x => stroke(`M${x} 54C${x - 4} 59 ${x + 4} 63 ${x} 69`, "#7dbdf8", 3)).join("");

const directionPad =
  circle("radial(#1c3a2f33,#1c3a2f1f,#1c3a2f00)", 80, 83, 77) +
  circle("linear(#ffffff,#f1f5f3)", 80, 78, 74, `stroke="${rim}"`) +
  circle("linear(#eef3f1,#ffffff)", 80, 80, 27, `stroke="${rim}"`);

/** @type {[name: string, icon: string, from?: string, to?: string][]} */
const modes = [
  ["airDry", "water-percent", "#8fe0e3", "#3fc3c9"],
  ["airFan", "fan", "#ffd98a", amber],
];

export const pictures = [
  picture(HOME, "irTelevision", [184, 127], at(things.television, -5.5, -34, 1.95)),
  picture(HOME, "irAirConditioner", [227, 72], airConditioner),
  picture(HOME, "irFan", [112, 173], at(things.fan, -29, 8, 1.7)),
  picture(HOME, "irDirectionPad", 160, directionPad),
  picture(HOME, "irBack", 55, panelButton("keyboard-backspace", false).replace(greyLight, slate), 60),
  picture(HOME, "irVolumeDown", 25, icon("volume-minus", slate, 25)),
  picture(HOME, "irVolumeUp", 25, icon("volume-plus", slate, 25)),
  ...modes.flatMap(([name, glyph, from, to]) => [
    picture(HOME, `${name}On`, 55, panelButton(glyph, true, from, to), 60),
    picture(HOME, `${name}Off`, 55, panelButton(glyph, false), 60),
  ]),
  // A plus and a minus: warmer and cooler, and what is new among the remotes.
  picture(HOME, "ir_tv_up", 40, plus(40, green, 3)),
  picture(HOME, "ir_tv_down", 40, stroke("M5.6 20H34.4", green, 3)),
];
