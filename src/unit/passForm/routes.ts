import type { RouteTable } from "../../common/RouteTable";
import { CertificateLeavePage } from "./CertificateLeavePage";

export const passFormRoutes = {
  certificateLeavePage: { screen: () => CertificateLeavePage },
} satisfies RouteTable;
