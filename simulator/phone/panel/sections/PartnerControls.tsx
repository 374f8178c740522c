/*
 * Lets a chosen act of the partner happen, or lets time pass. An act that throws leaves its error
 * below the form until a later one succeeds.
 */
import { useState } from "react";
import { acts } from "../../../areas/areas";
import type { BrowserPhone } from "../../BrowserPhone";
import { Choice } from "../Choice";
import { Field } from "../Field";
import { Form } from "../Form";
import { Section } from "../Section";

const names = Object.fromEntries(Object.keys(acts).map(name => [name, name]));

/** What happens while the resident isn't looking. */
export const PartnerControls = ({ phone }: { phone: BrowserPhone }) => {
  const [refusal, setRefusal] = useState("");
  const happen = ({ act, which }: Record<string, string>) => {
    try {
      // The form gives "" for an empty field, which becomes undefined here, so that no name or id
      // is passed.
      phone.partner(act, which || undefined);
      // Reached only if the act didn't throw, so it removes the message of an earlier failure.
      setRefusal("");
    } catch (error) {
      setRefusal(String(error));
    }
  };
  return (
    <Section title="Partner" about="what somebody else does, time away">
      <Form button="Let it happen" onSend={happen}>
        <Choice title="The partner" name="act" options={names} />
        <Field title="Which one" name="which" placeholder="the first, or a name or id" />
      </Form>
      {refusal && <p className="wide">{refusal}</p>}
      <button type="button" onClick={() => phone.away(60)}>
        Away for an hour
      </button>
    </Section>
  );
};
