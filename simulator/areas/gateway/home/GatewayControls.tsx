/*
 * Renders the panel section for one gateway, picked from those the estate holds. The buttons and
 * device controls act on the picked gateway, while pairing and search settings go to the one
 * `joining` object that the gateways share. As an observer the section renders anew when the MobX
 * state it reads changes.
 */
import { observer } from "mobx-react";
import { houseOf } from "../../../host/houses";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import { Choice } from "../../../phone/panel/Choice";
import { change } from "../../../phone/panel/change";
import { Form } from "../../../phone/panel/Form";
import { Section } from "../../../phone/panel/Section";
import { Setting } from "../../../phone/panel/Setting";
import { useChosen } from "../../../phone/panel/useChosen";
import { DeviceControls } from "../panels/DeviceControls";
import type { Gateway } from "./Gateway";
import type { GatewayHomes } from "./GatewayHomes";
import { searches } from "./Joining";
import { type KindName, kinds } from "./kinds";

interface Props {
  phone: BrowserPhone;
}

/**
 * Maps each key of `kinds` to its shown name, so that `door` reads 门磁传感器. The form hands the key
 * back, not the name, hence the cast to `KindName` there.
 */
const kindNames = Object.fromEntries(Object.entries(kinds).map(([kind, { name }]) => [kind, name]));

const seconds = { 0: "at once", 3: "3 s", 20: "20 s", 50: "50 s", 90: "90 s: after the screen gives up" };

/**
 * Where no house is found the title says so, and an offline gateway gets ", unplugged" after
 * either text.
 */
function titleOf(homes: GatewayHomes, gateway: Gateway): string {
  const house = houseOf(homes.registerOfGateway(gateway)?.roomCode ?? "");
  const place = house ? `${house.building_name}${house.room_name}` : "bound to no house";
  return gateway.online ? place : `${place}, unplugged`;
}

/** What happens around the ZigBee gateways. */
export const GatewayControls = observer(function GatewayControls({ phone }: Props) {
  const homes = phone.estate.gatewayHomes;
  const { joining } = homes;
  // The account identifies a gateway, because titles change when it is unplugged and two unbound
  // ones may read alike.
  const [gateway, choice] = useChosen(
    homes.gateways,
    ({ account }) => account,
    one => titleOf(homes, one),
  );
  // The same kind can wait twice and is then named twice.
  const waiting = joining.waiting.map(kind => kinds[kind].name).join(", ");
  return (
    <Section title="ZigBee gateways" about="what devices do, new ones">
      <Choice title="Gateway" {...choice} />
      <button type="button" onClick={() => change(gateway, { online: !gateway.online })}>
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
      <Setting title="A search for new devices" of={joining} field="search" options={searches} />
      <Setting title="Joining takes" of={joining} field="seconds" options={seconds} />
    </Section>
  );
});
