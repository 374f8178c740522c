import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import type { BrowserPhone } from "./BrowserPhone";
import { barAbove, screenHeight } from "./devices";
import { tiles } from "./hostPages/functions";
import { TabBar } from "./hostPages/TabBar";

/** The height of the bar that the host draws above screens without one. */
const TITLE_BAR = 44;

/** The script view: over the host's pages while a function is open, loaded and hidden before. */
export const ScriptView = observer(function ScriptView({ phone }: { phone: BrowserPhone }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [overScreens, setOverScreens] = useState<HTMLElement | null>(null);
  const { host, device } = phone;
  const open = host.opening !== null;
  const used = phone.started && !open;
  const tile = tiles[host.opening?.keyPage ?? ""];
  const above = tile?.framed ? device.statusBarHeight + TITLE_BAR : barAbove(device);

  // Until Android 15 the keyboard takes its part of the window away; everywhere else it lies over it.
  const taken = device.os === "android" && device.apiLevel < 35 ? phone.keyboard : 0;

  useEffect(() => {
    if (!used) return undefined;
    // The closing view slides away before a fresh one takes its place.
    const timer = setTimeout(() => phone.renew(), 250);
    return () => clearTimeout(timer);
  }, [used, phone]);

  useEffect(() => {
    window.scriptLoaded = () => {
      const view = frame.current?.contentWindow;
      if (!view?.scriptSide) return;
      // After a mended edit the build tool takes its error off the reloaded view alone.
      document.querySelector("vite-error-overlay")?.remove();
      phone.loaded(view.scriptSide);
      setOverScreens(view.document.getElementById("host"));
    };
  }, [phone]);

  return (
    <>
      <iframe
        ref={frame}
        title="Script view"
        src="./frame.html"
        className={["script", open && "open", tile?.over && "over"].filter(Boolean).join(" ")}
        style={{ top: above, height: screenHeight(device) - above - taken }}
      />
      {tile?.framed && (
        <header
          className="titlebar"
          style={{
            top: barAbove(device),
            paddingTop: above - TITLE_BAR - barAbove(device),
            height: TITLE_BAR,
          }}
        >
          <button type="button" aria-label="返回" onClick={() => phone.close()}>
            ‹
          </button>
          {tile.title}
        </header>
      )}
      {overScreens && open && host.tabbar && createPortal(<TabBar phone={phone} />, overScreens)}
    </>
  );
});
