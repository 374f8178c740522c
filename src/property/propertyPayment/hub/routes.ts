import type { RouteTable } from "../../../common/RouteTable";
import { PropertyPaymentPage } from "./PropertyPaymentPage";

export const hubRoutes = {
  PropertyPaymentPage: {
    screen: () => PropertyPaymentPage,
    title: "物业缴费",
    isShowHead: false,
  },
} satisfies RouteTable;
