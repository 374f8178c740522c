/*
 * Lets the resident find a code set by holding a button while one after another is sent. The state
 * lives in `CodeSetTrial`: the page draws it and hands it the holds and the answers. A yes goes
 * through `confirm`, and once the trial has nothing left to verify, `bind` sends the code set to
 * the cloud and the remote's detail page opens. Until the binding has kept it, the remote goes
 * when the page closes.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import blaster from "../../images/irBlaster.png";
import { bindCodeSet } from "../remote/remoteRequests";
import { type MatchingParams, remoteToMatch } from "./MatchingParams";
import { CodeSetTrial } from "./trial/CodeSetTrial";
import { HoldButton } from "./trial/HoldButton";
import { matchingKeys } from "./trial/matchingKeys";
import { TrialOverlay } from "./trial/TrialOverlay";
import { TrialProgress } from "./trial/TrialProgress";
import { TrialQuestion } from "./trial/TrialQuestion";
import { trialTexts } from "./trial/trialTexts";

/** Finds the code set of an appliance: the resident holds a button until it reacts. */
export class PairControllerPage extends AIoTBasePage<MatchingParams> {
  override titleLabel = { title: "尝试配对" };
  private readonly remote = remoteToMatch(this);
  /**
   * Fields are set in the order they are written, and this one reads `remote`, so it must stay
   * below it.
   */
  private readonly trial = new CodeSetTrial({
    remote: this.remote,
    index: this.params.index,
    brand: this.params.brand,
    screen: this,
    // Closing is enough to clean up: the remote, which isn't kept, is discarded with the screen.
    onExhausted: () => this.closeScreen(),
  });

  override componentDidMount(): void {
    super.componentDidMount();
    this.trial.prepare();
  }

  override _handleBackPress(): void {
    // While the overlay is up the back key does nothing, so the page can't close in the middle of
    // a hold.
    if (!this.trial.mateModalVisible) super._handleBackPress();
  }

  private readonly confirm = async (): Promise<void> => {
    // The first yes only leads to the step that verifies the code set. Binding waits until
    // `confirm` returns true.
    if (this.trial.confirm()) await this.bind();
  };

  private async bind(): Promise<void> {
    const { remote, trial } = this;
    const { device } = remote;
    if (!device) return;
    const { binding, remoteName } = matchingKeys(this.params.index);
    // Binds the code set found in the first step, with the key that its kind prescribes. For index
    // 2 that is key 5, although the second step has sent key 6.
    const bound = await this.submit(bindCodeSet(device.deviceId, trial.stepOneData, binding), {
      text: "匹配指令失败，请重试",
      done: () => remote.keepAs(remoteName),
    });
    // Closed after a refusal too, so that the resident can hold the button again and confirm once
    // more.
    trial.closeQuestion();
    if (!bound) return;
    await this.inFront();
    this.openScreen("AIoTDevicesDetailPage", { device, isAdd: true });
  }

  override renderView(): ReactNode {
    const { trial } = this;
    const texts = trialTexts(this.params.index, trial.step);
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.guide}>
          <Image source={blaster} style={styles.picture} />
          <Text style={styles.text}>
            {texts.lead}
            <Text style={styles.emphasis}>持续按住</Text>
            {texts.tail}
          </Text>
        </ScrollView>
        <HoldButton text={texts.button} onHold={trial.press} onRelease={trial.release} />
        {/* A closed question keeps touches from what stands beside it for a moment. The next hold may begin at once. */}
        <View>
          <TrialProgress trial={trial} />
          <TrialQuestion
            visible={trial.sureModalVisible}
            question={texts.question}
            onNo={trial.deny}
            onYes={this.confirm}
          />
        </View>
      </View>
    );
  }

  protected override renderPage(): ReactNode {
    const { trial } = this;
    // The overlay comes after the page's own content and so lies over all of it, while the finger
    // stays on the button beneath.
    return (
      <>
        {super.renderPage()}
        {trial.mateModalVisible && (
          <TrialOverlay texts={trialTexts(this.params.index, trial.step)} progress={trial.progress} />
        )}
      </>
    );
  }
}

/**
 * The picture shrinks below a height of 640: at 600 it gets 120 instead of 160.
 */
const styles = makeStyles(({ height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  guide: { paddingHorizontal: 30, paddingBottom: 20 },
  // On a short phone the instruction needs the room.
  picture: {
    alignSelf: "center",
    width: 220,
    height: Math.min(160, height - 480),
    marginVertical: 15,
    resizeMode: "contain",
  },
  text: { fontSize: 16, lineHeight: 26, color: colours.greyDeep },
  emphasis: { fontSize: 20, color: colours.green },
}));
