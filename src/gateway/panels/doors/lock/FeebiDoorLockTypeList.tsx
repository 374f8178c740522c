/*
 * Lists the Zigbee lock brands and opens the help screen for the chosen one. The brand's whole
 * record travels along as a parameter, so the help screen looks nothing up itself.
 */
import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { LockBrandList } from "../../../../smartHome/lock/LockBrandList";
import { zigbeeLocks } from "../../../../smartHome/lock/typeList";

/** The brands of door locks whose waking is explained. */
export class FeebiDoorLockTypeList extends CommunityBasePage {
  override titleLabel = { title: "远程开锁激活帮助" };

  override renderView(): ReactNode {
    return (
      <LockBrandList
        brands={zigbeeLocks}
        onChoose={lockInfo => this.openScreen("FeebiDoorLockHelpPage", { lockInfo })}
      />
    );
  }
}
