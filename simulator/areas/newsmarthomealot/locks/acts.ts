import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { wifiLock } from "./lockOf";

export const acts: Record<string, Act> = {
  /** The number of whoever leaves goes to the next finger. */
  "replaces a fingerprint"({ estate }, which) {
    const lock = wifiLock(estate);
    const { userId } = chosen(lock.users, which);
    lock.users = lock.users.filter(user => user.userId !== userId);
    lock.users.push({ userId, userName: `用户${userId}` });
  },
};
