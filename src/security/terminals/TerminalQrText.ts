import { isSiren } from "../SecurityGateway";

/** What the code on a terminal says. A text may leave any of it out. */
export interface TerminalLabel {
  /** The terminal's kind. */
  code?: string;
  mcode?: string;
  sn?: string;
}

const LEAST_PIECES = 3;

const piecesOf = (text: string) => text.split("&").map(piece => piece.split(":"));

/** Whether the code is a siren's, also where it names another kind as well. */
export const namesSiren = (text: string): boolean =>
  piecesOf(text).some(([key, code]) => key === "code" && isSiren({ code }));

/** Reads a terminal's code, such as "code:001&mcode:M42&sn:T0017000101"; nothing when it is none. */
export function readTerminalQrText(text: string): TerminalLabel | undefined {
  const pieces = piecesOf(text);
  if (pieces.length < LEAST_PIECES) return undefined;
  return Object.fromEntries(pieces.map(([key, value = ""]) => [key, value]));
}
