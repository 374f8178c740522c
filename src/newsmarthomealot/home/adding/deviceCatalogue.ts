/*
 * Holds a table of device kinds and flattens it, once when the module loads, into a single list of
 * records. The table is keyed by category number and its rows are short positional tuples; the
 * flattening gives each position its name and adds the category key to the row. `Object.entries`
 * visits integer-like keys in ascending order, so the list runs from category 1 to 7, and within a
 * category in the order of the rows.
 */
import type { ImageSourcePropType } from "react-native";
import airConditioner from "../../images/device/ic_air_conditioner.png";
import airQuality from "../../images/device/ic_air_quality.png";
import airer from "../../images/device/ic_airer.png";
import tablet from "../../images/device/ic_background_music.png";
import camera from "../../images/device/ic_camera_xm.png";
import catEye from "../../images/device/ic_cat_eye.png";
import curtain from "../../images/device/ic_curtain.png";
import doorbellWired from "../../images/device/ic_doorbell_wired.png";
import doorbellWifi from "../../images/device/ic_doorbell_xm.png";
import gateway from "../../images/device/ic_gateway.png";
import fridge from "../../images/device/ic_icebox.png";
import remote from "../../images/device/ic_infrared_control.png";
import bulb from "../../images/device/ic_lamp.png";
import downlight from "../../images/device/ic_lamp_1.png";
import ledStrip from "../../images/device/ic_lamp_2.png";
import deskLamp from "../../images/device/ic_lamp_3.png";
import lock from "../../images/device/ic_lock.png";
import lockWifi from "../../images/device/ic_lock_wifi.png";
import petRobot from "../../images/device/ic_pet_robot.png";
import sceneControl from "../../images/device/ic_scene_control.png";
import sensorCo from "../../images/device/ic_sensor_co.png";
import sensorDoor from "../../images/device/ic_sensor_door.png";
import sensorFormaldehyde from "../../images/device/ic_sensor_formaldehyde.png";
import sensorGas from "../../images/device/ic_sensor_gas.png";
import sensorGlass from "../../images/device/ic_sensor_glass.png";
import sensorHuman from "../../images/device/ic_sensor_human.png";
import sensorHumiture from "../../images/device/ic_sensor_humiture.png";
import sensorPm from "../../images/device/ic_sensor_pm.png";
import sensorSmoke from "../../images/device/ic_sensor_smoke.png";
import sensorSos from "../../images/device/ic_sensor_sos.png";
import sensorSoundLight from "../../images/device/ic_sensor_sound_light.png";
import sensorWater from "../../images/device/ic_sensor_water.png";
import socket from "../../images/device/ic_socket.png";
import singleSocket from "../../images/device/ic_socket_single.png";
import speaker from "../../images/device/ic_soundbox_tmall.png";
import sunshade from "../../images/device/ic_sunshade.png";
import sweepRobot from "../../images/device/ic_sweep_robot.png";
import wallSwitch from "../../images/device/ic_switch.png";
import powerSwitch from "../../images/device/ic_switch_electricity.png";
import dimmer from "../../images/device/ic_switch_light.png";
import temperatureControl from "../../images/device/ic_temperature_control.png";
import tv from "../../images/device/ic_tv.png";
import valve from "../../images/device/ic_valve.png";

/** A kind of device that a resident can look up and, once it is on sale, add. */
export interface DeviceCatalogueEntry {
  /**
   * Not unique by itself: "智能插座" names both a ZigBee and a Wi-Fi row. The type code is no key
   * either, since the bulb, the LED strip and the downlight share B004. Name and protocol together
   * tell the rows apart.
   */
  deviceName: string;
  /** A code of `AIoTDeviceType`; one kind has none. */
  deviceType: string;
  /** The number of its category, from 1. */
  categoryType: string;
  /**
   * Empty where the table names none. That says nothing about the sale: the speaker D002 is on
   * sale with an empty protocol, while the power switch A001 has one and is not.
   */
  protocol: Protocol;
  /**
   * Not a mark of the kind: G002 and D003 show the same picture.
   */
  icon: ImageSourcePropType;
  /** On sale. */
  market: boolean;
  /** Shown under "热门推荐" as well. */
  hot: boolean;
}

/**
 * "有线" means wired and occurs in one row, a doorbell. The empty text is a member so that a row can
 * leave the protocol open and still fill its position, which keeps the later positions in place.
 */
type Protocol = "ZigBee" | "Wi-Fi" | "有线" | "";

/**
 * The order must match the destructuring in `deviceCatalogue`. The compiler can't catch a name and
 * a type code that have changed places, as both are plain strings. The category is left out
 * because the key in `kinds` supplies it. A row without the last position gets `hot` as false.
 */
