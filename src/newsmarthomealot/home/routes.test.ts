/*
 * Runs the shared `everyScreenOpens` check over the whole of `homeRoutes`.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { homeRoutes } from "./routes";

everyScreenOpens(homeRoutes);
