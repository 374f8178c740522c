import { runInAction } from "mobx";
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Section } from "../../../phone/panel/Section";
import type { Signal } from "./Infrared";

const pressed = { yes: "is pressed after 4 s", no: "stays untouched" };

/** What the blasters send, and what their surroundings do. The latest signal shows also while this is folded. */
export const RemoteControls = observer(function RemoteControls({ phone }: { phone: BrowserPhone }) {
  // Another household has remotes of its own.
  void phone.servers.household;
  const { infrared } = phone.estate;
  const [latest, ...before] = infrared.signals;
  return (
    <Section title="Infrared remotes" about={latest ? textOf(latest) : "code sets, learning"}>
      <Field
        title="The appliance reacts to code set"
        type="number"
        min={1}
        value={infrared.rightSet}
        onChange={event => {
          const rightSet = Number(event.target.value);
          runInAction(() => Object.assign(infrared, { rightSet }));
        }}
      />
      <Choice
        title="When a blaster listens, the old remote"
        options={pressed}
        value={infrared.ownRemotePressed ? "yes" : "no"}
        onChange={choice =>
          runInAction(() => Object.assign(infrared, { ownRemotePressed: choice === "yes" }))
        }
      />
      {before.slice(0, 8).map((signal, index) => (
        <p key={index}>{textOf(signal)}</p>
      ))}
    </Section>
  );
});

const textOf = ({ remote, what, reacts }: Signal): string =>
  `${remote.deviceName}: ${what}${reacts ? " – it reacts!" : ""}`;
