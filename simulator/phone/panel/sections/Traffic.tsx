/*
 * Lists the phone's recorded host calls and server requests as two sections of unfoldable entries.
 * Traffic picks the records and says how each is summed up and detailed; Entries cuts the list to
 * the latest and turns it round; Entry calls for the detail only when unfolded. Secrets are masked
 * in the details, while summaries show just names, methods and the end of a path.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { masked } from "../../../../src/common/log";
import type { BrowserPhone } from "../../BrowserPhone";
import { Section } from "../Section";
import { endOfAddress } from "./endOfAddress";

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
        summary={({ module, operation }) => `${module}.${operation}`}
        detail={({ operation, args }) =>
          masked(args.map((value, place) => (place === secretArguments[operation] ? "***" : value)))
        }
      />
      <Entries
        title="Requests to the servers"
        all={phone.requests}
        summary={({ method, url, reply }) =>
          `${method} ${endOfAddress(url)}${reply === undefined ? " …" : ""}`
        }
        detail={({ url, body, reply }) => {
          // Taking the address apart lets the query pass through masked together with the body,
          // instead of being printed as it came.
          const { origin, pathname, search } = new URL(url);
          return `${origin}${pathname}\n${masked({ query: search, body })}\n→ ${reply === undefined ? "…" : masked(reply)}`;
        }}
      />
    </>
  );
});

interface EntriesProps<T> {
  title: string;
  all: readonly T[];
  summary(entry: T): string;
  detail(entry: T): string;
}

const Entries = observer(function Entries<T>({ title, all, summary, detail }: EntriesProps<T>) {
  // With 75 entries this is 15, so numbers 15 to 74 are shown. Below 60 it stays 0; a negative
  // start would shift the numbers with every new entry.
  const first = Math.max(0, all.length - LATEST);
  // Numbers count from the start of the whole list, so an entry keeps its key, and stays unfolded,
  // while others are appended.
  const latest = all.slice(first).map((entry, index) => ({ entry, number: first + index }));
  return (
    <Section title={title} about={all.length || "none yet"}>
      <div className="entries">
        {latest.reverse().map(({ entry, number }) => (
          <Entry key={number} summary={summary(entry)} detail={() => detail(entry)} />
        ))}
      </div>
    </Section>
  );
});

/** Replies can be long: only what is unfolded is written out. */
function Entry({ summary, detail }: { summary: string; detail(): string }) {
  const [open, setOpen] = useState(false);
  return (
    <details onToggle={event => setOpen(event.currentTarget.open)}>
      <summary>{summary}</summary>
      {open && <pre>{detail()}</pre>}
    </details>
  );
}
