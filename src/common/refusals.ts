import type { HostMessage } from "../host/hostModule";
import { toast } from "./indicator";
import { NO_REPLY, type Refused, wordsOf } from "./Requests";

/** How a screen tells of a refusal. Left out, the server's own text is shown, or that the network failed. */
export interface RefusalWording {
  /** Shown whatever the server says. */
  text?: string;
  /** Shown when the server says nothing of its own. */
  otherwise?: string;
  /** Shown when no reply came at all; null for nothing. */
  lost?: string | null;
  /** Which of the reply's two texts counts, where that isn't the usual one. */
  first?: Refused["first"];
  /** What is shown for single codes, by code. It goes before any other text. */
  byCode?: Record<string, string>;
  /** Codes that are no news to the resident, whatever else is given here. */
  silent?: (string | number)[];
}

/** For an order to open a door that nobody answered: it may have opened all the same. */
export const LOOK_AT_DOOR = "暂未收到回应，请查看门是否已打开";

/** What the resident is told; nothing where there is nothing to tell. */
export function refusalText({ reply, first: usual }: Refused, how: RefusalWording = {}): string | undefined {
  const {
    text,
    otherwise = NO_REPLY,
    lost = text ?? otherwise,
    first = usual,
    byCode = {},
    silent = [],
  } = how;
  if (!reply) return lost ?? undefined;
  if (silent.some(code => String(code) === String(reply.code))) return undefined;
  return byCode[String(reply.code)] ?? text ?? (wordsOf(reply, first) || otherwise);
}

/** Tells the resident of a refusal, in the toast of the host. */
export function tellRefusal(
  host: { logErrorMsg(message: HostMessage): void },
  refused: Refused,
  how?: RefusalWording,
): void {
  toast(host, refusalText(refused, how));
}
