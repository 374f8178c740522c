/*
 * Puts together the state, services, acts and controls for automations. The declaration adds
 * automating to the estate's state, where the services find it.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import { automateService } from "./automateService";
import { doubleControl } from "./doubleControl";
import { runLog } from "./runLog";
import type { Automating } from "./running/Automating";
import { firstRuns } from "./running/firstRuns";
import { goOn } from "./running/goOn";
import { SceneControls } from "./SceneControls";
import { securityList } from "./securityList";
import { switchPanels } from "./switchPanels";
import { templates } from "./templates";

declare module "../../../estate/state" {
  interface EstateState {
    automating: Automating;
  }
}

export const scenes: Area = {
  state: household => {
    const log = household === "first-time" ? [] : firstRuns();
    // Made inside the function so that each state gets its own lists and objects; shared ones
    // would carry changes from one estate into another.
    const nothing = { seen: {}, delayed: [], rung: [], panels: {}, pairs: [], pushed: [] };
    return { automating: { ...nothing, log, runs: log.length, lookedAt: Date.now() } };
  },
  services: [automateService, securityList, templates, switchPanels, runLog, doubleControl],
  goOn,
  acts,
  controls: [SceneControls],
};
