import type { ReactNode } from "react";
import { Image, ScrollView, Text, TextInput, View } from "react-native";
import { ConfirmDialog } from "../../common/dialogs/ConfirmDialog";
import { digitsOf } from "../../common/digitsOf";
import { log } from "../../common/log";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import clearIcon from "../../images/ic_clear.png";
import { isAndroid } from "../../phone/device";
import { askWallet } from "../base/requests";
import { withUser } from "../base/withUser";
import bindingCards from "../images/bindingCards.png";

/** The opener sets one of the three. The callbacks run when the screen closes: it never learns whether a card was bound. */
interface AddCardParams extends Params {
  afterAddRefresh?(closed: true): void;
  needRefresh?(closed: true): void;
  /** The screen that has just set the first pay password lies beneath, and closes along with this one. */
  popCurrentPage?: boolean;
}

interface State {
  cardNo: string;
  /** Why the card service doesn't take this card. */
  refusal?: string;
}

const LONGEST = 19;
const cardNumber = /^\d{16,19}$/;

/** Asks for the number of a new bank card. The rest is done on the bank's own form. */
export class AddCardPage extends CommunityBasePage<AddCardParams, State> {
  override titleLabel = { title: "银行卡绑定" };
  override state: State = { cardNo: "" };

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => {
      this.params.afterAddRefresh?.(true);
      this.params.needRefresh?.(true);
    });
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override _handleBackPress(): void {
    this.closeScreen(this.params.popCurrentPage ? 2 : 1);
  }

  private readonly type = (text: string): void => this.setState({ cardNo: digitsOf(text).slice(0, LONGEST) });

  private readonly submitCard = async (): Promise<void> => {
    const { cardNo } = this.state;
    if (!cardNo) return this.showToast("请先输入银行卡号");
    if (!cardNumber.test(cardNo)) return this.showToast("您输入的卡号格式不正确，请重新输入");
    const answer = await this.waitFor(this.bind(cardNo));
    // Back was pressed, and the screen is sliding out: the form would open over the one before.
    if (!this.props.navigation.isFocused()) return;
    if (answer.ok) this.openForm(answer.data);
    else if (String(answer.reply?.code) === "480") this.setState({ refusal: answer.desc });
    else if (answer.lost || answer.unsent || String(answer.reply?.code) === "489") this.tell(answer);
  };

  private async bind(bankCardNo: string) {
    const answer = await withUser("userId", userId =>
      askWallet<string>("tessel-app-api/app/bindCard/bind", { userId, bankCardNo }),
    );
    // Not the data: whoever has the form can bind the card.
    const { code, msg } = answer.reply ?? {};
    log("Binding a card", { code, msg });
    return answer;
  }

  private openForm(url: string): void {
    const { popCurrentPage, afterAddRefresh, needRefresh } = this.params;
    const deliveryType = (popCurrentPage && "1") || (afterAddRefresh && "2") || (needRefresh && "3") || "";
    this.openScreen(isAndroid() ? "CommonWebPageAndroid" : "CommonWebPage", { url, deliveryType });
  }

  override renderView(): ReactNode {
    const { cardNo, refusal } = this.state;
    return (
      <ScrollView style={UnionPayStyle.bindBackground} keyboardShouldPersistTaps="handled">
        <View style={UnionPayStyle.bindTitleContainer}>
          <Text style={UnionPayStyle.bindTitle}>业务开通</Text>
          <Image source={bindingCards} style={UnionPayStyle.bindTitleImg} />
        </View>
        <Text style={UnionPayStyle.bindHintText}>直接付款（免登录）</Text>
        <View style={UnionPayStyle.bindInputContainer}>
          <Text style={UnionPayStyle.bindInputText}>银联卡号</Text>
          <TextInput
            accessibilityLabel="银联卡号"
            keyboardType="number-pad"
            value={cardNo}
            onChangeText={this.type}
            style={UnionPayStyle.bindInput}
          />
          {cardNo !== "" && (
            <Touch accessibilityLabel="清空" hitSlop={12} onPress={() => this.type("")}>
              <Image source={clearIcon} style={UnionPayStyle.bindDeleteImg} />
            </Touch>
          )}
        </View>
        <View style={UnionPayStyle.bindDivider} />
        <View style={UnionPayStyle.bindCommitContainer}>
          <Touch style={UnionPayStyle.bindCommit} onPress={this.submitCard}>
            <Text style={UnionPayStyle.bindCommitText}>下一步</Text>
          </Touch>
        </View>
        <ConfirmDialog
          _dialogVisible={refusal !== undefined}
          _dialogContent={refusal}
          _dialogConfirmTitle="知道了"
          _dialogConfirmAction={() => this.setState({ refusal: undefined })}
        />
      </ScrollView>
    );
  }
}
