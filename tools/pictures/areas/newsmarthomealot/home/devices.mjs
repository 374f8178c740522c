// @ts-check
/** Devices: large pictures of the home tiles and the catalogue, small ones of list rows. */
import { at, ground, HOME, picture, rect } from "../../../shapes.mjs";
import { things } from "../../../things.mjs";

/** @type {[name: string, thing: keyof typeof things][]} */
const tiles = [
  ["ic_gateway", "gateway"],
  ["ic_switch", "switch"],
  ["ic_switch_electricity", "powerSwitch"],
  ["ic_switch_light", "dimmer"],
  ["ic_socket", "socket"],
  ["ic_socket_single", "socketSingle"],
  ["ic_lamp", "bulb"],
  ["ic_lamp_1", "downlight"],
  ["ic_lamp_2", "strip"],
  ["ic_lamp_3", "deskLamp"],
  ["ic_sensor_door", "doorSensor"],
  ["ic_sensor_human", "motionSensor"],
  ["ic_sensor_smoke", "smokeDetector"],
  ["ic_sensor_co", "coDetector"],
  ["ic_sensor_gas", "gasDetector"],
  ["ic_sensor_water", "waterSensor"],
  ["ic_sensor_sound_light", "siren"],
  ["ic_sensor_sos", "sosButton"],
  ["ic_sensor_glass", "glassSensor"],
  ["ic_camera_xm", "camera"],
  ["ic_cat_eye", "doorViewer"],
  ["ic_doorbell_xm", "doorbell"],
  ["ic_doorbell_wired", "doorbellWired"],
  ["ic_lock", "lock"],
  ["ic_lock_wifi", "lockWifi"],
  ["ic_valve", "valve"],
  ["ic_infrared_control", "infrared"],
  ["ic_virtual_remote", "virtualRemote"],
  ["ic_soundbox_tmall", "speaker"],
  ["ic_background_music", "wallTablet"],
  ["ic_pet_robot", "petRobot"],
  ["ic_sunshade", "sunshade"],
  ["ic_sensor_humiture", "humiture"],
  ["ic_air_quality", "airBox"],
  ["ic_sensor_formaldehyde", "formaldehyde"],
  ["ic_sensor_pm", "particles"],
  ["ic_scene_control", "sceneSwitch"],
  ["ic_temperature_control", "thermostat"],
  ["ic_airer", "airer"],
  ["ic_curtain", "curtain"],
  ["ic_tv", "television"],
  ["ic_air_conditioner", "airConditioner"],
  ["ic_icebox", "refrigerator"],
  ["ic_sweep_robot", "robot"],
];

/** @type {[name: string, thing: keyof typeof things][]} */
const rows = [
  ["ic_host", "gateway"],
  ["ic_switch", "switch"],
  ["ic_socket", "socket"],
  ["ic_device_Light", "bulb"],
  ["ic_magnetometer", "doorSensor"],
  ["ic_ir_human_sensor", "motionSensor"],
  ["ic_smoke_sensor", "smokeDetector"],
  ["ic_co_alarmer", "coDetector"],
  ["ic_combustible_gass_sensor", "gasDetector"],
  ["ic_water_immersion_sensor", "waterSensor"],
  ["ic_emergency_button", "sosButton"],
  ["icon_camera", "camera"],
  ["cateye/ic_cateye", "doorViewer"],
  ["ic_doorBell", "doorbell"],
  ["ic_gate_lock", "lock"],
  ["ic_remote_control", "remote"],
  ["switch_humiture", "humiture"],
  ["ic_temperature_control", "thermostat"],
  ["ic_curtain", "curtain"],
  ["ic_tv", "television"],
  ["air_conditioner", "airConditioner"],
  ["ir/ir_fan_icon", "fan"],
  ["ic_stb", "settopBox"],
];

/**
 * Both kinds are laid out on a grid of 100, whatever their final size, so one drawing of a thing
 * serves at 68 and at 50. The ground is joined first to lie beneath the thing. In a row, the scale
 * of 0.8 and the offset of 10 keep the thing centred on its tile: 10 + 50 × 0.8 = 50. Names such
 * as `ic_switch` and `ic_tv` occur in both lists; only the `device/` prefix keeps the two pictures
 * apart. The type of the lists' keys matters, since a misspelt thing would otherwise be joined as
 * the word undefined, without an error.
 */
export const devices = [
  ...tiles.map(([name, thing]) =>
    picture(HOME, `device/${name}`, 68, ground(50, 90, 40, 6) + things[thing], 100),
  ),
  ...rows.map(([name, thing]) =>
    picture(
      HOME,
      name,
      50,
      rect("linear(#f1f8f5,#e4efea)", 0, 0, 100, 100, 24) +
        at(ground(50, 91, 36, 5) + things[thing], 10, 9, 0.8),
      100,
    ),
  ),
];
