/** What a thermometer has measured. */
export interface Reading {
  /** In degrees Celsius: "36.5". */
  temperature: string;
  /** Tells a new reading from one that is sent again. */
  marker?: number;
}

/** By this a thermometer learns that its reading has arrived. */
export const RECEIVED = [0x02, 0x20, 0xdd, 0x02, 0xfd, 0x29, 0x2b];

/** The reading in a frame; nothing in a short one, or when nobody can be as cold or as warm. */
export function readFrame(frame: readonly number[]): Reading | undefined {
  if (frame.length < 14) return undefined;
  const hundredths = frame[6] * 256 + frame[7];
  // The last digit is dropped, not rounded.
  const degrees = Math.floor(hundredths / 10) / 10;
  if (degrees < 34 || degrees > 43) return undefined;
  return { temperature: degrees.toFixed(1), marker: frame[14] };
}
