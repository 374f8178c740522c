import { useEffect, useRef, useState } from "react";
import { WebView, type WebViewMessageEvent } from "react-native-webview";
import { heightReport, takeHeight } from "./heightReport";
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
  /** How high the content of a text is, in points, so that the page can stand among others and needn't scroll. */
  onHeight?(height: number): void;
  /** Opens what a link of the page leads to, where this view is no place for it. Otherwise the view goes there itself. */
  onLink?(address: string): void;
}

/**
 * Shows a page from outside. It runs by itself: it reaches neither the app nor the host's modules nor files, and it
 * leads to no address but http and https.
 */
export function PageView({ uri, html, spinner, onLoadStart, onLoadEnd, onHeight, onLink }: PageViewProps) {
  const view = useRef<WebView>(null);
  const [tries, setTries] = useState(0);
  const refused = html === undefined && !isWebAddress(uri ?? "");
  useEffect(() => {
    if (refused) onLoadEnd?.();
  }, [refused, onLoadEnd]);
  if (refused) return <PageFailed />;
  const mayLoad = (url: string, isTopFrame?: boolean): boolean => {
    if (url.startsWith("about:")) return true;
    if (!isWebAddress(url)) return false;
    // What stands in a frame, such as a film, is part of the page. Android doesn't tell where a link leads from.
    if (!onLink || isTopFrame === false) return true;
    onLink(url);
    return false;
  };
  // A text has no address to load again: only a new view shows it once more.
  const retry = () => (html === undefined ? view.current?.reload() : setTries(tries + 1));
  return (
    <WebView
      key={tries}
      ref={view}
      style={{ flex: 1 }}
      source={html === undefined ? { uri: uri ?? "" } : { html: onHeight ? heightReport + html : html }}
      // All that a page can tell the app is this number.
      onMessage={
        onHeight && (({ nativeEvent }: WebViewMessageEvent) => takeHeight(nativeEvent.data, onHeight))
      }
      scrollEnabled={!onHeight}
      // Every address reaches the check below; outside a white list the library would open it in another app.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => mayLoad(url, isTopFrame)}
      // On Android a link to a new window would pass by that check, into any app.
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      // Pages would get the resident's position without a question.
      geolocationEnabled={false}
      renderError={() => <PageFailed onRetry={retry} />}
      startInLoadingState={spinner}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={() => onLoadEnd?.()}
    />
  );
}
