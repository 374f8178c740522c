import type { ReactNode } from "react";
import { PageView } from "../../phone/PageView";
import type { Params } from "../Navigation";
import { CommunityBasePage } from "../pages/CommunityBasePage";
import { PageLoading } from "./PageLoading";

interface WebPageParams extends Params {
  title?: string;
  uri?: string;
  /** Where leaving leads instead of back: gets the address of the page that was on screen. */
  popUri?(address: string): void;
}

/** A page of the web under the stack's header. */
export class WebPage extends CommunityBasePage<WebPageParams> {
  private address = "";
  private left = false;
  private readonly loading = new PageLoading(this, true);

  /** The host's tab bar stays as it is. */
  override componentDidMount(): void {}

  protected override stackHeader() {
    return { title: this.params.title ?? "" };
  }

  override onBackAndroid(): boolean {
    // Once left, the key belongs to whatever the opener shows.
    return !this.left && super.onBackAndroid();
  }

  override _handleBackPress(): void {
    const { popUri } = this.params;
    if (!popUri) {
      super._handleBackPress();
      return;
    }
    this.left = true;
    popUri(this.address);
  }

  private readonly startLoading = (address: string): void => {
    this.address = address;
    this.loading.begin();
  };

  override renderView(): ReactNode {
    const { params, startLoading, loading } = this;
    return <PageView spinner uri={params.uri} onLoadStart={startLoading} onLoadEnd={loading.end} />;
  }
}
