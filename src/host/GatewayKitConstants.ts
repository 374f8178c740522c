// Constants that travel to the host's gateway modules and between screens. Their spellings are part of the
// contract. The other gateway areas have classes of the same names with members of their own.

/** The kinds of devices that the VEZAVA gateway knows. */
export class DeviceType {
  /**
   * The kinds run from 0 to 58 without a gap or a repeat. Because 0 is a real kind, a truthiness
   * test would take this lamp for a missing type; compare with `undefined` instead. A new kind
   * needs a number of its own, as renumbering would change what the host's modules are told.
   */
  static readonly DIMIING_LAMP = 0;
  static readonly LAMP = 1;
  static readonly SOCKET = 2;
  static readonly SCREEN = 3;
  static readonly BLINDS = 4;
  static readonly AIR_CONTROLLER = 5;
  static readonly TV = 6;
  static readonly SOUND_BOX = 7;
  static readonly OPEN_CURTAIN = 8;
  static readonly POINT_TOUCH_RELAY = 9;
  static readonly SWITCH_RELAY = 10;
  static readonly IR_REPERTER = 11;
  static readonly WIFI = 12;
  static readonly SCENE_MODEL = 13;
  static readonly CAMERA = 14;
  static readonly SCENE_PANEL = 15;
  static readonly REMOTE_CONTROL = 16;
  static readonly RELAY = 17;
  static readonly BRIGHTNESS_SENSOR = 18;
  static readonly RGB_LAMP = 19;
  static readonly VIDEO_INTERCOM_MODULE = 20;
  static readonly GATE_LOCK = 21;
  static readonly TEMPERATURE_SENSOR = 22;
  static readonly DAMPNESS_SENSOR = 23;
  static readonly AIR_QUALITY_SENSOR = 24;
  static readonly COMBUSTIBLE_GASS_SENSOR = 25;
  static readonly IR_HUMAN_SENSOR = 26;
  static readonly SMOKE_SENSOR = 27;
  static readonly ALARM_EQUIPMENT = 28;
  static readonly S20 = 29;
  static readonly ALLONE = 30;
  static readonly KEPLER = 31;
  static readonly STB = 32;
  static readonly CUSTOM_IR_CONTROL = 33;
  /**
   * A kind apart from `OPEN_CURTAIN`, 8: code that handles every such curtain has to test for both
   * 8 and 34.
   */
  static readonly OPEN_CURTAIN_PERCENT = 34;
  static readonly ROLLER_BLIND_PERCENT = 35;
  static readonly AIR_CONTROLLER_PANEL = 36;
  static readonly WINDOW_SASH = 37;
  static readonly COLOR_TEMPERATURE_LAMP = 38;
  static readonly ROLLING_GATE = 39;
  static readonly SHOWER = 40;
  /**
   * Here the suffix is the value itself and keeps the name apart from `WINDOW_SASH`, 37.
   */
  static readonly WINDOW_SASH_41 = 41;
  static readonly ROLLER_BIND = 42;
  static readonly SINGLE_CONTROL_PLATOON = 43;
  static readonly VICENTER_300_HOST = 44;
  static readonly MINI_HUB = 45;
  static readonly MAGNETOMETER = 46;
  static readonly WINDOW_MAGNET = 47;
  static readonly DRAWER_MAGNET = 48;
  static readonly OTHER_MAGNET = 49;
  /**
   * The suffix is not the value here: this kind is 50, while 5 is `AIR_CONTROLLER`.
   */
  static readonly SCENE_PANEL_5 = 50;
  static readonly SCENE_PANEL_7 = 51;
  static readonly CLOTHES_HANGER = 52;
  static readonly KACHO_NIGHT_LAMP_SOCKET = 53;
  static readonly WATER_IMMERSION_SENSOR = 54;
  static readonly CO_ALARMER = 55;
  static readonly EMERGENCY_BUTTON = 56;
  static readonly BACKGROUND_MUSIC = 57;
  static readonly FANNER = 58;
}

/** What an infrared remote page is open for. */
export class IrPageMode {
  /**
   * Falsy, so `if (mode)` treats this mode like one that was never passed.
   */
  static readonly NORMAL = 0;
  static readonly STUDY = 1;
  static readonly EDIT = 2;
  static readonly ADD = 3;
  static readonly CHOSEN_ACTION = 4;
}

/** The key that adds a key, in a table of infrared keys. */
export class ID {
  /**
   * Text, unlike the numeric constants around it: `"-1" === -1` is false, so a key's id must be
   * compared as a string.
   */
  static readonly ADD = "-1";
}

