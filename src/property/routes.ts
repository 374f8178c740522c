import { MyHouseListPage } from "../common/houses/MyHouseListPage";
import type { RouteTable } from "../common/RouteTable";

export const propertyRoutes = {
  MyHouseListPage: {
    screen: () => MyHouseListPage,
    title: "我的房屋",
    example: () => ({ selectCallback: () => {} }),
  },
} satisfies RouteTable;
