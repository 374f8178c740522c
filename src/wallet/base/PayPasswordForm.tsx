import { Component, createRef, type ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Customkeyboard } from "../../common/password/Customkeyboard";
import { PasswordView } from "../../common/password/PasswordView";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";
import { UnionPayStyle } from "../../common/styles/UnionPayStyle";
import cardIcon from "../images/cardIcon.png";

interface Props {
  hint: string;
  /** Told each complete password. While the promise that it returns is open, no second one is told. */
  inputFinish(password: string): unknown;
  /** Stands under the boxes. */
  children?: ReactNode;
}

/** A screen's body that asks for the pay password: what for, six boxes, and the keypad at the bottom. */
export class PayPasswordForm extends Component<Props, { text: string }> {
  override state = { text: "" };
  private readonly keypad = createRef<Customkeyboard>();

  /** Empties boxes and keypad. */
  clear(): void {
    this.keypad.current?._clearKeyBoardText();
  }

  private readonly write = (text: string): void => this.setState({ text });

  override render() {
    const { hint, inputFinish, children } = this.props;
    return (
      <View style={styles.page}>
        <ScrollView style={styles.page} contentContainerStyle={styles.entry}>
          <View style={[UnionPayStyle.emptySubContainer, styles.hint]}>
            <Image source={cardIcon} style={UnionPayStyle.emptySmallImage} />
            <Text style={[UnionPayStyle.emptyHint, styles.text]}>{hint}</Text>
          </View>
          <PasswordView keyboardText={this.state.text} inputFinish={inputFinish} />
          {children}
        </ScrollView>
        <View style={styles.keypad}>
          <Customkeyboard ref={this.keypad} textChanged={this.write} />
        </View>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  entry: { paddingBottom: 20 },
  hint: { marginHorizontal: 15, marginBottom: 10 },
  text: { flexShrink: 1 },
  // Clear of the bar at the foot of newer iPhones.
  keypad: { paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: colours.pressed },
}));
