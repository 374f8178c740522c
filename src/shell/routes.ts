import { GalleryView } from "../common/photos/GalleryView";
import type { RouteTable } from "../common/RouteTable";
import { BankFormPage } from "../common/web/BankFormPage";
import { LawDetailPage } from "../common/web/LawDetailPage";
import { WebPage } from "../common/web/WebPage";
import { AlotSmartHomePage } from "../newsmarthomealot/home/AlotSmartHomePage";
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

/** Web pages, photos and messages, which all areas share, and the way from them to the smart home. */
export const shellRoutes = {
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
