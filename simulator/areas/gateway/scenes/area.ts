import type { Area } from "../../Area";
import { acts } from "./acts";
import { followClock } from "./followClock";

/** The gateways' scenes run by themselves, too: at their times, and when a device sets them off. */
export const gatewayScenes: Area = { goOn: followClock, acts };
