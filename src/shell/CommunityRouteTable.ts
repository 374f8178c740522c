import { gatewayCameraRoutes } from "../camera/routes";
import { GalleryView } from "../common/photos/GalleryView";
import type { RouteTable } from "../common/RouteTable";
import { BankFormPage } from "../common/web/BankFormPage";
import { LawDetailPage } from "../common/web/LawDetailPage";
import { WebPage } from "../common/web/WebPage";
import { gatewayHomeRoutes } from "../gateway/home/routes";
import { gatewayRemotesRoutes } from "../gateway/ir/routes";
import { gatewayPanelsRoutes } from "../gateway/panels/routes";
import { gatewayScenesRoutes } from "../gateway/scenes/routes";
import { lifepayRoutes } from "../lifepay/routes";
import { AlotSmartHomePage } from "../newsmarthomealot/home/AlotSmartHomePage";
import { parkRoutes } from "../park/routes";
import { propertyPaymentRoutes } from "../property/propertyPayment/routes";
import { propertyRoutes } from "../property/routes";
import { releaseRoutes } from "../release/routes";
import { alarmGatewayRoutes } from "../security/routes";
import { unitRoutes } from "../unit/routes";
import { walletRoutes } from "../wallet/routes";
import { UserMessageCenterPage } from "./messages/UserMessageCenterPage";

const bankForm = () => ({ url: "<h1>绑定银行卡</h1><form><input placeholder=卡号></form>" });
const notice = () => ({ title: "停水通知", uri: "https://community.estate.invalid/notice/water" });
const photos = () => ({
  data: ["20bf7a", "429bfa"].map(colour => ({
    path: `data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 4 3'><path fill='%23${colour}' d='M0 0h4v3H0'/></svg>`,
    width: 400,
    height: 300,
  })),
});

/**
 * Every screen outside the smart home. Screens open one another by these names; where a page has two, callers take
 * the first on an iPhone and the one in "Android" on Android.
 */
export const CommunityRouteTable = {
  ...walletRoutes,
  ...lifepayRoutes,
  ...propertyRoutes,
  ...propertyPaymentRoutes,
  ...releaseRoutes,
  ...parkRoutes,
  ...unitRoutes,
  ...alarmGatewayRoutes,
  ...gatewayHomeRoutes,
  ...gatewayPanelsRoutes,
  ...gatewayScenesRoutes,
  ...gatewayRemotesRoutes,
  ...gatewayCameraRoutes,
  GalleryView: { screen: () => GalleryView, example: photos },
  CommonWebPage: { screen: () => BankFormPage, example: bankForm },
  CommonWebPageAndroid: { screen: () => BankFormPage, example: bankForm },
  WebPageAndroid: { screen: () => WebPage, example: notice },
  LawDetailScene: { screen: () => LawDetailPage },
  LawDetailAndroid: { screen: () => LawDetailPage },
  WebPageScene: { screen: () => WebPage, example: notice },
  PaymentProtocolPage: { screen: () => LawDetailPage },
  PaymentProtocolAndroidPage: { screen: () => LawDetailPage },
  UserMessageCenterPage: { screen: () => UserMessageCenterPage },
  AlotSmartHomePage: { screen: () => AlotSmartHomePage, title: "主页" },
} satisfies RouteTable;
