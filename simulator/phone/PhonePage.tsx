import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import type { Device } from "../../src/phone/device";
import type { BrowserPhone } from "./BrowserPhone";
import { statusBarOf } from "./devices";
import { HostPages } from "./HostPages";
import { Panel } from "./Panel";

export const PhonePage = observer(function PhonePage({ phone }: { phone: BrowserPhone }) {
  return (
    <main>
      <Phone phone={phone} />
      <Panel phone={phone} />
    </main>
  );
});

const Phone = observer(function Phone({ phone }: { phone: BrowserPhone }) {
  const { device, host } = phone;
  return (
    <section className={`phone ${device.os}`} aria-label="Phone">
      <div
        className="screen"
        style={{ width: device.width, height: device.height, paddingTop: barAbove(device) }}
      >
        <HostPages phone={phone} />
        <ScriptView key={phone.view} phone={phone} />
        <StatusBar height={statusBarOf(device)} />
        {host.loading !== "none" && (
          <div className={`loading ${host.loading}`} role="status" aria-label="加载中">
            <i />
          </div>
        )}
        {host.toast && (
          <div className="toast" role="alert" key={`toast ${host.toast.id}`}>
            {host.toast.text}
          </div>
        )}
      </div>
      <button type="button" className="home" aria-label="Close the function" onClick={() => phone.close()} />
    </section>
  );
});

/** The script view: over the host's pages while a function is open, loaded and hidden before. */
const ScriptView = observer(function ScriptView({ phone }: { phone: BrowserPhone }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const open = phone.host.opening !== null;
  const used = phone.started && !open;

  useEffect(() => {
    if (!used) return undefined;
    // The closing view slides away before a fresh one takes its place.
    const timer = setTimeout(() => phone.renew(), 250);
    return () => clearTimeout(timer);
  }, [used, phone]);

  useEffect(() => {
    window.scriptLoaded = () => {
      const script = frame.current?.contentWindow?.scriptSide;
      if (script) phone.loaded(script);
    };
  }, [phone]);

  return (
    <iframe
      ref={frame}
      title="Script view"
      src="./frame.html"
      className={open ? "script open" : "script"}
      style={{ top: barAbove(phone.device), height: phone.device.height }}
    />
  );
});

/** Up to API level 19 an Android window begins below the status bar. */
const barAbove = (device: Device): number =>
  device.os === "android" && device.apiLevel <= 19 ? statusBarOf(device) : 0;

const StatusBar = ({ height }: { height: number }) => (
  <div className="statusbar" style={{ height }}>
    <span>9:41</span>
    <span>▪▪▪ 5G 86%</span>
  </div>
);
