import { observer } from "mobx-react";
import { useState } from "react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { type Verdict, verdicts } from "./DoorLock";
import { allLocks } from "./lockOf";
import { type Ending, endings, WifiLock } from "./WifiLock";

/** What happens at a door, and what its lock makes of the next command. */
export const LockControls = observer(function LockControls({ phone }: { phone: BrowserPhone }) {
  // The servers' state can't be followed. What changes it are households and requests, and these can.
  void [phone.servers.household, phone.requests.length];
  const [chosen, choose] = useState("wifi-lock");
  const locks = allLocks(phone.estate);
  const lock = locks.find(({ device }) => device.deviceId === chosen) ?? locks[0];
  if (!lock) return null;
  const passwords = [lock.openPassword, lock instanceof WifiLock && `administrator ${lock.adminPassword}`];
  return (
    <Section title="Door locks" about="wake one, its next answers">
      <Choice
        title="Lock"
        options={Object.fromEntries(locks.map(({ device }) => [device.deviceId, device.deviceName]))}
        value={lock.device.deviceId}
        onChange={choose}
      />
      <p>Opens with {passwords.filter(Boolean).join(", ")}</p>
      <button type="button" onClick={() => lock.wake()}>
        Touch its keypad
      </button>
      <button type="button" onClick={() => lock.sleep()}>
        Let it sleep
      </button>
      <button type="button" onClick={() => lock.goOffline()}>
        Take it offline
      </button>
      <Form
        button="Order"
        onSend={({ verdict }) => {
          lock.nextVerdict = verdict as Verdict;
        }}
      >
        <Choice title="Next opening" name="verdict" options={verdicts} />
      </Form>
      {lock instanceof WifiLock && (
        <Form
          button="Order"
          onSend={({ ending, atPoll }) => {
            lock.nextResult = { ending: ending as Ending, atPoll: Number(atPoll) };
          }}
        >
          <Choice title="Next command ends" name="ending" options={endings} />
          <Field title="at poll" name="atPoll" type="number" min={1} defaultValue={2} required />
        </Form>
      )}
    </Section>
  );
});
