/*
 * Maps the names by which the two card pages are opened to functions that return their components.
 */
import type { RouteTable } from "../../common/RouteTable";
import { ApplyCardPage } from "./ApplyCardPage";
import { ParkingRenewalPage } from "./ParkingRenewalPage";

export const cardRoutes = {
  ApplyCardPage: { screen: () => ApplyCardPage },
  ParkingRenewalPage: { screen: () => ParkingRenewalPage },
} satisfies RouteTable;
