import { DeviceCategory as OlderCategory } from "../../host/GatewayKitConstants";

// Constants of the ZigBee gateway: what the gateway, the estate and the screens call a kind. The spellings are part of
// the contract. The older gateway SDK has a `DeviceType` of its own.

/** One row of values: ids of devices, zone types of security sensors, and kinds of infrared remotes never meet. */
export class DeviceType {
  static readonly ID_NOTEPAPER = 0;
  static readonly ID_SWITCH = 2;
  static readonly ID_SWITCH_SCENE = 4;
  static readonly ID_SOCKET = 9;
  static readonly ID_SMARTSOCKET = 81;
  static readonly ID_SMARTMETER = 83;
  static readonly ID_NATURE_LIGHT_DIM1 = 256;
  static readonly ID_LIGHT_DIM = 257;
  static readonly ID_LIGHT_RGB_OUT_LP = 258;
  static readonly ID_LIGHT_CT = 272;
  static readonly ID_NATURE_LIGHT_DIM2 = 512;
  static readonly ID_LIGHT_RGB_IN_LP = 528;
  static readonly ID_LIGHT_CT2 = 544;
  static readonly ID_CURTAIN = 514;
  static readonly ID_CONTROL_JZ = 2048;
  static readonly ID_CONTROL_N = 2064;
  static readonly ID_AUDIBLE_ALARM = 1027;
  static readonly ID_IR_CONTROL = 353;
  static readonly ID_IR_CONTROL_FEEBI = 355;
  static readonly ID_SENSOR_LIGHT = 262;
  static readonly ID_SENSOR_THERMOSTAT = 769;
  static readonly ID_SENSOR_THTB = 770;
  static readonly ID_SENSOR_PM250 = 777;
  static readonly ID_SENSOR_ZLL = 1026;
  static readonly ID_DOOR_LOCK = 10;
  static readonly PROFILEID_ZHA = 260;
  static readonly PROFILEID_ZLL = 49246;
  static readonly GW_DOOR_BELL = 999;

  // Zone types: the kind of a security sensor, whose device id is `ID_SENSOR_ZLL`.
  static readonly SENSOR_HUMAN = 13;
  static readonly SENSOR_DOOR = 21;
  static readonly SENSOR_SMOKE = 40;
  static readonly SENSOR_WATER = 42;
  static readonly SENSOR_GAS = 43;
  static readonly SENSOR_SOS = 44;
  static readonly SENSOR_VIBRATE = 45;
  static readonly SENSOR_SECURITY = 277;
  static readonly SENSOR_SMOKE2 = 32768;
  static readonly SENSOR_CO = 32769;
  /** The same 16 bits as `SENSOR_CO`, read as a signed number. */
  static readonly SENSOR_CO2 = -32767;

  // Virtual infrared remotes.
  static readonly IR_AIR = 64257;
  static readonly IR_TV = 64258;
  static readonly IR_STB = 64259;
  static readonly IR_DVD = 64260;
  static readonly IR_FAN = 64261;
  static readonly IR_IPTV = 64262;
  static readonly IR_PJT = 64263;
  static readonly IR_LIGHT = 64264;
  static readonly IR_CUSTOM = 64511;
}

/** The icons of scenes. */
export { SceneType as SenceType } from "../../host/GatewayKitConstants";

/** The entries of the catalogue of devices that can be added. */
export class DeviceCategory extends OlderCategory {
  static readonly LAMP_BULD = 20;
  static readonly LAMP_TAPE = 21;
  static readonly DOOR_BELL = 999;
}
