/*
 * Leads a gateway through three views that viewState picks: the password form, the wait and the
 * failure. A submit enters the room and then sends START_BIND with the Wi-Fi's name and password.
 * Success closes the screen and calls addgatewaySuccess; an error or the wait's timeout leads to
 * the failure, from which bindGateway can run again. Each way of stopping goes through
 * stopBindGateway, which makes the running attempt unwanted and sends CANCEL_BIND.
 */
import type { ReactNode } from "react";
import { Image, Keyboard, StyleSheet, Text, View } from "react-native";
import { askWifiName } from "../../common/askWifiName";
import { ActionButton } from "../../common/buttons/ActionButton";
import { LatestQuestion } from "../../common/LatestQuestion";
import type { Params } from "../../common/Navigation";
import { SecurityStyle } from "../../common/styles/SecurityStyle";
import noNetwork from "../../images/flagNetError.png";
import { SecurityBasePage } from "../SecurityBasePage";
import { SHRequestCode } from "../SHRequestCode";
import { enterRoom, securityRequest } from "../securityRequest";
import { BindingForm } from "./BindingForm";
import { BindingWait } from "./BindingWait";

interface BindParams extends Params {
  /** The SDK's name for the room that gets the gateway. */
  uid: string;
  /** The gateway has joined the room. */
  addgatewaySuccess?(added: true): void;
}

/** What the screen shows. */
const BindGatewayState = { INIT: 1, WAITING: 2, FAILED: 3 } as const;

interface State {
  /** Nothing when the host can't tell. */
  ssid?: string;
  password: string;
  viewState: (typeof BindGatewayState)[keyof typeof BindGatewayState];
}

/** Brings a new gateway into the home's Wi-Fi, and into a room. */
export class BindGateway extends SecurityBasePage<BindParams, State> {
  /**
   * ssid starts as an empty string, since undefined stands for a host that can't tell and makes
   * bindGateway refuse.
   */
  override state: State = { ssid: "", password: "", viewState: BindGatewayState.INIT };
  override titleLabel = { title: "家庭安防" };

  /** One that was stopped ends with an error, maybe only during the next one. */
  private readonly attempts = new LatestQuestion();

  override componentDidMount(): void {
    super.componentDidMount();
    // This also runs when the screen closes after a success, so one CANCEL_BIND goes out then too.
    this.life.whenClosed(this.stopBindGateway);
    this.life.until(askWifiName()).then(ssid => this.setState({ ssid: ssid ?? undefined }));
  }

  private readonly bindGateway = async (): Promise<void> => {
    const { ssid: SSID, password } = this.state;
    if (SSID === undefined) {
      this.showToast("无法获取WIFI名，请返回后重试");
      return;
    }
    Keyboard.dismiss();
    // Taken before the first await, so that a stop during either request already counts against
    // this attempt.
    const isWanted = this.attempts.ask();
    this.setState({ viewState: BindGatewayState.WAITING });
    const isThere = await enterRoom(this.params.uid);
    // Whoever stops while the room is being entered has already sent CANCEL_BIND; a START_BIND
    // after it would begin the binding again.
    if (!isWanted()) return;
    if (isThere && (await securityRequest(SHRequestCode.START_BIND, { SSID, password })).ok) {
      // The gateway has joined, also where the resident has given up meanwhile.
      this.closeScreen();
      this.params.addgatewaySuccess?.(true);
    } else if (isWanted()) this.setState({ viewState: BindGatewayState.FAILED });
  };

  private readonly stopBindGateway = (): void => {
    this.attempts.forget();
    securityRequest(SHRequestCode.CANCEL_BIND);
  };

  /**
   * Being a field, it stays the same function over all renders, so the wait's effect that depends
   * on it doesn't run again for nothing.
   */
  private readonly giveUp = (): void => {
    this.stopBindGateway();
    this.setState({ viewState: BindGatewayState.FAILED });
  };

  override handleBackPress(): void {
    if (this.state.viewState === BindGatewayState.INIT) {
      this.stepBack();
      return;
    }
    // From the wait or the failure, back leads to the form, with the typed password still in the
    // state.
    this.stopBindGateway();
    this.setState({ viewState: BindGatewayState.INIT });
  }

  override renderView(): ReactNode {
    // The form needs a string, so an unknown name is shown as an empty one.
    const { ssid = "", password, viewState } = this.state;
    if (viewState === BindGatewayState.WAITING) return <BindingWait onTimeout={this.giveUp} />;
    if (viewState === BindGatewayState.FAILED) return this.renderFailure();
    return (
      <BindingForm
        ssid={ssid}
        password={password}
        onChangePassword={typed => this.setState({ password: typed })}
        // The form's press is over at once: the wait takes its place.
        onSubmit={() => void this.bindGateway()}
      />
    );
  }

  private renderFailure(): ReactNode {
    return (
      <View style={[SecurityStyle.containerMain, styles.failure]}>
        <Image source={noNetwork} resizeMode="contain" style={styles.picture} />
        <Text style={SecurityStyle.mainMsg}>连接失败</Text>
        <Text style={[SecurityStyle.hintText, styles.advice]}>请重试或返回检查无线网络密码是否正确</Text>
        <ActionButton text="重试" onPress={() => void this.bindGateway()} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  failure: { paddingTop: 60, paddingHorizontal: 15 },
  picture: { alignSelf: "center", width: 100, height: 80, marginBottom: 15 },
  advice: { marginTop: 10, marginBottom: 30, lineHeight: 24 },
});
