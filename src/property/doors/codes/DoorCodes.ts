import { DateFormat } from "../../../common/DateFormat";
import { listFrom, parsed } from "../../../common/replies";

/** A door with the visitor codes of a day. */
export interface DoorCodeRecord {
  address: string;
  unitId: string;
  /** For how many hours each code is valid; the first one from midnight on. */
  activeTime: number;
  pwdList: (string | null)[];
  /** The app's own fields: the code that is valid now, and until when. Empty where there is none. */
  currentPwd: string;
  memoNew: string;
}

export interface DoorCodeGroup {
  unitId: string;
  unitName: string;
  unitDoors: DoorCodeRecord[];
}

/** What the host has handed over, with the codes that are valid now. */
export function currentCodes(passwordGroupArray: unknown, now = new Date()): DoorCodeGroup[] {
  const given = typeof passwordGroupArray === "string" ? parsed(passwordGroupArray) : passwordGroupArray;
  return listFrom(given as DoorCodeGroup[]).map(group => ({
    ...group,
    unitDoors: listFrom(group.unitDoors).map(door => ({ ...door, ...codeAt(door, now) })),
  }));
}

function codeAt(
  { activeTime, pwdList }: DoorCodeRecord,
  now: Date,
): Pick<DoorCodeRecord, "currentPwd" | "memoNew"> {
  const slot = Math.floor(now.getHours() / activeTime);
  const currentPwd = pwdList?.[slot];
  if (!currentPwd) return { currentPwd: "", memoNew: "" };
  const day = DateFormat.formatDate(now.getTime(), "yyyy-M-d");
  const memoNew = `有效时间：${day} ${slot * activeTime}:00-${(slot + 1) * activeTime}:00`;
  return { currentPwd, memoNew };
}
