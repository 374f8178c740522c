/*
 * Fills the tab with a fixed picture and notice; the code here asks for no data and keeps no
 * state.
 */
import type { ReactNode } from "react";
import { LazyTabPage } from "../home/base/tabs/LazyTabPage";
import { TabNotice } from "../home/base/tabs/TabNotice";
import lockedHouse from "../images/ic_scene_5.png";

/** The place of the family's security. */
export class FamilySecurityTab extends LazyTabPage {
  override renderView(): ReactNode {
    return <TabNotice picture={lockedHouse} text="家庭安防即将上线" />;
  }
}
