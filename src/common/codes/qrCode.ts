/** `format` tells the level of correction, and that every other module is inverted (`isInverted`). */
interface Size {
  side: number;
  check: number;
  blocks: number[];
  format: number;
}

/**
 * At the highest level of correction: a picture may lie over the middle. The smaller sizes would be unreadable beneath it,
 * the larger ones need more patterns than are drawn here.
 */
const coverable: Size[] = [
  { side: 37, check: 22, blocks: [11, 11, 12, 12], format: 0x1689 },
  { side: 41, check: 28, blocks: [15, 15, 15, 15], format: 0x1689 },
];
/** For a short text with nothing over it: fewer modules, which can still be read where the code is small. */
const short: Size = { side: 25, check: 16, blocks: [28], format: 0x5412 };

const isInverted = (x: number, y: number): boolean => (x + y) % 2 === 0;

const sum = (numbers: number[]): number => numbers.reduce((total, one) => total + one, 0);
const bitsOf = (value: number, count: number): boolean[] =>
  Array.from({ length: count }, (_, place) => ((value >> (count - 1 - place)) & 1) === 1);

/**
 * A text as a QR code: its rows, true for a dark module. Nothing for a text of more than 58 signs, or of others than those
 * of ASCII.
 */
export function qrCode(text: string, isCovered = false): boolean[][] | undefined {
  const sizes = isCovered ? coverable : [short, ...coverable];
  const size = sizes.find(({ blocks }) => text.length + 2 <= sum(blocks));
  if (!size || !/^[ -~]+$/.test(text)) return undefined;
  const { rows, isFixed } = patterns(size);
  const bits = interleaved(contents(text, sum(size.blocks)), size).flatMap(byte => bitsOf(byte, 8));
  for (const [x, y] of road(size.side))
    if (!isFixed(x, y)) rows[y][x] = (bits.shift() ?? false) !== isInverted(x, y);
  return rows;
}

/** The kind of text, its length, the text itself, and filling bytes. */
function contents(text: string, length: number): number[] {
  const bytes = [4, text.length, ...[...text].map(sign => sign.charCodeAt(0)), 0];
  // The kind takes half a byte, so everything after it is shifted by as much.
  const shifted = bytes.slice(1).map((byte, place) => ((bytes[place] << 4) | (byte >> 4)) & 255);
  return Array.from({ length }, (_, place) => shifted[place] ?? [0xec, 0x11][(place - shifted.length) % 2]);
}

/** The data and check bytes of all blocks, in turn: a stain then harms each block a little, and none beyond repair. */
function interleaved(data: number[], { blocks, check }: Size): number[] {
  const parts = blocks.map((length, place) => {
    const start = sum(blocks.slice(0, place));
    return data.slice(start, start + length);
  });
  const inTurn = (lists: number[][]) =>
    Array.from({ length: Math.max(...lists.map(list => list.length)) }, (_, place) =>
      lists.flatMap(list => list.slice(place, place + 1)),
    ).flat();
  return [...inTurn(parts), ...inTurn(parts.map(part => checkBytes(part, check)))];
}

/** Multiplies in the field of 256 elements that Reed-Solomon codes calculate in. */
function times(a: number, b: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit -= 1) {
    product = (product << 1) ^ ((product >> 7) * 0x11d);
    if ((b >> bit) & 1) product ^= a;
  }
  return product;
}

/** What remains of the data after a division by (x - 1)(x - 2)(x - 4)…: the Reed-Solomon code. */
function checkBytes(data: number[], count: number): number[] {
  let divisor = [1];
  for (let root = 1, step = 0; step < count; step += 1, root = times(root, 2))
    divisor = [...divisor, 0].map((factor, place) => factor ^ times(divisor[place - 1] ?? 0, root));
  let rest = Array<number>(count).fill(0);
  for (const byte of data) {
    const lead = byte ^ rest[0];
    rest = [...rest.slice(1), 0].map((one, place) => one ^ times(divisor[place + 1], lead));
  }
  return rest;
}

/** What a camera finds the code by, and the format: the same in every code of a size. */
function patterns({ side, format }: Size) {
  const fixed: (boolean | undefined)[][] = Array.from({ length: side }, () => Array(side).fill(undefined));
  const set = (x: number, y: number, dark: boolean) => {
    if (x >= 0 && y >= 0 && x < side && y < side) fixed[y][x] = dark;
  };
  /** Squares in each other; the light ones are told by their distance from the middle. */
  const eye = (middleX: number, middleY: number, radius: number, light: number[]) => {
    for (let y = -radius; y <= radius; y += 1)
      for (let x = -radius; x <= radius; x += 1)
        set(middleX + x, middleY + y, !light.includes(Math.max(Math.abs(x), Math.abs(y))));
  };
  for (let place = 0; place < side; place += 1) {
    set(place, 6, place % 2 === 0);
    set(6, place, place % 2 === 0);
  }
  eye(3, 3, 4, [2, 4]);
  eye(side - 4, 3, 4, [2, 4]);
  eye(3, side - 4, 4, [2, 4]);
  eye(side - 7, side - 7, 2, [1]);
  // The format stands there twice, around the first eye and beside the two others.
  const around = [0, 1, 2, 3, 4, 5, 7, 8];
  bitsOf(format, 15)
    .reverse()
    .forEach((dark, bit) => {
      if (bit < 8) set(8, around[bit], dark);
      else set(around[14 - bit], 8, dark);
      if (bit < 8) set(side - 1 - bit, 8, dark);
      else set(8, side - 15 + bit, dark);
    });
  set(8, side - 8, true);
  return {
    rows: fixed.map(row => row.map(dark => dark ?? false)),
    isFixed: (x: number, y: number) => fixed[y][x] !== undefined,
  };
}

/** The way of the data: up and down in stripes of two modules, from the right. Column 6 belongs to a pattern. */
function* road(side: number): Generator<[x: number, y: number]> {
  let up = true;
  for (let right = side - 1; right > 0; right -= 2) {
    if (right === 6) right = 5;
    for (let step = 0; step < side; step += 1) {
      const y = up ? side - 1 - step : step;
      yield [right, y];
      yield [right - 1, y];
    }
    up = !up;
  }
}
