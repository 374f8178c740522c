import { everyScreenOpens } from "../../test/everyScreenOpens";
import { shellRoutes } from "./routes";

everyScreenOpens(shellRoutes);
