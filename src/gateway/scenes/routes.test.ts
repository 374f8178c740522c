/*
 * Runs the shared screen check over the combined scene routes.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { gatewayScenesRoutes } from "./routes";

everyScreenOpens(gatewayScenesRoutes);
