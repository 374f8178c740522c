/** A camera's recording, as it tells it. */
export interface RecordingConfig {
  record?: string | number;
  resolution?: string;
  quality?: string | number;
  fps?: string | number;
  recordTime?: string | number;
  preRecord?: string | number;
  audioEnable?: string | number;
}

interface RecordingRow {
  /** "1" a choice, "2" a slider, "3" a switch. */
  type: string;
  name: string;
  /** Shown for what the camera leaves out. */
  fallback: string;
  options?: readonly string[];
}

const recordModes = ["一直录像", "移动侦测录像"];
const MOTION_ONLY = recordModes[1];
const resolutions = ["1080P", "720P"];
/** The best is 6 to the camera, the worst 1. */
const qualities = ["最好", "很好", "好", "一般", "较差", "很差"];

/** By their place, which the sliders' scales go by as well. */
export const recordingRows: readonly RecordingRow[] = [
  { type: "1", name: "录像方式", fallback: MOTION_ONLY, options: recordModes },
  { type: "1", name: "分辨率", fallback: "1080P", options: resolutions },
  { type: "1", name: "画质", fallback: "好", options: qualities },
  { type: "2", name: "帧率", fallback: "11" },
  { type: "2", name: "录像段", fallback: "5" },
  { type: "2", name: "预录", fallback: "5" },
  { type: "3", name: "录像音频", fallback: "1" },
];

/** The rows' values for what a camera has told. */
export function valuesFrom(config: RecordingConfig): string[] {
  const { record, resolution, quality, fps, recordTime, preRecord, audioEnable } = config;
  const values = [
    recordModes[String(record) === "1" ? 1 : 0],
    resolution === "720P" ? "720P" : "1080P",
    qualities[6 - Number(quality)],
    Number.parseInt(String(fps), 10) > 13 ? "11" : fps,
    recordTime,
    preRecord,
    audioEnable,
  ];
  return values.map((value, place) => String(value ?? recordingRows[place].fallback));
}

/** The rows' values as a camera takes them. */
export function configFrom(values: readonly string[]) {
  const [mode, Resolution, quality, FPS, recordTime, preRecord, AudioEnable] = values;
  return {
    Resolution,
    Quality: String(6 - qualities.indexOf(quality)),
    FPS,
    record: mode === MOTION_ONLY ? "1" : "0",
    recordTime,
    preRecord,
    AudioEnable,
  };
}
