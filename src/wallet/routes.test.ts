/*
 * Puts each wallet route through one shared check, new ones included.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { walletRoutes } from "./routes";

everyScreenOpens(walletRoutes);
