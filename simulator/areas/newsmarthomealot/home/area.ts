/*
 * Puts the cloud smart home together as one area: its state, the services that answer for it, the
 * native modules, and the tile, pushes, acts and controls that work on it. The state is made from
 * the chosen household, and the services and pushes then share that one home.
 */
import homeIcon from "@mdi/svg/svg/home-automation.svg?raw";
import { deviceManagement } from "../../../estate/deviceManagement";
import {
  emptySmartHome,
  frozenHome,
  largeHome,
  livedInHome,
  showroom,
} from "../../../estate/home/households/households";
import type { SmartHome } from "../../../estate/home/SmartHome";
import { mapService } from "../../../estate/mapService";
import { messageService } from "../../../estate/messageService";
import { shadowService } from "../../../estate/shadowService";
import type { Scenario } from "../../../estate/state";
import { aiotWifIManager } from "../../../host/AIoTWifIManager";
import { doorBellManager } from "../../../host/DoorBellManager";
import type { Area } from "../../Area";
import { accountLogin } from "./accountLogin";
import { acts } from "./acts";
import { HomeControls } from "./HomeControls";
import { pushes } from "./pushes";

/**
 * Merges home into the estate's state type, so that other code can read state().home with its type
 * while the estate itself need not know this area.
 */
declare module "../../../estate/state" {
  interface EstateState {
    home: SmartHome;
  }
}

/**
 * Scenarios that are not listed fall back to the lived-in home. The values are functions, so a
 * home is built only when its scenario is asked for.
 */
const homes: Partial<Record<Scenario, () => SmartHome>> = {
  "first-time": emptySmartHome,
  frozen: frozenHome,
  large: largeHome,
  showroom,
};

/** The cloud smart home, and the devices in it. */
export const home: Area = {
  state: household => ({ home: (homes[household] ?? livedInHome)() }),
  services: [accountLogin, deviceManagement, mapService, messageService, shadowService],
  // The keys are the names under which the host offers the modules, so they have to match what the
  // app asks for.
  modules: host => ({
    AIoTWifIManager: aiotWifIManager(host),
    DoorBellManager: doorBellManager(host),
  }),
  tiles: { smartHome: { title: "智能家居", icon: homeIcon, colour: "#20bf7a", group: "智能家居" } },
  pushes,
  acts,
  controls: [HomeControls],
};
