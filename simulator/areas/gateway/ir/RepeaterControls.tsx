import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Section } from "../../../phone/panel/Section";
import { type Press, presses } from "./Repeaters";

/** A handheld remote beside the ZigBee gateways' repeaters, and what these send. */
export const RepeaterControls = observer(function RepeaterControls({ phone }: { phone: BrowserPhone }) {
  const { repeaters } = phone.estate;
  const { isWaiting } = repeaters;
  const latest = repeaters.signals.slice(0, 20);
  return (
    <Section title="ZigBee repeaters" about={isWaiting ? "one waits for a code" : "handheld remote, signals"}>
      <p>{isWaiting ? "A repeater waits for a code. Press a key of the handheld remote:" : "None waits"}</p>
      {(Object.keys(presses) as Press[]).map(press => (
        <button key={press} type="button" disabled={!isWaiting} onClick={() => repeaters.press(press)}>
          {presses[press]}
        </button>
      ))}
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
