/*
 * Maps a device kind's code to the small picture that lists show for it. A lookup has three
 * outcomes: a picture, deliberately nothing, or the gateway's picture as the fallback.
 * `DeviceTypeCatalog` and `AIoTUtils` both end here after picking their own exceptions: the
 * catalogue handles the infrared television and fan first, the utilities the door lock. So one
 * code can get different icons depending on which of the two is asked.
 */
import type { ImageSourcePropType } from "react-native";
import airConditioner from "../../images/air_conditioner.png";
import catEye from "../../images/cateye/ic_cateye.png";
import co from "../../images/ic_co_alarmer.png";
import gas from "../../images/ic_combustible_gass_sensor.png";
import curtain from "../../images/ic_curtain.png";
import light from "../../images/ic_device_Light.png";
import doorBell from "../../images/ic_doorBell.png";
import emergencyButton from "../../images/ic_emergency_button.png";
import gateway from "../../images/ic_host.png";
import human from "../../images/ic_ir_human_sensor.png";
import door from "../../images/ic_magnetometer.png";
import remote from "../../images/ic_remote_control.png";
import smoke from "../../images/ic_smoke_sensor.png";
import socket from "../../images/ic_socket.png";
import setTopBox from "../../images/ic_stb.png";
import wallSwitch from "../../images/ic_switch.png";
import thermostat from "../../images/ic_temperature_control.png";
import television from "../../images/ic_tv.png";
import water from "../../images/ic_water_immersion_sensor.png";
import camera from "../../images/icon_camera.png";
import humiture from "../../images/switch_humiture.png";
import { AIoTDeviceType } from "./AIoTDeviceType";

/**
 * An entry set to `undefined` differs from no entry, because the lookup tests with `in` whether
 * the key exists. C007 is listed as `undefined`, so it gets no icon; C013 isn't listed, so it gets
 * the gateway's. Removing the `undefined` entries as superfluous would give those detectors the
 * gateway's picture. A new kind without an entry also shows as a gateway.
 */
const icons: Record<string, ImageSourcePropType | undefined> = {
  [AIoTDeviceType.ID_SWITCH]: wallSwitch,
  [AIoTDeviceType.ID_SMART_SOCKET]: socket,
  [AIoTDeviceType.ID_SMART_STRIP]: socket,
  [AIoTDeviceType.ID_SMART_SWITCH]: wallSwitch,
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: light,
  [AIoTDeviceType.ID_LED_LIGHT]: light,
  [AIoTDeviceType.ID_SMART_LAMP]: light,
  [AIoTDeviceType.SENSOR_DOOR]: door,
  [AIoTDeviceType.SENSOR_HUMAN]: human,
  [AIoTDeviceType.SENSOR_SMOKE]: smoke,
  [AIoTDeviceType.SENSOR_CO]: co,
  [AIoTDeviceType.SENSOR_GAS]: gas,
  [AIoTDeviceType.SENSOR_WATER]: water,
  [AIoTDeviceType.SENSOR_VIBRATE]: undefined,
  [AIoTDeviceType.SENSOR_SOS]: emergencyButton,
  [AIoTDeviceType.SENSOR_SECURITY]: emergencyButton,
  [AIoTDeviceType.ID_CAMERA]: camera,
  [AIoTDeviceType.ID_CAT_EYE]: catEye,
  [AIoTDeviceType.ID_DOOR_BELL]: doorBell,
  [AIoTDeviceType.ID_IR_CONTROL]: remote,
  [AIoTDeviceType.ID_SENSOR_THTB]: humiture,
  [AIoTDeviceType.ID_AIR_DETECTOR]: undefined,
  [AIoTDeviceType.ID_SENSOR_PM250]: undefined,
  [AIoTDeviceType.ID_SWITCH_SCENE]: wallSwitch,
  [AIoTDeviceType.ID_TEMP_CONTROL_PANEL]: thermostat,
  [AIoTDeviceType.ID_CURTAIN]: curtain,
  [AIoTDeviceType.ID_TV]: television,
  [AIoTDeviceType.ID_AIR]: airConditioner,
  [AIoTDeviceType.ID_CUSTOM_IR_CONTROL]: remote,
  [AIoTDeviceType.ID_CUSTOM_IR_STB]: setTopBox,
};

/** The small icon of a kind of device in lists: none for three kinds of detectors, the gateway's for unknown kinds. */
export const deviceListIcon = (deviceType = ""): ImageSourcePropType | undefined =>
  deviceType in icons ? icons[deviceType] : gateway;
