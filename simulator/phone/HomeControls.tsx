import { type FormEvent, useState } from "react";
import { pairable } from "../estate/home/kinds";
import { type PushName, pushes } from "../host/pushes";
import { qrCodes } from "../host/qrCodes";
import type { BrowserPhone } from "./BrowserPhone";
import { Choice } from "./Choice";
import { resident } from "./resident";

interface Props {
  phone: BrowserPhone;
}

/** What happens in the smart home and reaches the phone. */
export function HomeControls({ phone }: Props) {
  return (
    <fieldset>
      <legend>Smart home</legend>
      <PushSender phone={phone} />
      <CodeScanner phone={phone} />
      <Choice
        title="A gateway's search finds"
        options={{ ...pairable, nothing: "nothing" }}
        onChange={deviceType => {
          phone.estate.home.pairing = deviceType === "nothing" ? null : { deviceType, atPoll: 2 };
        }}
      />
    </fieldset>
  );
}

function PushSender({ phone }: Props) {
  const [tapped, setTapped] = useState(false);
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const name = new FormData(event.currentTarget).get("push") as PushName;
    // A notification opens the smart home; its screens need a moment before they listen.
    const closed = tapped && !phone.host.opening;
    if (closed) phone.open({ keyPage: "smartHome", params: resident });
    setTimeout(() => phone.push(name, tapped), closed ? 1500 : 0);
  };
  return (
    <form className="row" onSubmit={send}>
      <select name="push" aria-label="Pushed message">
        {Object.entries(pushes).map(([name, { title }]) => (
          <option key={name} value={name}>
            {title}
          </option>
        ))}
      </select>
      <label>
        <input type="checkbox" checked={tapped} onChange={event => setTapped(event.target.checked)} />
        tapped
      </label>
      <button type="submit">Push</button>
    </form>
  );
}

function CodeScanner({ phone }: Props) {
  const scan = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const text = String(new FormData(event.currentTarget).get("code"));
    phone.scan(qrCodes[text] ?? text);
  };
  return (
    <form className="row" onSubmit={scan}>
      <input name="code" list="codes" placeholder="a code before the camera" required />
      <datalist id="codes">
        {Object.keys(qrCodes).map(name => (
          <option key={name} value={name} />
        ))}
      </datalist>
      <button type="submit">Scan</button>
    </form>
  );
}
