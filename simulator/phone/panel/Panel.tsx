import { areas } from "../../areas/areas";
import type { BrowserPhone } from "../BrowserPhone";
import { HostControls } from "./sections/HostControls";
import { NetworkControls } from "./sections/NetworkControls";
import { PartnerControls } from "./sections/PartnerControls";
import { PhoneControls } from "./sections/PhoneControls";
import { PushControls } from "./sections/PushControls";
import { ScriptControls } from "./sections/ScriptControls";
import { Traffic } from "./sections/Traffic";

/** What stands beside the phone: ways to change it, the host and the servers, and what they are asked. */
export const Panel = ({ phone }: { phone: BrowserPhone }) => (
  <aside aria-label="Control panel">
    <header>
      <h1>Community screens</h1>
      <p>Use the phone as a resident would. Change its surroundings here.</p>
    </header>
    <PhoneControls phone={phone} />
    <PushControls phone={phone} />
    <PartnerControls phone={phone} />
    {areas
      .flatMap(({ controls = [] }) => controls)
      .map((Controls, index) => (
        <Controls key={index} phone={phone} />
      ))}
    <HostControls phone={phone} />
    <NetworkControls phone={phone} />
    <Traffic phone={phone} />
    <ScriptControls phone={phone} />
  </aside>
);
