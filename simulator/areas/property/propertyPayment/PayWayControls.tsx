import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { payWays } from "../../../../src/common/payment/payTypes";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Section } from "../../../phone/panel/Section";
import { bankAccount } from "./ledger";

const answers = { yes: "accepted", no: "not accepted" };

/** The ways in which the resident's property office takes money. */
export const PayWayControls = observer(function PayWayControls({ phone }: { phone: BrowserPhone }) {
  const { accepted } = phone.estate.ledger;
  const change = (changed: typeof accepted) => runInAction(() => Object.assign(accepted, changed));
  return (
    <Section title="Property office" about="ways to pay">
      {payWays.map(({ name, offered }) => (
        <Choice
          key={offered}
          title={name}
          options={answers}
          value={accepted[offered] ? "yes" : "no"}
          onChange={answer => change({ [offered]: answer === "yes" })}
        />
      ))}
      <Choice
        title="银行转账"
        options={answers}
        value={accepted.bankName ? "yes" : "no"}
        onChange={answer => change({ bankName: answer === "yes" ? bankAccount.bankName : "" })}
      />
    </Section>
  );
});
