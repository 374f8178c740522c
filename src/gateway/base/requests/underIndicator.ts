import { indicate } from "../../../common/indicator";
import { NetworkManager } from "../../../host/NetworkManager";

/** Waits under the host's indicator, which lets taps through. */
export const underIndicator = <T>(request: Promise<T>): Promise<T> =>
  request.finally(indicate(NetworkManager));
