import type { RouteTable } from "../../common/RouteTable";
import { ReturnPassPage } from "./ReturnPassPage";

export const returnPassRoutes = {
  backpage: { screen: () => ReturnPassPage, title: "返程凭证" },
} satisfies RouteTable;
