import { NativeModules } from "react-native";

/** A native module of the host. It is looked up at each call, so that loading a screen never needs the host. */
export function hostModule<T extends object>(name: string): T {
  return new Proxy({} as T, {
    get: (_, operation) => NativeModules[name]?.[operation],
  });
}

/** How host modules answer: an error's JSON text, or else the result's. Exactly one call. */
export type HostCallback = (error: string | null | undefined, result?: string | null) => void;

/** The record that the host's toast shows: its `desc`. */
export interface HostMessage {
  desc?: string;
  [field: string]: unknown;
}
