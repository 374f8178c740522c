/*
 * Gathers the areas into one list and folds what they push and do into two tables by name, in
 * which `Simulator.push` and `Simulator.partner` look things up. An area without messages or acts
 * adds nothing, since `Object.assign` skips undefined. Both tables are built once, when the module
 * loads.
 */
import type { Act, Area, Push } from "./Area";
import { camera } from "./camera/area";
import { gatewayHome } from "./gateway/home/area";
import { gatewayRemotes } from "./gateway/ir/area";
import { gatewayPanels } from "./gateway/panels/area";
import { gatewayScenes } from "./gateway/scenes/area";
import { lifepay } from "./lifepay/area";
import { family } from "./newsmarthomealot/family/area";
import { home } from "./newsmarthomealot/home/area";
import { remotes } from "./newsmarthomealot/ir/area";
import { locks } from "./newsmarthomealot/locks/area";
import { scenes } from "./newsmarthomealot/scenes/area";
import { homeSecurity } from "./newsmarthomealot/security/area";
import { park } from "./park/area";
import { community } from "./property/community/area";
import { propertyPayment } from "./property/propertyPayment/area";
import { propertyServices } from "./property/services/area";
import { release } from "./release/area";
import { alarmGateway } from "./security/area";
import { host } from "./shell/host/area";
import { messages } from "./shell/messages/area";
import { unit } from "./unit/area";
import { wallet } from "./wallet/area";

/**
 * Messages and acts each share one table across all areas, so names must differ between areas too:
 * of two equal names, the one from the area further down this list silently replaces the other.
 */
export const areas: Area[] = [
  home,
  messages,
  host,
  scenes,
  family,
  homeSecurity,
  locks,
  remotes,
  camera,
  wallet,
  lifepay,
  propertyPayment,
  propertyServices,
  release,
  community,
  park,
  unit,
  alarmGateway,
  gatewayHome,
  gatewayPanels,
  gatewayScenes,
  gatewayRemotes,
];

/** The messages that the smart home pushes to the resident, by name. */
export const pushes: Record<string, Push> = Object.assign({}, ...areas.map(area => area.pushes));

/** What the partner can do, by name. */
export const acts: Record<string, Act> = Object.assign({}, ...areas.map(area => area.acts));
