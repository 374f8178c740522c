import type { ReactNode } from "react";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { CameraXMManager } from "../../host/CameraXMManager";
import { FirstPassword } from "../password/FirstPassword";
import { NewPasswordForm } from "../password/NewPasswordForm";

/** A camera that has just been added. */
export interface AddedCamera extends Params {
  /** The SDK's serial. */
  sn: string;
  name?: string;
  deviceNo: string;
}

/** Gives a new camera of the gateway smart home its access password. */
export class XMSetPasswordPage extends CommunityBasePage<AddedCamera> {
  override titleLabel = { title: "设置密码" };
  private readonly access = new FirstPassword(CameraXMManager, this.params.sn);

  // The host's tab bar stays as the screen before has left it.
  override componentDidMount(): void {}

  protected override stackHeader() {
    return { ownBack: true };
  }

  private readonly confirmButtonClicked = async (password: string): Promise<void> => {
    if (!(await this.submit(this.access.set(password)))) return;
    await this.inFront();
    this.openScreen("XMAddCameraResultPage");
  };

  override async _handleBackPress(): Promise<void> {
    if (await this.asks({ text: "是否确定放弃设置密码？" })) this._confirmForBack();
  }

  private _confirmForBack(): void {
    this.closeScreen();
  }

  override renderView(): ReactNode {
    return <NewPasswordForm tell={text => this.showToast(text)} onConfirm={this.confirmButtonClicked} />;
  }
}
