import { observer } from "mobx-react";
import { type FormEvent, useState } from "react";
import { masked } from "../../src/common/log";
import { scenarios } from "../estate/state";
import type { BrowserPhone } from "./BrowserPhone";
import { Choice } from "./Choice";
import { type DeviceName, deviceFrom, devices } from "./devices";
import { HomeControls } from "./HomeControls";
import { HostControls } from "./HostControls";
import { resident } from "./resident";

interface Props {
  phone: BrowserPhone;
}

/** What stands beside the phone: ways to change it, the host and the servers, and what they are asked. */
export const Panel = observer(function Panel({ phone }: Props) {
  return (
    <aside aria-label="Control panel">
      <PhoneControls phone={phone} />
      <HostControls phone={phone} />
      <HomeControls phone={phone} />
      <Opener phone={phone} />
      <EventSender phone={phone} />
      <FailureOrders phone={phone} />
      <Traffic phone={phone} />
    </aside>
  );
});

const scripts = { none: "none", good: "signed", tampered: "tampered with" };

const PhoneControls = observer(function PhoneControls({ phone }: Props) {
  const names = Object.keys(devices) as DeviceName[];
  const { os, apiLevel, height } = phone.device;
  const chosen = names.find(
    name => devices[name].os === os && devices[name].apiLevel === apiLevel && devices[name].height === height,
  );
  const choose = (name: DeviceName) => {
    phone.close();
    phone.choose(deviceFrom(devices[name]));
  };
  return (
    <fieldset>
      <legend>Phone</legend>
      <label>
        Model
        <select value={chosen ?? ""} onChange={event => choose(event.target.value as DeviceName)}>
          {!chosen && <option value="">Own window</option>}
          {names.map(name => (
            <option key={name} value={name}>
              {devices[name].name}
            </option>
          ))}
        </select>
      </label>
      <Choice title="Household" options={scenarios} onChange={name => phone.scenario(name)} />
      <Choice
        title="Newer script"
        options={scripts}
        onChange={script => {
          phone.estate.scriptUpdate = script;
        }}
      />
      <div className="row">
        <button type="button" onClick={() => phone.back()}>
          ◁ Back key
        </button>
        <button type="button" onClick={() => phone.close()}>
          Close function
        </button>
      </div>
    </fieldset>
  );
});

const Opener = observer(function Opener({ phone }: Props) {
  const open = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { keyPage, props } = Object.fromEntries(new FormData(event.currentTarget)) as Record<
      string,
      string
    >;
    phone.open({ keyPage, params: resident, ...(props && JSON.parse(props)) });
  };
  return (
    <form onSubmit={open}>
      <fieldset>
        <legend>Open a function</legend>
        <div className="row">
          <input name="keyPage" list="functions" placeholder="entry key" required />
          <datalist id="functions">
            {phone.functions.map(key => (
              <option key={key} value={key} />
            ))}
          </datalist>
          <button type="submit">Open</button>
        </div>
        <input name="props" placeholder={'launch properties: {"type": 1, "params": {…}}'} />
      </fieldset>
    </form>
  );
});

/** Those that no other control sends. */
const hostEvents = [
  "familyChange",
  "onRefreshPermission",
  "nativeShowGuide",
  "currentViewWillAppear",
  "currentViewDisappear",
  "refreshPageState",
];

function EventSender({ phone }: Props) {
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { name, payload } = Object.fromEntries(new FormData(event.currentTarget)) as Record<string, string>;
    phone.emit(name, payload ? JSON.parse(payload) : undefined);
  };
  return (
    <form onSubmit={send}>
      <fieldset>
        <legend>Send an event of the host</legend>
        <div className="row">
          <input name="name" list="events" placeholder="event" required />
          <datalist id="events">
            {hostEvents.map(name => (
              <option key={name} value={name} />
            ))}
          </datalist>
          <input name="payload" placeholder="payload as JSON" />
          <button type="submit">Send</button>
        </div>
      </fieldset>
    </form>
  );
}

const failures = {
  "refuse it": { code: "500", msg: "服务繁忙，请稍后再试" },
  "answer after 5 s": { delay: 5000 },
  "never answer": { lost: true },
  "answer no JSON": { text: "<html>502</html>" },
};

function FailureOrders({ phone }: Props) {
  const [ordered, setOrdered] = useState("");
  const order = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const { path, kind, times } = Object.fromEntries(new FormData(event.currentTarget)) as Record<
      string,
      string
    >;
    phone.answer(path, { ...failures[kind as keyof typeof failures], times: Number(times) });
    setOrdered(`The next ${times} to “${path || "any address"}”: ${kind}`);
  };
  return (
    <form onSubmit={order}>
      <fieldset>
        <legend>Make requests fail</legend>
        <input name="path" placeholder="part of the address, such as queryMsgList" />
        <div className="row">
          <select name="kind">
            {Object.keys(failures).map(kind => (
              <option key={kind}>{kind}</option>
            ))}
          </select>
          <input name="times" type="number" min="1" defaultValue="1" aria-label="times" />
          <button type="submit">Order</button>
        </div>
        <small>{ordered}</small>
      </fieldset>
    </form>
  );
}

/** Arguments that are secrets by their place, not by a name. */
const secretArguments: Record<string, number> = { connectWifiWithName: 1 };

const Traffic = observer(function Traffic({ phone }: Props) {
  const calls = phone.calls.slice(-60).map(({ module, operation, args }) => ({
    title: `${module}.${operation}`,
    detail: masked(args.map((argument, place) => (place === secretArguments[operation] ? "***" : argument))),
  }));
  const requests = phone.requests.slice(-60).map(({ method, url, body, reply }) => ({
    title: `${method} ${new URL(url).pathname}`,
    detail: `${masked({ query: new URL(url).search, body })}\n→ ${reply === undefined ? "…" : masked(reply)}`,
  }));
  return (
    <>
      <Entries title="Calls to the host" entries={calls} />
      <Entries title="Requests to the servers" entries={requests} />
    </>
  );
});

const Entries = ({ title, entries }: { title: string; entries: { title: string; detail: string }[] }) => (
  <fieldset className="traffic">
    <legend>{title}</legend>
    {entries.length === 0 && <small>None yet.</small>}
    {entries.reverse().map((entry, index) => (
      <details key={entries.length - index}>
        <summary>{entry.title}</summary>
        <pre>{entry.detail}</pre>
      </details>
    ))}
  </fieldset>
);
