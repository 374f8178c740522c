import type { ReactNode } from "react";
import type { NavBarRightButton } from "../../common/bars/NavBarModel";
import type { Params, ParamsOf } from "../../common/Navigation";
import { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import moreIcon from "../../newsmarthomealot/images/moreIcon.png";
import type { AIoTDeviceRecord } from "../records";

/** How near to the screen's left edge an iPhone's swipe back must begin, so that the controls stay free of it. */
export const BACK_SWIPE = 16;

const noDevice: AIoTDeviceRecord = { deviceName: "", deviceType: "" };

export interface PanelParams extends Params {
  device?: AIoTDeviceRecord;
}

/**
 * The control page of one device, which its opener passes as `device`. The title bar leads to the device's detail, and
 * the panel closes when the device is deleted there. Opened without a device it says so and closes.
 */
export abstract class DevicePanelPage<S = unknown, P extends PanelParams = PanelParams> extends AIoTBasePage<
  P,
  S
> {
  readonly device: AIoTDeviceRecord = this.params.device ?? noDevice;

  override rightButton1: NavBarRightButton = {
    image: moreIcon,
    imageSize: { width: 40, height: 40 },
    label: "设备详情",
  };

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.device !== noDevice) {
      this.props.navigation.setOptions({ gestureResponseDistance: BACK_SWIPE });
      this.begin();
      return;
    }
    this.showToast("未找到设备");
    this.life.after(1, () => this._handleBackPress());
  }

  /** The first requests of the panel. They go out after the first drawing. */
  protected begin(): void {}

  /** What the device's detail gets besides the device. */
  protected detailParams(): ParamsOf<"AIoTDevicesDetailPage"> {
    return {};
  }

  override _rightBtnPress1(): void {
    this.openScreen("AIoTDevicesDetailPage", {
      device: this.device,
      isAlarm: true,
      ...this.detailParams(),
    });
  }

  protected override renderPage(): ReactNode {
    return this.device === noDevice ? this.navigationView() : super.renderPage();
  }
}
