import type { BrowserPhone } from "../../phone/BrowserPhone";

/**
 * Lets controls follow what the servers know of the smart home. It can't be observed itself; what changes it are
 * households and requests, and these can.
 */
export const followHome = ({ servers, requests }: BrowserPhone): void =>
  void [servers.household, requests.length];
