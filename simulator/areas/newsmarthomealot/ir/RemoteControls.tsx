import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Section } from "../../../phone/panel/Section";
import type { Signal } from "./Infrared";

const pressed = { yes: "is pressed after 4 s", no: "stays untouched" };

/** What the blasters send, and what their surroundings do. The latest signal shows also while this is folded. */
export const RemoteControls = observer(function RemoteControls({ phone }: { phone: BrowserPhone }) {
  // The servers' state can't be followed. What changes it are households and requests, and these can.
  void [phone.servers.household, phone.requests.length];
  const { infrared } = phone.estate;
  const [latest, ...before] = infrared.signals;
  return (
    <Section title="Infrared remotes" about={latest ? textOf(latest) : "code sets, learning"}>
      <Field
        key={phone.servers.household}
        title="The appliance reacts to code set"
        type="number"
        min={1}
        defaultValue={infrared.rightSet}
        onChange={event => {
          infrared.rightSet = Number(event.target.value);
        }}
      />
      <Choice
        title="When a blaster listens, the old remote"
        options={pressed}
        onChange={choice => {
          infrared.ownRemotePressed = choice === "yes";
        }}
      />
      {before.slice(0, 8).map((signal, index) => (
        <p key={index}>{textOf(signal)}</p>
      ))}
    </Section>
  );
});

const textOf = ({ remote, what, reacts }: Signal): string =>
  `${remote.deviceName}: ${what}${reacts ? " – it reacts!" : ""}`;
