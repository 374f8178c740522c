/*
 * Sends a code to the phone held for the wallet's user and has the wallet check what the resident
 * types. Both requests get the number through withUser; sentTo serves only the hint under the
 * field. After a passed check the screen either closes and calls back to the one beneath, or goes
 * on to setting a new pay password, depending on its parameters.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, TextInput, View } from "react-native";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import { Touch } from "../../common/Touch";
import { askWallet } from "../base/requests";
import { withUser } from "../base/withUser";
import { CountdownButton } from "./CountdownButton";

interface CheckIdParams extends Params {
  /** Set by the pay-password screen, which waits beneath. */
  phoneCheckComplete?(passed: true): void;
  /** The password was forgotten while paying: a new one is set after the check. */
  payCheckForget?: unknown;
}

interface State {
  verifyCode: string;
  /** The phone that has got a code. */
  sentTo?: string;
}

/**
 * Caps the input and is also the least that check accepts, so just codes of six characters are
 * sent.
 */
const LENGTH = 6;

/** Proves by a text message that the resident holds the wallet's phone. */
export class CheckIdByPhone extends CommunityBasePage<CheckIdParams, State> {
  override titleLabel = { title: "身份验证" };
  override state: State = { verifyCode: "" };

  /**
   * Handed to the CountdownButton, which passes start to learn whether a code went out.
   */
  private readonly sendCode = async (start: (sent: boolean) => void): Promise<void> => {
    const answer = await this.waitFor(
      withUser("tel", async phone => {
        const sent = await askWallet("tessel-app-api/app/sms/getPhoneVerifyCode", { phone });
        // The answer can arrive after the screen has closed; the state is then left alone.
        if (sent.ok && !this.life.closed) this.setState({ sentTo: phone });
        return sent;
      }),
    );
    // Called on failure as well, so that the button hears of either outcome, and before the
    // message is shown.
    start(answer.ok);
    if (!answer.ok) this.tell(answer);
  };

  private readonly check = async (): Promise<void> => {
    const { verifyCode } = this.state;
    // Tests the length alone: "12345" is stopped here, while six wrong characters are left to the
    // server.
    if (verifyCode.length < LENGTH) return this.showToast("请输入正确的验证码");
    const answer = await this.waitFor(
      withUser("tel", phone => askWallet("tessel-app-api/app/sms/checkVerifyCode", { phone, verifyCode })),
    );
    // Back was pressed, and the screen is sliding out.
    if (!this.props.navigation.isFocused()) return;
    if (!answer.ok) return this.tell(answer);
    const { phoneCheckComplete, payCheckForget } = this.params;
    // The callback goes first if both parameters are set. This screen is told to close before the
    // callback runs, so whatever that opens or shows comes after the closing.
    if (phoneCheckComplete) {
      this.closeScreen();
      phoneCheckComplete(true);
    } else if (payCheckForget) this.openScreen("PayPasswordSet", { payCheckForget: true });
  };

  override renderView(): ReactNode {
    const { verifyCode, sentTo } = this.state;
    return (
      <ScrollView style={UnionPayStyle.checkMainContainer} keyboardShouldPersistTaps="handled">
        <View style={UnionPayStyle.checkInputContainer}>
          <TextInput
            placeholder="请输入验证码"
            placeholderTextColor={colours.grey}
            keyboardType="number-pad"
            textContentType="oneTimeCode"
            autoComplete="sms-otp"
            maxLength={LENGTH}
            value={verifyCode}
            onChangeText={text => this.setState({ verifyCode: text })}
            style={UnionPayStyle.checkInput}
          />
          <CountdownButton
            enable
            timerCount={60}
            disableColor={colours.grey}
            textStyle={UnionPayStyle.checkGetCodeText}
            onClick={this.sendCode}
          />
        </View>
        <Touch style={UnionPayStyle.checkCommit} onPress={this.check}>
          <Text style={UnionPayStyle.checkCommitText}>确定</Text>
        </Touch>
        {sentTo !== undefined && (
          <Text style={UnionPayStyle.checkHintText}>
            {`验证码已发送到您(${masked(sentTo)})的手机，5分钟内输入有效，请勿泄露!`}
          </Text>
        )}
      </ScrollView>
    );
  }
}

/**
 * Keeps three characters and stars the next four: "12345678901" becomes "123****8901". Text
 * shorter than seven characters doesn't match and is returned unchanged.
 */
const masked = (phone: string): string => phone.replace(/^(.{3}).{4}/, "$1****");
