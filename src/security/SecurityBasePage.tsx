import type { Params } from "../common/Navigation";
import { CommunityBasePage } from "../common/pages/CommunityBasePage";
import { NetworkManager } from "../host/NetworkManager";
import { SmartHomeManager } from "../host/SmartHomeManager";
import { navigationRef } from "../shell/navigationRef";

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

  /** Whether nothing lies over this screen: neither another one, nor a function that the host has opened since. */
  protected get isOnTop(): boolean {
    const { navigation, route } = this.props;
    const top = navigationRef.current?.getCurrentRoute() ?? route;
    return navigation.isFocused() && top.key === route.key;
  }

  /** Where the header's back button and the Android back key lead. */
  handleBackPress(): void {
    this.stepBack();
  }

  override _handleBackPress(): void {
    this.handleBackPress();
  }

  /**
   * Waits for a change, and gives whether it was done. A failure is told also when the screen has been left meanwhile:
   * the resident counts on what they have sent.
   */
  protected waitForChange(answered: Promise<boolean>, tellFailure: () => void): Promise<boolean> {
    const waited = this.waitFor(answered);
    // By now the indicator has ended, which could take a toast or an alert along.
    answered.then(done => done || tellFailure());
    return waited;
  }

  protected override stackHeader() {
    return { ownBack: true };
  }
}
