import { createRef, type ReactNode } from "react";
import { Text } from "react-native";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { refusalText } from "../../common/refusals";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { WaitingView } from "../../common/views/WaitingView";
import { PayPasswordForm } from "../base/PayPasswordForm";
import {
  askWithPassword,
  checkPayPassword,
  hasNoPassword,
  passwordState,
  type WalletRefusal,
} from "../base/requests";
import { withUser } from "../base/withUser";
import { _checkPwdFormat } from "./passwordFormat";

interface PayPasswordParams extends Params {
  /** There is a password, which has to be proved first. */
  hasPayPwd?: boolean | number | string | null;
  /** The resident has proved who they are by a text message, on the screen beneath. */
  payCheckForget?: unknown;
  /** Called when the screen closes. The opener wants a card: once the password is set, one can be added. */
  checkPayPassword?(closed: true): void;
}

interface State {
  /** Nothing while it isn't known yet whether there is a password. */
  asked?: "current" | "new" | "repeat";
  hasFailed?: boolean;
  hint: string;
}

const NEW_PASSWORD = "请输入新密码";

/** Sets the pay password, or replaces the one there is. */
export class PayPasswordSet extends CommunityBasePage<PayPasswordParams, State> {
  /** The host may not know. Its word that there is a password is enough, since that has to be proved then. */
  private readonly isUnknown = Boolean(this.params.keyPage) && !(Number(this.params.hasPayPwd) > 0);
  /** 1 for the first password, 2 for one that replaces another. */
  private pwdType: 1 | 2 = this.params.hasPayPwd || this.params.payCheckForget ? 2 : 1;
  override titleLabel = this.title;
  override state: State = this.isUnknown ? { hint: "" } : this.firstQuestion();

  private readonly form = createRef<PayPasswordForm>();
  /** What has to be repeated. */
  private newPassword?: string;
  /** Ends with the answer to the last password sent. */
  private saved: Promise<unknown> = Promise.resolve();
  /** The host, or the transition, keeps a screen for a moment after back. Nothing may lead on from it. */
  private left = false;

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.isUnknown) this.findPassword();
    this.life.whenClosed(() => {
      this.left = true;
      this.newPassword = undefined;
      // Not before it is known whether there is a password now: the opener looks once.
      this.saved.then(() => this.params.checkPayPassword?.(true));
    });
  }

  private get title() {
    return { title: this.pwdType === 1 ? "设置支付密码" : "重置支付密码" };
  }

  /** Setting a first password asks for no proof, so only the wallet's clear word that there is none allows it. */
  private readonly findPassword = async (): Promise<void> => {
    const wallet = await this.waitFor(withUser("userId", passwordState));
    if (!wallet.ok) {
      this.tell(wallet);
      return this.setState({ hasFailed: true });
    }
    this.pwdType = hasNoPassword(wallet.data) ? 1 : 2;
    this.titleLabel = this.title;
    this.setState(this.firstQuestion());
  };

  protected override stackHeader() {
    return { ownBack: true };
  }

  protected override stepBack(): void {
    this.left = true;
    super.stepBack();
  }

  private firstQuestion(): State {
    if (this.pwdType === 1) return { asked: "new", hint: "请设置6位数字支付密码" };
    if (this.params.payCheckForget) return { asked: "new", hint: NEW_PASSWORD };
    return { asked: "current", hint: "请输入目前的支付密码，完成身份验证" };
  }

  private ask(next: State): void {
    this.form.current?.clear();
    this.setState(next);
  }

  private askNew(): void {
    this.newPassword = undefined;
    this.ask({ asked: "new", hint: NEW_PASSWORD });
  }

  private readonly enter = (password: string): unknown => {
    const { asked, hint } = this.state;
    if (asked === "current") return this.checkCurrent(password);
    const repeated = asked === "repeat";
    if (repeated && password === this.newPassword) return this.save(password);
    if (!(repeated && this.pwdType === 1) && !_checkPwdFormat(password)) {
      this.showToast("密码不能为连续或者重复数字");
      this.ask(this.pwdType === 1 ? this.firstQuestion() : { asked, hint });
    } else if (repeated) {
      this.showToast("两次密码不一致");
      this.askNew();
    } else {
      this.newPassword = password;
      this.ask({ asked: "repeat", hint: "请再次输入支付密码" });
    }
    return undefined;
  };

  private async checkCurrent(password: string): Promise<void> {
    const answer = await this.waitFor(withUser("userId", userId => checkPayPassword(userId, password)));
    if (this.left) return;
    if (answer.ok && answer.data) return this.askNew();
    this.form.current?.clear();
    if (!answer.ok && (answer.lost || answer.unsent)) this.tell(answer);
    else this.showToast("支付密码错误");
  }

  private async save(payPassword: string): Promise<void> {
    const { checkPayPassword: wantsCard, payCheckForget } = this.params;
    const request = withUser("userId", userId =>
      askWithPassword("tessel-app-api/main/control/setUserPayPassword", { userId, payPassword }),
    );
    this.saved = request;
    const waited = this.waitFor(request);
    // By now the indicator has ended, which could take a toast along. Also a resident who has left meanwhile is told:
    // they need to know which password holds.
    request.then(reply => {
      if (!reply.ok) return this.showToast(refusalText(reply));
      if (!wantsCard || this.left) this.showToast("密码设置成功");
    });
    const answer = await waited;
    if (this.left) return;
    if (!answer.ok) return this.afterRefusal(answer);
    this.newPassword = undefined;
    this.form.current?.clear();
    if (wantsCard) this.openScreen("AddCardPage", { popCurrentPage: true });
    else this.closeScreen(payCheckForget ? 2 : 1);
  }

  private afterRefusal({ unsent, reply }: WalletRefusal): void {
    if (unsent) return;
    // A first password is sent again by repeating it once more, unless it is the password that was refused.
    if (this.pwdType === 1 && String(reply?.code) !== "488") this.form.current?.clear();
    else this.askNew();
  }

  private readonly checkByPhone = (): void => {
    const phoneCheckComplete = this.life.whileOpen((passed: boolean) => passed && this.askNew());
    this.openScreen("CheckIdByPhone", { phoneCheckComplete });
  };

  override renderView(): ReactNode {
    const { asked, hasFailed, hint } = this.state;
    if (!asked) return hasFailed ? <NetworkErrorView _clickToRefresh={this.findPassword} /> : <WaitingView />;
    return (
      <PayPasswordForm ref={this.form} hint={hint} inputFinish={this.enter}>
        {asked === "current" && (
          <Touch style={UnionPayStyle.byPhoneContainer} onPress={this.checkByPhone}>
            <Text style={UnionPayStyle.byPhoneText}>通过手机短信，完成身份验证</Text>
          </Touch>
        )}
      </PayPasswordForm>
    );
  }
}
