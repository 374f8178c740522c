import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { FactoryResetHelp } from "../../../../smartHome/adding/FactoryResetHelp";

export class FeebiHostHelpPage extends CommunityBasePage {
  override titleLabel = { title: "帮助" };

  override renderView(): ReactNode {
    return <FactoryResetHelp />;
  }
}
