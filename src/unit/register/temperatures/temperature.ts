/** What the field holds after a change: digits, and at most one of them behind the point. */
export const typedTemperature = (text: string): string =>
  text
    .replace(/^0(\d+)$/, "$1")
    .replace(/[^\d.]+$/, "")
    .replace(/\.(\d?)\.+/, ".$1")
    .replace(/(\.\d).+/, "$1");

/** Once typed, "37" reads "37.0". */
export const completeTemperature = (text: string): string =>
  text.length === 2 && Number(text) > 30 && Number(text) < 50 ? `${text}.0` : text;

/** From "30.0" to "49.9". */
export const isTemperature = (text: string): boolean => /^[34]\d\.\d$/.test(text);
