/** Device kinds as the camera-adding screens number them. The gateway smart home has a table of its own. */
export class DeviceCategory {
  static readonly GATEWAY = 0;
  static readonly SOKECT = 1;
  static readonly SWITCH = 2;
  static readonly TELECONTROL = 3;
  static readonly DOORLOCK = 4;
  static readonly CURTAIN = 5;
  static readonly SENSOR_DOR_WINDOW = 6;
  static readonly SENSOR_HUMAN = 7;
  static readonly SENSOR_SMORK = 8;
  static readonly SENSOR_CO = 9;
  static readonly SENSOR_GAS = 10;
  static readonly SENSOR_WATER = 11;
  static readonly BUTTON_EMERGENCY = 12;
  static readonly SENSOR_TEMP = 13;
  static readonly LAMP_BULD = 20;
  static readonly LAMP_TAPE = 21;
  static readonly SMART_SWITCH = 22;
  static readonly CAT_EYE = 23;
  static readonly XM_WIFI_CAMERA = 24;
  static readonly ID_MACHINE_HAND = 25;
  static readonly WIFI_DOORLOCK = 29;
  static readonly DOOR_BELL = 999;
  static readonly XM_WIFI_DOOR_BELL = 666;
  static readonly OTHER = -1;
}
