/*
 * Shows a panel section that sets how infrared trials and learning turn out, and lists what the
 * blasters sent. Both settings write straight into the estate's `infrared`, which its next trial
 * or listening reads. The signals come back from there as text, so a press in the app appears here
 * without any call between the two.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { change } from "../../../phone/panel/change";
import { Field } from "../../../phone/panel/Field";
import { Section } from "../../../phone/panel/Section";
import { Setting } from "../../../phone/panel/Setting";
import type { Signal } from "./Infrared";

/** What the blasters send, and what their surroundings do. The latest signal shows also while this is folded. */
export const RemoteControls = observer(function RemoteControls({ phone }: { phone: BrowserPhone }) {
  const { infrared } = phone.estate;
  // `signals` has the latest first, so the slice keeps the newest 20 and `latest[0]` can stand in
  // the section's heading.
  const latest = infrared.signals.slice(0, 20).map(textOf);
  return (
    <Section title="Infrared remotes" about={latest[0] ?? "code sets, learning"}>
      <Field
        title="Appliances react to code set"
        type="number"
        min={1}
        value={infrared.rightSet}
        onChange={({ target }) => change(infrared, { rightSet: Number(target.value) })}
      />
      <Setting
        title="Old remote, while learning"
        of={infrared}
        field="ownRemotePressed"
        options={{ true: "is pressed after 4 s", false: "stays untouched" }}
      />
      <div className="entries">
        {latest.map((signal, index) => (
          <p key={index}>{signal}</p>
        ))}
      </div>
    </Section>
  );
});

/**
 * An ordinary press leaves `reacts` undefined and a failed trial makes it false; neither adds
 * anything to the text.
 */
const textOf = ({ remote, what, reacts }: Signal): string =>
  `${remote.deviceName}: ${what}${reacts ? " – it reacts!" : ""}`;
