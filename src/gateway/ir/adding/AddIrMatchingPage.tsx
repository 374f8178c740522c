/*
 * Adds a remote by having the repeater listen for the power key of the appliance's own remote. A
 * tap on the button starts a try: a request goes out, an overlay counts down, and the answer is
 * turned into an outcome that opens the remote's page, shows a toast or shows a dialog. A try can
 * also end by the cancel button, by a refusal or by the countdown reaching zero. The tries share
 * `attempts`, which drops answers that come too late, and `connectTimes`, which limits the request
 * for a second try to one.
 */
import { createRef, type ReactNode } from "react";
import { Image, type ImageSourcePropType, ScrollView, Text } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { isAndroid } from "../../../phone/device";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { DeviceType } from "../../base/FeebiConstants";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { sdkRequest } from "../../base/requests/sdkRequest";
import type { IrPageParams } from "../remote/irPage";
import { typeDigit } from "../remote/learning/FeebiIrCodeModel";
import airConditioner from "./images/match_air.png";
import setTopBox from "./images/match_stb.png";
import television from "./images/match_tv.png";
import { MatchingOverlay } from "./MatchingOverlay";
import { type MatchingOutcome, matchingOutcome } from "./matchingOutcome";
import { newRemoteParams } from "./newRemote";

/** How long a resident may take to press the key, in seconds. */
const PATIENCE = 25;

/**
 * Types without an entry here get the picture of the set-top box in renderView.
 */
const pictures: Record<number | string, ImageSourcePropType> = {
  [DeviceType.IR_TV]: television,
  [DeviceType.IR_AIR]: airConditioner,
};

interface State {
  showMatchingAlert: boolean;
}

/** The repeater recognises an appliance by the power key of its own remote. What it doesn't know is learned by hand. */
export class AddIrMatchingPage extends CommunityBasePage<IrPageParams, State> {
  /**
   * Field initialisers run after the base constructor, so the params can be read here. The title
   * and `canLearn` are derived from this field and have to stay below it.
   */
  private readonly irDevice = this.params.device;
  override titleLabel = { title: `添加${this.irDevice.deviceName}` };
  override state: State = { showMatchingAlert: false };

  /** An air conditioner has too many states to learn them key by key. */
  private readonly canLearn = this.irDevice.deviceType !== DeviceType.IR_AIR;
  /** 1 once the resident has been asked for a second try, or has seen a remote's page. */
  private connectTimes = 0;
  /** The answer to a try that has ended doesn't count for the next. */
  private readonly attempts = new LatestQuestion();
  /** What is left of the resident's time. */
  private cancelTime = PATIENCE;
  /**
   * Does nothing until the first countdown starts, so match and cancel can call it without a
   * check.
   */
  private stopCountdown = () => {};
  private readonly alert = createRef<CustomAlertView>();

  /**
   * One try from the tap to its outcome. `isLatest` belongs to this try and turns false as soon as
   * the try is forgotten or another one asks.
   */
  private readonly match = async (): Promise<void> => {
    const isLatest = this.attempts.ask();
    this.cancelTime = PATIENCE;
    this.setState({ showMatchingAlert: true });
    // A countdown that is still running would go on beside the new one, and `cancelTime` would
    // fall by 2 each second.
    this.stopCountdown();
    this.stopCountdown = this.life.every(1000, this.countDown);

    const { irDevice } = this;
    const parameters = { deviceId: String(irDevice.puid), deviceType: typeDigit(irDevice) };
    const answer = await this.life.until(sdkRequest(FeebiRequestCode.IR_FEEBI_TRANSMIT, parameters));
    // Comes before the check for an error, so that a refusal of a cancelled try isn't told either.
    if (!isLatest()) return;
    if (!answer.ok) {
      this.cancel();
      this.showToast(answer.desc);
      return;
    }
    this.endAttempt();
    await this.inFront();
    // An outcome of undefined is let through: follow then does nothing.
    this.follow(matchingOutcome(answer.data));
  };

  /**
   * Runs once a second. `cancelTime` is a plain field and not state, hence the forced update. The
   * overlay starts at 25, shows 1 after 24 seconds, and at 25 seconds the try is cancelled. The
   * result of askForSecondTry isn't used here, so a second wait in vain ends without a toast.
   */
  private readonly countDown = (): void => {
    this.cancelTime -= 1;
    this.forceUpdate();
    if (this.cancelTime > 0) return;
    this.cancel();
    this.askForSecondTry();
  };

