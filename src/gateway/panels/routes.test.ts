/*
 * Runs the shared check of screens over the gateway panels' whole table.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { gatewayPanelsRoutes } from "./routes";

everyScreenOpens(gatewayPanelsRoutes);
