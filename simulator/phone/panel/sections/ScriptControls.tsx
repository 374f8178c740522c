/*
 * Draws a developer section with three forms and one choice, all acting on the phone passed in.
 * Each form hands its named field values to a callback, which parses the JSON text and calls
 * phone.open or phone.emit. The choice takes another path: it only writes the picked key into the
 * phone's estate.
 */
import { observer } from "mobx-react";
import type { RouteName } from "../../../../src/common/Navigation";
import type { BrowserPhone } from "../../BrowserPhone";
import { Choice } from "../Choice";
import { Field } from "../Field";
import { Form } from "../Form";
import { JsonField } from "../JsonField";
import { Section } from "../Section";

/**
 * The keys are what is stored in estate.scriptUpdate; the values are just the labels offered.
 */
const scripts = { none: "none", good: "signed", tampered: "tampered with" };

/** Those that no other control sends. */
const hostEvents = [
  "familyChange",
  "onRefreshPermission",
  "nativeShowGuide",
  "currentViewWillAppear",
  "currentViewDisappear",
  "refreshPageState",
];

/** What the host and the update server do to the script, for whoever works on it. */
export const ScriptControls = observer(function ScriptControls({ phone }: { phone: BrowserPhone }) {
  // JSON fields left empty are tested before parsing, because JSON.parse throws on an empty
  // string. Launch properties are spread after keyPage, so a "keyPage" typed in the JSON replaces
  // the function chosen above it.
  return (
    <Section title="For developers" about="any function or screen, host events, updates">
      <Form
        button="Open"
        onSend={({ keyPage, props }) => phone.open({ keyPage, ...(props && JSON.parse(props)) })}
      >
        <Field title="Function" name="keyPage" suggestions={phone.functions} required />
        <JsonField title="Launch properties" name="props" placeholder={'{"type": 1}'} />
      </Form>
      <Form
        button="Show"
        onSend={({ route, params }) =>
          phone.open({ route: route as RouteName, params: params ? JSON.parse(params) : undefined })
        }
      >
        <Field title="Screen" name="route" suggestions={phone.routes} required />
        <JsonField title="Its parameters" name="params" placeholder="an example" />
      </Form>
      <Form
        button="Send"
        onSend={({ event, payload }) => phone.emit(event, payload ? JSON.parse(payload) : undefined)}
      >
        <Field title="Host event" name="event" suggestions={hostEvents} required />
        <JsonField title="Payload" name="payload" placeholder="JSON" />
      </Form>
      <Choice
        title="Newer script at the next start"
        options={scripts}
        onChange={script => {
          phone.estate.scriptUpdate = script;
        }}
      />
    </Section>
  );
});
