/*
 * Maps the names of the car plate screens to functions that return their components, so each is
 * looked up when asked for.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AddCarPlateView } from "./AddCarPlateView";
import { MyCarPage } from "./MyCarPage";
import { MySwichPage } from "./MySwichPage";

export const carRoutes = {
  MyCarPage: { screen: () => MyCarPage },
  AddCarPlateView: { screen: () => AddCarPlateView },
  MySwichPage: { screen: () => MySwichPage, isShowHead: false },
} satisfies RouteTable;
