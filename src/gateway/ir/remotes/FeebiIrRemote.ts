/** A virtual remote: as the estate's server lists it, or as its adding has filled it so far. */
export interface FeebiIrRemote {
  /** 0 or nothing until the server has it. */
  id?: number | string;
  /** The text of its repeater's `IEEE`: all remotes of a repeater share it. */
  deviceNo: string;
  /** The repeater's `uId`, by which the gateway sends. */
  puid?: number | string;
  deviceName: string;
  /** `IR_AIR`, `IR_TV`, `IR_STB` or `IR_CUSTOM` of `DeviceType`, as a number or a text. */
  deviceType: number | string;
  /** 1: learned key by key. */
  learnType?: number | string;
  /** The set of codes of a remote that was built from a brand and a model. */
  codeIndex?: number | string;
  codeCmdData?: string;
  roomName?: string;
  /** The repeater, for the server that doesn't know it yet. */
  pDeviceName?: string;
  pDeviceType?: number | string;
  pDeviceTypeName?: string;
}

/** The server's number of a remote, as requests carry it: empty until there is one. */
export const remoteId = ({ id }: FeebiIrRemote): number | string => id || "";
