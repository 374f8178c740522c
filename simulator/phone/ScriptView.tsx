import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import type { BrowserPhone } from "./BrowserPhone";
import { barAbove } from "./devices";
import { TabBar } from "./TabBar";

/** The script view: over the host's pages while a function is open, loaded and hidden before. */
export const ScriptView = observer(function ScriptView({ phone }: { phone: BrowserPhone }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [overScreens, setOverScreens] = useState<HTMLElement | null>(null);
  const { host, device } = phone;
  const open = host.opening !== null;
  const used = phone.started && !open;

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
        className={open ? "script open" : "script"}
        style={{ top: barAbove(device), height: device.height - barAbove(device) }}
      />
      {overScreens && open && host.tabbar && createPortal(<TabBar phone={phone} />, overScreens)}
    </>
  );
});
