/*
 * Draws the panel section that sets how the simulated alarm SDK behaves and makes things happen
 * around its gateways. The settings work on fields of `AlarmSdk`, and the chosen gateway is passed
 * to `Surroundings`, which unplugs it or sets one of its terminals off. What the smart home
 * notices takes another path: it goes into the estate's records, without any gateway. Both
 * components are observers, so they redraw when the state they read changes, also when the app
 * changed it.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { ROOM } from "../../estate/home/people";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { change } from "../../phone/panel/change";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { Setting } from "../../phone/panel/Setting";
import { useChosen } from "../../phone/panel/useChosen";
import type { AlarmGateway } from "./AlarmGateway";
import { answers, bindings } from "./AlarmSdk";
import { notice } from "./notice";
import { boxes, labelOf, SIREN } from "./terminals";

interface Props {
  phone: BrowserPhone;
}

/** What the alarm gateways do, and what wakes them. */
export const AlarmControls = observer(function AlarmControls({ phone }: Props) {
  const sdk = phone.estate.alarmSdk;
  // A household may start without gateways, so `gateway` can be missing, and what depends on it is
  // drawn only if there is one.
  const [gateway, choice] = useChosen(
    sdk.gateways,
    ({ sid }) => sid,
    ({ name }) => name,
  );
  return (
    <Section title="Alarm gateways" about="burglars, new gateways and terminals">
      <Setting title="The gateways' SDK answers" of={sdk} field="answer" options={answers} />
      <Setting title="New gateway" of={sdk} field="binding" options={bindings} />
      <Setting
        title="An iPhone runs"
        of={sdk}
        field="ios11"
        options={{ true: "iOS 11", false: "a newer iOS" }}
      />
      {gateway && (
        <>
          <Choice title="Gateway" {...choice} />
          <Surroundings phone={phone} gateway={gateway} />
        </>
      )}
      <Form
        button="Scan its label"
        disabled={!phone.host.handset.scanning}
        onSend={({ box }) => phone.scan(labelOf(box))}
      >
        <Choice
          title="New terminal"
          name="box"
          options={Object.fromEntries(Object.entries(boxes).map(([title, sn]) => [sn, title]))}
        />
      </Form>
      <Form
        button="Record it"
        onSend={({ content }) => {
          const records = phone.estate.alarmRecords;
          // The new record goes in front, because the list is kept with the newest first and paged
          // in that order. A room without records starts from an empty list.
          records[ROOM] = [{ alarmTime: Date.now(), content }, ...(records[ROOM] ?? [])];
          // Sent after the record is stored, so that whoever reloads on this event already finds
          // it.
          phone.emit("refreshNow");
        }}
      >
        <Field title="The smart home notices" name="content" defaultValue="入户门被打开" required />
      </Form>
    </Section>
  );
});

/** What happens around a gateway, and what its siren did last. */
const Surroundings = observer(function Surroundings({ phone, gateway }: Props & { gateway: AlarmGateway }) {
  const { terminals, online, armed, signals } = gateway;
  const [outcome, setOutcome] = useState("");
  // Sirens are left out because they sound alarms and don't notice anything. A gateway with
  // nothing but sirens gets no form.
  const watching = terminals.filter(({ code }) => code !== SIREN);
  // Signals are appended, so the last is the newest. Before the first one `last` is undefined,
  // `whatSiren` too, and the `filter` below leaves it out of the text.
  const last = signals[signals.length - 1];
  const whatSiren =
    last && `The siren's last command: ${last.what}, ${new Date(last.at).toLocaleTimeString()}.`;
  return (
    <>
      <button type="button" onClick={() => change(gateway, { online: !online })}>
        {online ? "Unplug it" : "Plug it in"}
      </button>
      {watching.length > 0 && (
        <Form
          button="Set it off"
          onSend={({ sn }) => {
            const terminal = gateway.terminal(sn);
            // A terminal may have been deleted since the form was drawn. That ends in the same
            // text as a `notice` that woke nothing.
            const woken = terminal && notice(phone, gateway, terminal);
            setOutcome(woken ? "An alarm went out." : "The gateway sleeps, or can't be reached.");
          }}
        >
          <Choice
            title={armed ? "Terminal (armed)" : "Terminal (not armed)"}
            name="sn"
            options={Object.fromEntries(watching.map(({ sn, name }) => [sn, name]))}
          />
        </Form>
      )}
      {(outcome || whatSiren) && <p>{[outcome, whatSiren].filter(Boolean).join(" ")}</p>}
    </>
  );
});
