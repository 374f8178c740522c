import type { RouteTable } from "../../common/RouteTable";
import { XMStorageManage } from "./XMStorageManage";

export const storageRoutes = {
  XMStorageManage: { screen: () => XMStorageManage, title: "存储管理", example: () => ({ sn: "c5d20a17" }) },
} satisfies RouteTable;
