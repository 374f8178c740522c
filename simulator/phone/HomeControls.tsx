/*
 * Lets a tester cause events of the smart home from beside the phone: send a push message, hold a
 * code before the camera, or decide what a gateway finds when it pairs. Pushes and codes go
 * through the phone's own methods, while the choice for pairing is written straight into the
 * estate's state.
 */
import { observer } from "mobx-react";
import type { FormEvent } from "react";
import { pairable } from "../estate/home/kinds";
import { type PushName, pushes } from "../host/pushes";
import { qrCodes } from "../host/qrCodes";
import type { BrowserPhone } from "./BrowserPhone";
import { Choice } from "./Choice";

interface Props {
  phone: BrowserPhone;
}

/**
 * Stands beside the device types as a key of the options, and is turned back into null when
 * chosen.
 */
const NOTHING = "nothing";

/** What happens in the smart home and reaches the phone. */
export const HomeControls = ({ phone }: Props) => (
  <fieldset>
    <legend>Smart home</legend>
    <PushSender phone={phone} />
    <CodeScanner phone={phone} />
    <Choice
      title="A gateway finds"
      options={{ ...pairable, [NOTHING]: "nothing" }}
      onChange={deviceType => {
        // Each choice makes a new object, so pairing starts afresh even with the same type.
        phone.estate.home.pairing = deviceType === NOTHING ? null : { deviceType, atPoll: 2 };
      }}
    />
  </fieldset>
);

function PushSender({ phone }: Props) {
  const send = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    // The options' values are the keys of `pushes`, which is what makes the cast hold. Without a
    // second argument the message counts as not yet tapped and shows as a notification.
    phone.push(new FormData(event.currentTarget).get("push") as PushName);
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
      <button type="submit">Push</button>
    </form>
  );
}

/**
 * Observes `scanning`, so that the button opens up as soon as the app starts to scan and closes
 * again after it.
 */
const CodeScanner = observer(function CodeScanner({ phone }: Props) {
  const { scanning } = phone.host.handset;
  const scan = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const text = String(new FormData(event.currentTarget).get("code"));
    // A name from the list stands for the code's content; any other text is scanned just as typed.
    phone.scan(qrCodes[text] ?? text);
  };
  return (
    <form className="row" onSubmit={scan}>
      <input
        name="code"
        list="codes"
        aria-label="Code"
        placeholder={scanning ? "code before the camera" : "code, once the app scans"}
        required
      />
      <datalist id="codes">
        {Object.keys(qrCodes).map(name => (
          <option key={name} value={name} />
        ))}
      </datalist>
      <button type="submit" disabled={!scanning}>
        Scan
      </button>
    </form>
  );
});
