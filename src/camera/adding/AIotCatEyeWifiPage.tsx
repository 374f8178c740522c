import { createRef, type ReactNode } from "react";
import { Keyboard } from "react-native";
import { colours } from "../../common/colours";
import { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import type { Params } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { type Answer, isUnanswered } from "../../common/Requests";
import { Countdown } from "../../common/views/Countdown";
import { CatEyeWifiManager } from "../../host/CatEyeWifiManager";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import { events, HomeChange } from "../../host/events";
import { XMRequestCode } from "../../host/XMRequestCode";
import { userInGroup } from "../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../smartHome/records";
import { askCamera, UsedType } from "../askCamera";
import { CameraRegistry, type XmCameraRecord } from "./CameraRegistry";
import { CameraWifiForm } from "./CameraWifiForm";
import { cameraKinds } from "./cameraKinds";

interface WifiParams extends Params {
  /** A value of `DeviceCategory` that `cameraKinds` knows. */
  xmType: number;
}

interface State {
  /** The device is on its way into the Wi-Fi. */
  isAdding: boolean;
  /** Empty when the phone is on no Wi-Fi; absent until the host has told. */
  wifiName?: string;
  password: string;
  /** The password can be read. */
  isShown: boolean;
}

/** Brings a device in pairing mode onto the phone's Wi-Fi, and registers it in the cloud. */
export class AIotCatEyeWifiPage extends AIoTBasePage<WifiParams, State> {
  override state: State = { isAdding: false, password: "", isShown: false };
  private readonly kind = cameraKinds[this.params.xmType];
  /** A tapped message may make another home current before the device has joined. */
  private readonly registry = new CameraRegistry(userInGroup(), this.kind.registeredAs);
  /** Counts the attempts, so that the late failure of an earlier one doesn't end this one. */
  private attempt = 0;
  /** Is on the Wi-Fi, though nobody heard of its registration. It wouldn't join a second time. */
  private joined?: XmCameraRecord;
  private readonly alert = createRef<CustomAlertView>();
  override titleLabel = { title: this.kind.title };

  override componentDidMount(): void {
    super.componentDidMount();
    const take = this.life.whileOpen((name?: string | null) => this.setState({ wifiName: name ?? "" }));
    CatEyeWifiManager.getWifiSSID((_, name) => take(name));
  }

  /** An iPhone's swipe would abandon a camera that joins already. */
  override componentDidUpdate(): void {
    this.props.navigation.setOptions({ gestureEnabled: this.state.isAdding ? false : undefined });
  }

  private readonly start = async (): Promise<void> => {
    const { wifiName, password } = this.state;
    if (!wifiName || !password) return;
    Keyboard.dismiss();
    this.attempt += 1;
    const { attempt } = this;
    this.setState({ isAdding: true });
    const camera = this.joined ?? (await this.join(attempt, password));
    if (!camera) return;
    // The device has joined, also when the resident has given up or left meanwhile.
    const registration = await this.registry.register(camera.sn);
    this.joined = isUnanswered(registration) ? camera : undefined;
    this.takeRegistration(attempt, camera, registration);
  };

  /** The device joins the Wi-Fi that the phone is on, so the SDK gets the password alone. */
  private async join(attempt: number, password: string): Promise<XmCameraRecord | undefined> {
    const answer = await askCamera<{ sn?: string; name?: string } | null>(
      CatEyeXMManager,
      XMRequestCode.ADD_XMDEVICE,
      { password, usedType: UsedType.cloud },
    );
    if (!answer.ok) {
      this.endAttempt(attempt);
      this.tell(answer);
      return undefined;
    }
    const { sn, name } = answer.data ?? {};
    return sn && name ? { sn, deviceName: name } : undefined;
  }

  private endAttempt(attempt: number): void {
    if (attempt === this.attempt) this.setState({ isAdding: false });
  }

  private async takeRegistration(
    attempt: number,
    camera: XmCameraRecord,
    registration: Answer<AIoTDeviceRecord | undefined>,
  ): Promise<void> {
    const deviceId = registration.ok && registration.data?.deviceId;
    const isLost = isUnanswered(registration);
    if (deviceId || isLost) events.emit("updateMain", HomeChange.devices);
    // The resident may be reading an alarm, or be at the settings of what an earlier attempt has brought.
    await this.inFront();
    if (deviceId) {
      this.setState({ isAdding: false });
      this.openScreen("AIotXMSetPasswordPage", { device: { ...camera, deviceId } });
      return;
    }
    this.endAttempt(attempt);
    const { alreadyBound, otherFailure } = this.kind;
    this.alert.current?.show({
      ...(isLost
        ? { title: "网络异常", messText: "设备可能已添加，无需重置，请稍后再次添加" }
        : { title: "添加失败", messText: registration.reply?.code === "431" ? alreadyBound : otherFailure }),
      buttons: [{ txt: "知道了", txtStyle: { color: colours.green } }],
    });
  }

  private readonly cancel = (): void => {
    CatEyeXMManager.stopQuickSetting();
    this.setState({ isAdding: false });
  };

  override renderView(): ReactNode {
    const { isAdding, wifiName, password, isShown } = this.state;
    return (
      <>
        {isAdding ? (
          <Countdown
            timeout={100}
            last={0}
            tips="正在添加设备"
            onButton={this.cancel}
            onTimeout={this.cancel}
          />
        ) : (
          <CameraWifiForm
            heading={this.kind.heading}
            wifiName={wifiName}
            password={password}
            shown={isShown}
            onToggle={() => this.setState({ isShown: !isShown })}
            onChangePassword={typed => this.setState({ password: typed })}
            onStart={this.start}
          />
        )}
        <CustomAlertView ref={this.alert} />
      </>
    );
  }
}
