import { type HostCallback, type HostMessage, hostModule } from "./hostModule";

/** A request that the host sends to the estate's servers with the login that it holds. */
export interface NativeRequest {
  /** The service's path: no scheme, no host, no slash in front. */
  requestUrl: string;
  callBackKey: string;
  way: "0" | "1";
  parameters: Record<string, unknown>;
}

export interface NetworkManagerModule {
  request(request: NativeRequest, answer: HostCallback): void;
  /** A loading indicator that blocks the screen. */
  showLoading(): void;
  /** A loading indicator that lets taps through. */
  startLoading(): void;
  /** Ends either indicator. */
  closeLoading(): void;
  /** A toast. */
  logErrorMsg(message: HostMessage): void;
  /** A line in the host's log. Only `common/log` calls it. */
  logMsg(text: string): void;
  /** Closes the script view; the host shows the page that opened it. */
  backToPrevious(keyPage: string): void;
  backToHomePage(keyPage: string): void;
}

export const NetworkManager = hostModule<NetworkManagerModule>("NetworkManager");
