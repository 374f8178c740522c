import type { RouteTable } from "../../common/RouteTable";
import { ApplyCardPage } from "./ApplyCardPage";
import { MyCarBills } from "./MyCarBills";
import { MyCardBillDetail } from "./MyCardBillDetail";
import { ParkingRenewalPage } from "./ParkingRenewalPage";

const bill = { cartype: 1, serialNumber: "TC1" };

export const cardRoutes = {
  ApplyCardPage: { screen: () => ApplyCardPage, title: "申请月租车" },
  MyCarBills: { screen: () => MyCarBills, title: "账单信息" },
  MyCardBillDetail: { screen: () => MyCardBillDetail, title: "账单详情", example: () => ({ bill }) },
  ParkingRenewalPage: { screen: () => ParkingRenewalPage, title: "车位续费" },
} satisfies RouteTable;
