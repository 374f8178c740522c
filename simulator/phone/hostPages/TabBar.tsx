import { observer } from "mobx-react";
import type { CSSProperties } from "react";
import type { BrowserPhone } from "../BrowserPhone";

/** The host's tab bar: at the foot of its home page, and over a function that asks for it. */
export const TabBar = observer(function TabBar({ phone }: { phone: BrowserPhone }) {
  const { host, device } = phone;
  const smartHome = host.opening?.keyPage === "smartHome";
  const look = (chosen: boolean) => (chosen ? { ...styles.tab, ...styles.chosen } : styles.tab);
  return (
    <footer style={{ ...styles.bar, height: 49 + device.bottomBarHeight }}>
      <button type="button" style={look(!smartHome)} onClick={() => phone.close()}>
        首页
      </button>
      <button
        type="button"
        style={look(smartHome)}
        onClick={() => smartHome || phone.open({ keyPage: "smartHome" })}
      >
        智家
      </button>
      <button type="button" style={look(false)} onClick={() => host.showPage({ kind: "login" })}>
        我的
      </button>
    </footer>
  );
});

// Written here because the bar also stands in the script view's own document.
const styles: Record<string, CSSProperties> = {
  bar: {
    position: "absolute",
    inset: "auto 0 0",
    boxSizing: "border-box",
    display: "flex",
    alignItems: "flex-start",
    borderTop: "1px solid #e6e8ea",
    background: "white",
  },
  tab: {
    flex: 1,
    padding: "13px 0",
    border: 0,
    background: "none",
    fontFamily: "inherit",
    fontSize: 14,
    fontWeight: 400,
    lineHeight: 1.5,
    color: "#6d7873",
    cursor: "pointer",
  },
  chosen: { color: "#20bf7a", fontWeight: 600 },
};
