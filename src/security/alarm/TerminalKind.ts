/*
 * Finds the picture for a terminal by its `code`. Codes are compared as text, leading zeros
 * included: "007" gives the door bell, while "7" isn't in the table and gives the default picture.
 */
import type { ImageSourcePropType } from "react-native";
import type { SecurityTerminal } from "../SecurityGateway";
import default_img from "./images/default_img.png";
import door_bell from "./images/door_bell.png";
import door_sensor from "./images/door_sensor.png";
import gas_detector from "./images/gas_detector.png";
import help_img from "./images/help_img.png";
import recognize_body from "./images/recognize_body.png";
import red_curtain from "./images/red_curtain.png";
import smart_socket from "./images/smart_socket.png";
import smoke_alarm from "./images/smoke_alarm.png";
import voice_alarm from "./images/voice_alarm.png";

/** How a kind of terminal looks, by its `code`. */
const dataMap: Record<string, ImageSourcePropType> = {
  // 门磁
  "001": door_sensor,
  // 未知设备
  "002": default_img,
  // 红外人体感应
  "003": recognize_body,
  // 烟感探测器
  "004": smoke_alarm,
  // 煤气感应探测器
  "005": gas_detector,
  // SOS求救器
  "006": help_img,
  // 门铃
  "007": door_bell,
  // 幕帘报警器
  "008": red_curtain,
  // 声光报警器
  "104": voice_alarm,
  // 插座
  "105": smart_socket,
};

/**
 * Any string is a valid key of the `Record`, so an unlisted code is no type error; `??` turns the
 * resulting undefined into a picture.
 */
export const pictureOf = ({ code }: SecurityTerminal): ImageSourcePropType => dataMap[code] ?? default_img;
