/*
 * Gathers the key images into pairs, the picture for a learned key first and the one for an
 * unlearned key second. `keyFaces` picks from `icons` and `grounds` by name, and `FeebiIrKeyUtils`
 * hands the chosen pair on whole, so whoever draws the key takes the picture for its state. The
 * order within a pair matters, because both places have the same type and a swap would still
 * compile.
 */
import type { ImageSourcePropType } from "react-native";
import temperatureGround from "../images/bg_ir_air_temperature.png";
import stepsGround from "../images/bg_ir_key_add_and_sub.png";
import stepsGrey from "../images/bg_ir_key_add_and_sub_no_code.png";
import ownGround from "../images/bg_ir_key_custom.png";
import plainGround from "../images/bg_ir_key_default.png";
import padGround from "../images/bg_ir_key_direction.png";
import padGrey from "../images/bg_ir_key_direction_no_code.png";
import plainGrey from "../images/bg_ir_key_no_code_default.png";
import warmer from "../images/ic_ir_air_add.png";
import cooler from "../images/ic_ir_air_sub.png";
import addIcon from "../images/ic_ir_key_add.png";
import addGrey from "../images/ic_ir_key_add_no_code.png";
import airSwing from "../images/ic_ir_key_air_auto_wind_direction.png";
import airMode from "../images/ic_ir_key_air_mode.png";
import airPower from "../images/ic_ir_key_air_power.png";
import airDirection from "../images/ic_ir_key_air_wind_direction.png";
import airSpeed from "../images/ic_ir_key_air_wind_speed.png";
import autoSwingIcon from "../images/ic_ir_key_auto_swing.png";
import autoSwingGrey from "../images/ic_ir_key_auto_swing_no_code.png";
import backIcon from "../images/ic_ir_key_back.png";
import backGrey from "../images/ic_ir_key_back_no_code.png";
import closeIcon from "../images/ic_ir_key_close.png";
import coldIcon from "../images/ic_ir_key_cold.png";
import coldGrey from "../images/ic_ir_key_cold_no_code.png";
import downIcon from "../images/ic_ir_key_down.png";
import downGrey from "../images/ic_ir_key_down_no_code.png";
import highWindIcon from "../images/ic_ir_key_high_wind.png";
import highWindGrey from "../images/ic_ir_key_high_wind_no_code.png";
import homeIcon from "../images/ic_ir_key_home.png";
import homeGrey from "../images/ic_ir_key_home_no_code.png";
import hotIcon from "../images/ic_ir_key_hot.png";
import hotGrey from "../images/ic_ir_key_hot_no_code.png";
import leftIcon from "../images/ic_ir_key_left.png";
import leftGrey from "../images/ic_ir_key_left_no_code.png";
import lookBackIcon from "../images/ic_ir_key_look_back.png";
import lookBackGrey from "../images/ic_ir_key_look_back_no_code.png";
import lowWindIcon from "../images/ic_ir_key_low_wind.png";
import lowWindGrey from "../images/ic_ir_key_low_wind_no_code.png";
import midWindIcon from "../images/ic_ir_key_mid_wind.png";
import midWindGrey from "../images/ic_ir_key_mid_wind_no_code.png";
import muteIcon from "../images/ic_ir_key_mute.png";
import muteGrey from "../images/ic_ir_key_mute_no_code.png";
import openIcon from "../images/ic_ir_key_open.png";
import openGrey from "../images/ic_ir_key_open_no_code.png";
import rightIcon from "../images/ic_ir_key_right.png";
import rightGrey from "../images/ic_ir_key_right_no_code.png";
import stopSwingIcon from "../images/ic_ir_key_stop_swing.png";
import stopSwingGrey from "../images/ic_ir_key_stop_swing_no_code.png";
import subIcon from "../images/ic_ir_key_sub.png";
import subGrey from "../images/ic_ir_key_sub_no_code.png";
import upIcon from "../images/ic_ir_key_up.png";
import upGrey from "../images/ic_ir_key_up_no_code.png";
import wetIcon from "../images/ic_ir_key_wet.png";
import wetGrey from "../images/ic_ir_key_wet_no_code.png";

/** How a key looks once it has a code, and before. */
export type KeyLook = readonly [
  learned: ImageSourcePropType | undefined,
  unlearned: ImageSourcePropType | undefined,
];

/**
 * For pictures that don't show whether a key is learned. The pair is kept all the same, so readers
 * needn't tell the two sorts apart.
 */
const inBothStates = (picture: ImageSourcePropType): KeyLook => [picture, picture];

/**
 * `satisfies` checks that each entry is a full pair and still keeps the exact names, so a misspelt
 * `icons.mute` in `keyFaces` fails to compile. `close` shares the unlearned picture of `open`. The
 * entries from `airPower` on look the same in both states; where such an icon stands on the
 * `plain` ground, as for `KEY_MODE`, the ground shows the difference.
 */
export const icons = {
  open: [openIcon, openGrey],
  mute: [muteIcon, muteGrey],
  add: [addIcon, addGrey],
  sub: [subIcon, subGrey],
  up: [upIcon, upGrey],
  down: [downIcon, downGrey],
  left: [leftIcon, leftGrey],
  right: [rightIcon, rightGrey],
  lookBack: [lookBackIcon, lookBackGrey],
  back: [backIcon, backGrey],
  home: [homeIcon, homeGrey],
  cold: [coldIcon, coldGrey],
  hot: [hotIcon, hotGrey],
  wet: [wetIcon, wetGrey],
  autoSwing: [autoSwingIcon, autoSwingGrey],
  lowWind: [lowWindIcon, lowWindGrey],
  midWind: [midWindIcon, midWindGrey],
  highWind: [highWindIcon, highWindGrey],
  stopSwing: [stopSwingIcon, stopSwingGrey],
  close: [closeIcon, openGrey],
  airPower: inBothStates(airPower),
  warmer: inBothStates(warmer),
  cooler: inBothStates(cooler),
  airMode: inBothStates(airMode),
  airSpeed: inBothStates(airSpeed),
  airSwing: inBothStates(airSwing),
  airDirection: inBothStates(airDirection),
} satisfies Record<string, KeyLook>;

/**
 * The first three change once a key is learned, and `own` and `temperature` don't. An air
 * conditioner's temperature keys join such a ground to an icon that doesn't change either, so
 * their pictures are the same before and after learning. `keyFaces` takes these entries apart by
 * name when it loads, so a new ground has to be added there too before a face can use it.
 */
export const grounds = {
  plain: [plainGround, plainGrey],
  steps: [stepsGround, stepsGrey],
  pad: [padGround, padGrey],
  own: inBothStates(ownGround),
  temperature: inBothStates(temperatureGround),
} satisfies Record<string, KeyLook>;