type Kind = [
  deviceName: string,
  deviceType: string,
  protocol: Protocol,
  icon: ImageSourcePropType,
  market: boolean,
  hot?: boolean,
];

/**
 * These constants only make the rows readable. `onSale` and `hot` are both `true`, so it is the
 * position in the row, not the constant's name, that decides which field is set.
 */
const onSale = true;
const notYet = false;
/**
 * Independent of the sale: the single socket is hot but not yet on sale, the Wi-Fi remote is both.
 * Code that offers the hot kinds has to look at `market` separately.
 */
const hot = true;

/** By category, in the order in which they are shown. */
const kinds: Record<string, Kind[]> = {
  "1": [
    ["智能网关", "G001", "ZigBee", gateway, onSale],
    ["室内平板", "G002", "", tablet, notYet],
  ],
  "2": [
    ["电源开关", "A001", "ZigBee", powerSwitch, notYet],
    ["智能插座", "A002", "ZigBee", socket, onSale],
    ["智能插座", "A002", "Wi-Fi", socket, notYet],
    ["单插座", "", "", singleSocket, notYet, hot],
  ],
  "3": [
    ["智能开关", "B001", "ZigBee", wallSwitch, onSale],
    ["调光开关", "B002", "ZigBee", dimmer, notYet],
    ["智能彩灯泡", "B004", "ZigBee", bulb, onSale],
    ["LED灯带", "B004", "ZigBee", ledStrip, onSale],
    ["筒灯", "B004", "ZigBee", downlight, onSale],
    ["智能台灯", "B005", "", deskLamp, notYet],
  ],
  "4": [
    ["门磁传感器", "C001", "ZigBee", sensorDoor, onSale],
    ["人体红外传感器", "C002", "ZigBee", sensorHuman, onSale],
    ["烟雾探测器", "C003", "ZigBee", sensorSmoke, onSale],
    ["CO探测器", "C004", "ZigBee", sensorCo, onSale],
    ["可燃气体探测器", "C005", "ZigBee", sensorGas, onSale],
    ["水浸探测器", "C006", "ZigBee", sensorWater, onSale],
    ["声光探测器", "C007", "", sensorSoundLight, notYet],
    ["SOS紧急按钮", "C008", "ZigBee", sensorSos, onSale],
    ["玻璃破碎探测器", "C009", "ZigBee", sensorGlass, notYet],
    ["摄像头", "C010", "Wi-Fi", camera, onSale],
    ["雄迈智能猫眼", "C011", "Wi-Fi", catEye, onSale],
    ["雄迈可视门铃", "C012", "Wi-Fi", doorbellWifi, onSale],
    ["康鑫泰可视门铃", "C012", "有线", doorbellWired, onSale],
    ["智能门锁", "C013", "ZigBee", lock, onSale],
    ["WiFi智能门锁", "C013", "Wi-Fi", lockWifi, onSale],
    ["燃气/水阀开关", "C014", "ZigBee", valve, onSale],
  ],
  "5": [
    ["WiFi万能遥控器", "D001", "Wi-Fi", remote, onSale, hot],
    ["天猫精灵音箱", "D002", "", speaker, onSale],
    ["背景音乐", "D003", "", tablet, notYet],
    ["宠物机器人", "D004", "", petRobot, notYet],
    ["智能遮阳伞", "D005", "", sunshade, notYet],
  ],
  "6": [
    ["温湿度传感器", "E001", "ZigBee", sensorHumiture, onSale],
    ["空气质量盒子", "E002", "", airQuality, notYet],
    ["甲醛探测仪", "E003", "", sensorFormaldehyde, notYet],
    ["PM值探测仪", "E004", "", sensorPm, notYet],
    ["情景开关", "E005", "ZigBee", sceneControl, onSale],
    ["温控面板", "E006", "ZigBee", temperatureControl, onSale],
    ["智能晾衣架", "E007", "", airer, notYet],
    ["智能窗帘开关", "E008", "ZigBee", curtain, notYet],
  ],
  "7": [
    ["电视", "F001", "", tv, notYet],
    ["空调", "F002", "", airConditioner, notYet],
    ["冰箱", "F003", "", fridge, notYet],
    ["扫地机器人", "F004", "Wi-Fi", sweepRobot, onSale],
  ],
};

/** Every kind of device, on sale or not. */
export const deviceCatalogue = Object.entries(kinds).flatMap(([categoryType, list]) =>
  list.map(
    ([deviceName, deviceType, protocol, icon, market, hot = false]): DeviceCatalogueEntry => ({
      deviceName,
      deviceType,
      categoryType,
      protocol,
      icon,
      market,
      hot,
    }),
  ),
);
