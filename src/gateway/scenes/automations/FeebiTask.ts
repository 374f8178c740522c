/**
 * An automation as lists show it: one of the gateway, with what the estate's server adds to it; one that only the server
 * knows; or an example, for a house without a gateway. Only the first has a `taskId`, and can be switched.
 */
export interface FeebiTask {
  /** The gateway knows an automation by its name. */
  taskName: string;
  taskId?: number | string;
  /** The same on an iPhone. */
  taskID?: number | string;
  /** The server's id of its record. */
  tId?: number | string;
  /** 1 on, 0 off. */
  status?: number | string;
  /** What an example is set off by. */
  type?: number | string;
  /** What sets it off, where that is a device. */
  deviceType?: number | string;
  zoneType?: number | string;
}

/** What the estate's server keeps of an automation. */
export interface FeebiTaskMirror extends Omit<FeebiTask, "taskName" | "taskID" | "tId"> {
  id?: number | string;
  name: string;
  /** The automation's name at the gateway; empty for one that isn't there yet. */
  taskId?: string;
  /** 2: an automation. The same service keeps scenes. */
  srcType: 2;
  sceneName?: string;
  /** The `senceID` of the scene that it runs. */
  sceneNo?: number | string;
  deviceName?: string;
  /** What the server's register knows the device by. */
  deviceNo?: string;
}

const example = (id: number, name: string, type: number) => ({
  id,
  name,
  taskName: name,
  type,
  createTime: 1522303948000,
  srcType: 2,
  status: 0,
});

/** What a house without a gateway could have. */
export const exampleTasks: readonly FeebiTask[] = [
  example(140, "回家打开门锁", 1),
  example(141, "门磁传感器被打开", 2),
  example(142, "按下求救按钮", 3),
  example(143, "周一7点起床", 4),
];
