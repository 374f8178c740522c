/*
 * Checks `readFrame` on both sides of each limit, with and without a marker, and on a short frame.
 */
import { readFrame } from "./frames";

const frame = (high: number, low: number, ...marker: number[]) => [
  ...[0, 0, 0, 0, 0, 0, high, low, 0, 0, 0, 0, 0, 0],
  ...marker,
];

// 0x0e05 is 3589 and reads as 35.8. Just outside the limits, 3399 gives 33.9 and 4310 gives 43.1;
// slicing one byte off leaves 13.
test.each([
  [frame(0x0e, 0x05, 7), { temperature: "35.8", marker: 7 }],
  [frame(0x0e, 0x10), { temperature: "36.0", marker: undefined }],
  [frame(0x0d, 0x48, 7), { temperature: "34.0", marker: 7 }],
  [frame(0x0d, 0x47, 7), undefined],
  [frame(0x10, 0xd5, 7), { temperature: "43.0", marker: 7 }],
  [frame(0x10, 0xd6, 7), undefined],
  [frame(0x0e, 0x05).slice(1), undefined],
])("%j reads %j", (bytes, reading) => expect(readFrame(bytes)).toEqual(reading));
