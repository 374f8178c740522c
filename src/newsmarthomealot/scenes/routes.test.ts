/*
 * Runs the shared `everyScreenOpens` check on the scenes' merged route table.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { scenesRoutes } from "./routes";

everyScreenOpens(scenesRoutes);
