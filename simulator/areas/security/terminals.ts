/** A terminal of an alarm gateway, in the form in which screens get it. */
export interface Terminal {
  sn: string;
  /** Its kind, see `kinds`. */
  code: string;
  name: string;
  /** "1": the gateway's siren sounds for it. */
  isaomrel: "0" | "1";
}

export const SIREN = "104";

/** Kinds of terminals, and what a new one is called. */
const kinds: Record<string, string> = {
  "001": "门磁",
  "003": "红外人体感应",
  "004": "烟感探测器",
  "005": "煤气感应探测器",
  "006": "SOS求救器",
  "007": "门铃",
  "008": "幕帘报警器",
  [SIREN]: "声光报警器",
  "105": "插座",
};

/** These watch over life rather than over the home, so they raise alarms at any time. */
const alwaysAwake = ["004", "005", "006"];

export const neverSleeps = ({ code }: Terminal): boolean => alwaysAwake.includes(code);

/** A serial tells the kind after its first letter. */
const kindOf = (sn: string): string => sn.slice(1, 4);

/** The factory gives each terminal a second code, too. */
const factoryCode = (sn: string): string => `M${[...sn].reverse().join("")}`;

export const newTerminal = (sn: string, name?: string): Terminal => {
  const code = kindOf(sn);
  return { sn, code, name: name ?? kinds[code], isaomrel: "0" };
};

/** What the code on a terminal says. */
export const labelOf = (sn: string): string => `code:${kindOf(sn)}&mcode:${factoryCode(sn)}&sn:${sn}`;

/** Whether a scanned label was read right. */
export const isLabel = (
  text: string,
  { sn, code, mCode }: { sn: string; code: string; mCode: string },
): boolean => text === labelOf(sn) && code === kindOf(sn) && mCode === factoryCode(sn);

/** Terminals that still lie in their boxes, by what is in them. */
export const boxes: Record<string, string> = {
  卧室门磁: "T0017000101",
  走廊红外: "T0037000102",
  厨房烟感: "T0047000103",
  第一个声光报警器: "T1047000104",
  第二个声光报警器: "T1047000105",
  插座: "T1057000106",
};
