/*
 * Registers the unpaid bills screen under its route name, with sample parameters for opening it.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { NewUnPayList } from "./NewUnPayList";

export const unpaidRoutes = {
  NewUnPayList: {
    screen: () => NewUnPayList,
    example: () => ({ xid: "xid-1001", unitId: "unit-7", roomCode: "room-3-1201" }),
  },
} satisfies RouteTable;
