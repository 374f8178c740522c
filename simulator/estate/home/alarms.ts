import { type Device, nextNumber, type SmartHome } from "./SmartHome";
import { Type } from "./Type";

/** An alarm of a sensor, or what a lock has noted. */
export interface Alarm {
  deviceId: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  desc: string;
}

/** What sensors give an alarm for. Only the first of each can happen here. */
export const alarmTexts: Record<string, string[]> = {
  [Type.doorSensor]: ["开门报警", "防拆报警"],
  [Type.motionSensor]: ["有人报警"],
  [Type.smokeSensor]: ["烟雾报警"],
  [Type.coSensor]: ["CO报警"],
  [Type.gasSensor]: ["燃气报警"],
  [Type.waterSensor]: ["浸水报警"],
  [Type.sosButton]: ["紧急求助"],
  [Type.lock]: ["防拆报警", "胁迫报警", "未关锁报警"],
};

/** A device raises an alarm. It is kept, and all who may use the device are told. */
export function raiseAlarm(home: SmartHome, groupId: string, deviceId: string, desc?: string): void {
  const group = home.groups.find(known => known.groupId === groupId);
  const device = group?.devices.find(known => known.deviceId === deviceId);
  if (!group || !device) return;
  home.alarms.unshift({ deviceId, timestamp: Date.now(), desc: desc ?? textOf(device) });
  for (const { userId, withheld } of group.members) {
    if (withheld.includes(deviceId)) continue;
    home.notices.unshift({
      messageId: `alarm-${nextNumber(home)}`,
      userId,
      detail: `${device.deviceName}发出报警，请及时处理`,
      templateFlag: "MsgAlarm_001",
      readStatus: 0,
      groupId,
    });
  }
}

const textOf = ({ deviceType }: Device): string => alarmTexts[deviceType]?.[0] ?? "设备报警";

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const doorOpened = (timestamp: number): Alarm => ({ deviceId: "door-sensor", timestamp, desc: "开门报警" });

/**
 * What has happened in the resident's homes. Today the front door was opened more often than the least scale of a
 * chart reaches, spread over the hours that have passed.
 */
export function earlierAlarms(now = Date.now()): Alarm[] {
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  const today = Array.from({ length: 24 }, (_, place) =>
    doorOpened(Math.round(now - ((now - midnight) * place) / 24)),
  );
  const before = Array.from({ length: 13 }, (_, place) => doorOpened(midnight - (place * 12 + 5) * HOUR));
  const others: Alarm[] = [
    { deviceId: "smoke", timestamp: now - 30 * HOUR, desc: "烟雾报警" },
    { deviceId: "parents-gas", timestamp: now - 55 * HOUR, desc: "燃气报警" },
    { deviceId: "smoke", timestamp: now - 3 * DAY, desc: "烟雾报警" },
    { deviceId: "wifi-lock", timestamp: now - 5 * HOUR, desc: "林晓指纹开锁" },
    { deviceId: "wifi-lock", timestamp: now - 26 * HOUR, desc: "临时密码开锁" },
    { deviceId: "wifi-lock", timestamp: now - 29 * HOUR, desc: "陈默指纹开锁" },
  ];
  return [...today, ...before, ...others].sort((a, b) => b.timestamp - a.timestamp);
}

/** Every 40 minutes somebody comes or goes. */
export const manyAlarms = (count: number, now = Date.now()): Alarm[] =>
  Array.from({ length: count }, (_, place) => doorOpened(now - (place + 1) * (HOUR / 1.5)));
