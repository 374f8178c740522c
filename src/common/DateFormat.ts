const two = (n: number): string => String(n).padStart(2, "0");

/** Local dates and times as texts. */
export class DateFormat {
  /** Reads "2020-05-01 08:30:00" as a local time; nothing for an empty text, an invalid date for nonsense. */
  static parserDateString(text?: string | null): Date | undefined {
    if (!text) return undefined;
    // Not left to `Date`: phones and browsers read different forms, and some take a bare day as UTC.
    const [year, month, day, hour = 0, minute = 0, second = 0] = (text.match(/\d+/g) ?? []).map(Number);
    return new Date(year, month - 1, day, hour, minute, second);
  }

  static currentDate(): string {
    return DateFormat.formatDate(Date.now(), "yyyy-MM-dd hh:mm:ss");
  }

  static currentDate1(): string {
    return DateFormat.formatDate(Date.now(), "yyyy-MM-dd hh:mm");
  }

  /** "2020-03-05 08:05" */
  static getDateStr(date: Date): string {
    return DateFormat.formatDate(date.getTime());
  }

  /** "2020-03-05" */
  static getDateNoneHourStr(date: Date): string {
    return DateFormat.formatDate(date.getTime(), "yyyy-MM-dd");
  }

  /** "08:05" */
  static getDateOnlyHourStr(date: Date): string {
    return DateFormat.formatDate(date.getTime(), "hh:mm");
  }

  /**
   * Fills a pattern from epoch milliseconds. "y" takes the year's last digits, "M", "d", "h" (0 to 23), "m", "s"
   * and "q" (quarter) one form each, doubled letters with a leading zero, "S" milliseconds. Only the first run of
   * each letter is filled. What isn't a number has no text.
   */
  static formatDate(time: number | string, pattern = "yyyy-MM-dd hh:mm"): string {
    const date = new Date(Number.parseInt(String(time), 10));
    if (Number.isNaN(date.getTime())) return "";
    const fields: [RegExp, number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor(date.getMonth() / 3) + 1],
    ];
    let text = pattern.replace(/y{1,4}/, run => String(date.getFullYear()).slice(-run.length));
    for (const [run, value] of fields)
      text = text.replace(run, ({ length }) => (length > 1 ? two(value) : `${value}`));
    return text.replace("S", String(date.getMilliseconds()));
  }
}
