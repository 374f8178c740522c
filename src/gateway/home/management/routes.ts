/*
 * Ties the names of the management routes to their screens. Each `screen` is a function, so the
 * class is read only when it is called, and `example` builds a fresh house at each call.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import { FeebiHomeManagePage } from "./FeebiHomeManagePage";
import { FeebiHostHelpPage } from "./host/FeebiHostHelpPage";
import { FeebiHostManagePage } from "./host/FeebiHostManagePage";
import { FeebiRoomManagePage } from "./rooms/FeebiRoomManagePage";

/** The home hands its house on to all of them. */
const example = () => ({ houseVm: new FeebiHouseVm() });

/**
 * `satisfies` checks the entries but keeps the exact route names in the type.
 */
export const managementRoutes = {
  FeebiHomeManagePage: { screen: () => FeebiHomeManagePage, example },
  FeebiRoomManagePage: { screen: () => FeebiRoomManagePage },
  FeebiHostManagePage: { screen: () => FeebiHostManagePage, example },
  FeebiHostHelpPage: { screen: () => FeebiHostHelpPage },
} satisfies RouteTable;
