/*
 * Ties the cashier's screen to its route name, with parameters for an example.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { PayCheckScene } from "./PayCheckScene";

export const cashierRoutes = {
  PayCheckScene: {
    screen: () => PayCheckScene,
    isShowHead: false,
    example: () => ({ amount: "86.00", asIds: [1] }),
  },
} satisfies RouteTable;
