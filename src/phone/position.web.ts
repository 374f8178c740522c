/**
 * Asks the simulated phone, which answers null where it can't tell.
 */
export const currentPosition = () => globalThis.simulatedPhone.position();
