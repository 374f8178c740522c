/*
 * Hands the joined table of the remotes' screens to the shared check.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { gatewayRemotesRoutes } from "./routes";

everyScreenOpens(gatewayRemotesRoutes);
