import { areas } from "../areas/areas";
import type { EstateState, Scenario } from "./state";

/** The state of a fresh estate, from the parts of all areas. */
export const createState = (household: Scenario = "lived-in"): EstateState =>
  Object.assign({ scriptUpdate: "none", clockAhead: 0 }, ...areas.map(area => area.state?.(household)));
