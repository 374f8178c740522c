import { NetworkManager } from "../host/NetworkManager";

/** Names whose values nobody may read in a log. A reply's plain `code` is none of them. */
const secretName =
  /passw|pwd|psw|(?:pass|pw)(?![\w-])|secret|token|signature|encrypt|(?:sms|verif\w{0,9}|auth|check|open|door|pay|pass|temp|security|invite?|id)_?-?code|(?<![\w-])(?:id|identity|card|bank|certificate)_?(?:card|no|num|number)|cvv/i;

/** Such a name in a text, and its value, which may stand in quotes, also in those of a JSON text within another. */
const secretInText = new RegExp(
  String.raw`(?<![\w-])([\w-]*(?:${secretName.source})[\w-]*[\\"]*\s*[=:]\s*)(?:(\\*")(.*?)(?:\2|$)|[^&\s",;}\\]+)`,
  "gi",
);

/** Identity and card numbers are 15 to 19 digits long; an identity number may end in X. */
const longNumber = /(?<![\w.])\d{14,18}[\dXx](?!\w)/g;

/** The app's one way into a log: the host's, with every secret masked. */
export function log(about: string, details?: unknown): void {
  NetworkManager.logMsg(maskText(about) + (details === undefined ? "" : ` ${masked(details)}`));
}

/** Nobody reads further, and the masks take their time with long texts. */
const READ = 10_000;

/** The JSON text of a value without its secrets; texts that hold JSON themselves are masked inside. */
export function masked(value: unknown): string {
  const seen = new Set<unknown>();
  const text = JSON.stringify(value, (name, field) => {
    if (field === null || field === undefined || field === "") return field;
    if (secretName.test(name)) return "***";
    if (typeof field === "object") {
      if (seen.has(field)) return "…";
      seen.add(field);
      return field;
    }
    if (typeof field === "number") return String(field).match(longNumber) ? "***" : field;
    return typeof field === "string" ? maskText(field) : field;
  });
  return text ?? String(value);
}

function maskText(whole: string): string {
  // The rest of a number that was cut through wouldn't be known for what it is.
  const text = whole.length > READ ? whole.slice(0, READ).replace(/\b\w+$/, "") : whole;
  if (/^\s*[[{]/.test(text)) {
    try {
      return masked(JSON.parse(text));
    } catch {
      // Not JSON after all.
    }
  }
  return text.replace(secretInText, "$1***").replace(longNumber, "***");
}
