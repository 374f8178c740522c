/*
 * Orders trouble for coming requests and lists the orders that are still open. The form turns a
 * path, a kind of failure and a count into one call of `phone.answer`, and the list below reads
 * `orders.open`, where each entry can be withdrawn. Orders carry no title of their own, so the
 * list finds it again by comparing answers.
 */
import { observer } from "mobx-react";
import type { OrderedAnswer } from "../../../estate/Orders";
import type { BrowserPhone } from "../../BrowserPhone";
import { Choice } from "../Choice";
import { Field } from "../Field";
import { Form } from "../Form";
import { Section } from "../Section";
import { endOfAddress } from "./endOfAddress";

const failures: Record<string, { title: string; answer: OrderedAnswer }> = {
  refused: { title: "is refused", answer: { code: "500", msg: "服务繁忙，请稍后再试" } },
  late: { title: "is answered after 5 s", answer: { delay: 5000 } },
  lost: { title: "is never answered", answer: { lost: true } },
  garbled: { title: "is answered with no JSON", answer: { text: "<html>502</html>" } },
};
const titles = Object.fromEntries(Object.entries(failures).map(([name, { title }]) => [name, title]));
/**
 * The select yields the key as text, which `Number` turns back: "3" into 3, "Infinity" into
 * Infinity. The list leaves out the count for an order whose `left` isn't finite.
 */
const times = { 1: "once", 3: "3 times", Infinity: "until removed" };

/** A bad network, or servers in trouble. */
export const NetworkControls = observer(function NetworkControls({ phone }: { phone: BrowserPhone }) {
  const { orders, requests } = phone.servers;
  const called = phone.calls.filter(({ operation }) => operation === "request");
  // Only suggestions for the address field. Repeats are dropped before they get there, since
  // `Field` uses each suggestion as a React key.
  const asked = [
    ...requests.map(({ url }) => endOfAddress(url)),
    ...called.map(({ module, operation }) => `${module}.${operation}`),
  ];
  return (
    <Section title="Trouble with requests" about="refused, late or lost ones">
      <Form
        button="Add"
        onSend={({ path, failure, often }) =>
          phone.answer(path.trim(), { ...failures[failure].answer, times: Number(often) })
        }
      >
        <Field title="A request to" name="path" suggestions={[...new Set(asked)]} placeholder="any address" />
        <Choice title="What happens" name="failure" options={titles} />
        <Choice title="How often" name="often" options={times} />
      </Form>
      {orders.open.map((order, index) => (
        <div className="order" key={index}>
          <span>
            {order.path || "Any request"} {nameOf(order.answer)}
            {Number.isFinite(order.left) && `, ${order.left} to come`}
          </span>
          <button type="button" onClick={() => orders.withdraw(order)}>
            Remove
          </button>
        </div>
      ))}
    </Section>
  );
});

/** A script may have ordered another answer than those above. */
function nameOf({ code, delay, lost, text }: OrderedAnswer): string {
  // A field left out is undefined on both sides, so `{ delay: 5000 }` is found as "late" only if
  // code, lost and text are missing too. `msg` isn't compared: code "500" with another message
  // still counts as refused. A new failure must differ in one of these four fields.
  const same = Object.values(failures).find(
    ({ answer }) =>
      answer.code === code && answer.delay === delay && answer.lost === lost && answer.text === text,
  );
  return same?.title ?? "is answered as a script ordered";
}
