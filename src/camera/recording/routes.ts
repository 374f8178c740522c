import type { RouteTable } from "../../common/RouteTable";
import { XMAdditionalConfigure } from "./XMAdditionalConfigure";

export const recordingRoutes = {
  XMAdditionalConfigure: {
    screen: () => XMAdditionalConfigure,
    title: "高级设置",
    example: () => ({ sn: "c5d20a17" }),
  },
} satisfies RouteTable;
