import { DeviceEventEmitter } from "react-native";

/**
 * Named events, from the host and between screens. `emit` runs all listeners before it returns. Screens listen
 * through their base page, which ends the listening with the screen.
 */
export const events = {
  emit(name: string, payload?: unknown): void {
    DeviceEventEmitter.emit(name, payload);
  },
  /** Returns what ends the listening. */
  // biome-ignore lint/suspicious/noExplicitAny: each event has a payload of its own form
  listen(name: string, listener: (payload: any) => void): () => void {
    const subscription = DeviceEventEmitter.addListener(name, listener);
    return () => subscription.remove();
  },
};
