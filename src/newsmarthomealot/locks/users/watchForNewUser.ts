import type { ScreenLife } from "../../../common/ScreenLife";
import type { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";
import { askEverySecond } from "../lock/askEverySecond";
import type { WifiLockUser } from "../lock/lockRecords";

type NewUserWatch =
  | { end: "found"; user: WifiLockUser }
  /** The list has grown, yet by nobody new. */
  | { end: "nobody" }
  /** The list stayed as it was for too long. */
  | { end: "late" }
  | { end: "stopped" };

/** How many lists are waited for. */
const LISTS = 47;

/**
 * Waits for somebody on the lock who isn't among the users `known` before. The first question is a second away;
 * `onAsking` gets what stops them. Once the screen has closed nothing more comes.
 */
export async function watchForNewUser(
  life: ScreenLife,
  lockVM: AIoTWifiLockVM,
  known: readonly WifiLockUser[],
  onAsking: (stop: () => void) => void,
): Promise<NewUserWatch> {
  let knownIds = known.map(({ userId }) => String(userId));
  const watch = askEverySecond(
    LISTS,
    async () => ({ before: knownIds, list: await lockVM.requestUserList() }),
    ({ before, list }): NewUserWatch | undefined => {
      if (!list.ok) return undefined;
      const ids = list.data.map(({ userId }) => String(userId));
      const rowIndex = ids.findLastIndex(id => !before.includes(id));
      // One finger isn't several users: where nobody was known, the list before just didn't tell them.
      const isNew = rowIndex >= 0 && (before.length > 0 || ids.length === 1);
      if (isNew) return { end: "found", user: { ...list.data[rowIndex], rowIndex } };
      // The number of whoever is deleted meanwhile goes to the next finger. A list without anybody makes nobody unknown.
      if (ids.length > 0) knownIds = knownIds.filter(id => ids.includes(id));
      return ids.length > before.length ? { end: "nobody" } : undefined;
    },
  );
  let silence: "late" | "stopped" = "late";
  onAsking(() => {
    silence = "stopped";
    watch.stop();
  });
  life.whenClosed(watch.stop);
  return (await life.until(watch.verdict)) ?? { end: silence };
}
