import { LatestQuestion } from "../../../common/LatestQuestion";
import { LocalStore, stored } from "../../../common/LocalStore";
import { listFrom } from "../../../common/replies";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { events } from "../../../host/events";
import type { HouseRecord } from "../../../host/HouseRecord";
import { FB } from "../../../smartHome/FB";
import { feibitRequest } from "../requests/feibitRequest";

/** The gateways that the phone has been told to listen to, by account: who wanted that, and for which house. */
type Heard = Record<string, { xid?: string; roomCode?: string }>;

interface Resident {
  xid?: string;
  unitId?: string;
  houseList?: HouseRecord[];
}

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
  const { xid, roomCode } = FB();
  change(heard => {
    if (enable) heard[gatewayName] = { xid, roomCode };
    else delete heard[gatewayName];
    tell(gatewayName, enable);
  });
}

const questions = new LatestQuestion();

/**
 * The phone hears the gateways of the homes that the resident belongs to, and no others: none after a logout, nor after the
 * loss of a house. Whoever comes back to it hears them again.
 */
export async function hearAs({ xid, unitId, houseList = [] }: Resident): Promise<void> {
  const isLatest = questions.ask();
  const isTheirs = (house: Heard[string]) =>
    house.xid === xid && houseList.some(({ rid }) => String(rid) === String(house.roomCode));
  change(heard => {
    for (const [account, house] of Object.entries(heard)) tell(account, isTheirs(house) ? 1 : 0);
  });
  if (!xid) return;
  // A house may still be theirs whose home they were taken out of.
  const ids = { xid, unitId };
  const answer = await feibitRequest<{ account: string; roomCode: string }[]>("gateways", {}, { ids });
  if (!answer.ok || !isLatest()) return;
  const homes = listFrom(answer.data);
  change(heard => {
    for (const [account, house] of Object.entries(heard))
      if (isTheirs(house) && !homes.some(home => home.account === account)) {
        delete heard[account];
        tell(account, 0);
      }
    for (const { account, roomCode } of homes)
      if (!heard[account] && isTheirs({ xid, roomCode })) {
        heard[account] = { xid, roomCode };
        tell(account, 1);
      }
  });
}

// The home may have closed by then.
events.listen("kNotify_logout", isLoggedIn => {
  if (!isLoggedIn) hearAs({});
});
