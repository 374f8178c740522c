import type { RouteTable } from "../../common/RouteTable";
import { MyCarBills } from "./MyCarBills";
import { MyCardBillDetail } from "./MyCardBillDetail";

const bill = { cartype: 1, serialNumber: "TC1" };

export const billRoutes = {
  MyCarBills: { screen: () => MyCarBills, title: "账单信息" },
  MyCardBillDetail: { screen: () => MyCardBillDetail, title: "账单详情", example: () => ({ bill }) },
} satisfies RouteTable;
