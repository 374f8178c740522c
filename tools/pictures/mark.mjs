// @ts-check
/**
 * The mark of a drawn file: a text chunk with the hash of the drawing it shows and of its own pixels. So the
 * files themselves tell what is ours and up to date. A PNG without a valid mark is a designer's.
 */
import { createHash } from "node:crypto";
import { chunk } from "./png.mjs";

const MARK = "Drawn";
/** The mark stands right after the signature (8 bytes) and the header chunk (25 bytes). */
const MARK_AT = 33;
/** Length, type, "Drawn", a zero byte, two 40-digit hashes, checksum. */
const MARK_SIZE = 4 + 4 + MARK.length + 1 + 80 + 4;

/** @param {string | Uint8Array} data */
export const hash = data => createHash("sha1").update(data).digest("hex");

/**
 * @param {Buffer} png
 * @param {string} drawing hash of the drawing
 */
export function withMark(png, drawing) {
  const mark = chunk("tEXt", Buffer.from(`${MARK}\0${drawing}${hash(png)}`, "latin1"));
  return Buffer.concat([png.subarray(0, MARK_AT), mark, png.subarray(MARK_AT)]);
}

/**
 * The hash of the drawing a file shows, or undefined when the file isn't ours.
 * @param {Buffer} file
 */
export function readMark(file) {
  const text = file.toString("latin1", MARK_AT + 4, MARK_AT + MARK_SIZE - 4);
  if (!text.startsWith(`tEXt${MARK}\0`)) return undefined;
  const pixels = Buffer.concat([file.subarray(0, MARK_AT), file.subarray(MARK_AT + MARK_SIZE)]);
  return text.endsWith(hash(pixels)) ? text.slice(-80, -40) : undefined;
}
