import { createRef, type ReactNode } from "react";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { PayPasswordForm } from "../base/PayPasswordForm";
import { checkPayPassword } from "../base/requests";

interface UnBindCardParams extends Params {
  userId: string;
  /** Gets the password once it has been found right. */
  deleveryPwd?(payPassword: string): void;
}

/** Asks for the pay password before a card is released. */
export class UnBindCard extends CommunityBasePage<UnBindCardParams> {
  override titleLabel = { title: "解绑银行卡" };
  private readonly form = createRef<PayPasswordForm>();

  private readonly check = async (payPassword: string): Promise<void> => {
    const { userId, deleveryPwd } = this.params;
    const answer = await this.waitFor(checkPayPassword(userId, payPassword));
    // Who has gone back meanwhile keeps the card, also while the screen is still sliding out.
    if (!this.props.navigation.isFocused()) return;
    if (answer.ok && answer.data) {
      deleveryPwd?.(payPassword);
      this.closeScreen();
      return;
    }
    this.form.current?.clear();
    if (!answer.ok && (answer.lost || answer.unsent)) this.tell(answer);
    else this.showToast("支付密码错误");
  };

  override renderView(): ReactNode {
    return <PayPasswordForm ref={this.form} hint="请输入支付密码，完成身份验证" inputFinish={this.check} />;
  }
}
