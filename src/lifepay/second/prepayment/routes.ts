/*
 * Ties the route name NewPrePayPage to its screen, with example parameters for a house.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { NewPrePayPage } from "./NewPrePayPage";

export const prepaymentRoutes = {
  NewPrePayPage: {
    screen: () => NewPrePayPage,
    example: () => ({ xid: "xid-1001", unitId: "unit-7", roomCode: "room-3-1201" }),
  },
} satisfies RouteTable;
