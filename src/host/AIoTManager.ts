import { type HostMessage, hostModule } from "./hostModule";

export interface AIoTManagerModule {
  /** A loading indicator that blocks the screen. */
  showLoading(): void;
  /** A loading indicator that lets taps through. */
  startLoading(): void;
  /** Ends either indicator. */
  closeLoading(): void;
  /** A toast. */
  logErrorMsg(message: HostMessage): void;
  /** Closes the script view; the host shows the page that opened it. */
  backToPrevious(keyPage: string): void;
  showTabbar(): void;
  hideTabbar(): void;
}

export const AIoTManager = hostModule<AIoTManagerModule>("AIoTManager");
