import type { ReactNode } from "react";
import { AIoTManager } from "../../host/AIoTManager";
import { type LoadingHost, toast } from "../indicator";
import type { Params, ScreenProps } from "../Navigation";
import { BasePage } from "./BasePage";

export interface AIoTScreenProps<P = Params> extends ScreenProps<P> {
  /** Given when the host opens the screen by itself; screens of the smart home's stack never have it. */
  keyPage?: string;
}

/** The base page of the smart home's screens: it draws its own title bar and talks to the host through `AIoTManager`. */
export abstract class AIoTBasePage<
  P extends Params = Params,
  S = unknown,
  Props extends AIoTScreenProps<P> = AIoTScreenProps<P>,
> extends BasePage<P, S, Props> {
  protected readonly host: LoadingHost = AIoTManager;

  protected stepBack(): void {
    const { keyPage, navigation } = this.props;
    if (keyPage) AIoTManager.backToPrevious(keyPage);
    else if (navigation?.canGoBack()) navigation.pop();
  }

  readonly showToast = (text?: string): void => toast(AIoTManager, text);

  _showTabbar(): void {
    AIoTManager.showTabbar();
  }

  _hideTabbar(): void {
    AIoTManager.hideTabbar();
  }

  protected renderPage(): ReactNode {
    return (
      <>
        {this.navigationView()}
        {this.renderView()}
      </>
    );
  }
}
