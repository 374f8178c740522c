/*
 * Lets somebody act on a gateway's device by hand, as if standing beside it. `DeviceControls`
 * keeps the choice of the device and the last outcome, and looks up further controls by
 * `deviceId`; these receive the device and hand their outcome back through `tell`. What they do
 * goes to the estate's shared state, such as the cloud records, from which the phone's side reads
 * it.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { useState } from "react";
import { DeviceType as Type } from "../../../../src/gateway/base/FeebiConstants";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { change } from "../../../phone/panel/change";
import { Field } from "../../../phone/panel/Field";
import { Form } from "../../../phone/panel/Form";
import { useChosen } from "../../../phone/panel/useChosen";
import type { Gateway, GatewayDevice } from "../home/Gateway";
import { ring } from "../home/happenings";
import { climate } from "../home/kinds";
import { RecordType } from "./deviceRecord";
import { activateLock, openings, openLock } from "./locks";
import { reportClimate, reportSensor } from "./sensorStates";

interface Props {
  phone: BrowserPhone;
  gateway: Gateway;
}

interface DeviceProps extends Props {
  device: GatewayDevice;
  /** Says what has come of it. */
  tell(outcome: string): void;
}

/** What a device of a ZigBee gateway does by itself. */
export const DeviceControls = observer(function DeviceControls({ phone, gateway }: Props) {
  const [device, choice] = useChosen(
    gateway.devices,
    ({ uId }) => uId,
    ({ deviceName }) => deviceName,
  );
  const [outcome, tell] = useState("");
  // A gateway without devices shows nothing. This has to stay below the two hooks, because React
  // needs them to run in the same order at each render.
  if (!device) return null;
  const online = device.deviceStatus === 1;
  // Undefined for kinds without controls of their own; such a device can still be chosen and taken
  // out of reach. The capital letter makes JSX treat it as a component.
  const Own = controls[device.deviceId];
  return (
    <>
      <Choice title="Device of the gateway" {...choice} />
      {Own && <Own phone={phone} gateway={gateway} device={device} tell={tell} />}
      <button type="button" onClick={() => change(device, { deviceStatus: online ? 0 : 1 })}>
        {online ? "Take it out of reach" : "Bring it back"}
      </button>
      {outcome && <p>{outcome}</p>}
    </>
  );
});

/** What a sensor watches for begins, or ends. */
const events: Record<number, [begins: string, ends: string]> = {
  [Type.SENSOR_DOOR]: ["Open its door", "Close its door"],
  [Type.SENSOR_HUMAN]: ["Walk past it", "Leave it alone"],
};

const SensorControls = ({ phone, gateway, device, tell }: DeviceProps) => {
  // The kind of sensor is told by `zoneType`, since the sensors here share one `deviceId`. Those
  // not listed in `events` get the general words.
  const [begins, ends] = events[device.zoneType] ?? ["Set it off", "End its alarm"];
  const report = (begun: boolean) => {
    // The action groups all changes of the report, so observers see them together, and before
    // `ring` is called.
    runInAction(() => reportSensor(phone.estate, gateway, device, begun));
    // Only a beginning rings; an end empties the line that the last ring left.
    tell(begun ? ring(phone, gateway, device) : "");
  };
  return (
    <>
      <button type="button" onClick={() => report(true)}>
        {begins}
      </button>
      <button type="button" onClick={() => report(false)}>
        {ends}
      </button>
    </>
  );
};

const LockControls = ({ phone, gateway, device, tell }: DeviceProps) => {
  // An alarm is just a record in the cloud and a ring. No `runInAction` is needed, because `add`
  // is itself a mobx action of `CloudRecords`.
  const tamper = () => {
    phone.estate.cloudRecords.add(gateway, device, { type: RecordType.lockAlarm, value: 1 });
    tell(ring(phone, gateway, device));
  };
  // The form stands for somebody at the door, so it calls `openLock` directly. The password and
  // the minute after activation count in `SET_DOORLOCK_STATE`, the phone's way. The form gives the
  // way as text: "3" becomes 3, a card.
  return (
    <>
      <p>Opens with {gateway.lockPassword}, from afar for a minute after it was activated</p>
      <button type="button" onClick={() => activateLock(phone.host, gateway, device)}>
        Activate it
      </button>
      <button type="button" onClick={tamper}>
        Tamper with it
      </button>
      <Form
        button="Open it"
        onSend={({ way }) => runInAction(() => openLock(phone.estate, gateway, device, Number(way)))}
      >
        <Choice title="With" name="way" options={openings} />
      </Form>
    </>
  );
};

const ClimateControls = ({ phone, gateway, device }: DeviceProps) => (
  <Form
    button="Report"
    onSend={({ temperature, humidity }) => {
      // The form hands over texts, so both sides are made numbers before they become one reading.
      const reading = climate(Number(temperature), Number(humidity));
      runInAction(() => reportClimate(phone.estate, gateway, device, reading));
    }}
  >
    <Field title="Temperature" name="temperature" type="number" step={0.1} defaultValue={28} required />
    <Field title="Humidity" name="humidity" type="number" min={0} max={100} defaultValue={60} required />
  </Form>
);

/**
 * Keyed by `deviceId`. It is read only while rendering, when the whole module has been loaded, so
 * it may stand below `DeviceControls`.
 */
const controls: Record<number, (props: DeviceProps) => React.ReactNode> = {
  [Type.ID_SENSOR_ZLL]: SensorControls,
  [Type.ID_DOOR_LOCK]: LockControls,
  [Type.ID_SENSOR_THTB]: ClimateControls,
};
