import type { BrowserPhone } from "./BrowserPhone";
import { HomeControls } from "./HomeControls";
import { HostControls } from "./HostControls";
import { NetworkControls } from "./NetworkControls";
import { PhoneControls } from "./PhoneControls";
import { ScriptControls } from "./ScriptControls";
import { Traffic } from "./Traffic";

/** What stands beside the phone: ways to change it, the host and the servers, and what they are asked. */
export const Panel = ({ phone }: { phone: BrowserPhone }) => (
  <aside aria-label="Control panel">
    <div>
      <header>
        <h1>Browser phone</h1>
        <p>Use the phone as a resident would. Here you change what surrounds it.</p>
      </header>
      <PhoneControls phone={phone} />
      <HostControls phone={phone} />
      <ScriptControls phone={phone} />
    </div>
    <div>
      <HomeControls phone={phone} />
      <NetworkControls phone={phone} />
      <Traffic phone={phone} />
    </div>
  </aside>
);
