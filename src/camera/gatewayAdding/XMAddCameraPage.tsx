import type { ReactNode } from "react";
import { Text } from "react-native";
import { askWifiName } from "../../common/askWifiName";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { CameraXMManager } from "../../host/CameraXMManager";
import { SessionBag } from "../../smartHome/SessionBag";
import cameraPicture from "../images/smart_cameraIcon.png";
import resetPicture from "../images/smart_cameraIconHint.png";
import { type PairingGuide, PairingSteps } from "../pairing/PairingSteps";

const guide: PairingGuide = {
  picture: cameraPicture,
  steps: ["1.请将摄像机连接至电源", "2.看到设备指示灯红色快闪，并听到设备提示“等待连接”，点击开始添加"],
  help: "上述现象没出现？",
  helpPicture: resetPicture,
};

interface AddingParams extends Params {
  /** As the home calls the screen, which has a title of its own. */
  pageTitle?: string;
  pageType?: number;
}

interface State {
  /** The help is open. */
  show: boolean;
  /** The phone is on no Wi-Fi, and the camera could join none. */
  isShow: boolean;
}

/** How a camera is made ready for the gateway smart home. Only a phone on a Wi-Fi leads on. */
export class XMAddCameraPage extends CommunityBasePage<AddingParams, State> {
  override titleLabel = { title: "添加网络摄像机" };
  override state: State = { show: false, isShow: false };

  /** The camera joins it, whichever house the host shows meanwhile over this screen. */
  private readonly houseId = SessionBag.houseId;

  override componentDidMount(): void {
    super.componentDidMount();
    this.checkWifi();
  }

  override _hideTabbar(): void {
    CameraXMManager.hideTabbar();
  }

  /** Answers whether the phone is on a Wi-Fi. With an error nobody knows, and the hint stays as it was. */
  private async checkWifi(): Promise<boolean> {
    const name = await this.life.until(askWifiName());
    if (name !== undefined) this.setState({ isShow: !name });
    return Boolean(name);
  }

  private readonly _nextStepButtonClick = async (): Promise<void> => {
    if (!(await this.checkWifi())) return;
    await this.inFront();
    this._connectInternet();
  };

  private _connectInternet(): void {
    this.openScreen("XMConnectCamera", { houseId: this.houseId });
  }

  override renderView(): ReactNode {
    const { show, isShow } = this.state;
    return (
      <PairingSteps
        guide={guide}
        helpVisible={show}
        setHelpVisible={visible => this.setState({ show: visible })}
      >
        <ActionButton
          text="开始添加"
          style={[styles.start, isShow && styles.withoutWifi]}
          onPress={this._nextStepButtonClick}
        />
        {isShow && <Text style={styles.hint}>提示：手机必须关联至WiFi后"开始添加"按钮才生效</Text>}
      </PairingSteps>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  start: { width: width - 24 },
  // It still takes presses: the phone may have joined a Wi-Fi meanwhile.
  withoutWifi: { borderColor: colours.greySoft, backgroundColor: colours.greySoft },
  hint: {
    width: width - 24,
    marginTop: 10,
    fontSize: 12,
    lineHeight: 20,
    color: colours.grey,
    textAlign: "center",
  },
}));
