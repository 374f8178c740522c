/**
 * Keeps secrets in the simulated phone's second store, apart from the ordinary one.
 */
const store = () => globalThis.simulatedPhone.secrets;

export const secrets = {
  read: (name: string) => store().getItem(name),
  keep: (name: string, secret: string) => store().setItem(name, secret),
  forget: (name: string) => store().removeMany([name]),
};
