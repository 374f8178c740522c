/*
 * Maps the bill screens to functions that return their components. The detail screen also carries
 * an example bill.
 */
import type { RouteTable } from "../../common/RouteTable";
import { MyCarBills } from "./MyCarBills";
import { MyCardBillDetail } from "./MyCardBillDetail";

const bill = { cartype: 1, serialNumber: "TC1" };

export const billRoutes = {
  MyCarBills: { screen: () => MyCarBills },
  MyCardBillDetail: { screen: () => MyCardBillDetail, example: () => ({ bill }) },
} satisfies RouteTable;
