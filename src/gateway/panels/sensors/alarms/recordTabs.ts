import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice } from "../../../base/records";
import type { DeviceRecord } from "../deviceHistory";
import { sensorTexts } from "./sensorTexts";

/** One kind of a device's records. */
interface RecordTab {
  name: string;
  /** The cloud's number of the kind. */
  type: number;
  /** Nothing where the record lacks the value that it should tell. */
  text(record: DeviceRecord): string | undefined;
}

const telling =
  (text: (value: number) => string): RecordTab["text"] =>
  ({ value }) =>
    Number.isNaN(value) ? undefined : text(value);

const power: RecordTab[] = [
  { name: "电压记录", type: 4, text: telling(value => `当前设备电压为${value / 10}V`) },
  { name: "低电报警记录", type: 5, text: telling(value => `当前设备电压${value === 0 ? "正常" : "异常"}`) },
  { name: "电量百分比记录", type: 6, text: telling(value => `当前设备剩余电量为百分之${value}`) },
];

/** The kinds of records that the cloud keeps of a door lock, or of a security sensor. */
export function recordTabs({ deviceId, zoneType, defaultStatus }: FeebiDevice): RecordTab[] {
  const name = "状态记录";
  if (toNumber(deviceId) === DeviceType.ID_DOOR_LOCK)
    return [
      { name, type: defaultStatus ?? 8, text: lockText },
      { name: "报警记录", type: 9, text: () => "非法操作报警" },
      ...power,
    ];
  const text = telling(value => sensorText(toNumber(zoneType), value));
  return [{ name, type: defaultStatus ?? 3, text }, ...power];
}

function sensorText(zoneType: number, value: number): string {
  const [alarm, begun, ended] = sensorTexts[zoneType] ?? [0, "", ""];
  return value === alarm ? begun : ended;
}

const MANY_WAYS = 5;
const ways: Record<number, string> = {
  0: "键盘",
  2: "指纹",
  3: "刷卡",
  4: "远程",
  [MANY_WAYS]: "多重验证开锁",
};
const actions: Record<number, string> = { 1: "关门", 2: "开门", 3: "非法开门", 5: "非法卡" };

function lockText({ value, operation, user }: DeviceRecord): string {
  const action = operation === MANY_WAYS ? "" : (actions[value] ?? "");
  return `${ways[operation] ?? ""}${action}${" ".repeat(10)}用户:${Number.isNaN(user) ? "" : user}`;
}
