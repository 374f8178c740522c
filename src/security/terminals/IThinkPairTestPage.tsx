/*
 * Switches a siren on and off by hand, so that the resident can hear whether the pairing worked,
 * and leads on from there. Both test buttons go through test, which lets one command through and
 * drops the taps of the next second. A paired siren goes on to the linking screen, while
 * handleBackPress returns to the siren's own screen.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { SecurityBasePage } from "../SecurityBasePage";
import { switchSiren } from "../switchSiren";
import { backToSiren, type SirenParams } from "./SirenParams";

/** Lets the resident hear whether a siren has been paired. */
export class IThinkPairTestPage extends SecurityBasePage<SirenParams> {
  override titleLabel = { title: "配对测试" };
  override rightButton1 = { title: "如何配对" };
  /** A siren takes one command a second. */
  private isGuarded = false;

  override _rightBtnPress1(): void {
    this.openFresh("IThinkPairHelpPage");
  }

  private async test(on: boolean): Promise<void> {
    // A tap under the guard is dropped, not queued: 关闭测试 tapped half a second after 开启测试 sends
    // nothing and has to be tapped again.
    if (this.isGuarded) return;
    this.isGuarded = true;
    // The second runs from the tap, not from the answer, so a slow answer doesn't hold up the next
    // command.
    this.life.after(1000, () => {
      this.isGuarded = false;
    });
    const { gatewayId, currDevice } = this.params;
    await this.submit(switchSiren(gatewayId, currDevice, on), { text: `${on ? "开启" : "关闭"}测试失败` });
  }

  private readonly linkTerminals = (): void => {
    const { gatewayId, currDevice } = this.params;
    this.openFresh("AcoustoOpticLinkPage", { gatewayId, currDevice, backPageNums: 4 });
  };

  override handleBackPress(): void {
    // With the siren's screen at index 1 and the pairing, help and test screens above it, there
    // are five routes and 5 - 1 - 1 = 3 are popped. A single step would end on the help.
    backToSiren(this.props.navigation);
  }

  /** One screen back, to pair at once again. */
  override onBackAndroid(): boolean {
    return false;
  }

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          请确保已观察到配对帮助页面步骤5描述的“<Text style={styles.lights}>声光报警器灯已熄灭</Text>
          ”，然后再点击“开启测试”按钮，若听到声光报警器发出报警声音则表示配对成功
        </Text>
        <View style={styles.buttons}>
          <ActionButton outlined text="开启测试" style={styles.button} onPress={() => this.test(true)} />
          <ActionButton outlined text="关闭测试" style={styles.button} onPress={() => this.test(false)} />
        </View>
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text style={styles.dividerText}>测试结果</Text>
          <View style={styles.line} />
        </View>
        <Result text="若已配对成功，前往设置" link="联动设备" onPress={this.linkTerminals} />
        <Result text="若未配对成功，" link="重新配对" onPress={this._handleBackPress} />
      </ScrollView>
    );
  }
}

/**
 * The link is a Text within a Text, so it flows and wraps with the sentence while only its own
 * words take the tap.
 */
const Result = ({ text, link, onPress }: { text: string; link: string; onPress(): void }) => (
  <Text style={styles.text}>
    {text}
    <Text accessibilityRole="link" style={styles.link} onPress={onPress}>
      {link}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { gap: 15, padding: 15 },
  text: { fontSize: 15, lineHeight: 24, color: colours.greyDeep },
  lights: { color: colours.red },
  link: { color: colours.green },
  buttons: { flexDirection: "row", gap: 15, marginVertical: 15 },
  button: { flex: 1 },
  divider: { flexDirection: "row", alignItems: "center", gap: 10 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colours.line },
  dividerText: { fontSize: 13, color: colours.grey },
});
