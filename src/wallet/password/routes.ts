/*
 * Ties the names that `openScreen` takes to the password screens; each class is fetched through a
 * function.
 */
import type { RouteTable } from "../../common/RouteTable";
import { CheckIdByPhone } from "./CheckIdByPhone";
import { PayPasswordSet } from "./PayPasswordSet";

export const passwordRoutes = {
  PayPasswordSet: { screen: () => PayPasswordSet },
  CheckIdByPhone: { screen: () => CheckIdByPhone },
} satisfies RouteTable;
