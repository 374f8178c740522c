import { events } from "../../../host/events";
import { isAndroid } from "../../../phone/device";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";

/** Tells the home, which loads its scenes when it shows again; that of an iPhone does so at once, too. */
export function scenesChanged(): void {
  markChanged(GatewayChange.scenes);
  if (!isAndroid()) events.emit("refreshSenceList", { refreshList: true });
}
