/*
 * Lets the panel push a message, feed a code to a scan, or put a device up for pairing. The first
 * two wait for their form to be sent, while the device choice takes effect as soon as it changes.
 */
import { observer } from "mobx-react";
import { pairable } from "../../estate/home/kinds";
import { type PushName, pushes } from "../../host/pushes";
import { qrCodes } from "../../host/qrCodes";
import type { BrowserPhone } from "../BrowserPhone";
import { Choice } from "./Choice";
import { Field } from "./Field";
import { Form } from "./Form";
import { Section } from "./Section";

/**
 * Shares one options object with the keys of `pairable`, so a device type with this key would lose
 * its entry to "none".
 */
const NOTHING = "nothing";
const messages = Object.fromEntries(
  Object.entries(pushes).map(([name, { title }]) => [name, title]),
) as Record<PushName, string>;

/** What happens in the smart home and reaches the phone. */
export const HomeControls = observer(function HomeControls({ phone }: { phone: BrowserPhone }) {
  const { scanning } = phone.host.handset;
  return (
    <Section title="Smart home" about="pushed messages, QR codes, new devices" open>
      <Form button="Push" onSend={({ push }) => phone.push(push as PushName)}>
        <Choice title="Pushed message" name="push" options={messages} />
      </Form>
      <Form button="Scan" disabled={!scanning} onSend={({ code }) => phone.scan(qrCodes[code] ?? code)}>
        <Field
          title="Code before the camera"
          name="code"
          suggestions={Object.keys(qrCodes)}
          placeholder={scanning ? "choose one, or type its text" : "while the app scans"}
          disabled={!scanning}
          required
        />
      </Form>
      <Choice
        title="New device nearby"
        options={{ ...pairable, [NOTHING]: "none" }}
        onChange={deviceType => {
          // Picking "none" clears the pairing. Another choice replaces the whole object, so
          // `atPoll` is 2 again whatever the former one held.
          phone.estate.home.pairing = deviceType === NOTHING ? null : { deviceType, atPoll: 2 };
        }}
      />
    </Section>
  );
});
