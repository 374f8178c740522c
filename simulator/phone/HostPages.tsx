import { observer } from "mobx-react";
import type { BrowserPhone } from "./BrowserPhone";
import { statusBarOf } from "./devices";
import { links, tiles } from "./functions";
import { HostOverlay } from "./HostOverlay";
import { resident } from "./resident";

/** What the host shows by itself: its home page, and what it lays over the functions. */
export const HostPages = observer(function HostPages({ phone }: { phone: BrowserPhone }) {
  return (
    <>
      <HomePage phone={phone} />
      {phone.host.tabbar && <TabBar phone={phone} />}
      <HostOverlay host={phone.host} />
    </>
  );
});

/** The host's own home page, from which a resident opens the functions. */
const HomePage = observer(function HomePage({ phone }: { phone: BrowserPhone }) {
  const standing = Object.keys(tiles).filter(key => phone.functions.includes(key));
  const open = (keyPage: string) => phone.open({ keyPage, params: resident });
  return (
    <div className="host">
      <header>
        <p>{resident.unitName}</p>
        <h1>{resident.realName}，欢迎回家</h1>
        <p>3栋2单元1201</p>
      </header>
      <nav aria-label="功能">
        {standing.map(key => (
          <button type="button" key={key} onClick={() => open(key)}>
            <Icon svg={tiles[key].icon} colour={tiles[key].colour} />
            {tiles[key].title}
          </button>
        ))}
      </nav>
      <section className="notices">
        <h2>小区公告</h2>
        {links.map(({ title, opening }) => (
          <button type="button" key={title} onClick={() => phone.open({ ...opening, params: resident })}>
            {title}
            <span>›</span>
          </button>
        ))}
      </section>
    </div>
  );
});

const Icon = ({ svg, colour }: { svg: string; colour: string }) => (
  <i style={{ background: colour }} dangerouslySetInnerHTML={{ __html: svg }} />
);

/** It stays in sight over a function that asks for it. */
const TabBar = observer(function TabBar({ phone }: { phone: BrowserPhone }) {
  const { opening } = phone.host;
  const atHome = opening?.keyPage !== "smartHome";
  const tall = statusBarOf(phone.device) === 44;
  return (
    <footer className="tabbar" style={{ height: tall ? 83 : 49 }}>
      <button type="button" className={atHome ? "chosen" : ""} onClick={() => phone.close()}>
        首页
      </button>
      <button
        type="button"
        className={atHome ? "" : "chosen"}
        onClick={() => atHome && phone.open({ keyPage: "smartHome", params: resident })}
      >
        智家
      </button>
      <button type="button" onClick={() => phone.host.showPage({ kind: "login" })}>
        我的
      </button>
    </footer>
  );
});
