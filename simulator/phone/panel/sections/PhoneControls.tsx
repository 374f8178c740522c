/*
 * Swaps the phone's model and its household, and offers the back key. The back key is disabled on
 * iOS, and also while the host has neither a function nor a page open. Resetting chooses the
 * current household once more.
 */
import { observer } from "mobx-react";
import { scenarios } from "../../../estate/state";
import type { BrowserPhone } from "../../BrowserPhone";
import { type DeviceName, deviceFrom, devices } from "../../devices";
import { Choice } from "../Choice";
import { Section } from "../Section";

const OWN = "own";
const names = Object.keys(devices) as DeviceName[];
const models: Record<string, string> = Object.fromEntries(names.map(name => [name, devices[name].name]));

/** The phone itself, and the household that it belongs to. */
export const PhoneControls = observer(function PhoneControls({ phone }: { phone: BrowserPhone }) {
  const { servers, device, host } = phone;
  const traits = ["os", "apiLevel", "width", "height"] as const;
  // A device counts as a known model only if all four traits agree. Otherwise this is undefined,
  // and the extra entry for a script's own device is offered and selected. It can't be picked by a
  // change, as it is there only while already selected.
  const chosen = names.find(name => traits.every(trait => devices[name][trait] === device[trait]));
  return (
    <Section title="Phone and household" about="model, back key, who lives here" open>
      <Choice
        title="Model"
        options={chosen ? models : { [OWN]: "a script's own", ...models }}
        value={chosen ?? OWN}
        onChange={name => {
          // Closes what is open before the device beneath it is replaced.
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
      <button
        type="button"
        disabled={device.os === "ios" || !(host.opening || host.page)}
        onClick={() => phone.back()}
      >
        Back key
      </button>
      <button type="button" onClick={() => phone.scenario(servers.household)}>
        Reset household
      </button>
    </Section>
  );
});
