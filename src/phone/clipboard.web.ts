/**
 * Hands copied text to the simulated phone, looked up at each call.
 */
export const clipboard = { copy: (text: string) => globalThis.simulatedPhone.copy(text) };
