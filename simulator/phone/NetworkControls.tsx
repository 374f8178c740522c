/*
 * Lets a tester order trouble for coming requests and take it back. The form joins a part of an
 * address, a kind of failure and a number of times into an order that it hands to the phone; the
 * servers keep the open orders, and the list below shows them with what is left. As an observer,
 * the component follows the requests and orders as they change.
 */
import { observer } from "mobx-react";
import type { FormEvent } from "react";
import type { OrderedAnswer } from "../estate/Estate";
import type { BrowserPhone } from "./BrowserPhone";

/**
 * The keys serve as the options' texts and as their values, since an `option` without a value
 * submits its text. Renaming one therefore changes both.
 */
const failures: Record<string, OrderedAnswer> = {
  refused: { code: "500", msg: "服务繁忙，请稍后再试" },
  "answered after 5 s": { delay: 5000 },
  "never answered": { lost: true },
  "answered with no JSON": { text: "<html>502</html>" },
};
/**
 * Infinity stands for an order without an end; the list below leaves out the count for it.
 */
const times = { once: 1, "3 times": 3, "until withdrawn": Number.POSITIVE_INFINITY };

/** A bad network, or servers in trouble. */
export const NetworkControls = observer(function NetworkControls({ phone }: { phone: BrowserPhone }) {
  const { orders, requests } = phone.servers;
  // Suggests the last part of each path requested so far, once: /a/b/list and /c/list both give
  // "list".
  const known = new Set(requests.map(({ url }) => new URL(url).pathname.split("/").at(-1)));
  const order = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { path, kind, often } = Object.fromEntries(new FormData(event.currentTarget)) as Record<
      string,
      string
    >;
    // An empty field stays an empty path, which the list shows as "any request".
    phone.answer(path.trim(), { ...failures[kind], times: times[often as keyof typeof times] });
  };
  return (
    <form onSubmit={order}>
      <fieldset>
        <legend>Trouble with requests</legend>
        <label>
          Address holds
          <input name="path" list="paths" placeholder="any" />
        </label>
        <datalist id="paths">
          {[...known].map(path => (
            <option key={path} value={path} />
          ))}
        </datalist>
        <label>
          The request is
          <select name="kind">
            {Object.keys(failures).map(kind => (
              <option key={kind}>{kind}</option>
            ))}
          </select>
        </label>
        <label>
          How often
          <select name="often">
            {Object.keys(times).map(often => (
              <option key={often}>{often}</option>
            ))}
          </select>
        </label>
        <button type="submit">Order</button>
        {orders.map((open, index) => (
          <div className="order" key={index}>
            <span>
              {open.path || "any request"}: {nameOf(open.answer)}
              {Number.isFinite(open.left) && `, ${open.left} to come`}
            </span>
            <button type="button" onClick={() => phone.servers.withdraw(open)}>
              Withdraw
            </button>
          </div>
        ))}
      </fieldset>
    </form>
  );
});

/** A script may have ordered another answer than those above. */
function nameOf({ code, delay, lost, text }: OrderedAnswer): string {
  // Compares the four fields that tell the failures apart; those that are absent match as
  // undefined. `msg` and `times` don't count, so a script's order with only the code "500" and a
  // text of its own is also called "refused".
  const same = Object.entries(failures).find(
    ([, failure]) =>
      failure.code === code && failure.delay === delay && failure.lost === lost && failure.text === text,
  );
  return same?.[0] ?? "answered as ordered";
}
