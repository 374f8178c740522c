/*
 * Shows a page in a sandboxed iframe: a text goes in as it stands, while an address is opened
 * through the simulated phone and its HTML put in the same way. The frame reports back by
 * messages, which tell its content's height and the links followed in it. A followed link is
 * loaded here or handed to onLink.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { heightReport, takeHeight } from "./heightReport";
import { isWebAddress } from "./isWebAddress";
import { PageFailed } from "./PageFailed";
import type { PageViewProps } from "./PageView";

/** Tells the view which link was followed: the page itself is shut off from it. */
const linkReporter = `<script>document.addEventListener("click", event => {
  const link = event.target.closest("a[href]");
  if (!link) return;
  event.preventDefault();
  parent.postMessage({ followed: link.getAttribute("href") }, "*");
});</script>`;

export function PageView({ uri, html, spinner, onLoadStart, onLoadEnd, onHeight, onLink }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = useRef("");
  const [page, setPage] = useState<{ text?: string; failed?: boolean }>({ text: html });
  const events = useRef({ onLoadStart, onLoadEnd, onHeight, onLink });
  // With the newest callbacks read from here, load stays the same function; otherwise each new
  // callback from a parent would load the page again.
  events.current = { onLoadStart, onLoadEnd, onHeight, onLink };

  const load = useCallback(async (next: string) => {
    address.current = next;
    events.current.onLoadStart?.(next);
    const answer = isWebAddress(next)
      ? await globalThis.simulatedPhone.openPage(next)
      : { failed: true as const };
    // When B is asked for while A is on its way, A's answer is dropped, without an onLoadEnd.
    if (address.current !== next) return;
    setPage("html" in answer ? { text: answer.html } : { failed: true });
    events.current.onLoadEnd?.();
  }, []);

  useEffect(() => {
    if (html === undefined) load(uri ?? "");
    return () => {
      address.current = "";
    };
  }, [uri, html, load]);

  useEffect(() => {
    const follow = ({ source, data }: MessageEvent) => {
      // The sandbox gives the frame an opaque origin, so a message is recognised by the window
      // that sent it.
      if (source !== frame.current?.contentWindow) return;
      takeHeight(data?.height, events.current.onHeight);
      if (typeof data?.followed !== "string") return;
      // A page that came as text has no address of its own, so only full ones lead anywhere.
      const next = URL.parse(data.followed, address.current || undefined)?.href;
      if (next === undefined) return;
      // load shows a failure for an address that isn't of the web; the branch below ignores such a
      // link.
      if (!events.current.onLink) load(next);
      else if (isWebAddress(next)) events.current.onLink(next);
    };
    globalThis.addEventListener?.("message", follow);
    return () => globalThis.removeEventListener?.("message", follow);
  }, [load]);

  const retry = () => load(address.current);
  // Another try is offered for web addresses alone, since load refuses others at once.
  if (page.failed) return <PageFailed onRetry={isWebAddress(address.current) ? retry : undefined} />;
  if (page.text === undefined)
    return spinner ? <ActivityIndicator style={{ flex: 1 }} /> : <View style={{ flex: 1 }} />;
  return (
    <iframe
      ref={frame}
      title="网页"
      sandbox="allow-scripts allow-forms"
      srcDoc={(onHeight ? heightReport : "") + page.text + linkReporter}
      style={{ flex: 1, minHeight: 0, width: "100%", border: 0 }}
    />
  );
}
