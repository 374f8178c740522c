/*
 * Runs the shared opening check over the merged security routes.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { homeSecurityRoutes } from "./routes";

everyScreenOpens(homeSecurityRoutes);
