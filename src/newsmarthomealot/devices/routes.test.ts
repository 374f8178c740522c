/*
 * Runs the shared check of screens over the device routes.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { devicesRoutes } from "./routes";

everyScreenOpens(devicesRoutes);
