import { reaction } from "mobx";
import type { ReactNode } from "react";
import { Image, Text } from "react-native";
import { NavBar } from "../../../common/bars/NavBar";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { Countdown } from "../../../common/views/Countdown";
import { AIoTWifIManager } from "../../../host/AIoTWifIManager";
import { events, HomeChange } from "../../../host/events";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import hotspotPicture from "../../images/wifiHotspot.png";
import { pairingGuideOf } from "../adding/PairingGuide";
import { AIoTAddIRStyle as styles } from "./AIoTAddIRStyle";
import { GuideStep } from "./GuideStep";
import { HomeWiFiStep } from "./HomeWiFiStep";
import { StepPage } from "./StepPage";
import { AddState, HOTSPOT_NAME, WiFiAddingStore, type WiFiStep } from "./WiFiAddingStore";

interface WiFiParams extends Params, WiFiStep {
  pageTitle?: string;
  /** The device is on the Wi-Fi: the password, which the step before still holds, has served. */
  onJoined?(): void;
}

/** One step of bringing a device onto the home's Wi-Fi through its own hotspot. The next opens over it. */
export class AIoTDeviceAddWiFiPage extends AIoTBasePage<WiFiParams> {
  private readonly store = new WiFiAddingStore(this.params, {
    onBound: device => this.openDevice(device),
    onFailed: message => this.fail(message),
  });
  private readonly deviceName = this.params.pageTitle ?? "";
  private alert: CustomAlertView | null = null;
  protected override pageStyle = styles.screen;

  override titleLabel = { title: `添加${this.deviceName}` };
  override bottomLine = { hidden: true };
  override navBackgroundColor = "transparent";

  override componentDidMount(): void {
    super.componentDidMount();
    const { life, store } = this;
    life.listen("selectedWifiCallback", store.changeWifi);
    if (store.addState === AddState.HOTSPOT) {
      this.params.pwdStr = null;
      store.location.syncGatewayPosition();
      store.findNew();
      life.whenClosed(store.leave);
      life.whenClosed(reaction(() => store.addState === AddState.CONNECTING, this.holdSwipe));
    } else {
      AIoTWifIManager.getWifiNameWithCallBack(life.whileOpen((_, name) => store.takePhonesWifi(name)));
    }
  }

  /** An iPhone's swipe would abandon a device that has the Wi-Fi's password already. */
  private readonly holdSwipe = (isConnecting: boolean): void =>
    this.props.navigation.setOptions({ gestureEnabled: isConnecting ? false : undefined });

  /** The button takes no second press until the next step has slid in. */
  private readonly openNext = (): Promise<void> => {
    const { addState, wifiName, pwdStr } = this.store;
    this.props.navigation.push("AIoTDeviceAddWiFiPage", {
      ...this._mutableParams(this.params),
      addState: addState + 1,
      wifiName,
      pwdStr,
      onJoined: () => this.store.setPassword(""),
    });
    return this.life.pause(1000);
  };

  /** The home shows the new device also when this screen has closed meanwhile. */
  private async openDevice(device: AIoTDeviceRecord): Promise<void> {
    events.emit("updateMain", HomeChange.devices);
    this.store.setPassword("");
    this.params.onJoined?.();
    this.store.endAttempt();
    if (this.life.closed) return;
    // The attempt may have been given up before this answer came.
    this.alert?.hide();
    await this.inFront();
    this.openScreen("AIoTDevicesDetailPage", { isAdd: true, device });
  }

  /** Without a message of the server's own, the Wi-Fi is the likely reason. */
  private fail(message?: string): void {
    this.store.cancel();
    const messText = "可能是您输入的WiFi密码不正确或网络不通，请按提示重新尝试";
    if (message || this.life.closed) {
      this.showToast(message ?? messText);
      return;
    }
    this.alert?.show({
      title: "配置失败",
      messText,
      buttons: [{ txt: "我知道了", txtStyle: { color: colours.green } }],
    });
  }

  /** During an attempt the back key only turns away from it: the device may be bound all the same. */
  override _handleBackPress(): void {
    if (this.store.addState === AddState.CONNECTING) this.store.showHotspotStep();
    else super._handleBackPress();
  }

  /** An attempt leaves nothing in the title bar that could be pressed. */
  override navigationView(): ReactNode {
    return this.store.addState === AddState.CONNECTING ? (
      <NavBar navLeftViewHide btmBool backgroundColor="transparent" />
    ) : (
      super.navigationView()
    );
  }

  override renderView(): ReactNode {
    return (
      <>
        {this.currentStep()}
        <CustomAlertView
          ref={alert => {
            this.alert = alert;
          }}
        />
      </>
    );
  }

  private currentStep(): ReactNode {
    const { store, openNext } = this;
    const { pageDevice } = this.params;
    switch (store.addState) {
      case AddState.GUIDE:
        return pageDevice && <GuideStep guide={pairingGuideOf(pageDevice)} store={store} onNext={openNext} />;
      case AddState.HOME_WIFI:
        return <HomeWiFiStep deviceName={this.deviceName} store={store} onNext={openNext} />;
      case AddState.HOTSPOT:
        return (
          <StepPage button="去设置WiFi" onPress={() => AIoTWifIManager.openSystemSetting()}>
            <Image source={hotspotPicture} resizeMode="contain" style={styles.hotspot} />
            <Text style={styles.text}>请将手机WiFi连接到”{HOTSPOT_NAME}XXXX“后，返回Corvane智能家居App</Text>
          </StepPage>
        );
      default:
        return (
          <Countdown
            timeout={90}
            last={0}
            tips="正在添加设备"
            onButton={store.cancel}
            onTimeout={() => this.fail()}
          />
        );
    }
  }
}
