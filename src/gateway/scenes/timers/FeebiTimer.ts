/** A device of the gateway that can carry timers. */
export interface TimingDevice {
  uId: number | string;
  deviceId: number | string;
  zoneType?: number | string;
  deviceName: string;
  roomName?: string;
  /** It has a timer at least. */
  isSetTiming?: boolean;
}

/** A timer as the gateway lists it. */
export interface FeebiTimer {
  timerId: number | string;
  /** The `uId` of its device. */
  device: number | string;
  /** Its weekdays; see `time/weekdays`. */
  workMode: number | string;
  h: number | string;
  m: number | string;
  s: number | string;
  /** 1 turns the device on, 0 off. */
  data1: number | string;
  /** These three only go back to the gateway. */
  data2?: number | string;
  taskType?: number | string;
  AddressMode?: number | string;
}

/** A timer on its way to the editor, and to its deletion. */
export type DeviceTiming = ReturnType<typeof deviceTimingOf>;

export const deviceTimingOf = (timer: FeebiTimer) => {
  const { device, workMode, AddressMode, h, m, s, data1, data2, timerId, taskType } = timer;
  return { uId: device, week: workMode, h, m, s, data1, data2, timerId, taskType, addressMode: AddressMode };
};
