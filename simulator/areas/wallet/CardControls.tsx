/*
 * Shows the state of the wallet and the consume card in the simulator's panel and lets a tester
 * act as a shop or merchant. The forms take sums in yuan and turn them into whole fen with `fenOf`
 * before handing them on, so 19.99 becomes 1999. Scans and bills open a screen on the phone, while
 * the logout button emits an event.
 */
import { observer } from "mobx-react";
import { fenOf, yuan } from "../../estate/replies/money";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { billOf, merchantOrder } from "./openings";
import { shopCharges } from "./shopCharges";

/** The resident's secrets for the wallet, and what shops do with it. */
export const CardControls = observer(function CardControls({ phone }: { phone: BrowserPhone }) {
  // The wallet, the card and the payments are MobX objects. Their fields have to be read during
  // this render, as below, for `observer` to draw the panel again when a password, a try or a
  // transfer changes.
  const { wallet, consumeCard, cardPayments } = phone.estate;
  // A lock takes the place of the count of wrong tries. Of the transfers only the last four get a
  // button, the newest at the bottom; a recharge stays marked as pending until it is credited.
  return (
    <Section title="Bank and consume cards" about="passwords, shops, past orders">
      <p>
        Pay password {wallet.password ?? "not set"}
        {wallet.locked ? ", locked" : `, wrong tries: ${wallet.wrongTries}`}
        {wallet.sms && `; last SMS code ${wallet.sms.code}`}
      </p>
      <Form button="Scan the code" onSend={({ amount }) => phone.open(merchantOrder(fenOf(amount)))}>
        <Field
          title="Sum in a merchant's code, yuan"
          name="amount"
          type="number"
          min={0.01}
          step={0.01}
          defaultValue={19.99}
        />
      </Form>
      <Form
        button="Charge the payment code"
        onSend={({ amount, code }) => shopCharges(fenOf(amount), phone, code)}
      >
        <Field
          title="Payment code, if not the latest"
          name="code"
          suggestions={cardPayments.codes.map(({ qrNo }) => qrNo)}
        />
        <Field
          title="A shop's price, yuan"
          name="amount"
          type="number"
          min={0.01}
          step={0.01}
          defaultValue={12.5}
        />
      </Form>
      <button type="button" onClick={() => phone.emit("unionPayCodeLogOut")}>
        Log the wallet out
      </button>
      <p>Consume card: ¥{yuan(consumeCard.balance)}</p>
      {consumeCard.transfers.slice(-4).map(transfer => (
        <button type="button" key={transfer.orderNo} onClick={() => phone.open(billOf(transfer))}>
          {`Bill: ${transfer.kind} ¥${yuan(transfer.amount)}${transfer.done ? "" : ", pending"}`}
        </button>
      ))}
    </Section>
  );
});
