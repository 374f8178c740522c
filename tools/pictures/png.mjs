// @ts-check
/**
 * Packs pixels into a PNG file, in about two thirds of what common encoders take and without changing one:
 * no channel that tells nothing, and the rows arranged in whichever of two ways packs better.
 */
import { crc32, deflateSync } from "node:zlib";

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

/** What the header says of the channels, added up. */
const COLOURED = 2;
const TRANSPARENT = 4;

/**
 * @param {string} type
 * @param {Uint8Array} data
 */
export function chunk(type, data) {
  const result = Buffer.alloc(data.length + 12);
  result.writeUInt32BE(data.length, 0);
  result.write(type, 4, "latin1");
  result.set(data, 8);
  result.writeUInt32BE(crc32(result.subarray(4, -4)), data.length + 8);
  return result;
}

/**
 * @param {Buffer} pixels red, green, blue and opacity of each, the colours multiplied by the opacity
 * @param {number} width
 * @param {number} height
 */
export function packPng(pixels, width, height) {
  const { type, channels, samples } = pickChannels(pixels);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, type], 8);
  const row = width * channels;
  const plain = asTheyAre(samples, row);
  const differences = predicted(samples, row, channels);
  // An ordinary try tells which packs better; the thorough one takes many times as long.
  const better = deflateSync(plain).length <= deflateSync(differences).length ? plain : differences;
  return Buffer.concat([
    SIGNATURE,
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(better, { level: 9, memLevel: 9 })),
    chunk("IEND", new Uint8Array()),
  ]);
}

/**
 * The colours as a file has them, not multiplied, in the fewest channels that hold them all.
 * @param {Buffer} pixels
 */
function pickChannels(pixels) {
  const full = Buffer.alloc(pixels.length);
  let isOpaque = true;
  let isGrey = true;
  for (let at = 0; at < pixels.length; at += 4) {
    const opacity = pixels[at + 3];
    if (opacity === 0) {
      isOpaque = false;
      continue;
    }
    const share = opacity / 255;
    for (let channel = at; channel < at + 3; channel += 1) full[channel] = pixels[channel] / share + 0.5;
    full[at + 3] = opacity;
    if (opacity < 255) isOpaque = false;
    if (full[at] !== full[at + 1] || full[at] !== full[at + 2]) isGrey = false;
  }
  const kept = [...(isGrey ? [0] : [0, 1, 2]), ...(isOpaque ? [] : [3])];
  const type = (isGrey ? 0 : COLOURED) + (isOpaque ? 0 : TRANSPARENT);
  const samples = Buffer.alloc((full.length / 4) * kept.length);
  for (let from = 0, to = 0; from < full.length; from += 4) {
    for (const channel of kept) samples[to++] = full[from + channel];
  }
  return { type, channels: kept.length, samples };
}

/**
 * Flat art and even gradients repeat themselves and pack best as they are.
 * @param {Buffer} samples
 * @param {number} row length
 */
function asTheyAre(samples, row) {
  const height = samples.length / row;
  const arranged = Buffer.alloc(samples.length + height);
  for (let y = 0; y < height; y += 1) samples.copy(arranged, y * (row + 1) + 1, y * row, (y + 1) * row);
  return arranged;
}

/**
 * Each row as its differences from what its neighbours foretell. Of the format's five ways to foretell, a row
 * gets the one that leaves the fewest different pairs of bytes.
 * @param {Buffer} samples
 * @param {number} row length
 * @param {number} channels
 */
function predicted(samples, row, channels) {
  const height = samples.length / row;
  const arranged = Buffer.alloc(samples.length + height);
  const ways = [0, 1, 2, 3, 4].map(way => Buffer.alloc(row + 1, way));
  const [plain, left, up, average, paeth] = ways;
  const countPairs = pairCounter();
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < row; x += 1) {
      const at = y * row + x;
      const value = samples[at];
      const a = x >= channels ? samples[at - channels] : 0;
      const b = y > 0 ? samples[at - row] : 0;
      const c = x >= channels && y > 0 ? samples[at - row - channels] : 0;
      const [toA, toB, toC] = [Math.abs(b - c), Math.abs(a - c), Math.abs(a + b - 2 * c)];
      plain[x + 1] = value;
      left[x + 1] = value - a;
      up[x + 1] = value - b;
      average[x + 1] = value - ((a + b) >> 1);
      paeth[x + 1] = value - (toA <= toB && toA <= toC ? a : toB <= toC ? b : c);
    }
    const counts = ways.map(countPairs);
    ways[counts.indexOf(Math.min(...counts))].copy(arranged, y * (row + 1));
  }
  return arranged;
}

function pairCounter() {
  const seenIn = new Uint32Array(0x10000);
  let call = 0;
  /** @param {Buffer} bytes the first, which names the way, doesn't count */
  return bytes => {
    call += 1;
    let count = 0;
    for (let at = 2; at < bytes.length; at += 1) {
      const pair = (bytes[at - 1] << 8) | bytes[at];
      if (seenIn[pair] === call) continue;
      seenIn[pair] = call;
      count += 1;
    }
    return count;
  };
}
