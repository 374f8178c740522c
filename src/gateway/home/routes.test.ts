/*
 * Runs the shared screen check over the merged route table of the gateway's home.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { gatewayHomeRoutes } from "./routes";

everyScreenOpens(gatewayHomeRoutes);
