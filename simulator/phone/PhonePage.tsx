/*
 * Draws the simulated phone with the control panel beside it. The phone is a box of the device's
 * size in which the host's pages, the script view and the system's own bars share one screen.
 * Sizes come from the device, and the bar heights also go to the stylesheet as custom properties,
 * so another model reshapes the whole. The parts that read the phone's state are observers and
 * redraw by themselves, while the window's height is followed by a hook.
 */
import { observer } from "mobx-react";
import { type CSSProperties, useEffect, useState } from "react";
import type { Device } from "../../src/phone/device";
import type { BrowserPhone } from "./BrowserPhone";
import { barAbove, screenHeight } from "./devices";
import { HostPages } from "./hostPages/HostPages";
import { Panel } from "./panel/Panel";
import { ScriptView } from "./ScriptView";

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
  // It is 24 for the small Android at level 19 and 0 for the other listed models. Above 0 it pads
  // the screen and turns its background black, and the script view moves down by as much.
  const above = barAbove(device);
  // Only with no function open and no other page showing is the host's home page what lies under
  // the status bar.
  const ownPage = !host.opening && !host.page;
  return (
    <section className="phone" aria-label="Phone" lang="zh-CN" style={fitting(device, useWindowHeight())}>
      <div
        className="screen"
        style={
          {
            width: device.width,
            height: screenHeight(device),
            paddingTop: above,
            background: above ? "black" : undefined,
            "--status-bar": `${device.statusBarHeight}px`,
            "--bar-above": `${above}px`,
          } as CSSProperties
        }
      >
        <HostPages phone={phone} />
        <ScriptView key={phone.view} phone={phone} />
        <StatusBar device={device} light={above ? !host.page : ownPage} />
        <SoftKeyboard phone={phone} />
        <BottomBar phone={phone} />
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
      <button type="button" className="home" title="Close the function" onClick={() => phone.close()} />
    </section>
  );
});

/** What the case adds to the screen. */
const CASE = { width: 28, height: 42 };
/**
 * Kept free both above and below the phone, which is why the scale subtracts it twice.
 */
const MARGIN = 18;

/** In a window that is too low for it the phone is drawn smaller, and takes less room. */
function fitting(device: Device, windowHeight: number): CSSProperties | undefined {
  const width = device.width + CASE.width;
  const height = screenHeight(device) + CASE.height;
  // A 780 high Android measures 822 with its case. A window of 700 leaves 664 for it, so the scale
  // is about 0.81.
  const scale = (windowHeight - 2 * MARGIN) / height;
  // The phone is only ever shrunk; in a window with room enough it keeps its natural size and gets
  // no extra style.
  if (scale >= 1) return undefined;
  // A transform changes the drawing but not the room taken in the layout. With the origin at the
  // top left the spare room lies right and below, and negative margins take it back: at 664 for
  // 822 the bottom margin is -158.
  return {
    transform: `scale(${scale})`,
    transformOrigin: "0 0",
    marginRight: (scale - 1) * width,
    marginBottom: (scale - 1) * height,
  };
}

/**
 * The height is kept as state so that a resize draws the phone again. The listener is added once
 * on mounting and removed on unmounting.
 */
function useWindowHeight(): number {
  const [height, setHeight] = useState(window.innerHeight);
  useEffect(() => {
    const follow = () => setHeight(window.innerHeight);
    window.addEventListener("resize", follow);
    return () => window.removeEventListener("resize", follow);
  }, []);
  return height;
}

/** Light on the host's home page, whose head is green, and on the black bar of an old Android; dark with a halo on whatever else may lie beneath. */
const StatusBar = ({ device, light }: { device: Device; light: boolean }) => (
  <div className={light ? "statusbar light" : "statusbar"} style={{ height: device.statusBarHeight }}>
    <span>9:41</span>
    {device.os === "ios" && device.bottomBarHeight > 0 && (
      <i className={device.statusBarHeight > 50 ? "island" : "notch"} />
    )}
    <span>▪▪▪ 5G 86%</span>
  </div>
);

const SoftKeyboard = observer(function SoftKeyboard({ phone }: { phone: BrowserPhone }) {
  const { keyboard, device } = phone;
  // A height of 0 means that the keyboard is down.
  if (keyboard === 0) return null;
  // Android's keyboard stands on top of the button bar and can be hidden by its own key; an
  // iPhone's reaches the lower edge of the screen.
  const android = device.os === "android";
  return (
    // A touch on it leaves the focus where it is.
    <fieldset
      className="keyboard"
      style={{ height: keyboard, bottom: android ? device.bottomBarHeight : 0 }}
      onPointerDown={event => event.preventDefault()}
      onMouseDown={event => event.preventDefault()}
    >
      Type on your own keyboard
      {android && (
        <button type="button" aria-label="Hide the keyboard" onClick={() => phone.hideKeyboard()}>
          ⌄
        </button>
      )}
    </fieldset>
  );
});

/** What the system draws over the bottom of each window: an iPhone's home bar, or Android's buttons, which take the touches there. */
const BottomBar = observer(function BottomBar({ phone }: { phone: BrowserPhone }) {
  const { os, bottomBarHeight: height } = phone.device;
  // Models without a bottom edge, such as the classic iPhone, get no bar at all.
  if (height === 0) return null;
  // The iPhone's bar is only drawn, while Android's back and home signs are real buttons. The
  // square is a plain span and does nothing.
  if (os === "ios") return <div className="homebar" />;
  return (
    <div className="buttons" style={{ height }}>
      <button type="button" aria-label="Back key" onClick={() => phone.back()}>
        ◁
      </button>
      <button type="button" aria-label="Home key" onClick={() => phone.close()}>
        ○
      </button>
      <span>□</span>
    </div>
  );
});
