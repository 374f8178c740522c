/*
 * Shows how the lock of one brand is woken, for the brand handed over by the screen that lists
 * them.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { LockHelpView } from "../../../../smartHome/lock/LockHelpView";
import type { LockBrand } from "../../../../smartHome/lock/typeList";

interface HelpParams extends Params {
  /**
   * May be missing: the title is then empty, and the view gets undefined as its brand.
   */
  lockInfo?: LockBrand;
}

/** How the door lock of one brand is woken. */
export class FeebiDoorLockHelpPage extends CommunityBasePage<HelpParams> {
  override titleLabel = { title: this.params.lockInfo?.name ?? "" };

  override renderView(): ReactNode {
    return <LockHelpView heading="远程开锁步骤:" brand={this.params.lockInfo} />;
  }
}
