import { isAndroid } from "../../phone/device";
import type { BasePage } from "../pages/BasePage";

/** Opens a page of the web over a screen. */
export const openWebPage = (page: Pick<BasePage, "openFresh">, title: string, uri: string): void =>
  page.openFresh(isAndroid() ? "WebPageAndroid" : "WebPageScene", { title, uri });
