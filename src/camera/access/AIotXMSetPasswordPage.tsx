/*
 * Asks for a new device's access password and sends it on through `FirstPassword`, then opens the
 * device's settings. The form hands a confirmed password to `save`, which goes on only when
 * `submit` reports success; otherwise the form stays for another try. Leaving without a password
 * takes a confirmed question, whichever way the resident goes back.
 */
import type { ReactNode } from "react";
import type { Params } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import type { XmCameraRecord } from "../adding/CameraRegistry";
import { FirstPassword } from "../password/FirstPassword";
import { NewPasswordForm } from "../password/NewPasswordForm";

interface PasswordParams extends Params {
  device: XmCameraRecord;
  /** A value of `DeviceCategory`. */
  xmType: number;
}

const titles: Record<number, string | undefined> = {
  [DeviceCategory.CAT_EYE]: "添加WIFI智能猫眼",
  [DeviceCategory.XM_WIFI_CAMERA]: "添加WIFI智能摄像头",
  [DeviceCategory.XM_WIFI_DOOR_BELL]: "添加WIFI智能可视门铃",
};

/** Gives a device that has just been added its access password. */
export class AIotXMSetPasswordPage extends AIoTBasePage<PasswordParams> {
  override titleLabel = { title: titles[this.params.xmType] ?? "" };
  /**
   * One object serves every try: if "654321" reached the device without an answer, a later try can
   * still offer it as the old password.
   */
  private readonly access = new FirstPassword(CatEyeXMManager, this.params.device.sn);

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would pass by the question.
    this.props.navigation.setOptions({ gestureEnabled: false });
  }

  private readonly save = async (password: string): Promise<void> => {
    if (!(await this.submit(this.access.set(password)))) return;
    // The answer may come while another screen covers this one, and the settings shouldn't open
    // over that.
    await this.inFront();
    this.openScreen("AIotCatEyeDevInfoPage", { isAdd: true });
  };

  override async _handleBackPress(): Promise<void> {
    if (await this.asks({ text: "是否确定放弃设置密码？" })) this.closeScreen();
  }

  override renderView(): ReactNode {
    return <NewPasswordForm tell={this.showToast} onConfirm={this.save} />;
  }
}
