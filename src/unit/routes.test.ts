/*
 * Runs the shared opening check over the unit's whole route table.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { unitRoutes } from "./routes";

everyScreenOpens(unitRoutes);
