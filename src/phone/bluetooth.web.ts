/**
 * Hands out the simulated phone's Bluetooth, looked up at each call.
 */
export const bluetooth = () => globalThis.simulatedPhone.bluetooth;
