import { observer } from "mobx-react";
import type { BrowserPhone } from "./BrowserPhone";
import { links, tiles } from "./functions";
import { resident } from "./resident";

/** The host's own home page, from which a resident opens the functions. */
export const HostPages = observer(function HostPages({ phone }: { phone: BrowserPhone }) {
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
      {phone.host.tabbar && (
        <footer>
          <span className="chosen">首页</span>
          <span>邻里</span>
          <span>我的</span>
        </footer>
      )}
    </div>
  );
});

const Icon = ({ svg, colour }: { svg: string; colour: string }) => (
  // biome-ignore lint/security/noDangerouslySetInnerHtml: an icon file of a package
  <i style={{ background: colour }} dangerouslySetInnerHTML={{ __html: svg }} />
);
