/*
 * Shows who is logged in and what surrounds the phone, and applies each choice at once. Plain
 * fields of the handset and the door bells are bound with `Setting`, which reads and writes them
 * by name. Login, houses, Wi-Fi and reachability go through methods of the host or the handset
 * instead, so their changes must not be turned into bare field writes.
 */
import { observer } from "mobx-react";
import type { Housing } from "../../../host/Account";
import type { BellAnswers, nearby } from "../../../host/DoorBells";
import { hotspots, NO_WIFI, networks, permissions } from "../../../host/handset/Handset";
import type { BrowserPhone } from "../../BrowserPhone";
import { Choice } from "../Choice";
import { Either } from "../Either";
import { Section } from "../Section";
import { Setting } from "../Setting";

/**
 * The keys go to `changeHouses` as they are, and the type requires exactly one label for each
 * `Housing`.
 */
const houses: Record<Housing, string> = {
  owner: "owns one",
  several: "owns several",
  official: "works for the estate",
  tenant: "rents one",
  none: "has none",
};
/**
 * Built as pairs so that the entry for no Wi-Fi can stand beside the networks under its constant.
 * Hotspots are shown by title, but the value chosen remains the network's name.
 */
const wifis = Object.fromEntries([
  ...networks.map(name => [name, name in hotspots ? `${hotspots[name].title} (hotspot)` : name]),
  [NO_WIFI, "none"],
]);
const foundBells: Record<keyof typeof nearby, string> = {
  two: "two",
  initialised: "one, in use",
  none: "none",
};
/**
 * `Setting` writes these keys into `answers` unchanged, because that field holds a string. For a
 * boolean such as `online` it parses the text: "false" becomes false.
 */
const bellAnswers: Record<BellAnswers, string> = {
  prompt: "at once",
  late: "after 8 s",
  failing: "with an error",
  missing: "never",
};

/** Who is logged in, and what the phone allows and finds around it. */
export const HostControls = observer(function HostControls({ phone }: { phone: BrowserPhone }) {
  const { host } = phone;
  const { account, handset, doorBells } = host;
  return (
    <Section title="Resident and surroundings" about="login, permissions, Wi-Fi">
      <Either
        title="Login"
        yes="logged in"
        no="logged out"
        value={account.loggedIn}
        onChange={loggedIn => host.login(loggedIn)}
      />
      <Choice
        title="Houses"
        options={houses}
        value={account.housing}
        onChange={housing => host.changeHouses(housing)}
      />
      <Setting title="Camera permission" of={handset} field="camera" options={permissions} />
      <Setting
        title="Position permission"
        of={handset}
        field="locatable"
        options={{ true: "granted", false: "refused" }}
      />
      <Choice title="Wi-Fi" options={wifis} value={handset.wifi} onChange={name => host.joinWifi(name)} />
      <Either
        title="Any network"
        yes="within reach"
        no="out of reach"
        value={handset.reachable}
        onChange={reachable => handset.setReachable(reachable)}
      />
      <Setting title="Door bells nearby" of={doorBells} field="found" options={foundBells} />
      <button type="button" onClick={() => doorBells.reset()}>
        Reset the door bells
      </button>
      <Setting
        title="Door bells in use"
        of={doorBells}
        field="online"
        options={{ true: "within reach", false: "out of reach" }}
      />
      <Setting title="Door bells answer" of={doorBells} field="answers" options={bellAnswers} />
    </Section>
  );
});
