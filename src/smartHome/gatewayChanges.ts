import { observable, reaction, runInAction } from "mobx";

/** What the home of the gateway smart home loads anew when it shows again. */
export const GatewayChange = { devices: 1, rooms: 2, scenes: 3, automations: 4 } as const;
export type GatewayChange = (typeof GatewayChange)[keyof typeof GatewayChange];

const changed = observable.set<GatewayChange>();

/** Screens tell of what they have changed. Several may do so before the home shows again. */
export const markChanged = (kind: GatewayChange): void => runInAction(() => void changed.add(kind));

/** Runs when something is marked, until the returned function is called. What was marked before must have been taken. */
export const whenChanged = (step: () => void): (() => void) =>
  reaction(
    () => changed.size > 0,
    isMarked => isMarked && step(),
  );

/** Gives the home what was marked, and forgets it. */
export function takeChanges(): Set<GatewayChange> {
  const taken = new Set(changed);
  runInAction(() => changed.clear());
  return taken;
}
