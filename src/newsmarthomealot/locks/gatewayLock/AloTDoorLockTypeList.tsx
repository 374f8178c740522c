import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { PanelParams } from "../../devices/panel/DevicePanelPage";
import { typeList } from "../lock/typeList";
import { LockBrandList } from "./LockBrandList";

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
