import { GalleryView } from "../common/photos/GalleryView";
import { BankFormPage } from "../common/web/BankFormPage";
import { LawDetailPage } from "../common/web/LawDetailPage";
import { WebPage } from "../common/web/WebPage";
import { AlotSmartHomePage } from "../newsmarthomealot/home/AlotSmartHomePage";
import { UserMessageCenterPage } from "./messages/UserMessageCenterPage";
import type { RouteTable } from "./RouteTable";

/**
 * Every screen outside the smart home. Screens open one another by these names; where a page has two, callers take
 * the first on an iPhone and the one in "Android" on Android.
 */
export const CommunityRouteTable: RouteTable = {
  GalleryView: { screen: () => GalleryView },
  CommonWebPage: { screen: () => BankFormPage },
  CommonWebPageAndroid: { screen: () => BankFormPage },
  WebPageAndroid: { screen: () => WebPage },
  LawDetailScene: { screen: () => LawDetailPage },
  LawDetailAndroid: { screen: () => LawDetailPage },
  WebPageScene: { screen: () => WebPage },
  PaymentProtocolPage: { screen: () => LawDetailPage },
  PaymentProtocolAndroidPage: { screen: () => LawDetailPage },
  UserMessageCenterPage: { screen: () => UserMessageCenterPage },
  AlotSmartHomePage: { screen: () => AlotSmartHomePage, title: "主页" },
};
