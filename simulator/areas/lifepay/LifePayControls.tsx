/*
 * Shows and edits the payment settings of the resident's unit and the public IP. Values are read
 * from the LifePay store while rendering, and each control writes back through the store's
 * methods. The observer then renders again with what was stored.
 */
import { observer } from "mobx-react";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Field } from "../../phone/panel/Field";
import { Section } from "../../phone/panel/Section";
import { resident } from "../../phone/resident";
import type { Office } from "./LifePay";

/**
 * The keys are the values of an Office's fields. Choice is given them as text, so the handlers
 * below turn its answer back into a number.
 */
const editions = { 2: "second edition", 1: "first edition" };
const choices = { 1: "single fees", 2: "whole months", 3: "nothing: all or none" };

/** How the resident's property office takes payments, and from where the phone comes. */
export const LifePayControls = observer(function LifePayControls({ phone }: { phone: BrowserPhone }) {
  const { lifePay } = phone.estate;
  const { edition, choice } = lifePay.office(resident.unitId);
  // Takes only the changed field, since the store merges it over the rest: picking edition 1
  // leaves the choice as it was.
  const change = (changed: Partial<Office>) => lifePay.change(resident.unitId, changed);
  return (
    <Section title="Life payment" about="edition, what may be chosen, public IP">
      <Choice
        title="Screens"
        options={editions}
        value={`${edition}`}
        onChange={value => change({ edition: Number(value) as Office["edition"] })}
      />
      <Choice
        title="To choose from a bill"
        options={choices}
        value={`${choice}`}
        onChange={value => change({ choice: Number(value) as Office["choice"] })}
      />
      <Field
        title="The phone's public IP"
        value={lifePay.publicIp}
        onChange={({ target }) => lifePay.setPublicIp(target.value)}
      />
    </Section>
  );
});
