/*
 * Runs `everyScreenOpens` over the cloud and the gateway camera routes together.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { cloudCameraRoutes, gatewayCameraRoutes } from "./routes";

everyScreenOpens({ ...cloudCameraRoutes, ...gatewayCameraRoutes });
