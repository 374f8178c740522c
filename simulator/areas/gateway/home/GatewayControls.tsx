import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { useState } from "react";
import { houseOf } from "../../../host/houses";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import type { Gateway } from "./Gateway";
import type { GatewayHomes } from "./GatewayHomes";
import { canAlarm, ring } from "./happenings";
import { searches } from "./Joining";
import { type KindName, kinds } from "./kinds";
import { MemberControls } from "./MemberControls";

interface Props {
  phone: BrowserPhone;
}

const kindNames = Object.fromEntries(Object.entries(kinds).map(([kind, { name }]) => [kind, name]));

const seconds = { 0: "at once", 3: "3 s", 20: "20 s", 50: "50 s", 90: "90 s: after the screen gives up" };

function titleOf(homes: GatewayHomes, gateway: Gateway): string {
  const house = houseOf(homes.registerOfGateway(gateway)?.roomCode ?? "");
  const place = house ? `${house.building_name}${house.room_name}` : "bound to no house";
  return gateway.online ? place : `${place}, unplugged`;
}

/** What happens around the ZigBee gateways. */
export const GatewayControls = observer(function GatewayControls({ phone }: Props) {
  const homes = phone.estate.gatewayHomes;
  const { joining } = homes;
  const [chosen, choose] = useState("");
  const gateway = homes.gateway(chosen) ?? homes.gateways[0];
  const waiting = joining.waiting.map(kind => kinds[kind].name).join(", ");
  return (
    <Section title="ZigBee gateways" about="new devices, alarms, members">
      <Choice
        title="Gateway"
        options={Object.fromEntries(homes.gateways.map(one => [one.account, titleOf(homes, one)]))}
        value={gateway.account}
        onChange={choose}
      />
      <button
        type="button"
        onClick={() => runInAction(() => Object.assign(gateway, { online: !gateway.online }))}
      >
        {gateway.online ? "Unplug it" : "Plug it in"}
      </button>
      <button type="button" disabled={!phone.host.handset.scanning} onClick={() => phone.scan(gateway.label)}>
        Scan its code
      </button>
      <DeviceControls phone={phone} gateway={gateway} />
      <Form button="Hold its pairing key" onSend={({ kind }) => joining.wait(kind as KindName)}>
        <Choice title="New device" name="kind" options={kindNames} />
      </Form>
      <p>{waiting ? `Waiting to join: ${waiting}` : "No device waits to join"}</p>
      <Choice
        title="A search"
        options={searches}
        value={joining.search}
        onChange={search => runInAction(() => Object.assign(joining, { search }))}
      />
      <Choice
        title="Joining takes"
        options={seconds}
        value={String(joining.seconds) as `${keyof typeof seconds}`}
        onChange={time => runInAction(() => Object.assign(joining, { seconds: Number(time) }))}
      />
      <MemberControls phone={phone} />
    </Section>
  );
});

/** What a device of the gateway does by itself. */
const DeviceControls = observer(function DeviceControls({ phone, gateway }: Props & { gateway: Gateway }) {
  const { devices } = gateway;
  const [chosen, choose] = useState("");
  const [outcome, setOutcome] = useState("");
  const device = devices.find(({ uId }) => String(uId) === chosen) ?? devices[0];
  if (!device) return null;
  const online = device.deviceStatus === 1;
  return (
    <>
      <Choice
        title="Its device"
        options={Object.fromEntries(devices.map(({ uId, deviceName }) => [uId, deviceName]))}
        value={String(device.uId)}
        onChange={choose}
      />
      <button
        type="button"
        disabled={!canAlarm(device)}
        onClick={() =>
          setOutcome(ring(phone, gateway, device) ? "" : "The phone wants no alarms of this gateway.")
        }
      >
        Raise an alarm
      </button>
      <button
        type="button"
        onClick={() => runInAction(() => Object.assign(device, { deviceStatus: online ? 0 : 1 }))}
      >
        {online ? "Take it out of reach" : "Bring it back"}
      </button>
      {outcome && <p>{outcome}</p>}
    </>
  );
});
