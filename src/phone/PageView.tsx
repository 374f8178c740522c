import { useEffect } from "react";
import { WebView } from "react-native-webview";
import { isWebAddress } from "./isWebAddress";
import { PageFailed } from "./PageFailed";

export interface PageViewProps {
  /** A page of the web … */
  uri?: string;
  /** … or the text of one. */
  html?: string;
  /** Shows the view's own indicator until the first page has loaded. */
  spinner?: boolean;
  onLoadStart?(address: string): void;
  /** A load has ended, well or not. */
  onLoadEnd?(): void;
}

/**
 * Shows a page from outside. It runs by itself: it reaches neither the app nor the host's modules nor files, and it
 * leads to no address but http and https.
 */
export function PageView({ uri, html, spinner, onLoadStart, onLoadEnd }: PageViewProps) {
  const refused = html === undefined && !isWebAddress(uri ?? "");
  useEffect(() => {
    if (refused) onLoadEnd?.();
  }, [refused, onLoadEnd]);
  if (refused) return <PageFailed />;
  return (
    <WebView
      style={{ flex: 1 }}
      source={html === undefined ? { uri: uri ?? "" } : { html }}
      // Every address reaches the check below; outside a white list the library would open it in another app.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url.startsWith("about:")}
      // On Android a link to a new window would pass by that check, into any app.
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      renderError={() => <PageFailed />}
      startInLoadingState={spinner}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={() => onLoadEnd?.()}
    />
  );
}
