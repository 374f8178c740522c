/** A virtual remote, as the estate's server lists it. */
export interface FeebiIrRemote {
  id?: number | string;
  /** The text of its repeater's `IEEE`: all remotes of a repeater share it. */
  deviceNo: string;
  deviceName: string;
  /** `IR_AIR`, `IR_TV`, `IR_STB` or `IR_CUSTOM` of `DeviceType`, as a number or a text. */
  deviceType: number | string;
  /** 1: learned key by key. */
  learnType?: number | string;
  roomName?: string;
}
