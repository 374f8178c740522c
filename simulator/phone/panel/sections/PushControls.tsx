/*
 * Offers the pushes gathered from the areas and sends the chosen one when the form is submitted.
 */
import { pushes } from "../../../areas/areas";
import type { BrowserPhone } from "../../BrowserPhone";
import { Choice } from "../Choice";
import { Form } from "../Form";
import { Section } from "../Section";

/**
 * Only titles are shown; the key travels through the form's `push` field to `phone.push`.
 */
const titles = Object.fromEntries(Object.entries(pushes).map(([name, { title }]) => [name, title]));

/** What the smart home tells the resident. */
export const PushControls = ({ phone }: { phone: BrowserPhone }) => (
  <Section title="Pushed messages" about="alarms, invitations" open>
    <Form button="Push" onSend={({ push }) => phone.push(push)}>
      <Choice title="Pushed message" name="push" options={titles} />
    </Form>
  </Section>
);
