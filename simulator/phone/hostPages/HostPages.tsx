import { observer } from "mobx-react";
import type { Tile } from "../../areas/Area";
import type { BrowserPhone } from "../BrowserPhone";
import { resident } from "../resident";
import { links, tiles } from "./functions";
import { HostOverlay } from "./HostOverlay";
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

/** The headings of the home page, in their order. */
const groups: Tile["group"][] = ["智能家居", "缴费", "物业服务", "出行"];

/** The host's own home page, from which a resident opens the functions. */
const HomePage = observer(function HomePage({ phone }: { phone: BrowserPhone }) {
  const { host } = phone;
  const { loggedIn, baseInfo } = host.account;
  const [house] = baseInfo.houseList ?? [];
  const tilesOf = (group: Tile["group"]) =>
    phone.functions.filter(key => Object.hasOwn(tiles, key) && tiles[key].group === group);
  /** The smart home greets those who aren't logged in by itself. */
  const open = (keyPage: string) => {
    if (loggedIn || keyPage === "smartHome")
      phone.open({ ...tiles[keyPage].launch?.(phone.estate), keyPage });
    else host.showPage({ kind: "login" });
  };
  return (
    <div className="host">
      <div className="content">
        <header>
          <p>{resident.unitName}</p>
          <h1>{loggedIn ? `${resident.realName}，欢迎回家` : "您好，请登录"}</h1>
          <p>{house && `${house.building_name}${house.room_name}`}</p>
        </header>
        {groups.map(group => {
          const keys = tilesOf(group);
          return keys.length === 0 ? null : (
            <section key={group} aria-label={group}>
              <h2>{group}</h2>
              <nav>
                {keys.map(key => (
                  <button type="button" key={key} onClick={() => open(key)}>
                    <Icon svg={tiles[key].icon} colour={tiles[key].colour} />
                    {tiles[key].title}
                  </button>
                ))}
              </nav>
            </section>
          );
        })}
        {/* While the script loads, nobody knows yet which functions stand above it. */}
        {phone.functions.length > 0 && (
          <section className="links">
            <h2>小区公告</h2>
            {links.map(({ title, opening }) => (
              <button type="button" key={title} onClick={() => phone.open(opening)}>
                {title}
                <span>›</span>
              </button>
            ))}
          </section>
        )}
      </div>
      <TabBar phone={phone} />
    </div>
  );
});

const Icon = ({ svg, colour }: { svg: string; colour: string }) => (
  <i style={{ background: colour }} dangerouslySetInnerHTML={{ __html: svg }} />
);
