/*
 * Plays the person with the handheld remote: the form hands the chosen outcome to
 * `repeaters.press`, which settles the promise of the repeater that has waited longest. Below it
 * stand the signals that repeaters were told to send. Both read the shared `Repeaters` store as
 * observers, so the panel redraws when a wait begins or ends and when a signal comes in.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { type Press, presses } from "./Repeaters";

/** A handheld remote beside the ZigBee gateways' repeaters, and what these send. */
export const RepeaterControls = observer(function RepeaterControls({ phone }: { phone: BrowserPhone }) {
  const { repeaters } = phone.estate;
  const { isWaiting } = repeaters;
  // New signals are put in front, so this takes the 20 newest; older ones stay in the store.
  const latest = repeaters.signals.slice(0, 20);
  return (
    <Section title="ZigBee repeaters" about={isWaiting ? "one waits for a code" : "handheld remote, signals"}>
      <Form
        button="Press on the handheld remote"
        disabled={!isWaiting}
        onSend={({ press }) => repeaters.press(press as Press)}
      >
        <Choice title={isWaiting ? "A repeater waits" : "No repeater waits"} name="press" options={presses} />
      </Form>
      <div className="entries">
        {latest.map(({ remote, code, isSent }, index) => (
          <p key={latest.length - index}>
            {remote}: {code}
            {!isSent && " – no code is stored there"}
          </p>
        ))}
      </div>
    </Section>
  );
});
