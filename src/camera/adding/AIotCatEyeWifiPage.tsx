import { actionBound, makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import { Keyboard } from "react-native";
import { colours } from "../../common/colours";
import { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import type { ScreenProps } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import type { ServerReply } from "../../common/Requests";
import { events, HomeChange } from "../../host/events";
import { AIoTDevicesAddStartView } from "../../newsmarthomealot/home/adding/pairing/AIoTDevicesAddStartView";
import { cameraAnswer } from "../askCamera";
import { CameraWifiForm } from "./CameraWifiForm";
import { cameraKinds } from "./cameraKinds";
import { XMDeviceModel, type XmCameraRecord } from "./XMDeviceModel";

interface WifiParams {
  /** A value of `DeviceCategory` that `cameraKinds` knows. */
  xmType: number;
}

const Page = { FORM: 0, ADDING: 1 };

/** Brings a device in pairing mode onto the phone's Wi-Fi, and registers it in the cloud. */
export class AIotCatEyeWifiPage extends AIoTBasePage<WifiParams> {
  pageType = Page.FORM;
  secureTextEntry = true;
  /** Empty when the phone is on no Wi-Fi; absent until the host has told. */
  wifiName?: string = undefined;
  pwdContent = "";

  private readonly vm = new XMDeviceModel();
  private readonly kind = cameraKinds[this.params.xmType];
  /** Counts the attempts, so that the late failure of an earlier one doesn't end this one. */
  private attempt = 0;
  private alert: CustomAlertView | null = null;
  override titleLabel = { title: this.kind.title };

  constructor(props: ScreenProps<WifiParams>) {
    super(props);
    makeObservable(this, {
      pageType: observable,
      secureTextEntry: observable,
      wifiName: observable,
      pwdContent: observable,
      setPageType: actionBound,
      setSecureTextEntry: actionBound,
      setWifiName: actionBound,
      setPassword: actionBound,
    });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.vm.getWifiSSID(this.life.whileOpen(name => this.setWifiName(name ?? "")));
  }

  setPageType(value: number): void {
    this.pageType = value;
  }

  setSecureTextEntry(): void {
    this.secureTextEntry = !this.secureTextEntry;
  }

  setWifiName(name: string): void {
    this.wifiName = name;
  }

  setPassword(password: string): void {
    this.pwdContent = password;
  }

  /** The device joins the Wi-Fi that the phone is on, so the SDK gets the password alone. */
  private readonly start = async (): Promise<void> => {
    if (!this.wifiName || !this.pwdContent) return;
    Keyboard.dismiss();
    this.attempt += 1;
    const { attempt, vm, pwdContent } = this;
    this.setPageType(Page.ADDING);
    const answer = await cameraAnswer<{ sn?: string; name?: string } | null>(
      callback => vm.requestAddXmDeviceInSdk(pwdContent, callback),
      Number.POSITIVE_INFINITY,
    );
    if (!answer.ok) {
      this.endAttempt(attempt);
      this.tell(answer);
      return;
    }
    // The device has joined, also when the resident has given up or left meanwhile.
    const { sn, name } = answer.data ?? {};
    if (sn && name)
      vm.createVirtualDev(this.kind.registeredAs, sn, name, (_sn, _name, _error, reply) =>
        this.takeRegistration(attempt, { sn, deviceName: name }, reply),
      );
  };

  private endAttempt(attempt: number): void {
    if (attempt === this.attempt) this.setPageType(Page.FORM);
  }

  private takeRegistration(
    attempt: number,
    camera: XmCameraRecord,
    reply: ServerReply<{ deviceId: string }[]> | null,
  ): void {
    const deviceId = reply?.code === "200" && reply.data?.[0]?.deviceId;
    if (deviceId) events.emit("updateMain", HomeChange.devices);
    // The resident has left, or is at the settings of what an earlier attempt has brought.
    if (this.life.closed || !this.props.navigation.isFocused()) return;
    if (deviceId) {
      this.setPageType(Page.FORM);
      this.openScreen("AIotXMSetPasswordPage", { device: { ...camera, deviceId } });
      return;
    }
    this.endAttempt(attempt);
    this.alert?.show({
      title: "添加失败",
      messText: reply?.code === "431" ? this.kind.alreadyBound : this.kind.otherFailure,
      buttons: [{ txt: "知道了", txtStyle: { color: colours.green } }],
    });
  }

  private readonly cancel = (): void => {
    this.vm.stopQuickSetting();
    this.setPageType(Page.FORM);
  };

  override renderView(): ReactNode {
    return (
      <>
        {this.pageType === Page.ADDING ? (
          <AIoTDevicesAddStartView
            vm={{}}
            timeout={100}
            cancelBtnClick={this.cancel}
            timeoutCancel={this.cancel}
          />
        ) : (
          <CameraWifiForm
            heading={this.kind.heading}
            wifiName={this.wifiName}
            password={this.pwdContent}
            shown={!this.secureTextEntry}
            onToggle={this.setSecureTextEntry}
            onChangePassword={this.setPassword}
            onStart={this.start}
          />
        )}
        <CustomAlertView
          ref={alert => {
            this.alert = alert;
          }}
        />
      </>
    );
  }
}
