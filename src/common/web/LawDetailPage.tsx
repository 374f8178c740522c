import type { ReactNode } from "react";
import { PageView } from "../../phone/PageView";
import { CommunityBasePage } from "../pages/CommunityBasePage";
import { LawDisclaimHtml } from "./LawDisclaimHtml";

/** The agreement of the life payments and of the property payment centre. */
export class LawDetailPage extends CommunityBasePage {
  protected override stackHeader() {
    return { title: "生活缴费服务协议" };
  }

  override renderView(): ReactNode {
    return <PageView html={LawDisclaimHtml} />;
  }
}
