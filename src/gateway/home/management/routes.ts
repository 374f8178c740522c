import type { RouteTable } from "../../../common/RouteTable";
import { FeebiHouseVm } from "../page/stores/FeebiHouseVm";
import { FeebiHomeManagePage } from "./FeebiHomeManagePage";
import { FeebiHostHelpPage } from "./host/FeebiHostHelpPage";
import { FeebiHostManagePage } from "./host/FeebiHostManagePage";
import { FeebiRoomManagePage } from "./rooms/FeebiRoomManagePage";

/** The home hands its house on to all of them. */
const example = () => ({ houseVm: new FeebiHouseVm() });

export const managementRoutes = {
  FeebiHomeManagePage: { screen: () => FeebiHomeManagePage, title: "我家管理", example },
  FeebiRoomManagePage: { screen: () => FeebiRoomManagePage, title: "房间管理" },
  FeebiHostManagePage: { screen: () => FeebiHostManagePage, title: "主机信息", example },
  FeebiHostHelpPage: { screen: () => FeebiHostHelpPage, title: "帮助" },
} satisfies RouteTable;
