import type { Params } from "../common/Navigation";
import { CommunityBasePage } from "../common/pages/CommunityBasePage";
import { NetworkManager } from "../host/NetworkManager";
import { SmartHomeManager } from "../host/SmartHomeManager";

/** The base page of the alarm gateway's screens. */
export abstract class SecurityBasePage<P extends Params = Params, S = unknown> extends CommunityBasePage<
  P,
  S
> {
  /** Their SDK shows the indicator itself, but has none that lets taps through. */
  protected override readonly host = {
    showLoading: () => SmartHomeManager.showLoading(),
    startLoading: () => NetworkManager.startLoading(),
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
