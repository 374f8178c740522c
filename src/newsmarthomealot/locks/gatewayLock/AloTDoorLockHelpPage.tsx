/*
 * Shows how a lock is woken, with both the title and the content taken from the `lockInfo` that
 * the brand list passes along.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { LockHelpView } from "../../../smartHome/lock/LockHelpView";
import type { LockBrand } from "../../../smartHome/lock/typeList";

interface HelpParams extends Params {
  lockInfo?: LockBrand;
}

/** How the lock of one brand is woken. */
export class AloTDoorLockHelpPage extends AIoTBasePage<HelpParams> {
  /**
   * A brand named 樱花门锁 gives 樱花门锁唤醒步骤; without a brand only 唤醒步骤 is left.
   */
  override titleLabel = { title: `${this.params.lockInfo?.name ?? ""}唤醒步骤` };

  override renderView(): ReactNode {
    return (
      <LockHelpView heading="温馨提示：门锁需要物理唤醒后才能进行手机操作" brand={this.params.lockInfo} />
    );
  }
}
