import type { ReactNode } from "react";
import type { NavBarRightButton } from "../../../common/bars/NavBarModel";
import { AIoTSafetyProtectionDetailPage } from "../../security/sensors/AIoTSafetyProtectionDetailPage";

/** What a door lock has recorded: the alarms of a sensor, without the sensor itself. */
export class AIoTWifiLockAlarmLogListPage extends AIoTSafetyProtectionDetailPage {
  override rightButton1: NavBarRightButton = { title: "清空记录" };

  override _rightBtnPress1(): void {
    if (this.deviceId) this.askToClear();
  }

  /** The ring isn't shown here. */
  protected override async loadRing(): Promise<void> {}

  protected override renderBody(): ReactNode {
    return this.renderAlarms();
  }
}
