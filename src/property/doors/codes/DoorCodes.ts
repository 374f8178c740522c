import { DateFormat } from "../../../common/DateFormat";
import { listFrom, parsed } from "../../../common/replies";

/** A door with the visitor codes of a day. */
export interface DoorCodeRecord {
  address: string;
  unitId: string;
  /** For how many hours each code is valid; the first one from midnight on. */
  activeTime: number;
  pwdList: (string | null)[];
  /** The app's own fields: the code that is valid now, empty where there is none, and until when. */
  currentPwd: string;
  memoNew: string;
}

export interface DoorCodeGroup {
  unitId: string;
  unitName: string;
  unitDoors: DoorCodeRecord[];
}

const dayOf = (time: Date): string => DateFormat.formatDate(time.getTime(), "yyyy-M-d");

/** What the host has handed over on a day, with the codes that are valid now. */
export function currentCodes(
  passwordGroupArray: unknown,
  handedOver: Date,
  now = new Date(),
): DoorCodeGroup[] {
  const given = typeof passwordGroupArray === "string" ? parsed(passwordGroupArray) : passwordGroupArray;
  const codeNow = dayOf(handedOver) === dayOf(now) ? codeAt : expired;
  return listFrom(given as DoorCodeGroup[]).map(group => ({
    ...group,
    unitDoors: listFrom(group.unitDoors).map(door => ({ ...door, ...codeNow(door, now) })),
  }));
}

type CurrentCode = Pick<DoorCodeRecord, "currentPwd" | "memoNew">;

/** Only the host has those of another day. */
const expired = (): CurrentCode => ({ currentPwd: "", memoNew: "访客码已过期，请返回后重新进入" });

function codeAt({ activeTime, pwdList }: DoorCodeRecord, now: Date): CurrentCode {
  const slot = Math.floor(now.getHours() / activeTime);
  const currentPwd = pwdList?.[slot];
  if (!currentPwd) return { currentPwd: "", memoNew: "" };
  const day = dayOf(now);
  const memoNew = `有效时间：${day} ${slot * activeTime}:00-${(slot + 1) * activeTime}:00`;
  return { currentPwd, memoNew };
}
