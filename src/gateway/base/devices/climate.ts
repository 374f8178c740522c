/**
 * The reading of a temperature-humidity sensor in whole degrees Celsius and percent. The sensor packs both into one
 * number: the temperature, which may lie below zero, into the lower 16 bits, the humidity into the upper ones, each in
 * hundredths.
 */
export function climateOf(sensordata: number | string = 0): { temperature: number; humidity: number } {
  const packed = Number(sensordata);
  const whole = (hundredths: number) => Math.round(hundredths / 100) + 0;
  return { temperature: whole((packed << 16) >> 16), humidity: whole(packed >>> 16) };
}
