/*
 * Collects the pay password for one sum in a sheet that slides up over a dimmed layer. The owner
 * opens it with show and closes it with disappear; a finished password doesn't close it by itself.
 * What is typed on the Customkeyboard goes through follow into the state and from there to
 * PasswordView, which hands the complete password to finish and so to requestPay. While that
 * promise is pending, isPaying holds back cancelling and the way to a forgotten password.
 */
import { Component, createRef } from "react";
import { Animated, Easing, Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { Customkeyboard } from "../../../common/password/Customkeyboard";
import { PasswordView } from "../../../common/password/PasswordView";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import { device } from "../../../phone/device";
import cardIcon from "../../images/cardIcon.png";
import { CardStyles } from "../CardStyles";

interface Props {
  cardName: string;
  /** Told each complete password. Until its promise has settled nothing else can be done here. */
  requestPay(password: string): Promise<void>;
  forgetPassword(): void;
}

interface State {
  /** The sheet is shown while there is a sum to pay. */
  money?: string;
  keyboardText: string;
}

/** Shows what is about to be paid, and asks for the pay password. */
export class CardPayPasswordSheet extends Component<Props, State> {
  override state: State = { keyboardText: "" };
  private readonly keypad = createRef<Customkeyboard>();
  /**
   * How far the sheet stands below its resting place. It lives outside the state, so the slide
   * needs no new render for its steps.
   */
  private readonly offset = new Animated.Value(0);
  /**
   * A plain field, not state: nothing drawn depends on it, and a press right after finish has
   * begun already sees the new value.
   */
  private isPaying = false;

  show(money: string): void {
    // A sheet that is open keeps its sum and what has been typed; a new sum needs disappear first.
    if (this.state.money !== undefined) return;
    this.setState({ money, keyboardText: "" });
    // The last slide ended at 0, so without this reset a second opening would appear in place at
    // once. With a height of 800 the sheet starts 800 down and, the easing being linear, is at 400
    // after 150 ms.
    this.offset.setValue(device().height);
    Animated.timing(this.offset, {
      toValue: 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }

  /**
   * Doesn't look at isPaying, unlike cancel, so the owner can close the sheet while requestPay is
   * still running. Without money the contents are unmounted too, keypad included.
   */
  disappear(): void {
    this.setState({ money: undefined, keyboardText: "" });
  }

  clearPassword(): void {
    // The keypad is mounted only while there is a sum, so on a closed sheet the ref is null and
    // this does nothing.
    this.keypad.current?._clearKeyBoardText();
  }

  /**
   * Serves both the cancel button and the back key, so neither can close the sheet during a
   * payment.
   */
  private readonly cancel = (): void => {
    if (!this.isPaying) this.disappear();
  };

  private readonly forget = (): void => {
    if (!this.isPaying) this.props.forgetPassword();
  };

  private readonly finish = async (password: string): Promise<void> => {
    this.isPaying = true;
    await this.props.requestPay(password);
    this.isPaying = false;
  };

  private readonly follow = (keyboardText: string): void => this.setState({ keyboardText });

  override render() {
    const { money, keyboardText } = this.state;
    return (
      <ModalFrame
        visible={money !== undefined}
        dim="rgba(56,56,56,0.8)"
        style={CardStyles.sheetLayer}
        onBackKey={this.cancel}
      >
        {money !== undefined && (
          <Animated.View style={[CardStyles.sheet, { transform: [{ translateY: this.offset }] }]}>
            <View style={CardStyles.sheetHead}>
              <Text style={CardStyles.sheetTitle}>请输入支付密码</Text>
              <Touch style={CardStyles.sheetCancel} onPress={this.cancel}>
                <Text style={CardStyles.quiet}>取消</Text>
              </Touch>
            </View>
            <Text style={CardStyles.sheetMoney}>{`¥${money}`}</Text>
            <RowLine start={15} end={15} />
            <View style={CardStyles.sheetCard}>
              <Image source={cardIcon} style={CardStyles.icon} />
              <Text style={CardStyles.text}>消费卡</Text>
              <Text numberOfLines={1} style={CardStyles.value}>
                {this.props.cardName}
              </Text>
            </View>
            <RowLine start={15} end={15} />
            <PasswordView keyboardText={keyboardText} inputFinish={this.finish} />
            <Touch style={CardStyles.forgotten} onPress={this.forget}>
              <Text style={CardStyles.link}>忘记密码?</Text>
            </Touch>
            <View style={{ backgroundColor: colours.pressed }}>
              <Customkeyboard ref={this.keypad} textChanged={this.follow} />
            </View>
          </Animated.View>
        )}
      </ModalFrame>
    );
  }
}
