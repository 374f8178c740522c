/*
 * Runs the shared screen check on both editions' routes.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { lifepayRoutes } from "./routes";

everyScreenOpens(lifepayRoutes);
