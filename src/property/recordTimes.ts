/** The property platform sends times as "2024-05-31 09:05:00". Shorter ones say nothing that can be relied on. */
const beginning = (time: string | null | undefined, length: number): string =>
  time && time.length >= length ? time.slice(0, length) : "";

/** "2024-05-31". */
export const dayOf = (time?: string | null): string => beginning(time, 10);

/** "2024-05-31 09:05". */
export const minuteOf = (time?: string | null): string => beginning(time, 16);
