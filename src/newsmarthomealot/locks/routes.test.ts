/*
 * Runs the shared everyScreenOpens check over the locks' merged route table.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { locksRoutes } from "./routes";

everyScreenOpens(locksRoutes);
