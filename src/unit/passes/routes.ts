import type { RouteTable } from "../../common/RouteTable";
import { CertificatePage } from "./CertificatePage";
import { QRCodePage } from "./QRCodePage";

export const passRoutes = {
  certificatePage: { screen: () => CertificatePage, title: "出入登记" },
  QRCodePage: {
    screen: () => QRCodePage,
    title: "二维码",
    example: () => ({ params: { id: 5001, passType: 1 } }),
  },
} satisfies RouteTable;
