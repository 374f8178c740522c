/*
 * Hands the merged route table to the shared check that its screens open.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { alarmGatewayRoutes } from "./routes";

everyScreenOpens(alarmGatewayRoutes);
