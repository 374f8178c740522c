import type { RouteTable } from "../../common/RouteTable";
import { PaymentCode } from "./PaymentCode";

export const codeRoutes = {
  PaymentCode: { screen: () => PaymentCode, title: "付款码" },
} satisfies RouteTable;
