/*
 * Supplies named acts that change alarm gateways and terminals straight in the estate's state,
 * without a request to the SDK. Each act first narrows the candidates to those it can apply to,
 * then leaves the pick to `chosen`. The targets come from gateways that are online.
 */
import type { EstateState } from "../../estate/state";
import type { Act } from "../Area";
import { chosen } from "../chosen";
import { boxes, newTerminal } from "./terminals";

/** Those that the SDK reaches. */
const reached = ({ alarmSdk }: EstateState) => alarmSdk.gateways.filter(({ online }) => online);

const terminals = (estate: EstateState) => reached(estate).flatMap(gateway => gateway.terminals);

const switches =
  (armed: boolean): Act =>
  ({ estate }, which) => {
    // Only gateways that would really change are candidates: arming picks among the disarmed ones,
    // and disarming among the armed.
    const others = reached(estate).filter(gateway => gateway.armed !== armed);
    chosen(others, which).armed = armed;
  };

export const acts: Record<string, Act> = {
  "renames an alarm gateway"({ estate }, which) {
    const gateway = chosen(reached(estate), which);
    gateway.name = `新${gateway.name}`;
  },
  "deletes an alarm gateway"({ estate }, which) {
    estate.alarmSdk.remove(chosen(reached(estate), which));
  },
  "arms an alarm gateway": switches(true),
  "disarms an alarm gateway": switches(false),
  "renames an alarm terminal"({ estate }, which) {
    const terminal = chosen(terminals(estate), which);
    terminal.name = `新${terminal.name}`;
  },
  "deletes an alarm terminal"({ estate }, which) {
    const gone = chosen(terminals(estate), which);
    // The picked terminal doesn't tell which gateway holds it, so it is filtered out of each
    // reachable one.
    for (const gateway of reached(estate))
      gateway.terminals = gateway.terminals.filter(other => other !== gone);
  },
  "unlinks an alarm terminal from the siren"({ estate }, which) {
    const linked = terminals(estate).filter(({ isaomrel }) => isaomrel === "1");
    chosen(linked, which).isaomrel = "0";
  },
  "adds an alarm terminal"({ estate }, which) {
    // Offline gateways count here too, since a serial number may be bound only once, as
    // `ADD_TERMINAL` also demands. The first unused box is taken.
    const known = estate.alarmSdk.gateways.flatMap(gateway => gateway.terminals.map(({ sn }) => sn));
    const boxed = Object.values(boxes).filter(sn => !known.includes(sn));
    if (boxed.length === 0) throw new Error("All terminals are in use");
    chosen(reached(estate), which).terminals.push(newTerminal(boxed[0]));
  },
};
