import type { ReactNode } from "react";
import { PageView } from "../../phone/PageView";
import { CommunityBasePage } from "../CommunityBasePage";
import { LawDisclaimHtml } from "./LawDisclaimHtml";

/** The agreement of the life payments. */
export class LawDetailPage extends CommunityBasePage {
  /** The host's tab bar stays as it is. */
  override componentDidMount(): void {}

  protected override stackHeader() {
    return { title: "生活缴费服务协议" };
  }

  override renderView(): ReactNode {
    return <PageView html={LawDisclaimHtml} />;
  }
}
