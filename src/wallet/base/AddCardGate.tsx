import { Component } from "react";
import { ConfirmDialog } from "../../common/dialogs/ConfirmDialog";
import type { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { hasNoPassword, passwordState } from "./requests";

interface Props {
  page: CommunityBasePage;
  /** A card may have been added, or the first pay password set. */
  reload(): void;
}

interface State {
  asking: boolean;
  /** The service has said that there is no pay password yet. */
  hasNone: boolean;
}

/** The way to a new card. Who has no pay password is asked to set one first. */
export class AddCardGate extends Component<Props, State> {
  override state: State = { asking: false, hasNone: false };

  /** Its button takes no second press while the promise is open. */
  readonly addCard = async (): Promise<void> => {
    const { page } = this.props;
    const answer = await page.life.until(passwordState(page.params.userId));
    if (!page.props.navigation.isFocused()) return;
    if (!answer.ok && (answer.lost || answer.unsent)) return page.tell(answer);
    const state = answer.ok ? answer.data : undefined;
    if (state?.isPayPasswordExist) page.openScreen("AddCardPage", { afterAddRefresh: this.reload });
    // Some services say by a refusal that there is none.
    else this.setState({ asking: true, hasNone: hasNoPassword(state) });
  };

  private readonly reload = (closed: boolean): void => {
    const { page, reload } = this.props;
    if (closed && !page.life.closed) reload();
  };

  private readonly close = (): void => this.setState({ asking: false });

  private readonly setPassword = (): void => {
    this.close();
    const hasPayPwd = this.state.hasNone ? null : 1;
    this.props.page.openScreen("PayPasswordSet", { hasPayPwd, checkPayPassword: this.reload });
  };

  override render() {
    return (
      <ConfirmDialog
        _dialogVisible={this.state.asking}
        _dialogContent="请先设置支付密码，再绑定银行卡。"
        _dialogRightBtnTitle="去设置"
        _dialogLeftBtnAction={this.close}
        _dialogRightBtnAction={this.setPassword}
      />
    );
  }
}
