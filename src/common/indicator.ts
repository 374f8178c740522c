import { observable, runInAction, when } from "mobx";
import type { NetworkManagerModule } from "../host/NetworkManager";

/** A module of the host that shows its loading indicator. */
export type LoadingHost = Pick<NetworkManagerModule, "showLoading" | "startLoading" | "closeLoading">;

/** All that waits now, and whether it keeps touches from the screen. */
const waits = observable.set<{ blocking: boolean }>([], { deep: false });

/** Whether the resident sees it. */
export const isIndicated = (): boolean => waits.size > 0;

/**
 * Shows the host's indicator until the returned function is called. The host has one for all, whichever of its modules
 * is asked: it stays until nothing waits any more, and blocks the screen for as long as anything that waits asks for
 * that.
 */
export function indicate(host: LoadingHost, blocking = false): () => void {
  const wait = { blocking: blocking && !isAside };
  change(host, () => waits.add(wait));
  return () => change(host, () => waits.delete(wait));
}

/** How long a toast waits for an indicator, in milliseconds. */
const PATIENCE = 2000;

/** How many toasts wait, and until when the last of them does: the next one comes after it. */
let waiting = 0;
let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Tells the resident something once nothing waits any more: some hosts let a toast go together with their indicator. What
 * waits for long leaves time to read it.
 */
export function toast(host: Pick<NetworkManagerModule, "logErrorMsg">, text?: string): void {
  if (!text) return;
  const tell = () => host.logErrorMsg({ desc: text });
  if (!isIndicated() && waiting === 0) {
    tell();
    return;
  }
  waiting += 1;
  const late = new Promise(done => setTimeout(done, PATIENCE));
  lastTurn = Promise.all([lastTurn, Promise.race([when(() => !isIndicated()), late])]);
  lastTurn.then(() => {
    waiting -= 1;
    tell();
  });
}

let isAside = false;

/** What begins to wait within `step` lets touches through, whatever it asks for. */
export function aside<T>(step: () => T): T {
  isAside = true;
  try {
    return step();
  } finally {
    isAside = false;
  }
}

/**
 * Ends it for all that waits, also where the screen before has put it up, or the host itself, as it may while it opens a
 * function.
 */
export function endIndicator(host: LoadingHost): void {
  runInAction(() => waits.clear());
  host.closeLoading();
}

function change(host: LoadingHost, step: () => void): void {
  const before = shown();
  runInAction(step);
  const now = shown();
  if (now === before) return;
  if (now === "none") host.closeLoading();
  else if (now === "blocking") host.showLoading();
  else host.startLoading();
}

function shown(): "none" | "open" | "blocking" {
  if (waits.size === 0) return "none";
  return [...waits].some(({ blocking }) => blocking) ? "blocking" : "open";
}
