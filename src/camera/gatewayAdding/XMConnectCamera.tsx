import { actionBound, makeObservable, observable } from "mobx";
import type { ReactNode } from "react";
import type { Params, ScreenProps } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Answer } from "../../common/Requests";
import { FeebiDevicesAddStartView } from "../../common/views/FeebiDevicesAddStartView";
import { CameraXMManager } from "../../host/CameraXMManager";
import { XMRequestCode } from "../../host/XMRequestCode";
import { GatewayChange, markChanged } from "../../smartHome/gatewayChanges";
import { SessionBag } from "../../smartHome/SessionBag";
import { askCamera, UsedType } from "../askCamera";
import { XMAddCameraFailView } from "./XMAddCameraFailView";
import { XMWifiForm } from "./XMWifiForm";

const ViewState = { INIT: 1, WAITING: 2, FAILED: 3, SUCCESS: 4 };

interface NewCamera {
  sn?: string;
  name?: string;
}

interface ConnectParams extends Params {
  /** The room code of the house that gets the camera. */
  houseId?: string;
}

/** Brings a camera in pairing mode onto the phone's Wi-Fi, and into the gateway smart home. */
export class XMConnectCamera extends CommunityBasePage<ConnectParams> {
  viewState = ViewState.INIT;
  /** What a newly shown form starts with. */
  initInputText = "";
  /** Counts the attempts that have ended: the late failure of one of them must not end the next. */
  private attempt = 0;

  constructor(props: ScreenProps<ConnectParams>) {
    super(props);
    makeObservable(this, { viewState: observable, setViewState: actionBound });
  }

  // The host's tab bar stays as the screen before has left it.
  override componentDidMount(): void {}

  protected override stackHeader() {
    return { title: "连接无线网络", headerShown: this.viewState !== ViewState.WAITING };
  }

  setViewState(viewState: number): void {
    this.viewState = viewState;
  }

  /** The camera joins the Wi-Fi that the phone is on, so the SDK gets the password alone. */
  private readonly _confirmButtonClicked = async (password: string): Promise<void> => {
    const { attempt } = this;
    this.setViewState(ViewState.WAITING);
    const added = askCamera<NewCamera | null>(CameraXMManager, XMRequestCode.ADD_XMDEVICE, {
      password,
      houseId: this.params.houseId,
      usedType: UsedType.gateway,
    });
    // The camera may have joined whatever is answered, also when the resident has left.
    added.then(() => markChanged(GatewayChange.devices));
    this._findDevice(attempt, await this.life.until(added));
  };

  /** A camera that has joined counts, also when the resident has given up meanwhile. */
  private _findDevice(attempt: number, answer: Answer<NewCamera | null>): void {
    const camera = answer.ok ? answer.data : null;
    if (camera?.sn) {
      this.endAttempt(ViewState.SUCCESS);
      this.deviceAddSuccess(camera);
    } else if (attempt === this.attempt) {
      this.endAttempt(ViewState.FAILED);
    }
  }

  private async deviceAddSuccess({ sn, name }: NewCamera): Promise<void> {
    // The resident may be reading an alarm, or giving another camera its password.
    await this.inFront();
    this.openFresh("XMSetPasswordPage", { sn, name, deviceNo: sn });
  }

  private readonly _cancelAddDeviceClick = (): void => this.endAttempt(ViewState.INIT);
  private readonly _timeoutCallBack = (): void => this.endAttempt(ViewState.FAILED);

  private endAttempt(viewState: number): void {
    CameraXMManager.stopQuickSetting();
    this.attempt += 1;
    this.setViewState(viewState);
  }

  override _handleBackPress(): void {
    if (this.viewState === ViewState.FAILED) {
      this.initInputText = SessionBag.password ?? "";
      this.setViewState(ViewState.INIT);
    } else super._handleBackPress();
  }

  override renderView(): ReactNode {
    const { viewState, initInputText } = this;
    if (viewState === ViewState.FAILED) return <XMAddCameraFailView />;
    if (viewState === ViewState.WAITING)
      return (
        <FeebiDevicesAddStartView
          isCameraIPC
          cancelBtnClick={this._cancelAddDeviceClick}
          timeoutBtnClick={this._timeoutCallBack}
        />
      );
    return (
      <XMWifiForm key={viewState} initPwd={initInputText} confirmButtonClicked={this._confirmButtonClicked} />
    );
  }
}
