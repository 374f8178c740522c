/*
 * Shows switches for the ways to pay that the property office accepts. They write straight into
 * the ledger's observable accepted, and the observer draws them again when it changes. Bank
 * transfer has no flag of its own: it counts as accepted while bankName is filled in, so switching
 * it on puts back the name from bankAccount.
 */
import { observer } from "mobx-react";
import { payWays } from "../../../../src/common/payment/payTypes";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { change } from "../../../phone/panel/change";
import { Either } from "../../../phone/panel/Either";
import { Section } from "../../../phone/panel/Section";
import { Setting } from "../../../phone/panel/Setting";
import { bankAccount } from "./ledger";

const answers = { yes: "accepted", no: "not accepted" };

/** The ways in which the resident's property office takes money. */
export const PayWayControls = observer(function PayWayControls({ phone }: { phone: BrowserPhone }) {
  const { accepted } = phone.estate.ledger;
  return (
    <Section title="Property office" about="ways to pay">
      {payWays.map(({ name, offered }) => (
        <Setting
          key={offered}
          title={name}
          of={accepted}
          field={offered}
          options={{ true: answers.yes, false: answers.no }}
        />
      ))}
      <Either
        title="银行转账"
        {...answers}
        value={Boolean(accepted.bankName)}
        onChange={value => change(accepted, { bankName: value ? bankAccount.bankName : "" })}
      />
    </Section>
  );
});
