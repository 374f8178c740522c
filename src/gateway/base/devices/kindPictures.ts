/*
 * Maps device codes to bundled images: one set for the device itself, another for the control at
 * the end of its row. The device pictures are static tables that callers index directly. The
 * control goes through `controlPicture`, which first looks for kinds with an on and an off picture
 * and then turns to a table where the state plays no part.
 */
import type { ImageSourcePropType } from "react-native";
import airConditioner from "../../../newsmarthomealot/images/air_conditioner.png";
import co from "../../../newsmarthomealot/images/ic_co_alarmer.png";
import gas from "../../../newsmarthomealot/images/ic_combustible_gass_sensor.png";
import curtain from "../../../newsmarthomealot/images/ic_curtain.png";
import light from "../../../newsmarthomealot/images/ic_device_Light.png";
import doorBell from "../../../newsmarthomealot/images/ic_doorBell.png";
import emergencyButton from "../../../newsmarthomealot/images/ic_emergency_button.png";
import doorLock from "../../../newsmarthomealot/images/ic_gate_lock.png";
import human from "../../../newsmarthomealot/images/ic_ir_human_sensor.png";
import door from "../../../newsmarthomealot/images/ic_magnetometer.png";
import remote from "../../../newsmarthomealot/images/ic_remote_control.png";
import smoke from "../../../newsmarthomealot/images/ic_smoke_sensor.png";
import socket from "../../../newsmarthomealot/images/ic_socket.png";
import setTopBox from "../../../newsmarthomealot/images/ic_stb.png";
import wallSwitch from "../../../newsmarthomealot/images/ic_switch.png";
import television from "../../../newsmarthomealot/images/ic_tv.png";
import water from "../../../newsmarthomealot/images/ic_water_immersion_sensor.png";
import humiture from "../../../newsmarthomealot/images/switch_humiture.png";
import { DeviceType } from "../FeebiConstants";
import curtainControl from "../images/control_curtain.png";
import doorBellControl from "../images/control_doorBell.png";
import lockControl from "../images/control_lock.png";
import off from "../images/control_off.png";
import on from "../images/control_on.png";
import open from "../images/control_open.png";
import { each, LIGHTS, REMOTES } from "./kinds";

/**
 * Indexing with an unknown code gives undefined at run time, though this type doesn't say so.
 * Callers have to allow for a missing picture.
 */
type Pictures = Record<number, ImageSourcePropType>;

/** Security sensors by zone type. */
export const sensorPictures: Pictures = {
  [DeviceType.SENSOR_DOOR]: door,
  [DeviceType.SENSOR_HUMAN]: human,
  [DeviceType.SENSOR_SMOKE]: smoke,
  [DeviceType.SENSOR_GAS]: gas,
  [DeviceType.SENSOR_CO]: co,
  [DeviceType.SENSOR_CO2]: co,
  [DeviceType.SENSOR_VIBRATE]: co,
  [DeviceType.SENSOR_WATER]: water,
  [DeviceType.SENSOR_SOS]: emergencyButton,
  [DeviceType.SENSOR_SECURITY]: emergencyButton,
};

/**
 * Device kinds and some zone types share this one object, so a new code must not equal one from
 * the other group: the later entry would replace the earlier one without a warning. `IR_DVD` has a
 * name in `kindNames` but no picture here.
 */
export const kindPictures: Pictures = {
  ...each([DeviceType.ID_NOTEPAPER, DeviceType.ID_SWITCH, DeviceType.ID_SWITCH_SCENE], wallSwitch),
  ...each([DeviceType.ID_SOCKET, DeviceType.ID_SMARTSOCKET], socket),
  ...each(LIGHTS, light),
  [DeviceType.ID_CURTAIN]: curtain,
  ...each([DeviceType.ID_CONTROL_JZ, DeviceType.ID_CONTROL_N], remote),
  ...each([DeviceType.ID_IR_CONTROL, DeviceType.ID_IR_CONTROL_FEEBI], remote),
  [DeviceType.ID_SENSOR_THTB]: humiture,
  [DeviceType.ID_DOOR_LOCK]: doorLock,
  // Some lists know a sensor by its zone type alone.
  [DeviceType.SENSOR_HUMAN]: human,
  ...each([DeviceType.SENSOR_SMOKE, DeviceType.SENSOR_SMOKE2], smoke),
  [DeviceType.SENSOR_GAS]: gas,
  [DeviceType.SENSOR_CO]: co,
  [DeviceType.SENSOR_WATER]: water,
  [DeviceType.SENSOR_SOS]: emergencyButton,
  [DeviceType.IR_AIR]: airConditioner,
  [DeviceType.IR_TV]: television,
  [DeviceType.IR_STB]: setTopBox,
  [DeviceType.IR_CUSTOM]: remote,
  [DeviceType.GW_DOOR_BELL]: doorBell,
};

/** Kinds that a row switches on and off itself, or shows as such. */
const SWITCHED: readonly number[] = [
  DeviceType.ID_NOTEPAPER,
  DeviceType.ID_SWITCH,
  DeviceType.ID_SOCKET,
  DeviceType.ID_LIGHT_RGB_IN_LP,
  DeviceType.ID_SENSOR_ZLL,
];

/**
 * `REMOTES` is spread into the list because `each` takes a flat array of codes. Every remote there
 * gets the same picture as the repeaters, including those without an entry in `kindPictures`.
 */
const controls: Pictures = {
  [DeviceType.ID_DOOR_LOCK]: lockControl,
  [DeviceType.ID_CURTAIN]: curtainControl,
  [DeviceType.ID_SENSOR_THTB]: open,
  ...each([DeviceType.ID_IR_CONTROL, DeviceType.ID_IR_CONTROL_FEEBI, ...REMOTES], open),
  [DeviceType.GW_DOOR_BELL]: doorBellControl,
};

/** The picture of the control at the end of a device's row. */
export function controlPicture(kind: number, isOn: boolean): ImageSourcePropType | undefined {
  // Only these kinds heed `isOn`: a socket gives `on` or `off`, while a curtain has the same
  // picture either way. The comparison is strict, so the kind must already be a number; the text
  // of a code would not be found.
  if (SWITCHED.includes(kind)) return isOn ? on : off;
  // A kind in neither list, such as `ID_SMARTSOCKET`, ends here with undefined.
  return controls[kind];
}
