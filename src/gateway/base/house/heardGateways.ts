import { LocalStore, stored } from "../../../common/LocalStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, fromHost, isUnanswered } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import type { HostBaseInfo } from "../../../host/HostBaseInfo";
import { FB } from "../../../smartHome/FB";
import { feibitRequest } from "../requests/feibitRequest";

/** The gateways that the phone has listened to, by account: in which community. Older scripts kept a record in its place. */
type Heard = Record<string, unknown>;

const KEY = "heardGateways";

const tell = (gatewayName: string, enable: 1 | 0): void =>
  DevovuVazaroz.resetFeebiPushServiceEnable({ gatewayName, enable });

let lastChange: Promise<unknown> = Promise.resolve();

/** The phone goes on listening when the script has ended, so that the next one has to know. */
function change(step: (heard: Heard) => void): void {
  lastChange = lastChange.then(async () => {
    let heard: Heard = {};
    await LocalStore.inquireData<Heard>(KEY, kept => (heard = stored(kept) ?? {}));
    step(heard);
    await LocalStore.saveData(KEY, heard);
  });
}

let questions = 0;
/** By account: the newest question that has told whose a gateway is. */
const answered = new Map<string, number>();

/**
 * Puts a question about gateways, and gives what tells of each whether the answer counts: not where a later question has
 * been answered already. An older list would bring back a home that was left, and silence one that was joined.
 */
export function askOfGateways(): (account: string) => boolean {
  questions += 1;
  const own = questions;
  return account => {
    if (own < (answered.get(account) ?? 0)) return false;
    answered.set(account, own);
    return true;
  };
}

/** Whether the alarms of a gateway reach this phone. */
export function setAlarms(gatewayName: string, enable: 1 | 0, counts = askOfGateways()): void {
  if (!counts(gatewayName)) return;
  const { unitId } = FB();
  change(heard => {
    if (enable) heard[gatewayName] = String(unitId);
    tell(gatewayName, enable);
  });
}

/** The resident has left a home, or deleted its gateway, and wants none of its alarms: if that has been done. */
export function silence(gatewayName: string, leaving: Answer<unknown>): void {
  if (leaving.ok) setAlarms(gatewayName, 0);
  // Only the server knows which homes are theirs now.
  else if (isUnanswered(leaving)) askWhoIsThere(false);
}

const words = new NewestAnswer();
/** Who is logged in, by the host's newest word. */
let resident: string | undefined;

/** The phone hears the gateways of the homes that the resident belongs to, and none after a logout. */
function hearAs({ loginState, xid, unitId = "" }: HostBaseInfo): void {
  resident = loginState ? xid : undefined;
  change(heard => {
    if (!loginState) for (const account of Object.keys(heard)) tell(account, 0);
    else if (xid) {
      const known = Object.values(heard).filter(community => typeof community === "string");
      for (const community of new Set([String(unitId), ...known])) hearIn(community, xid);
    }
  });
}

/** The server knows the homes of one community. Where it doesn't answer, all stays as it is. */
async function hearIn(unitId: string, xid: string): Promise<void> {
  const counts = askOfGateways();
  const answer = await feibitRequest<{ account: string }[]>("gateways", {}, { ids: { xid, unitId } });
  if (!answer.ok || resident !== xid) return;
  const homes = listFrom(answer.data).map(({ account }) => account);
  change(heard => {
    for (const account of homes) heard[account] = unitId;
    for (const [account, community] of Object.entries(heard))
      if (community === unitId && counts(account)) tell(account, homes.includes(account) ? 1 : 0);
  });
}

/**
 * Asks the host who uses the phone. Alarms follow its word alone: without an answer nobody has logged out. After news,
 * such as a login, its answers to earlier questions don't count: they may still say that nobody is there.
 */
export async function askWhoIsThere(hasNews = true) {
  if (hasNews) words.outdate();
  const counts = words.ask();
  const answer = await fromHost(tell => DevovuVazaroz.getInitInfo({}, tell));
  if (answer.result && counts(true)) hearAs(answer.result);
  return answer;
}
