import type { Navigation, Params } from "../../common/Navigation";
import type { SecurityTerminal } from "../SecurityGateway";

/** What the screens that set up a siren hand on to each other. */
export interface SirenParams extends Params {
  gatewayId: string;
  /** The siren. */
  currDevice: SecurityTerminal;
}

/** Back to the siren's own screen, whatever lies over it: the help may have been opened in between. */
export function backToSiren(navigation: Navigation): void {
  const { routes } = navigation.getState();
  const place = routes.findLastIndex(({ name }) => name === "SecurityAlarmTerminalDetail");
  if (place >= 0) navigation.pop(routes.length - 1 - place);
  else navigation.goBack();
}
