import type { SecurityTerminal } from "./SecurityGateway";
import { SHRequestCode } from "./SHRequestCode";
import { securityRequest } from "./securityRequest";

/** Lets a siren sound, or silences it. */
export const switchSiren = (gatewayId: string, { sn }: SecurityTerminal, on: boolean) =>
  securityRequest(SHRequestCode.CONTROL_TERMINAL, { gatewayId, sn, ocode: on ? "001" : "002" });
