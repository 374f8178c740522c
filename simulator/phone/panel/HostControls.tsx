/*
 * Shows the state of the account, the handset and the door bells, and passes each choice straight
 * back to them. Login, houses and Wi-Fi go through methods of the host, permissions and
 * reachability through setters of the handset. The door bells' fields are written with `change`,
 * which wraps the assignment in a MobX action.
 */
import { observer } from "mobx-react";
import type { Housing } from "../../host/Account";
import type { BellAnswers, nearby } from "../../host/DoorBells";
import { hotspots, NO_WIFI, networks, permissions } from "../../host/Handset";
import type { BrowserPhone } from "../BrowserPhone";
import { Choice } from "./Choice";
import { change } from "./change";
import { Either } from "./Either";
import { Section } from "./Section";

/**
 * The type demands a label for each kind of housing, so a kind added to `Housing` doesn't compile
 * until it is named here.
 */
const houses: Record<Housing, string> = {
  owner: "owns one",
  several: "owns several",
  official: "works for the estate",
  tenant: "rents one",
  none: "has none",
};
/**
 * Keys are what `joinWifi` receives, values are only shown. A network that is also a key of
 * `hotspots` appears under its hotspot title with "(hotspot)" behind it, any other under its own
 * name.
 */
const wifis = Object.fromEntries([
  ...networks.map(name => [name, name in hotspots ? `${hotspots[name].title} (hotspot)` : name]),
  [NO_WIFI, "none"],
]);
/**
 * Spread into two `Either` controls, so the keys must stay the names of its `yes` and `no` props.
 */
const reach = { yes: "within reach", no: "out of reach" };
/**
 * `nearby` is imported as a type only: its keys are checked here, but nothing of it is loaded at
 * run time.
 */
const foundBells: Record<keyof typeof nearby, string> = {
  two: "two",
  initialised: "one, in use",
  none: "none",
};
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
      <Choice
        title="Camera permission"
        options={permissions}
        value={handset.camera}
        onChange={permission => handset.setCamera(permission)}
      />
      <Either
        title="Position permission"
        yes="granted"
        no="refused"
        value={handset.locatable}
        onChange={allowed => handset.setLocatable(allowed)}
      />
      <Choice title="Wi-Fi" options={wifis} value={handset.wifi} onChange={name => host.joinWifi(name)} />
      <Either
        title="Any network"
        {...reach}
        value={handset.reachable}
        onChange={reachable => handset.setReachable(reachable)}
      />
      <Choice
        title="Door bells nearby"
        options={foundBells}
        value={doorBells.found}
        onChange={found => change(doorBells, { found })}
      />
      <button type="button" onClick={() => doorBells.reset()}>
        Reset the door bells
      </button>
      <Either
        title="Door bells in use"
        {...reach}
        value={doorBells.online}
        onChange={online => change(doorBells, { online })}
      />
      <Choice
        title="Door bells answer"
        options={bellAnswers}
        value={doorBells.answers}
        onChange={answers => change(doorBells, { answers })}
      />
    </Section>
  );
});
