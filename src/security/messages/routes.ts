/*
 * Names the screens for alarm messages and smart home records, each with example parameters that
 * say whose house it is.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AlarmMessageList } from "./AlarmMessageList";
import { SecrityMessage } from "./SecrityMessage";

const resident = { xid: "xid-1001", unitId: "unit-7", houseId: "room-3-1201" };

export const messageRoutes = {
  AlarmMessageList: { screen: () => AlarmMessageList, example: () => resident },
  SecrityMessage: { screen: () => SecrityMessage, example: () => resident },
} satisfies RouteTable;
