import { AIoTManager } from "../../host/AIoTManager";
import type { HostMessage } from "../../host/hostModule";
import { TextInputDialog } from "./TextInputDialog";

/** The dialog of the smart-home screens, which toast through their own host module. */
export class AIoTTextInputDialog extends TextInputDialog {
  protected override toast(message: HostMessage): void {
    AIoTManager.logErrorMsg(message);
  }
}
