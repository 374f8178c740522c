import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { LampFace } from "../../../smartHome/lamp/LampFace";
import { LoopButton, SwitchButton, WhiteButton } from "../../../smartHome/lamp/lampButtons";
import { BACK_SWIPE } from "../../../smartHome/panel/DevicePanelPage";
import type { FeebiDevice } from "../../base/records";
import { type AddingParams, addToScene } from "../../scenes/editor/scene/addToScene";
import { FeebiLampVm } from "./FeebiLampVm";

/** What the lamp is set up for. */
const PageType = { USE: 0, SCENE: 1 } as const;

interface LampParams extends AddingParams {
  device: FeebiDevice;
  /** A `PageType`. What belongs to a scene comes for `SCENE` alone. */
  pageType: number;
  /** As the home calls the screen, which has a title of its own. */
  pageTitle?: string;
}

/** Controls a colour lamp. For a scene that it is to join it does the same, and the scene takes the light that it shows. */
export class FeebiLampControlPage extends CommunityBasePage<LampParams> {
  override titleLabel = { title: "智能照明" };
  override rightButton1 = this.params.pageType === PageType.SCENE ? { title: "完成" } : {};
  private readonly lampVm = new FeebiLampVm(this.params.device, this.showToast);
  private loading = Promise.resolve();

  override componentDidMount(): void {
    super.componentDidMount();
    this.props.navigation.setOptions({ gestureResponseDistance: BACK_SWIPE });
    // A scene takes the light that the resident has chosen, and waits for no other.
    if (this.params.pageType === PageType.SCENE) this.load();
    else whenSeenAgain(this.life, this.props.navigation, this.load);
    this.lampVm.prepareWheel();
  }

  private readonly load = (): void => {
    this.loading = this.lampVm.load();
  };

  /** Light that the lamp hasn't told would go into the scene as darkness. */
  override async _rightBtnPress1(): Promise<void> {
    await this.waitFor(this.loading);
    const { lampSwitch, luminance = 0, lampHue: hue, lampSat: saturation } = this.lampVm.lamp.shown;
    if (lampSwitch && luminance === 0) {
      this.showToast("请先调节亮度");
      return;
    }
    await addToScene(this, this.params.device, lampSwitch, { luminance, hue, saturation });
  }

  override renderView(): ReactNode {
    return <LampFace controls={this.lampVm}>{this.buttons()}</LampFace>;
  }

  private buttons(): ReactNode {
    const { lampVm } = this;
    switch (this.params.pageType) {
      case PageType.USE:
        return (
          <>
            <LoopButton controls={lampVm} />
            <SwitchButton controls={lampVm} label="开灯" />
            <WhiteButton controls={lampVm} />
          </>
        );
      case PageType.SCENE:
        return (
          <>
            <WhiteButton controls={lampVm} />
            <SwitchButton controls={lampVm} label="开/关" />
          </>
        );
      default:
        return null;
    }
  }
}
