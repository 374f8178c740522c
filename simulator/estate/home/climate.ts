const HOUR = 3_600_000;
const DAY = 24 * HOUR;

interface Climate {
  /** Hundredths of a degree Celsius. */
  temperature: number;
  /** Hundredths of a percent. */
  humidity: number;
}

/** The air of a room at a time: warmest in the afternoon, driest then, and no day quite like another. */
export function climateAt(time: number): Climate {
  const date = new Date(time);
  const hour = date.getHours() + date.getMinutes() / 60;
  const warmth = Math.cos(((hour - 15) / 24) * 2 * Math.PI);
  const day = Math.floor(time / DAY);
  const weather = Math.sin(day * 1.7) + Math.sin(day * 0.6);
  return {
    temperature: Math.round(2400 + 260 * warmth + 110 * weather + 15 * Math.sin(hour * 5)),
    humidity: Math.round(5600 - 720 * warmth - 380 * weather + 60 * Math.sin(hour * 3)),
  };
}

interface HistoryPoint extends Climate {
  /** "2025-01-31 08" for an hour, "2025-01-31" for a day. */
  groupTime: string;
}

/** The readings of today's hours, or of the last 7 or 30 days, as far back as the sensor has been there. */
export function climateHistory(days: number, since: number, now: number): HistoryPoint[] {
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  if (days === 1) {
    const hours = Array.from({ length: new Date(now).getHours() + 1 }, (_, hour) => midnight + hour * HOUR);
    return hours
      .filter(time => time >= since)
      .map(time => ({ groupTime: dayAndHour(time), ...climateAt(time) }));
  }
  const middays = Array.from({ length: days }, (_, index) => midnight - (days - 1 - index) * DAY + DAY / 2);
  return middays
    .filter(time => time + DAY / 2 > since)
    .map(time => ({ groupTime: dayAndHour(time).slice(0, 10), ...climateAt(time) }));
}

function dayAndHour(time: number): string {
  const date = new Date(time);
  const two = (number: number) => String(number).padStart(2, "0");
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${two(date.getHours())}`;
}
