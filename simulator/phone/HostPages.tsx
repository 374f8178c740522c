import { observer } from "mobx-react";
import type { BrowserPhone } from "./BrowserPhone";
import { links, tiles } from "./functions";
import { HostOverlay } from "./HostOverlay";
import { resident } from "./resident";
import { TabBar } from "./TabBar";

/** What the host shows by itself: its home page, and what it lays over the functions. */
export const HostPages = observer(function HostPages({ phone }: { phone: BrowserPhone }) {
  return (
    <>
      <HomePage phone={phone} />
      <HostOverlay host={phone.host} />
    </>
  );
});

/** The host's own home page, from which a resident opens the functions. */
const HomePage = observer(function HomePage({ phone }: { phone: BrowserPhone }) {
  const { host } = phone;
  const { loggedIn, baseInfo } = host.account;
  const [house] = baseInfo.houseList ?? [];
  const standing = Object.keys(tiles).filter(key => phone.functions.includes(key));
  /** The smart home greets those who aren't logged in by itself. */
  const open = (keyPage: string) => {
    if (loggedIn || keyPage === "smartHome") phone.open({ keyPage });
    else host.showPage({ kind: "login" });
  };
  return (
    <div className="host">
      <header>
        <p>{resident.unitName}</p>
        <h1>{loggedIn ? `${resident.realName}，欢迎回家` : "您好，请登录"}</h1>
        <p>{house && `${house.building_name}${house.room_name}`}</p>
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
          <button type="button" key={title} onClick={() => phone.open(opening)}>
            {title}
            <span>›</span>
          </button>
        ))}
      </section>
      <TabBar phone={phone} />
    </div>
  );
});

const Icon = ({ svg, colour }: { svg: string; colour: string }) => (
  <i style={{ background: colour }} dangerouslySetInnerHTML={{ __html: svg }} />
);
