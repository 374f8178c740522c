/*
 * Lets a developer open a function by its key, send the script an event as the host would, and
 * choose the script update on offer. The two forms leave their values to the browser and read them
 * only on submit. What is typed as JSON is parsed here, before it goes to the phone.
 */
import { observer } from "mobx-react";
import type { FormEvent } from "react";
import type { BrowserPhone } from "./BrowserPhone";
import { Choice } from "./Choice";
import { JsonField } from "./JsonField";

interface Props {
  phone: BrowserPhone;
}

/**
 * The keys are the values that the estate's scriptUpdate takes, the texts are their labels in the
 * panel.
 */
const scripts = { none: "none", good: "signed", tampered: "tampered with" };

/** What the host and the update server do to the script, for whoever works on it. */
export const ScriptControls = observer(function ScriptControls({ phone }: Props) {
  return (
    <fieldset>
      <legend>For developers</legend>
      <Opener phone={phone} />
      <EventSender phone={phone} />
      <Choice
        title="Newer script to install"
        options={scripts}
        onChange={script => {
          phone.estate.scriptUpdate = script;
        }}
      />
    </fieldset>
  );
});

const Opener = observer(function Opener({ phone }: Props) {
  const open = (event: FormEvent<HTMLFormElement>) => {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    const { keyPage, props } = fieldsOf(event);
    // An empty field adds nothing to the opening. For smartHome with {"type": 1} the phone gets
    // both keyPage and type; a keyPage among the properties would win, as it is spread last.
    phone.open({ keyPage, ...(props && JSON.parse(props)) });
  };
  return (
    <form className="row" onSubmit={open}>
      <input name="keyPage" list="functions" placeholder="function" aria-label="Function" required />
      <datalist id="functions">
        {phone.functions.map(key => (
          <option key={key} value={key} />
        ))}
      </datalist>
      <JsonField name="props" placeholder={'{"type": 1}'} title="Launch properties" />
      <button type="submit">Open</button>
    </form>
  );
});

/** Those that no other control sends. */
const hostEvents = [
  "familyChange",
  "onRefreshPermission",
  "nativeShowGuide",
  "currentViewWillAppear",
  "currentViewDisappear",
  "refreshPageState",
];

function EventSender({ phone }: Props) {
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { name, payload } = fieldsOf(event);
    // An empty field sends no payload, while a typed 0 or false is non-empty text and is parsed
    // and sent.
    phone.emit(name, payload ? JSON.parse(payload) : undefined);
  };
  return (
    <form className="row" onSubmit={send}>
      <input name="name" list="events" placeholder="host event" aria-label="Host event" required />
      <datalist id="events">
        {hostEvents.map(name => (
          <option key={name} value={name} />
        ))}
      </datalist>
      <JsonField name="payload" placeholder="payload" title="Payload" />
      <button type="submit">Send</button>
    </form>
  );
}

/**
 * Call it while the event is being handled, because currentTarget is unset afterwards. The values
 * are keyed by the inputs' names, and the cast to strings holds as long as no form has a file
 * input.
 */
const fieldsOf = (event: FormEvent<HTMLFormElement>) =>
  Object.fromEntries(new FormData(event.currentTarget)) as Record<string, string>;
