import type { RouteTable } from "../../common/RouteTable";
import { AlarmMessageList } from "./AlarmMessageList";
import { SecrityMessage } from "./SecrityMessage";

const resident = { xid: "xid-1001", unitId: "unit-7", houseId: "room-3-1201" };

export const messageRoutes = {
  AlarmMessageList: { screen: () => AlarmMessageList, title: "报警消息", example: () => resident },
  SecrityMessage: { screen: () => SecrityMessage, title: "报警记录", example: () => resident },
} satisfies RouteTable;
