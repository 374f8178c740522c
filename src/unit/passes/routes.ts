/*
 * Maps the names of the pass screens to their pages, each behind a function that hands over the
 * class when called.
 */
import type { RouteTable } from "../../common/RouteTable";
import { CertificatePage } from "./CertificatePage";
import { QRCodePage } from "./QRCodePage";

export const passRoutes = {
  certificatePage: { screen: () => CertificatePage },
  QRCodePage: { screen: () => QRCodePage, example: () => ({ params: { id: 5001, passType: 1 } }) },
} satisfies RouteTable;
