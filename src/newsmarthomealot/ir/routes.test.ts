/*
 * Hands the merged infrared routes to the shared check of screens.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { remotesRoutes } from "./routes";

everyScreenOpens(remotesRoutes);
