import type { RouteTable } from "../../common/RouteTable";
import { CertificateLeavePage } from "./CertificateLeavePage";

export const passFormRoutes = {
  certificateLeavePage: { screen: () => CertificateLeavePage, title: "出入小区凭证" },
} satisfies RouteTable;
