/** The kinds of devices, as servers name them. A code is only ever compared whole. */
export class AIoTDeviceType {
  /** Power switch */
  static readonly ID_SWITCH = "A001";
  /** Smart socket (ZigBee or Wi-Fi) */
  static readonly ID_SMART_SOCKET = "A002";
  /** Smart power strip */
  static readonly ID_SMART_STRIP = "A003";
  /** Smart wall switch */
  static readonly ID_SMART_SWITCH = "B001";
  /** Dimmer switch */
  static readonly ID_LIGHT_SWITCH = "B002";
  /** Colour lamp (also the demo lamp of the devices tab) */
  static readonly ID_LIGHT_RGB_IN_LP = "B003";
  /** LED lighting: colour bulb, light strip, downlight */
  static readonly ID_LED_LIGHT = "B004";
  /** Smart desk lamp */
  static readonly ID_SMART_LAMP = "B005";
  /** Door/window contact sensor */
  static readonly SENSOR_DOOR = "C001";
  /** Infrared motion sensor */
  static readonly SENSOR_HUMAN = "C002";
  /** Smoke detector */
  static readonly SENSOR_SMOKE = "C003";
  /** Carbon-monoxide detector */
  static readonly SENSOR_CO = "C004";
  /** Combustible-gas detector */
  static readonly SENSOR_GAS = "C005";
  /** Water-leak detector */
  static readonly SENSOR_WATER = "C006";
  /** Sound-and-light detector */
  static readonly SENSOR_VIBRATE = "C007";
  /** SOS emergency button */
  static readonly SENSOR_SOS = "C008";
  /** Glass-break detector */
  static readonly SENSOR_SECURITY = "C009";
  /** Wi-Fi camera (XiongMai) */
  static readonly ID_CAMERA = "C010";
  /** Wi-Fi cat-eye door viewer (XiongMai) */
  static readonly ID_CAT_EYE = "C011";
  /** Video door bell, wired (LAN) or Wi-Fi */
  static readonly ID_DOOR_BELL = "C012";
  /** The same code, named for the XiongMai Wi-Fi door bell */
  static readonly ID_XM_DOOR_BELL = "C012";
  /** Door lock: ZigBee lock behind the gateway, or Wi-Fi lock when the record's product key is the Wi-Fi lock's */
  static readonly ID_DOOR_LOCK = "C013";
  /** Gas/water valve manipulator */
  static readonly ID_MACHINE_HAND = "C014";
  /** Wi-Fi universal infrared remote (the infrared blaster) */
  static readonly ID_IR_CONTROL = "D001";
  /** Smart speaker (Tmall Genie) */
  static readonly ID_SMART_AUDIO = "D002";
  /** Background music */
  static readonly ID_BACKGROUND_MUSIC = "D003";
  /** Pet robot */
  static readonly ID_PET_ROBOT = "D004";
  /** Smart sunshade */
  static readonly ID_SMART_UMBRELLA = "D005";
  /** Temperature-humidity sensor */
  static readonly ID_SENSOR_THTB = "E001";
  /** Air-quality box */
  static readonly ID_AIR_QUALITY_BOX = "E002";
  /** Formaldehyde detector */
  static readonly ID_AIR_DETECTOR = "E003";
  /** Particulate-matter detector */
  static readonly ID_SENSOR_PM250 = "E004";
  /** Scene switch panel */
  static readonly ID_SWITCH_SCENE = "E005";
  /** Thermostat panel */
  static readonly ID_TEMP_CONTROL_PANEL = "E006";
  /** Clothes-drying rack */
  static readonly ID_CLOTHE_HANGER = "E007";
  /** Curtain motor switch */
  static readonly ID_CURTAIN = "E008";
  /** Television */
  static readonly ID_TV = "F001";
  /** Air conditioner */
  static readonly ID_AIR = "F002";
  /** Refrigerator */
  static readonly ID_ICE_BOX = "F003";
  /** Wi-Fi sweeping robot */
  static readonly ID_SWEEP_ROBOT = "F004";
  /** Virtual infrared remote: television */
  static readonly ID_CUSTOM_IR_TV = "F005";
  /** Virtual infrared remote: air conditioner */
  static readonly ID_CUSTOM_IR_AIR = "F006";
  /** Virtual infrared remote: fan */
  static readonly ID_CUSTOM_IR_FAN = "F007";
  /** Virtual infrared remote with learned keys (DIY remote) */
  static readonly ID_CUSTOM_IR_CONTROL = "F008";
  /** Virtual infrared remote: set-top box */
  static readonly ID_CUSTOM_IR_STB = "F009";
  /** Virtual infrared remote: IPTV box */
  static readonly ID_CUSTOM_IR_IPTV = "F010";
  /** ZigBee gateway, the host of the ZigBee sub-devices */
  static readonly ID_GATEWAY = "G001";
  /** Indoor tablet */
  static readonly ID_INDOOR_MACHINE = "G002";
}
