/*
 * Lists the calls to the host and the requests to the servers as entries that fold open. One
 * generic list draws both: each use hands it the entries and a function that turns one into a
 * summary and a detail. Details pass through masked before they are shown, and a request without a
 * reply yet is marked by dots.
 */
import { observer } from "mobx-react";
import { masked } from "../../src/common/log";
import type { BrowserPhone } from "./BrowserPhone";

/** How many of the latest entries are listed. */
const LATEST = 60;

/** Arguments that are secrets by their place, not by a name. */
const secretArguments: Record<string, number> = { connectWifiWithName: 1 };

/** What the screens ask of the host and of the servers, the latest first. */
export const Traffic = observer(function Traffic({ phone }: { phone: BrowserPhone }) {
  return (
    <>
      <Entries
        title="Calls to the host"
        all={phone.calls.filter(({ operation }) => operation !== "logMsg")}
        show={({ module, operation, args }) => ({
          summary: `${module}.${operation}`,
          detail: masked(args.map((value, place) => (place === secretArguments[operation] ? "***" : value))),
        })}
      />
      <Entries
        title="Requests to the servers"
        all={phone.requests}
        show={({ method, url, body, reply }) => ({
          summary: `${method} ${new URL(url).pathname}${reply === undefined ? " …" : ""}`,
          detail: `${masked({ query: new URL(url).search, body })}\n→ ${reply === undefined ? "…" : masked(reply)}`,
        })}
      />
    </>
  );
});

interface EntriesProps<T> {
  title: string;
  all: readonly T[];
  /**
   * Runs again for each listed entry at every render, so it should stay cheap and change nothing.
   */
  show(entry: T): { summary: string; detail: string };
}

const Entries = observer(function Entries<T>({ title, all, show }: EntriesProps<T>) {
  // Of 75 entries those from 15 to 74 are listed.
  const first = Math.max(0, all.length - LATEST);
  // The number is the place in the whole list, not among those shown. Used as the key, it keeps an
  // unfolded entry unfolded while newer ones are added at the end. The mapped array is new, so
  // reversing it below leaves the phone's own list alone.
  const entries = all.slice(first).map((entry, index) => ({ ...show(entry), number: first + index }));
  return (
    <fieldset className="traffic">
      <legend>{title}</legend>
      {entries.length === 0 && <small>None yet.</small>}
      {entries.reverse().map(({ number, summary, detail }) => (
        <details key={number}>
          <summary>{summary}</summary>
          <pre>{detail}</pre>
        </details>
      ))}
    </fieldset>
  );
});
