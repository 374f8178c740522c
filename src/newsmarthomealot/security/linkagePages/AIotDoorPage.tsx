/*
 * Shows the linkages for the resident's own comings and goings. The base class does the loading,
 * choosing and stopping; here it gets the door's kind, data controller and single store, and a
 * banner with the user's phone number.
 */
import type { ReactNode } from "react";
import { FB } from "../../../smartHome/FB";
import picture from "../../images/lab_bg_user.png";
import { GateBanner } from "./GateBanner";
import { LinkagePage } from "./LinkagePage";
import { AIotDoorDC } from "./passages/AIotDoorDC";
import { doorLinkage } from "./passages/LinkageKind";

/** What the home does when the resident comes and goes. */
export class AIotDoorPage extends LinkagePage {
  override titleLabel = { title: "用户进出联动" };
  protected override readonly kind = doorLinkage;
  protected override readonly dataController = new AIotDoorDC();
  /**
   * Stands last because building the store reads the two fields above. No plate is passed, so the
   * store's `carLicense` stays undefined.
   */
  protected override readonly store = this.storeOf(() => this.dataController._requestDoorAutoInfo());

  protected override renderPasser(): ReactNode {
    const { villageName } = this.roomVM;
    return (
      <GateBanner
        picture={picture}
        text={`用户：${FB().userPhone ?? ""}`}
        size={20}
        villageName={villageName}
      />
    );
  }
}
