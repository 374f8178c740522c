/*
 * Chooses the tile image for a device record from its type, and for door bells and door locks from
 * the product key as well. The two key comparisons run first, then the type is looked up in a
 * constant table, and the gateway image is the last resort. The images are static imports, so the
 * choice is synchronous and depends on nothing but the two fields of the record.
 */
import type { ImageSourcePropType } from "react-native";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import airConditioner from "../../images/device/ic_air_conditioner.png";
import camera from "../../images/device/ic_camera_xm.png";
import curtain from "../../images/device/ic_curtain.png";
import wiredDoorBell from "../../images/device/ic_doorbell_wired.png";
import wifiDoorBell from "../../images/device/ic_doorbell_xm.png";
import gateway from "../../images/device/ic_gateway.png";
import refrigerator from "../../images/device/ic_icebox.png";
import infraredBlaster from "../../images/device/ic_infrared_control.png";
import colourBulb from "../../images/device/ic_lamp.png";
import lightStrip from "../../images/device/ic_lamp_2.png";
import deskLamp from "../../images/device/ic_lamp_3.png";
import lock from "../../images/device/ic_lock.png";
import wifiLock from "../../images/device/ic_lock_wifi.png";
import sceneSwitch from "../../images/device/ic_scene_control.png";
import co from "../../images/device/ic_sensor_co.png";
import door from "../../images/device/ic_sensor_door.png";
import formaldehyde from "../../images/device/ic_sensor_formaldehyde.png";
import gas from "../../images/device/ic_sensor_gas.png";
import glass from "../../images/device/ic_sensor_glass.png";
import human from "../../images/device/ic_sensor_human.png";
import humiture from "../../images/device/ic_sensor_humiture.png";
import particles from "../../images/device/ic_sensor_pm.png";
import smoke from "../../images/device/ic_sensor_smoke.png";
import sos from "../../images/device/ic_sensor_sos.png";
import soundAndLight from "../../images/device/ic_sensor_sound_light.png";
import water from "../../images/device/ic_sensor_water.png";
import socket from "../../images/device/ic_socket.png";
import sweepingRobot from "../../images/device/ic_sweep_robot.png";
import wallSwitch from "../../images/device/ic_switch.png";
import thermostat from "../../images/device/ic_temperature_control.png";
import television from "../../images/device/ic_tv.png";
import virtualRemote from "../../images/device/ic_virtual_remote.png";
import { AIoTDeviceType } from "../deviceTypes/AIoTDeviceType";
import { WIFI_LOCK_KEY } from "../deviceTypes/DeviceTypeCatalog";

/** The product key that the Wi-Fi door bell and some wired ones carry. */
const WIFI_DOOR_BELL_KEY = "c6744830gpk03313wc56zr7fdo7u53ze";

/**
 * One row per device type; types may share an image, as the socket and the strip do, or the six
 * custom infrared remotes. The Wi-Fi lock has no row, because its type already leads to the plain
 * lock and only the product key tells it apart. Keys are typed as plain strings, so the compiler
 * doesn't report a device type that was left out: its tile silently gets the fallback image.
 */
const pictures: Record<string, ImageSourcePropType> = {
  [AIoTDeviceType.ID_SWITCH]: wallSwitch,
  [AIoTDeviceType.ID_SMART_SOCKET]: socket,
  [AIoTDeviceType.ID_SMART_STRIP]: socket,
  [AIoTDeviceType.ID_SMART_SWITCH]: wallSwitch,
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: colourBulb,
  [AIoTDeviceType.ID_LED_LIGHT]: lightStrip,
  [AIoTDeviceType.ID_SMART_LAMP]: deskLamp,
  [AIoTDeviceType.SENSOR_DOOR]: door,
  [AIoTDeviceType.SENSOR_HUMAN]: human,
  [AIoTDeviceType.SENSOR_SMOKE]: smoke,
  [AIoTDeviceType.SENSOR_CO]: co,
  [AIoTDeviceType.SENSOR_GAS]: gas,
  [AIoTDeviceType.SENSOR_WATER]: water,
  [AIoTDeviceType.SENSOR_VIBRATE]: soundAndLight,
  [AIoTDeviceType.SENSOR_SOS]: sos,
  [AIoTDeviceType.SENSOR_SECURITY]: glass,
  [AIoTDeviceType.ID_CAMERA]: camera,
  [AIoTDeviceType.ID_CAT_EYE]: wifiDoorBell,
  [AIoTDeviceType.ID_DOOR_BELL]: wiredDoorBell,
  [AIoTDeviceType.ID_DOOR_LOCK]: lock,
  [AIoTDeviceType.ID_IR_CONTROL]: infraredBlaster,
  [AIoTDeviceType.ID_SENSOR_THTB]: humiture,
  [AIoTDeviceType.ID_AIR_DETECTOR]: formaldehyde,
  [AIoTDeviceType.ID_SENSOR_PM250]: particles,
  [AIoTDeviceType.ID_SWITCH_SCENE]: sceneSwitch,
  [AIoTDeviceType.ID_TEMP_CONTROL_PANEL]: thermostat,
  [AIoTDeviceType.ID_CURTAIN]: curtain,
  [AIoTDeviceType.ID_TV]: television,
  [AIoTDeviceType.ID_AIR]: airConditioner,
  [AIoTDeviceType.ID_ICE_BOX]: refrigerator,
  [AIoTDeviceType.ID_SWEEP_ROBOT]: sweepingRobot,
  [AIoTDeviceType.ID_CUSTOM_IR_TV]: virtualRemote,
  [AIoTDeviceType.ID_CUSTOM_IR_AIR]: virtualRemote,
  [AIoTDeviceType.ID_CUSTOM_IR_FAN]: virtualRemote,
  [AIoTDeviceType.ID_CUSTOM_IR_CONTROL]: virtualRemote,
  [AIoTDeviceType.ID_CUSTOM_IR_STB]: virtualRemote,
  [AIoTDeviceType.ID_CUSTOM_IR_IPTV]: virtualRemote,
};

/** The picture on a device's tile. Two kinds are told apart by their product key. */
export function deviceTilePicture({ deviceType, productKey }: AIoTDeviceRecord): ImageSourcePropType {
  // Has to come before the lookup, which would answer with the wired bell for this type. A bell
  // with another product key, or with none, falls through to that row.
  if (deviceType === AIoTDeviceType.ID_DOOR_BELL && productKey === WIFI_DOOR_BELL_KEY) return wifiDoorBell;
  // The same exception for locks: a matching key gives the Wi-Fi lock, and any other key leaves
  // the type to its row, the plain lock.
  if (deviceType === AIoTDeviceType.ID_DOOR_LOCK && productKey === WIFI_LOCK_KEY) return wifiLock;
  // A type without a row yields undefined, although the table's type doesn't say so; the fallback
  // keeps the promised return type true. No row holds the gateway image, so it is reached only
  // here.
  return pictures[deviceType] ?? gateway;
}
