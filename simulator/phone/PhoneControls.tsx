/*
 * Swaps the pretended device, switches the household and works the phone's back, close and restart
 * actions. The component keeps no state of its own: each control calls the browser phone, and what
 * the controls show is read from the phone's device, servers and host on each render.
 */
import { observer } from "mobx-react";
import { scenarios } from "../estate/state";
import type { BrowserPhone } from "./BrowserPhone";
import { Choice } from "./Choice";
import { type DeviceName, deviceFrom, devices } from "./devices";

/**
 * Stands for a device that matches none of the listed models; the option is offered only while
 * that is so.
 */
const OWN = "own";

/** The phone itself, and the household that it belongs to. */
export const PhoneControls = observer(function PhoneControls({ phone }: { phone: BrowserPhone }) {
  const { servers, device } = phone;
  const names = Object.keys(devices) as DeviceName[];
  const chosen = names.find(
    name =>
      devices[name].os === device.os &&
      devices[name].apiLevel === device.apiLevel &&
      devices[name].height === device.height,
  );
  const models: Record<string, string> = Object.fromEntries(names.map(name => [name, devices[name].name]));
  return (
    <fieldset>
      <legend>Phone and household</legend>
      <Choice
        title="Model"
        options={chosen ? models : { [OWN]: "own window", ...models }}
        value={chosen ?? OWN}
        onChange={name => {
          // The script gets its device when a function starts, so the open function is closed
          // before the model changes and the next one starts with the new device.
          phone.close();
          phone.choose(deviceFrom(devices[name as DeviceName]));
        }}
      />
      <Choice
        title="Household"
        options={scenarios}
        value={servers.household}
        onChange={name => phone.scenario(name)}
      />
      <div className="row">
        <button type="button" disabled={device.os === "ios"} onClick={() => phone.back()}>
          Back key
        </button>
        <button type="button" disabled={!phone.host.opening} onClick={() => phone.close()}>
          Close function
        </button>
        <button type="button" onClick={() => phone.scenario(servers.household)}>
          Start over
        </button>
      </div>
    </fieldset>
  );
});
