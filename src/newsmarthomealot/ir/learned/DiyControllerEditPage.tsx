/*
 * Lets the resident teach a new remote one key at a time. `NewRemote` makes the device,
 * `LearnedKeys` holds its keys, and `KeyStudy` learns the next one into them. The page creates the
 * device on mounting, and until it is there the plus tile is disabled and 完成 does nothing. The
 * plus tile reloads the keys and starts a study, a tap on a learned key renames it, and 完成 keeps
 * the remote and opens its details.
 */
import { createRef, type ReactNode } from "react";
import { ActivityIndicator, Image, ImageBackground, ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import type { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { events, HomeChange } from "../../../host/events";
import copying from "../../images/ir_add.png";
import backdrop from "../../images/ir_add_bg.png";
import plus from "../../images/ir_tv_up.png";
import type { NewRemoteParams } from "../matching/MatchingParams";
import { learnedKind } from "../remote/IrRemoteKind";
import { NewRemote } from "../remote/NewRemote";
import type { IrButton, IrVirtualDevice } from "../remote/records";
import { KeyNameDialog } from "./KeyNameDialog";
import { KeyStudy } from "./KeyStudy";
import { KeyGrid, KeyTile, keySize } from "./KeyTile";
import { LearnedKeys } from "./LearnedKeys";
import { StudyNotice } from "./StudyNotice";

/** Creates a remote under a blaster as it opens, and learns its keys. Who goes back gives the remote up. */
export class DiyControllerEditPage extends AIoTBasePage<NewRemoteParams> {
  override titleLabel = { title: "DIY自定义遥控器" };
  override bottomLine = { hidden: true };
  override rightButton1 = { title: "完成" };

  private readonly remote = new NewRemote(this, {
    blaster: this.params.wifiDevice,
    productKey: learnedKind.productKey,
  });
  /**
   * The device is handed over as a function because there is none until the creation has been
   * answered.
   */
  private readonly keys = new LearnedKeys(this, () => this.virtualDevice);
  /**
   * Gets the same `LearnedKeys` that the page draws, so it has to be set up after that field.
   */
  private readonly study = new KeyStudy(this, this.keys);
  private readonly nameDialog = createRef<AIoTTextInputDialog>();

  get virtualDevice(): IrVirtualDevice | undefined {
    return this.remote.device;
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would ask nobody.
    this.props.navigation.setOptions({ gestureEnabled: false });
    // Only the resident gives up keys that it has learned.
    this.life.whenClosed(() => this.hasLearned || this.remote.discard());
    // Comes after the closing rule, so a page that closes while the creation is still under way
    // already has it.
    this.create();
  }

  /**
   * Also false before any keys have been loaded, since `data` is undefined then.
   */
  private get hasLearned(): boolean {
    return Boolean(this.keys.buttons.data?.length);
  }

  /**
   * Serves as the retry of the error view too, so it is an arrow function that keeps `this`, and
   * it returns nothing.
   */
  private readonly create = (): void => void this.waitFor(this.remote.create(), false);

  /** The resident names the remote and chooses its room. From there the way leads home. */
  override _rightBtnPress1(): void {
    // Read once, so that the check and the screen opened below concern the same device.
    const { virtualDevice } = this;
    // Without a device there is nothing to keep. The focus check drops a second press once the
    // next screen is in front, which would otherwise keep the remote and open the details twice.
    if (!virtualDevice || !this.props.navigation.isFocused()) return;
    events.emit("updateMain", HomeChange.devices);
    // A study may still be running when the title button is pressed.
    this.study.end();
    this.remote.keepAs("自定义遥控器");
    this.openScreen("AIoTDevicesDetailPage", { device: virtualDevice, isAdd: true });
  }

  /**
   * Asks only if keys have been learned, and on a no the page stays. On a yes the remote is
   * discarded here, because the closing rule in `componentDidMount` leaves a remote with keys
   * alone. Without keys the page closes unasked, and that rule does the discarding.
   */
  override async _handleBackPress(): Promise<void> {
    if (this.hasLearned) {
      if (!(await this.asks({ text: "放弃已学习的按键？", danger: true }))) return;
      this.remote.discard();
    }
    super._handleBackPress();
  }

  private readonly learn = async (): Promise<void> => {
    const { virtualDevice } = this;
    if (!virtualDevice) return;
    // One may have come after the last study, or while its answer was lost.
    const { buttons } = this.keys;
    await this.waitFor(buttons.load());
    // A study starts only from a list that has just arrived. After a failed load the resident has
    // to press the plus again.
    if (!buttons.hasFailed) this.study.begin(virtualDevice);
  };

  /**
   * The closure ties the name to the tapped key, so the dialog needs to know nothing about keys.
   */
  private readonly askName = (choosebutton: IrButton): void =>
    this.nameDialog.current?.showByObj({ onSure: name => this.keys.rename(choosebutton, name) });

  override renderView(): ReactNode {
    // Takes the place of the whole page, since without a remote there is nothing to learn keys
    // for.
    if (this.remote.hasFailed) return <NetworkErrorView _clickToRefresh={this.create} />;
    // Drives both the spinner in the plus tile and the notice, so the two come and go together.
    const { studying } = this.study;
    const { data: buttons = [] } = this.keys.buttons;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <ImageBackground source={backdrop} style={styles.backdrop}>
            <Image source={copying} style={styles.copying} />
          </ImageBackground>
          <Text style={styles.hint}>点击下方 [+] 按钮，开始学习新按键</Text>
          <KeyGrid>
            {buttons.map(button => (
              <KeyTile key={button.virId} button={button} onPress={this.askName} />
            ))}
            <Touch
              accessibilityLabel="学习新按键"
              disabled={!this.virtualDevice}
              style={[styles.plus, !this.virtualDevice && styles.waiting]}
              onPress={this.learn}
            >
              {studying ? (
                <ActivityIndicator color={colours.green} />
              ) : (
                <Image source={plus} style={styles.plusPicture} />
              )}
            </Touch>
          </KeyGrid>
        </ScrollView>
        <StudyNotice visible={studying} />
        <KeyNameDialog ref={this.nameDialog} />
      </>
    );
  }
}

/**
 * `plus` takes over `keySize`, so that it follows when the size shared with `KeyTile` changes.
 * `waiting` fades it under the same condition that disables it.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { alignItems: "center", paddingBottom: 30 },
  backdrop: { width: 320, height: 170, marginTop: 20, justifyContent: "center", alignItems: "center" },
  copying: { width: 210, height: 130 },
  hint: { marginVertical: 15, fontSize: 14, color: colours.greyDeep, textAlign: "center" },
  plus: {
    ...keySize,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  waiting: { opacity: 0.4 },
  plusPicture: { width: 24, height: 24 },
}));
