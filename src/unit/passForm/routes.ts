/*
 * Makes the form known as a route, with example parameters of a resident applying for themself.
 */
import type { RouteTable } from "../../common/RouteTable";
import { CertificateLeavePage } from "./CertificateLeavePage";

const example = () => ({ params: { userId: "user-1001", unitId: "unit-7" }, isOwner: true });

export const passFormRoutes = {
  certificateLeavePage: { screen: () => CertificateLeavePage, example },
} satisfies RouteTable;
