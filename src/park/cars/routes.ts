import type { RouteTable } from "../../common/RouteTable";
import { AddCarPlateView } from "./AddCarPlateView";
import { MyCarPage } from "./MyCarPage";
import { MySwichPage } from "./MySwichPage";

export const carRoutes = {
  MyCarPage: { screen: () => MyCarPage, title: "我的车辆" },
  AddCarPlateView: { screen: () => AddCarPlateView, title: "添加车辆" },
  MySwichPage: { screen: () => MySwichPage, title: "选择默认车牌", isShowHead: false },
} satisfies RouteTable;
