/*
 * Ties the two gateway screens to their route names and gives each a set of example params.
 */
import type { RouteTable } from "../../common/RouteTable";
import { BindGateway } from "./BindGateway";
import { SecurityGatewayList } from "./SecurityGatewayList";

export const gatewayRoutes = {
  SecurityGatewayList: {
    screen: () => SecurityGatewayList,
    // Type 2 makes the resident the owner, so the example row offers deletion.
    example: () => ({
      roomDic: { uid: "unit-7", rid: "room-3-1201", type: 2 },
      uid: "unit-7_room-3-1201",
      gatewayList: [{ sid: "ith-2001", name: "客厅网关", status: 1, alarmStatus: 0 }],
    }),
  },
  BindGateway: { screen: () => BindGateway, example: () => ({ uid: "unit-7_room-3-1201" }) },
} satisfies RouteTable;
