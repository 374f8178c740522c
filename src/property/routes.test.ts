/*
 * Hands the payment and property routes, merged into one table, to the shared check.
 */
import { everyScreenOpens } from "../../test/everyScreenOpens";
import { propertyPaymentRoutes } from "./propertyPayment/routes";
import { propertyRoutes } from "./routes";

everyScreenOpens({ ...propertyPaymentRoutes, ...propertyRoutes });
