/*
 * Shows a panel for one chosen door lock: buttons that wake it, put it to sleep or cut its
 * connection, and forms that decide how its next command goes. The forms only store a wish on the
 * lock, which takes it up when the app's command arrives. A Wi-Fi lock gets a second form, for the
 * commands of its administrator.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { useChosen } from "../../../phone/panel/useChosen";
import { followHome } from "../followHome";
import { type Verdict, verdicts } from "./DoorLock";
import { allLocks } from "./lockOf";
import { type Ending, endings, WifiLock } from "./WifiLock";

/** What happens at a door, and what its lock makes of the next command. */
export const LockControls = observer(function LockControls({ phone }: { phone: BrowserPhone }) {
  followHome(phone);
  const [lock, choice] = useChosen(
    allLocks(phone.estate),
    ({ device }) => device.deviceId,
    ({ device }) => device.deviceName,
  );
  // An estate without door locks shows no section. The hooks above have to run before this return,
  // so that their order is the same in each render.
  if (!lock) return null;
  // For a lock without Wi-Fi the second entry is false, and the filter below drops it.
  const passwords = [lock.openPassword, lock instanceof WifiLock && `administrator ${lock.adminPassword}`];
  return (
    <Section title="Door locks" about="wake one, its next answers">
      <Choice title="Lock" {...choice} />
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
        button="Set it"
        onSend={({ verdict }) => {
          // Holds for one opening and then falls back to "own". An attempt while the lock sleeps
          // uses it up as well.
          lock.nextVerdict = verdict as Verdict;
        }}
      >
        <Choice title="Next opening" name="verdict" options={verdicts} />
      </Form>
      {lock instanceof WifiLock && (
        <Form
          button="Set it"
          onSend={({ ending, atPoll }) => {
            // The form gives text, hence `Number`. With 1 the first poll already has the result;
            // with 2 the first hears that the lock is at work.
            lock.nextResult = { ending: ending as Ending, atPoll: Number(atPoll) };
          }}
        >
          <Choice title="Next command" name="ending" options={endings} />
          <Field
            title="The app hears it at poll"
            name="atPoll"
            type="number"
            min={1}
            defaultValue={2}
            required
          />
        </Form>
      )}
    </Section>
  );
});
