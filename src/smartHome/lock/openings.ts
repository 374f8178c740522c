import { observable, runInAction } from "mobx";

/** The ids of the locks that have been told to open and haven't answered. They take no second command, on any screen. */
const openingLocks = observable.set<string>();

export const isOpening = (deviceId = ""): boolean => openingLocks.has(deviceId);

export async function whileOpening<T>(deviceId: string | undefined, opening: Promise<T>): Promise<T> {
  const id = deviceId ?? "";
  runInAction(() => openingLocks.add(id));
  try {
    return await opening;
  } finally {
    runInAction(() => openingLocks.delete(id));
  }
}
