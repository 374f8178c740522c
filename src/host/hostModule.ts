import { Alert, NativeModules } from "react-native";

/** A resident reads a refusal also where the host has no toast for it. */
const inPlaceOf: Record<string, unknown> = {
  logErrorMsg: ({ desc = "" }: HostMessage) => Alert.alert("", desc, [{ text: "知道了" }]),
};

/** A native module of the host. It is looked up at each call, so that loading a screen never needs the host. */
export function hostModule<T extends object>(name: string): T {
  return new Proxy({} as T, {
    get: (_, operation) => NativeModules[name]?.[operation] ?? inPlaceOf[operation as string],
  });
}

/** How host modules answer: an error's JSON text, or else the result's. Exactly one call. */
export type HostCallback = (error: string | null | undefined, result?: string | null) => void;

/** The same, but both are plain texts rather than JSON. */
export type PlainCallback = (error: string | null, text?: string | null) => void;

/** Gets the answer alone, without a place for an error. */
export type YesCallback = (yes: boolean) => void;

/** The record that the host's toast shows: its `desc`. */
export interface HostMessage {
  desc?: string;
  [field: string]: unknown;
}
