import { makeAutoObservable, observableShallow } from "mobx";
import type { HostLaunchProps } from "../../src/shell/EntryKeyTable";
import type { Estate } from "../estate/Estate";
import { aiotManager } from "./AIoTManager";
import { messageCenterManager } from "./MessageCenterManager";
import { networkManager } from "./NetworkManager";
import { scriptUpdateManager } from "./ScriptUpdateManager";
import { devovuVazaroz, vezavaManager } from "./sdkManagers";

export interface HostCall {
  module: string;
  operation: string;
  args: unknown[];
}

/** What the host is asked to open. */
export interface Opening extends Omit<HostLaunchProps, "params"> {
  params?: Record<string, unknown>;
  root?: "releaseStrip" | "EpidemicRegister";
}

/** A native module's operations by name. */
// biome-ignore lint/suspicious/noExplicitAny: each operation has arguments of its own
export type HostModule = Record<string, (...args: any[]) => unknown>;

/** The native app around the screens: what a resident sees of it, and the modules that the screens call. */
export class Host {
  /** The function on screen; none while the host's own pages show. */
  opening: Opening | null = null;
  loading: "none" | "blocking" | "open" = "none";
  toast: { text: string; id: number } | null = null;
  tabbar = true;
  readonly calls: HostCall[] = [];
  readonly modules: Record<string, HostModule>;

  private listener: (event: string, payload: unknown) => void = () => {};
  private toasts = 0;

  constructor(readonly estate: Estate) {
    this.modules = {
      AIoTManager: aiotManager(this),
      DevovuVazaroz: devovuVazaroz(),
      MessageCenterManager: messageCenterManager(this),
      NetworkManager: networkManager(this),
      ScriptUpdateManager: scriptUpdateManager(this),
      VezavaManager: vezavaManager(this),
    };
    makeAutoObservable<this, "listener">(this, {
      estate: false,
      modules: false,
      listener: false,
      calls: observableShallow,
    });
  }

  open(opening: Opening): void {
    this.opening = opening;
    this.loading = "none";
  }

  /** Ends the script view; the host's own page shows again. */
  close(): void {
    this.opening = null;
    this.loading = "none";
    this.tabbar = true;
  }

  setLoading(loading: Host["loading"]): void {
    this.loading = loading;
  }

  setTabbar(shown: boolean): void {
    this.tabbar = shown;
  }

  showToast(text: string): void {
    this.toasts += 1;
    this.toast = { text, id: this.toasts };
  }

  note(call: HostCall): void {
    this.calls.push(call);
  }

  /** Sends an event into the script. */
  emit(event: string, payload?: unknown): void {
    this.listener(event, payload);
  }

  /** The running script hears the host's events; an earlier one no longer does. */
  onEvent(listener: Host["listener"]): void {
    this.listener = listener;
  }
}
