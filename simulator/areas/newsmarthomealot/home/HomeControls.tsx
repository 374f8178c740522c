/*
 * Lets a tester hold a QR code before the camera and bring a new device near. A chosen label is
 * turned into its code, while other text goes to the phone as typed. As an observer it follows the
 * handset, so the form opens up while the app scans.
 */
import { observer } from "mobx-react";
import { pairable } from "../../../estate/home/kinds";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { qrCodes } from "./qrCodes";

/**
 * Stands for no device among the options, whose keys must be text; the handler turns it back into
 * null.
 */
const NOTHING = "nothing";

/** What happens in the smart home and reaches the phone. */
export const HomeControls = observer(function HomeControls({ phone }: { phone: BrowserPhone }) {
  const { scanning } = phone.host.handset;
  return (
    <Section title="Smart home" about="QR codes, new devices" open>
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
          // Each choice replaces the pairing before it, so one kind of device at most waits to be
          // found.
          phone.estate.home.pairing = deviceType === NOTHING ? null : { deviceType, atPoll: 2 };
        }}
      />
    </Section>
  );
});
