import type { RouteTable } from "../../../common/RouteTable";
import { FeebiSmartHomePage } from "./FeebiSmartHomePage";

export const pageRoutes = {
  // The home draws its own head.
  FeebiSmartHomePage: { screen: () => FeebiSmartHomePage, isShowHead: false },
} satisfies RouteTable;
