import { LatestQuestion } from "../common/LatestQuestion";
import {
  type Accepted,
  callBackKey,
  fromHost,
  NO_REPLY,
  type Refused,
  type ServerReply,
} from "../common/Requests";
import { listFrom } from "../common/replies";
import { SmartHomeManager } from "../host/SmartHomeManager";
import type { SecurityGateway } from "./SecurityGateway";
import { SHRequestCode } from "./SHRequestCode";

/** Screens tell of a refusal in words of their own: the SDK has none for residents. */
export interface SecurityRefused extends Refused {
  /** The SDK understood, and said no. Otherwise something failed on the way. */
  refused: boolean;
}

export type SecurityAnswer<T> = Accepted<T> | SecurityRefused;

/** Which replies count as a success; nothing where none could be read. */
type Rule = (reply?: ServerReply) => boolean;

const saysOk: Rule = reply => reply?.status === "OK";
const saysNoRefusal: Rule = reply => (reply?.status ?? "OK") === "OK";
const listsSomething: Rule = reply =>
  reply !== undefined && (listFrom(reply.result as unknown[]).length > 0 || saysNoRefusal(reply));

/** Where a success may go without "OK". */
const rules: Partial<Record<SHRequestCode, Rule>> = {
  [SHRequestCode.INIT_SDK]: listsSomething,
  [SHRequestCode.GET_GATEWAY_LIST]: listsSomething,
  [SHRequestCode.GET_TERMINAL_BY_GATEWAY_ID]: listsSomething,
  [SHRequestCode.GET_LINKPAGE_TERMINALS]: listsSomething,
  [SHRequestCode.ADD_LINKPAGE_TERMINAL]: saysNoRefusal,
  [SHRequestCode.DELETE_LINKPAGE_TERMINAL]: saysNoRefusal,
  [SHRequestCode.START_BIND]: saysNoRefusal,
  // Whether the siren sounds is for the resident to hear.
  [SHRequestCode.CONTROL_TERMINAL]: () => true,
};

/** A gateway may take minutes to join a Wi-Fi. */
const BINDING_LIMIT = 5 * 60_000;

/** Asks the SDK of the alarm gateways. The answer's `data` is the SDK's `result`. */
export async function securityRequest<T = unknown>(
  code: SHRequestCode,
  parameters: Record<string, unknown> = {},
): Promise<SecurityAnswer<T>> {
  const request = { requestId: code, callBackKey: callBackKey(), parameters };
  const limit = code === SHRequestCode.START_BIND ? BINDING_LIMIT : undefined;
  const { error, result } = await fromHost(answer => SmartHomeManager.request(request, answer), { limit });
  if (error) return { ok: false, refused: false, reply: error, desc: NO_REPLY };
  const reply = result && typeof result === "object" ? (result as ServerReply) : undefined;
  if (!(rules[code] ?? saysOk)(reply)) return { ok: false, refused: true, reply, desc: NO_REPLY };
  return { ok: true, data: reply?.result as T, reply: reply ?? {} };
}

/** The room that the SDK has in mind: one for the whole app, whichever function has told it. Nothing while that is in doubt. */
let sdkUser: string | undefined;
const tellings = new LatestQuestion();

type Gateways = Promise<SecurityAnswer<SecurityGateway[]>>;

/** A room's gateways, the current one first. The SDK then keeps the room in mind. */
export async function askGateways(uid: string): Gateways {
  const isLatest = tellings.ask();
  sdkUser = undefined;
  const answer = await listGateways(SHRequestCode.INIT_SDK, { uid });
  sdkUser = answer.ok && isLatest() ? uid : undefined;
  return answer;
}

/** The same anew. The host may open the alarm system of another room over this one at any time, and the SDK follows. */
export async function askGatewaysAgain(uid: string): Gateways {
  const answer = uid === sdkUser && (await listGateways(SHRequestCode.GET_GATEWAY_LIST));
  return answer && uid === sdkUser ? answer : askGateways(uid);
}

/** A page of them. */
export async function askGatewayPage(uid: string, page: { page: number | string; size: string }): Gateways {
  const answer = (await enterRoom(uid)) && (await listGateways(SHRequestCode.GET_GATEWAY_LIST, page));
  return answer && uid === sdkUser ? answer : UNREADABLE;
}

/** Has the SDK keep this room in mind, and answers whether it does: whatever it isn't told a room for happens there. */
export async function enterRoom(uid: string): Promise<boolean> {
  if (uid !== sdkUser) await askGateways(uid);
  return uid === sdkUser;
}

const UNREADABLE: SecurityRefused = { ok: false, refused: false, desc: NO_REPLY };

async function listGateways(code: SHRequestCode, query: object = {}): Gateways {
  const answer = await securityRequest<SecurityGateway[] | null>(code, { ...query });
  if (!answer.ok) return answer;
  const data = answer.data ?? [];
  // A room without gateways has no list; whatever else comes in its place is no answer.
  return Array.isArray(data) ? { ...answer, data: listFrom(data) } : UNREADABLE;
}
