/*
 * Lists the brands in `typeList`, the same for whichever lock it was opened from. The chosen brand
 * travels to the help page as a whole record, so that page has nothing to look up.
 */
import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { LockBrandList } from "../../../smartHome/lock/LockBrandList";
import { typeList } from "../../../smartHome/lock/typeList";
import type { PanelParams } from "../../../smartHome/panel/DevicePanelPage";

/** The brands of gateway locks whose waking is explained. */
export class AloTDoorLockTypeList extends AIoTBasePage<PanelParams> {
  override titleLabel = { title: "远程开锁激活帮助" };

  override renderView(): ReactNode {
    return (
      <LockBrandList
        brands={typeList}
        onChoose={lockInfo => this.openScreen("AloTDoorLockHelpPage", { lockInfo })}
      />
    );
  }
}
