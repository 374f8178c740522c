/*
 * Shows the text of `LawDisclaimHtml` under a fixed title. Unlike `LawDetailPage`, it extends the
 * base from `../CommunityBasePage` and sets `ownBack` in its header.
 */
import type { ReactNode } from "react";
import { PageView } from "../../phone/PageView";
import { CommunityBasePage } from "../CommunityBasePage";
import { LawDisclaimHtml } from "./LawDisclaimHtml";

/** The same agreement, as the payment centre opens it. */
export class PaymentProtocolPage extends CommunityBasePage {
  protected override stackHeader() {
    return { title: "生活缴费服务协议", ownBack: true };
  }

  override renderView(): ReactNode {
    return <PageView html={LawDisclaimHtml} />;
  }
}
