/*
 * Shows a picture with the notice that family security is coming soon, without loading or sending
 * anything.
 */
import type { ReactNode } from "react";
import lockedHouse from "../../images/ic_scene_5.png";
import { LazyTabPage } from "./LazyTabPage";
import { TabNotice } from "./TabNotice";

/** The place of the family's security. */
export class FamilySecurityTab extends LazyTabPage {
  override renderView(): ReactNode {
    return <TabNotice picture={lockedHouse} text="家庭安防即将上线" />;
  }
}
