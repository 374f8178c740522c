import type { ImageSourcePropType } from "react-native";
import airConditioner from "../../../newsmarthomealot/images/air_conditioner.png";
import carbonMonoxide from "../../../newsmarthomealot/images/ic_co_alarmer.png";
import gas from "../../../newsmarthomealot/images/ic_combustible_gass_sensor.png";
import curtain from "../../../newsmarthomealot/images/ic_curtain.png";
import light from "../../../newsmarthomealot/images/ic_device_Light.png";
import doorBell from "../../../newsmarthomealot/images/ic_doorBell.png";
import emergencyButton from "../../../newsmarthomealot/images/ic_emergency_button.png";
import doorLock from "../../../newsmarthomealot/images/ic_gate_lock.png";
import gateway from "../../../newsmarthomealot/images/ic_host.png";
import human from "../../../newsmarthomealot/images/ic_ir_human_sensor.png";
import door from "../../../newsmarthomealot/images/ic_magnetometer.png";
import remote from "../../../newsmarthomealot/images/ic_remote_control.png";
import smoke from "../../../newsmarthomealot/images/ic_smoke_sensor.png";
import socket from "../../../newsmarthomealot/images/ic_socket.png";
import setTopBox from "../../../newsmarthomealot/images/ic_stb.png";
import wallSwitch from "../../../newsmarthomealot/images/ic_switch.png";
import television from "../../../newsmarthomealot/images/ic_tv.png";
import water from "../../../newsmarthomealot/images/ic_water_immersion_sensor.png";
import camera from "../../../newsmarthomealot/images/icon_camera.png";
import climate from "../../../newsmarthomealot/images/switch_humiture.png";
import { DeviceCategory } from "../base/FeebiConstants";
import tape from "./images/ic_lamp_tape.png";
import sensor from "./images/ic_sensor.png";

/** Something that can be added. */
export interface FeebiAddTypeEntry {
  title: string;
  icon: ImageSourcePropType;
  /** In the main list: a `DeviceCategory`, or one of `AddType`. */
  type?: string;
  /** In the lists of sensors and lamps: a `DeviceCategory`. */
  deviceType?: number;
}

/** Entries of the main list that aren't one kind of device to pair. */
export const AddType = {
  SENSORS: "6",
  LAMPS: "7",
  TV: "100",
  AIR_CONDITIONER: "101",
  SET_TOP_BOX: "102",
  CAMERA: "888",
} as const;

type Entry = [title: string, kind: string | number, icon: ImageSourcePropType];

const main: Entry[] = [
  ["智能主机", DeviceCategory.GATEWAY, gateway],
  ["智能插座", DeviceCategory.SOKECT, socket],
  ["智能开关", DeviceCategory.SWITCH, wallSwitch],
  ["智能遥控", DeviceCategory.TELECONTROL, remote],
  ["智能门锁", DeviceCategory.DOORLOCK, doorLock],
  ["传感器", AddType.SENSORS, sensor],
  ["智能照明", AddType.LAMPS, light],
  ["窗帘&推窗开关", DeviceCategory.CURTAIN, curtain],
  ["电视", AddType.TV, television],
  ["空调", AddType.AIR_CONDITIONER, airConditioner],
  ["机顶盒", AddType.SET_TOP_BOX, setTopBox],
  ["智能摄像机", AddType.CAMERA, camera],
  ["智能可视门铃", DeviceCategory.DOOR_BELL, doorBell],
];

const sensors: Entry[] = [
  ["门窗传感器", DeviceCategory.SENSOR_DOR_WINDOW, door],
  ["人体传感器", DeviceCategory.SENSOR_HUMAN, human],
  ["烟雾报警器", DeviceCategory.SENSOR_SMORK, smoke],
  ["一氧化碳报警器", DeviceCategory.SENSOR_CO, carbonMonoxide],
  ["可燃气体报警器", DeviceCategory.SENSOR_GAS, gas],
  ["水浸探测器", DeviceCategory.SENSOR_WATER, water],
  ["温湿度探测器", DeviceCategory.SENSOR_TEMP, climate],
  ["紧急按钮", DeviceCategory.BUTTON_EMERGENCY, emergencyButton],
];

const lamps: Entry[] = [
  ["智能灯泡", DeviceCategory.LAMP_BULD, light],
  ["智能灯带", DeviceCategory.LAMP_TAPE, tape],
];

export const getDevicesAddTypeList = (): FeebiAddTypeEntry[] =>
  main.map(([title, kind, icon]) => ({ title, icon, type: String(kind) }));

export const getDevicesAddSensorTypeList = (): FeebiAddTypeEntry[] => byCategory(sensors);

export const getDevicesAddLightingTypeList = (): FeebiAddTypeEntry[] => byCategory(lamps);

const byCategory = (entries: Entry[]): FeebiAddTypeEntry[] =>
  entries.map(([title, kind, icon]) => ({ title, icon, deviceType: Number(kind) }));
