/*
 * Leads through three steps and sends their answers as one application. The page owns the three
 * stores, while only the current step is mounted, so going back and forth loses no answers. Each
 * step's `missing` is checked before the page moves on, and that of the last step goes along with
 * the sending. One time dialog, outside the steps, serves them all.
 */
import { createRef, type ReactNode } from "react";
import { Keyboard, View } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { AboveKeyboard } from "../../common/layers/AboveKeyboard";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";
import { mayLeave } from "../form/mayLeave";
import { type ApplicationParams, addPass, sendApplication } from "../form/sendApplication";
import { TimeQuestion } from "../form/TimeQuestion";
import { ReturnPassStayStep } from "./journey/ReturnPassStayStep";
import { ReturnPassTrafficStep } from "./journey/ReturnPassTrafficStep";
import { StayPlaces } from "./journey/StayPlaces";
import { Traffic } from "./journey/Traffic";
import { ReturnBasics } from "./ReturnBasics";
import { ReturnPassBasicStep } from "./ReturnPassBasicStep";
import { StepIndicator } from "./StepIndicator";

const steps = ["输入基本信息", "停留地点", "交通信息"];
/**
 * The index 2 for three labels. A further step also needs a branch in `renderStep` and its store
 * in `goOn`.
 */
const LAST = steps.length - 1;

/** In milliseconds. The second of two quick taps was meant for the step before. */
const TURN = 300;

/** Applies for somebody who comes home from another city, in three steps. */
export class ReturnPassPage extends CommunityBasePage<ApplicationParams, { step: number }> {
  override titleLabel = { title: "返程凭证" };
  override state = { step: 0 };
  /**
   * Built once from the launch parameters, or from an empty object when there are none.
   */
  private readonly basics = new ReturnBasics(this.params.params ?? {});
  private readonly stays = new StayPlaces();
  private readonly traffic = new Traffic();
  /**
   * Filled once the dialog at the end of `renderView` is mounted.
   */
  private readonly clock = createRef<TimeQuestion>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.basics.holder.house.load();
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override async _handleBackPress(): Promise<void> {
    // Leaving waits for the answer of `mayLeave`, and nothing happens on a no. Moving between the
    // steps is the work of `goBack`.
    if (await mayLeave(this)) this.stepBack();
  }

  /**
   * Looks the dialog up at the moment of the call, so it can be passed to the steps before the ref
   * is filled. Without a dialog it returns undefined.
   */
  private readonly askTime: TimeQuestion["ask"] = (...question) => this.clock.current?.ask(...question);

  /**
   * The new step shows at once, but the promise settles only 300 ms later, so a caller that awaits
   * it stays busy for that time. The step stays within 0 to 2, because the back button is missing
   * at 0 and `goOn` isn't used at 2.
   */
  private turn(by: number): Promise<void> {
    Keyboard.dismiss();
    // Counts from the latest state, not from the one last drawn.
    this.setState(({ step }) => ({ step: step + by }));
    return this.life.pause(TURN);
  }

  private readonly goBack = (): Promise<void> => this.turn(-1);

  private readonly goOn = async (): Promise<void> => {
    // Step 2 never comes here, so anything but 0 means the stays. With no house chosen at step 0,
    // the toast says 请选择房屋 and the step remains 0.
    const { missing } = this.state.step === 0 ? this.basics : this.stays;
    if (missing) this.showToast(missing);
    else await this.turn(1);
  };

  private apply() {
    const { basics, stays, traffic } = this;
    // Where two stores give the same key, the later one wins.
    return addPass({ ...basics.uploadData(), ...stays.uploadData(), ...traffic.uploadData() });
  }

  /**
   * What is missing is read at the tap; the upload is put together only when `sendApplication`
   * calls the function.
   */
  private readonly send = (): Promise<void> =>
    sendApplication(this, this.traffic.missing, () => this.apply());

  override renderView(): ReactNode {
    const { step } = this.state;
    return (
      <AboveKeyboard>
        <StepIndicator steps={steps} current={step} />
        <View style={styles.step}>{this.renderStep(step)}</View>
        <View style={styles.buttons}>
          {step > 0 && (
            <ActionButton text="上一步" style={[styles.button, styles.back]} onPress={this.goBack} />
          )}
          <ActionButton
            text={step < LAST ? "下一步" : "提交凭证"}
            style={styles.button}
            onPress={step < LAST ? this.goOn : this.send}
          />
        </View>
        <TimeQuestion ref={this.clock} page={this} />
      </AboveKeyboard>
    );
  }

  private renderStep(step: number): ReactNode {
    const { basics, stays, traffic, askTime } = this;
    if (step === 0) return <ReturnPassBasicStep page={this} basics={basics} askTime={askTime} />;
    if (step === 1) return <ReturnPassStayStep stays={stays} askTime={askTime} />;
    return <ReturnPassTrafficStep traffic={traffic} askTime={askTime} />;
  }
}

const styles = makeStyles(() => ({
  step: { flex: 1 },
  buttons: { flexDirection: "row", paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
  button: { flex: 1, height: 50, borderWidth: 0, borderRadius: 0 },
  back: { backgroundColor: colours.greyLight },
}));
