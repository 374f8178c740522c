import type { RouteTable } from "../../common/RouteTable";
import { ApplyCardPage } from "./ApplyCardPage";
import { ParkingRenewalPage } from "./ParkingRenewalPage";

export const cardRoutes = {
  ApplyCardPage: { screen: () => ApplyCardPage, title: "申请月租车" },
  ParkingRenewalPage: { screen: () => ParkingRenewalPage, title: "车位续费" },
} satisfies RouteTable;
