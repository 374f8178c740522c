import type { RouteTable } from "../../common/RouteTable";
import { CheckIdByPhone } from "./CheckIdByPhone";
import { PayPasswordSet } from "./PayPasswordSet";

export const passwordRoutes = {
  PayPasswordSet: { screen: () => PayPasswordSet, title: "设置支付密码" },
  CheckIdByPhone: { screen: () => CheckIdByPhone, title: "身份验证" },
} satisfies RouteTable;
