import type { NetworkManagerModule } from "../host/NetworkManager";

/** A module of the host that shows its loading indicator. */
export type LoadingHost = Pick<NetworkManagerModule, "showLoading" | "startLoading" | "closeLoading">;

/** All that waits now, and whether it keeps touches from the screen. */
const waits = new Map<LoadingHost, Set<{ blocking: boolean }>>();

/**
 * Shows the host's indicator until the returned function is called. The host has one for all: it stays until nothing
 * waits any more, and blocks the screen for as long as anything that waits asks for that.
 */
export function indicate(host: LoadingHost, blocking = false): () => void {
  const others = waits.get(host) ?? new Set();
  waits.set(host, others);
  const wait = { blocking };
  const before = stateOf(others);
  others.add(wait);
  show(host, before, stateOf(others));
  return () => {
    const shown = stateOf(others);
    if (others.delete(wait)) show(host, shown, stateOf(others));
  };
}

type Shown = "none" | "open" | "blocking";

const stateOf = (all: Set<{ blocking: boolean }>): Shown => {
  if (all.size === 0) return "none";
  return [...all].some(({ blocking }) => blocking) ? "blocking" : "open";
};

function show(host: LoadingHost, before: Shown, now: Shown): void {
  if (now === before) return;
  if (now === "none") host.closeLoading();
  else if (now === "blocking") host.showLoading();
  else host.startLoading();
}
