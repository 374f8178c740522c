import { runInAction } from "mobx";
import { observer } from "mobx-react";
import type { Housing } from "../../host/Account";
import type { BellAnswers, nearby } from "../../host/DoorBells";
import { hotspots, NO_WIFI, networks, permissions } from "../../host/Handset";
import type { BrowserPhone } from "../BrowserPhone";
import { Choice } from "./Choice";
import { Section } from "./Section";

const logins = { in: "logged in", out: "logged out" };
const houses: Record<Housing, string> = {
  owner: "owns one",
  several: "owns several",
  official: "works for the estate",
  tenant: "rents one",
  none: "has none",
};
const positions = { granted: "granted", refused: "refused" };
const wifis = Object.fromEntries([
  ...networks.map(name => [name, name in hotspots ? `${hotspots[name].title} (hotspot)` : name]),
  [NO_WIFI, "none"],
]);
const reaches = { yes: "within reach", no: "out of reach" };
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
      <Choice
        title="Login"
        options={logins}
        value={account.loggedIn ? "in" : "out"}
        onChange={login => host.login(login === "in")}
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
      <Choice
        title="Position permission"
        options={positions}
        value={handset.locatable ? "granted" : "refused"}
        onChange={permission => handset.setLocatable(permission === "granted")}
      />
      <Choice title="Wi-Fi" options={wifis} value={handset.wifi} onChange={name => host.joinWifi(name)} />
      <Choice
        title="Any network"
        options={reaches}
        value={handset.reachable ? "yes" : "no"}
        onChange={reach => handset.setReachable(reach === "yes")}
      />
      <Choice
        title="Door bells nearby"
        options={foundBells}
        value={doorBells.found}
        onChange={found => runInAction(() => Object.assign(doorBells, { found }))}
      />
      <button type="button" onClick={() => doorBells.reset()}>
        Reset the bells
      </button>
      <Choice
        title="Added bells"
        options={reaches}
        value={doorBells.online ? "yes" : "no"}
        onChange={reach => runInAction(() => Object.assign(doorBells, { online: reach === "yes" }))}
      />
      <Choice
        title="Door bells answer"
        options={bellAnswers}
        value={doorBells.answers}
        onChange={answers => runInAction(() => Object.assign(doorBells, { answers }))}
      />
    </Section>
  );
});
