/*
 * Shows the factory reset instructions as a screen titled "帮助"; the content comes entirely from
 * `FactoryResetHelp`.
 */
import type { ReactNode } from "react";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { FactoryResetHelp } from "../../../smartHome/adding/FactoryResetHelp";

export class AIoTHostHelpPage extends AIoTBasePage {
  override titleLabel = { title: "帮助" };

  override renderView(): ReactNode {
    return <FactoryResetHelp />;
  }
}
