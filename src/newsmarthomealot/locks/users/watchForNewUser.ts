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
  const knownIds = new Set(known.map(({ userId }) => String(userId)));
  const watch = askEverySecond<Awaited<ReturnType<typeof lockVM.requestUserList>>, NewUserWatch>(
    LISTS,
    () => lockVM.requestUserList(),
    list => {
      if (!list.ok) return undefined;
      const rowIndex = list.data.findLastIndex(({ userId }) => !knownIds.has(String(userId)));
      if (rowIndex >= 0) return { end: "found", user: { ...list.data[rowIndex], rowIndex } };
      return list.data.length > known.length ? { end: "nobody" } : undefined;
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
