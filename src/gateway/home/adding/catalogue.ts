/*
 * Holds the two levels of the adding menu as plain data: the list shown first, and the shorter
 * lists behind its sensor and lamp entries. The adding page shows `mainKinds` and sorts the chosen
 * entry by its `kind`; `SENSORS` or `LAMPS` is handed on as a page parameter, and the next page
 * uses that number to look up `kindsBehind`. Kinds from `DeviceCategory` go to the page that adds
 * the device, where they also pick the pairing guide.
 */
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
import { DeviceCategory } from "../../base/FeebiConstants";
import tape from "./images/ic_lamp_tape.png";
import sensor from "./images/ic_sensor.png";

/** Something that can be added. */
export interface FeebiAddTypeEntry {
  /**
   * Shown in the row and used by `KindList` as its React key, so it must be unique within a list.
   * It also makes the title of the page that adds the device: "智能插座" becomes "添加智能插座" from the
   * main list, while titles from the lists behind are passed on unchanged.
   */
  title: string;
  icon: ImageSourcePropType;
  /** A `DeviceCategory`; among `mainKinds` also an `AddType`, which wins there. */
  kind: number;
}

/** Entries of the main list that aren't one kind of device to pair. */
export const AddType = {
  SENSORS: 6,
  LAMPS: 7,
  TV: 100,
  AIR_CONDITIONER: 101,
  SET_TOP_BOX: 102,
  CAMERA: 888,
} as const;

/**
 * Rows appear in this order. A kind that the adding page's `switch` doesn't name falls to its
 * default and is opened as a `DeviceCategory`, so a new `AddType` here needs a case there too.
 * `LAMPS`, for example, is 7: the page opens the second list with `pageType` 7, which finds the
 * bulb and the light strip under `kindsBehind[7]`.
 */
export const mainKinds: FeebiAddTypeEntry[] = [
  { title: "智能主机", kind: DeviceCategory.GATEWAY, icon: gateway },
  { title: "智能插座", kind: DeviceCategory.SOKECT, icon: socket },
  { title: "智能开关", kind: DeviceCategory.SWITCH, icon: wallSwitch },
  { title: "智能遥控", kind: DeviceCategory.TELECONTROL, icon: remote },
  { title: "智能门锁", kind: DeviceCategory.DOORLOCK, icon: doorLock },
  { title: "传感器", kind: AddType.SENSORS, icon: sensor },
  { title: "智能照明", kind: AddType.LAMPS, icon: light },
  { title: "窗帘&推窗开关", kind: DeviceCategory.CURTAIN, icon: curtain },
  { title: "电视", kind: AddType.TV, icon: television },
  { title: "空调", kind: AddType.AIR_CONDITIONER, icon: airConditioner },
  { title: "机顶盒", kind: AddType.SET_TOP_BOX, icon: setTopBox },
  { title: "智能摄像机", kind: AddType.CAMERA, icon: camera },
  { title: "智能可视门铃", kind: DeviceCategory.DOOR_BELL, icon: doorBell },
];

/** What lies behind two of them. */
export const kindsBehind: Record<number, FeebiAddTypeEntry[]> = {
  [AddType.SENSORS]: [
    { title: "门窗传感器", kind: DeviceCategory.SENSOR_DOR_WINDOW, icon: door },
    { title: "人体传感器", kind: DeviceCategory.SENSOR_HUMAN, icon: human },
    { title: "烟雾报警器", kind: DeviceCategory.SENSOR_SMORK, icon: smoke },
    { title: "一氧化碳报警器", kind: DeviceCategory.SENSOR_CO, icon: carbonMonoxide },
    { title: "可燃气体报警器", kind: DeviceCategory.SENSOR_GAS, icon: gas },
    { title: "水浸探测器", kind: DeviceCategory.SENSOR_WATER, icon: water },
    { title: "温湿度探测器", kind: DeviceCategory.SENSOR_TEMP, icon: climate },
    { title: "紧急按钮", kind: DeviceCategory.BUTTON_EMERGENCY, icon: emergencyButton },
  ],
  [AddType.LAMPS]: [
    { title: "智能灯泡", kind: DeviceCategory.LAMP_BULD, icon: light },
    { title: "智能灯带", kind: DeviceCategory.LAMP_TAPE, icon: tape },
  ],
};
