/*
 * Runs the shared check everyScreenOpens over the park's whole route table.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { parkRoutes } from "./routes";

everyScreenOpens(parkRoutes);
