import { LatestQuestion } from "../../../common/LatestQuestion";
import { LocalStore, stored } from "../../../common/LocalStore";
import { fromHost } from "../../../common/Requests";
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

/** Whether the alarms of a gateway reach this phone. */
export function setAlarms(gatewayName: string, enable: 1 | 0): void {
  const { unitId } = FB();
  change(heard => {
    if (enable) heard[gatewayName] = String(unitId);
    tell(gatewayName, enable);
  });
}

const questions = new LatestQuestion();

/** The phone hears the gateways of the homes that the resident belongs to, and none after a logout. */
function hearAs({ loginState, xid, unitId = "" }: HostBaseInfo, isLatest: () => boolean): void {
  change(heard => {
    if (!loginState) for (const account of Object.keys(heard)) tell(account, 0);
    else if (xid) {
      const known = Object.values(heard).filter(community => typeof community === "string");
      for (const community of new Set([String(unitId), ...known])) hearIn(community, xid, isLatest);
    }
  });
}

/** The server knows the homes of one community. Where it doesn't answer, all stays as it is. */
async function hearIn(unitId: string, xid: string, isLatest: () => boolean): Promise<void> {
  const answer = await feibitRequest<{ account: string }[]>("gateways", {}, { ids: { xid, unitId } });
  if (!answer.ok || !isLatest()) return;
  const homes = listFrom(answer.data).map(({ account }) => account);
  change(heard => {
    for (const account of homes) heard[account] = unitId;
    for (const [account, community] of Object.entries(heard))
      if (community === unitId) tell(account, homes.includes(account) ? 1 : 0);
  });
}

/** Asks the host who uses the phone. Alarms follow its word alone: without an answer nobody has logged out. */
export async function askWhoIsThere() {
  const isLatest = questions.ask();
  const answer = await fromHost(tell => DevovuVazaroz.getInitInfo({}, tell));
  // A host that is still logging in may answer late that nobody is there.
  if (answer.result && isLatest()) hearAs(answer.result, isLatest);
  return answer;
}
