import type { Params } from "../common/Navigation";
import { CommunityBasePage } from "../common/pages/CommunityBasePage";
import { SmartHomeManager } from "../host/SmartHomeManager";

/** The base page of the alarm gateway's screens. */
export abstract class SecurityBasePage<P extends Params = Params, S = unknown> extends CommunityBasePage<
  P,
  S
> {
  /** Their SDK shows the indicator itself, and knows only the one that blocks the screen. */
  protected override readonly host = {
    showLoading: () => SmartHomeManager.showLoading(),
    startLoading: () => SmartHomeManager.showLoading(),
    closeLoading: () => SmartHomeManager.closeLoading(),
  };

  /** Where the header's back button and the Android back key lead. */
  handleBackPress(): void {
    this.stepBack();
  }

  override _handleBackPress(): void {
    this.handleBackPress();
  }

  protected override stackHeader() {
    return { ownBack: true };
  }
}
