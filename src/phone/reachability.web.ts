/**
 * Passes the listener on and returns the simulated phone's own unsubscribing function.
 */
export const onReachable = (listener: (reachable: boolean) => void) =>
  globalThis.simulatedPhone.onReachable(listener);