/** The icons of scenes. */
export class SceneType {
  static readonly DEFAULT = 0;
  static readonly LIGHT_ON = 1;
  static readonly LIGHT_OFF = 2;
  static readonly MEAL = 3;
  static readonly METTING = 4;
  static readonly LEFT_HOME = 5;
  static readonly GET_UP = 6;
  static readonly SLEEPING = 7;
  static readonly RELEX = 8;
  static readonly VIDEO = 9;
  static readonly GAME = 10;
  /**
   * The highest value; a list of icons indexed by these numbers needs twelve entries, 0 to 11.
   */
  static readonly BACK_HOME = 11;
}

/**
 * A coarser grouping with its own numbering, not interchangeable with `DeviceType`: 2 is a switch
 * here but a socket there, and a curtain is 5 here but 8 there. A parameter typed `number` accepts
 * either without complaint.
 */
export class DeviceCategory {
  static readonly GATEWAY = 0;
  static readonly SOKECT = 1;
  static readonly SWITCH = 2;
  static readonly TELECONTROL = 3;
  static readonly DOORLOCK = 4;
  static readonly CURTAIN = 5;
  /**
   * The sensors fill 6 to 12 without a gap; the emergency button, 13, lies just outside.
   */
  static readonly SENSOR_DOR_WINDOW = 6;
  static readonly SENSOR_HUMAN = 7;
  static readonly SENSOR_SMORK = 8;
  static readonly SENSOR_CO = 9;
  static readonly SENSOR_GAS = 10;
  static readonly SENSOR_WATER = 11;
  static readonly SENSOR_TEMP = 12;
  static readonly BUTTON_EMERGENCY = 13;
  /**
   * Outside the run from 0 to 13, so it finds nothing as an array index and needs a branch of its
   * own.
   */
  static readonly OTHER = -1;
}

/** Whose a found gateway is. */
export class GatewayStatus {
  static readonly NOT_ADDED = 0;
  static readonly ADDED_BY_OTHER = 1;
  static readonly ADDED_BY_YOURCURRFAMILY = 2;
  static readonly ADDED_BY_YOUROTHERFAMILY = 3;
  /**
   * Not a form of ownership though it is the highest value: a test such as `status > 0` for added
   * gateways would let it in. Added ones are 1 to 3.
   */
  static readonly NOT_RESPONSE = 4;
}

/** The gateway kit behind a screen; ITHINK is the home-security gateway. */
export class SmartHomeProvider {
  /**
   * Being 0, it is lost in `provider || SmartHomeProvider.VEZAVA`, which yields 1; `??` keeps it.
   */
  static readonly ITHINK = 0;
  static readonly VEZAVA = 1;
}

/**
 * Each value equals its member's name. Compare whole codes, never beginnings: "BOCSH" and "BOCOM"
 * both start with "BOC", and "CMBC" with "CMB".
 */
export class BankShortName {
  static readonly ICBC = "ICBC";
  static readonly ABC = "ABC";
  static readonly BOC = "BOC";
  static readonly BOCSH = "BOCSH";
  static readonly CCB = "CCB";
  static readonly CMB = "CMB";
  static readonly SPDB = "SPDB";
  static readonly GDB = "GDB";
  static readonly BOCOM = "BOCOM";
  static readonly CNCB = "CNCB";
  static readonly CMBC = "CMBC";
  static readonly CIB = "CIB";
  static readonly CEB = "CEB";
  static readonly HXB = "HXB";
  static readonly BOS = "BOS";
  static readonly SRCB = "SRCB";
  static readonly PSBC = "PSBC";
  static readonly BCCB = "BCCB";
  static readonly BRCB = "BRCB";
  static readonly PAB = "PAB";
}

/** What sets off a linkage. Gas and water alarms share a value. */
export class LinkageType {
  /**
   * The values start at 1 and leave gaps, such as 2 and 6, so they can't serve as positions in a
   * dense list.
   */
  static readonly DOORLOCK_OPEN = 1;
  static readonly DOOR_WINDOWS_OPEN = 3;
  static readonly DOOR_WINDOWS_CLOSE = 4;
  static readonly IR_CHECK_HUMAN = 5;
  static readonly DAMPNESS_LIMIT = 7;
  static readonly TEMPERATURE_LIMIT = 8;
  static readonly CO_WORKING = 10;
  static readonly SMORK_WORKING = 12;
  static readonly GASS_FIRE = 14;
  /**
   * The same 14 as `GASS_FIRE`: in a `switch` with both cases the first one wins, and in a table
   * keyed by these values the later entry replaces the earlier. The number alone can't tell water
   * from gas.
   */
  static readonly DEVICE_WATER_WORKING = 14;
  static readonly SOSBUTTON = 18;
}
