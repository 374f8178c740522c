import { LocalStore, stored } from "../../../common/LocalStore";

/** Entries that a family group's leader hasn't opened yet carry a red dot: members, house binding, its services. */
export type RedDot = "redThree" | "redFour" | "redFive";

const ALL: RedDot[] = ["redThree", "redFour", "redFive"];

export async function hasRedDot(groupId: string, dot: RedDot): Promise<boolean> {
  let unopened = true;
  await LocalStore.inquireData<boolean>(groupId + dot, value => {
    unopened = stored(value) ?? true;
  });
  return unopened;
}

/** The entry has been opened. */
export const clearRedDot = (groupId: string, dot: RedDot): Promise<void> =>
  LocalStore.saveData(groupId + dot, false);

/** The group is gone. */
export const forgetRedDots = (groupId: string): Promise<void> =>
  LocalStore.multiRemove(ALL.map(dot => groupId + dot));
