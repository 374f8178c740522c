/*
 * Runs the shared screen check over the whole family route table.
 */
import { everyScreenOpens } from "../../../test/everyScreenOpens";
import { familyRoutes } from "./routes";

everyScreenOpens(familyRoutes);