  /**
   * Used for the cancel button, for a refused request and for a countdown that has run out.
   */
  private readonly cancel = (): void => {
    this.stopCountdown();
    this.endAttempt();
  };

  /**
   * Forgetting makes the `isLatest` of a running match answer false, so its late answer is
   * dropped.
   */
  private endAttempt(): void {
    this.attempts.forget();
    this.setState({ showMatchingAlert: false });
  }

  private follow(outcome?: MatchingOutcome): void {
    if (outcome === "matched") this.openRemote(IrPageMode.ADD);
    else if (outcome === "silent") this.showToast("没有收到红外数据");
    else if (outcome === "unknown") this.tellUnknown();
  }

  /**
   * An air conditioner gets a toast on iOS and the dialog at once on Android. For the other types
   * the first unknown code leads to the request for a second try, and the next one to the dialog.
   * The order of the conditions matters: askForSecondTry changes `connectTimes`, so it must not
   * run for an air conditioner.
   */
  private tellUnknown(): void {
    if (!this.canLearn && !isAndroid()) this.showToast("红外码组匹配错误");
    else if (!this.canLearn || !this.askForSecondTry()) this.showFailure();
  }

  /** Answers whether it had to ask: it does so only once. */
  private askForSecondTry(): boolean {
    // Shared by unknown codes and waits in vain: if a try has run out of time, the next unknown
    // code leads straight to the dialog.
    if (this.connectTimes > 0) return false;
    this.connectTimes = 1;
    this.showToast("请再点一次“匹配”按钮");
    return true;
  }

  /**
   * Learning by hand is offered in the text and as a button only where `canLearn` holds. Without a
   * mounted dialog nothing is shown.
   */
  private showFailure(): void {
    const next = this.canLearn ? "1、可选择再次尝试匹配或改用手动学习方式" : "1、可选择再次尝试匹配";
    this.alert.current?.show({
      title: "匹配失败",
      messText: `${next}\n\n2、请将遥控设备的品牌和型号反馈给售后，我们会尽快确认`,
      buttons: [...(this.canLearn ? [{ txt: "手动学习", onPress: this.learn }] : []), { txt: "明白了" }],
    });
  }

  private readonly learn = (): void => this.openRemote(IrPageMode.STUDY);

  /**
   * A type that has no page of its own opens nothing, but `connectTimes` is set all the same.
   */
  private openRemote(mode: number): void {
    this.connectTimes = 1;
    const page = FeebiUtils.getIrPage(this.irDevice.deviceType);
    if (page) this.openScreen(page, newRemoteParams(this.irDevice, mode));
  }

  /**
   * The name is trimmed because it may come padded, as in "电视   ", and stands in the middle of a
   * sentence.
   */
  override renderView(): ReactNode {
    const { deviceType, deviceName } = this.irDevice;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Image source={pictures[deviceType] ?? setTopBox} />
          <Text style={styles.hint}>
            请点击匹配按钮，当红外宝上的红色指示灯亮起来时，请按下{deviceName.trim()}遥控器上的开机电源键
          </Text>
          {/* Not awaited: a cancelled try may be followed by the next at once. */}
          <ActionButton outlined text="一键匹配" style={styles.button} onPress={() => void this.match()} />
          {this.canLearn && (
            <Touch style={styles.link} onPress={this.learn}>
              <Text style={styles.linkText}>{"手动学习 >"}</Text>
            </Touch>
          )}
        </ScrollView>
        {this.state.showMatchingAlert && <MatchingOverlay seconds={this.cancelTime} onCancel={this.cancel} />}
        <CustomAlertView ref={this.alert} />
      </>
    );
  }
}

/**
 * The button takes 0.9 of the width and is centred, which leaves 0.05 on either side. The link
 * starts at that same 0.05, in line with the button's left edge.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { alignItems: "center", paddingVertical: 40 },
  hint: {
    width: 0.9 * width,
    marginVertical: 30,
    fontSize: 16,
    lineHeight: 24,
    color: colours.greyDeep,
    textAlign: "center",
  },
  button: { width: 0.9 * width },
  link: { alignSelf: "flex-start", marginLeft: 0.05 * width, paddingVertical: 15 },
  linkText: { fontSize: 16, color: colours.green },
}));
