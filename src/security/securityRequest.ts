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
const listsSomething: Rule = reply => reply !== undefined && saysNoRefusal(reply);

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

/** The room that the SDK has in mind: one for the whole app, whichever screen has told it. */
let sdkUser: string | undefined;

/** Whether what the SDK does without being told a room, it does in this one. */
export const isSdkIn = (uid: string): boolean => uid === sdkUser;

interface GatewayQuery {
  uid?: string;
  page?: number | string;
  size?: string;
}

/**
 * A room's gateways, the current one first: with a `uid` those of that room, which the SDK then keeps in mind, otherwise
 * those of the room that it was told of last.
 */
export async function askGateways(query: GatewayQuery = {}): Promise<SecurityAnswer<SecurityGateway[]>> {
  if (query.uid === undefined) return listGateways(SHRequestCode.GET_GATEWAY_LIST, query);
  sdkUser = undefined;
  const answer = await listGateways(SHRequestCode.INIT_SDK, query);
  sdkUser = answer.ok ? query.uid : undefined;
  return answer;
}

/** Has the SDK keep this room in mind, unless it does already. Answers whether it does. */
export const enterRoom = async (uid: string): Promise<boolean> =>
  isSdkIn(uid) || (await askGateways({ uid })).ok;

async function listGateways(
  code: SHRequestCode,
  query: GatewayQuery,
): Promise<SecurityAnswer<SecurityGateway[]>> {
  const answer = await securityRequest<SecurityGateway[] | null>(code, { ...query });
  if (!answer.ok) return answer;
  const data = answer.data ?? [];
  // A room without gateways has no list; whatever else comes in its place is no answer.
  return Array.isArray(data)
    ? { ...answer, data: listFrom(data) }
    : { ok: false, refused: false, desc: NO_REPLY };
}
