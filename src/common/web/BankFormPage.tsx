import type { ReactNode } from "react";
import { PageView } from "../../phone/PageView";
import type { Params } from "../Navigation";
import { CommunityBasePage } from "../pages/CommunityBasePage";

interface BankFormParams extends Params {
  /** The bank's form as the card service returned it: the HTML itself, not an address. */
  url: string;
  /** "1": the screen that asked for the card closes as well; "2" and "3": it stays. */
  deliveryType?: "1" | "2" | "3" | "";
}

/** The bank's own form, with which a card is bound. */
export class BankFormPage extends CommunityBasePage<BankFormParams> {
  /** The host's tab bar stays as it is. */
  override componentDidMount(): void {}

  protected override stackHeader() {
    return { title: "银行卡绑定", ownBack: true };
  }

  override _handleBackPress(): void {
    const screens = { "1": 3, "2": 2, "3": 2 };
    const { deliveryType } = this.params;
    this.props.navigation.pop(deliveryType ? screens[deliveryType] : 1);
  }

  override renderView(): ReactNode {
    return <PageView html={this.params.url} spinner />;
  }
}
