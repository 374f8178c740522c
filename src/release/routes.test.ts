/*
 * Runs the shared check everyScreenOpens on the release routes.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { releaseRoutes } from "./routes";

everyScreenOpens(releaseRoutes);
