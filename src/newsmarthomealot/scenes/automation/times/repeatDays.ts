// A repeat code has eight characters: after the first, one for each day from Monday to Sunday, "1" on days that count.
// The days of a valid time begin with "0". Those of a timer begin with "1", and without any day the timer runs once.

/** Whose days they are. */
export const RepeatType = { VALID_TIME: 1, TIMER: 2 } as const;

export const EVERY_DAY = { validTime: "01111111", timer: "11111111" };

export const weekdays = ["周一", "周二", "周三", "周四", "周五", "周六", "周天"];

const names: Record<number, Record<string, string>> = {
  [RepeatType.VALID_TIME]: { "00000011": "周末", "01111100": "工作日", "01111111": "每天" },
  [RepeatType.TIMER]: { "10000011": "周末", "11111100": "工作日", "11111111": "每天", "00000000": "永不" },
};

/** Which days count, from Monday to Sunday. */
export const weekdaysOf = (code: string): boolean[] => weekdays.map((_, day) => code[day + 1] === "1");

/** A valid time without any day could never come: it counts on every day. */
export function repeatCode(days: boolean[], repeatType: number): string {
  const isTimer = repeatType === RepeatType.TIMER;
  if (!days.includes(true)) return isTimer ? "00000000" : EVERY_DAY.validTime;
  return (isTimer ? "1" : "0") + days.map(Number).join("");
}

export function repeatText(code: string, repeatType: number): string {
  const days = weekdaysOf(code);
  return names[repeatType]?.[code] ?? weekdays.filter((_, day) => days[day]).join("、");
}
