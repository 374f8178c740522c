import type { RouteTable } from "../../common/RouteTable";
import { XMStorageManage } from "./XMStorageManage";

export const storageRoutes = {
  XMStorageManage: { screen: () => XMStorageManage, example: () => ({ sn: "c5d20a17" }) },
} satisfies RouteTable;
