// What the server and the gateway call the keys of a remote. The names of the constants say what a key does, and are the
// same on all remotes. A new remote has its keys in the order in which they stand here.

export class TvCode {
  static readonly KEY_POWER = 0x200b;
  static readonly KEY_MUTE = 0x200d;
  static readonly KEY_1 = 0x200f;
  static readonly KEY_2 = 0x2011;
  static readonly KEY_3 = 0x2013;
  static readonly KEY_4 = 0x2015;
  static readonly KEY_5 = 0x2017;
  static readonly KEY_6 = 0x2019;
  static readonly KEY_7 = 0x201b;
  static readonly KEY_8 = 0x201d;
  static readonly KEY_9 = 0x201f;
  static readonly KEY_SELECT = 0x2021;
  static readonly KEY_0 = 0x2023;
  static readonly KEY_TV_AV = 0x2025;
  static readonly KEY_OK = 0x2029;
  static readonly KEY_BACK = 0x2027;
  static readonly KEY_COLUMN_ADD = 0x2009;
  static readonly KEY_COLUMN_SUB = 0x2001;
  static readonly KEY_CHANNEL_ADD = 0x2003;
  static readonly KEY_CHANNEL_SUB = 0x2007;
  static readonly KEY_UP = 0x202b;
  static readonly KEY_DOWN = 0x2031;
  static readonly KEY_LEFT = 0x202d;
  static readonly KEY_RIGHT = 0x202f;
  static readonly KEY_MENU = 0x2005;
}

export class StbCode {
  static readonly KEY_POWER = 0x4001;
  static readonly KEY_GUIDE = 0x4015;
  static readonly KEY_1 = 0x4003;
  static readonly KEY_2 = 0x4005;
  static readonly KEY_3 = 0x4007;
  static readonly KEY_4 = 0x4009;
  static readonly KEY_5 = 0x400b;
  static readonly KEY_6 = 0x400d;
  static readonly KEY_7 = 0x400f;
  static readonly KEY_8 = 0x4011;
  static readonly KEY_9 = 0x4013;
  static readonly KEY_OK = 0x401f;
  static readonly KEY_0 = 0x4017;
  static readonly KEY_BACK = 0x4019;
  static readonly KEY_COLUMN_ADD = 0x4025;
  static readonly KEY_COLUMN_SUB = 0x4027;
  static readonly KEY_CHANNEL_ADD = 0x4029;
  static readonly KEY_CHANNEL_SUB = 0x402b;
  static readonly KEY_UP = 0x401b;
  static readonly KEY_DOWN = 0x4023;
  static readonly KEY_LEFT = 0x401d;
  static readonly KEY_RIGHT = 0x4021;
  static readonly KEY_MENU = 0x402d;
}

export class AirCode {
  static readonly KEY_POWER = 0xc001;
  static readonly KEY_TEMP_SUB = 0xc007;
  static readonly KEY_TEMP_ADD = 0xc006;
  static readonly KEY_MODE = 0xc002;
  static readonly KEY_WIND_SPEED = 0xc003;
  static readonly KEY_AUTO_WIND_DIRECTION = 0xc005;
  static readonly KEY_WIND_DIRECTION = 0xc004;
}

/** The keys that residents add to a remote of their own, both ends included. */
export class CustomCode {
  static readonly MIN_CODE = 0xfb000;
  static readonly MAX_CODE = 0xfbfff;
}
