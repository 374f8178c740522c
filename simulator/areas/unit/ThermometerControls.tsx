/*
 * Draws the controls for the phone's Bluetooth and for each thermometer near it. A thermometer's
 * two flags, `on` and `connects`, are shown as one choice of three states: `stateOf` reads them,
 * and `change` writes them back. The form sends a reading through `measure`, and can be used only
 * while some thermometer is connected.
 */
import { observer } from "mobx-react";
import type { NearbyDevice } from "../../host/handset/NearbyDevice";
import type { BrowserPhone } from "../../phone/BrowserPhone";
import { Choice } from "../../phone/panel/Choice";
import { Either } from "../../phone/panel/Either";
import { Field } from "../../phone/panel/Field";
import { Form } from "../../phone/panel/Form";
import { Section } from "../../phone/panel/Section";
import { measure, thermometersNear } from "./thermometers";

const states = { on: "on", off: "off", mute: "on, but takes no connection" };

type State = keyof typeof states;

/**
 * `on` is tested first, so a device that is switched off shows as "off" whatever `connects` says.
 */
const stateOf = ({ on, connects }: NearbyDevice): State => {
  if (!on) return "off";
  return connects ? "on" : "mute";
};

/** The phone's Bluetooth, and the thermometers around it. */
export const ThermometerControls = observer(function ThermometerControls({ phone }: { phone: BrowserPhone }) {
  const { bluetooth } = phone.host;
  const thermometers = thermometersNear(phone.host);
  const change = (device: NearbyDevice, state: State) => {
    // Set before the device is switched on, so that a "mute" one already refuses connections when
    // it appears. Choosing "off" sets `connects` to true, so an earlier "mute" is forgotten.
    device.setConnects(state !== "mute");
    bluetooth.switchDevice(device, state !== "off");
  };
  return (
    <Section title="Thermometers" about="Bluetooth, readings">
      <Either
        title="The phone's Bluetooth"
        yes="on"
        no="off"
        value={bluetooth.on}
        onChange={on => bluetooth.setOn(on)}
      />
      {thermometers.map(device => (
        <Choice
          key={device.address}
          title={device.name ?? ""}
          options={states}
          value={stateOf(device)}
          onChange={state => change(device, state)}
        />
      ))}
      <Form
        button="Measure"
        disabled={!thermometers.some(({ connected }) => connected)}
        onSend={({ degrees }) => measure(phone.host, Number(degrees))}
      >
        <Field title="Forehead, °C" name="degrees" type="number" step="0.01" defaultValue="36.57" required />
      </Form>
    </Section>
  );
});
