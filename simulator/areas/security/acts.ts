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
    const others = reached(estate).filter(gateway => gateway.armed !== armed);
    chosen(others, which).armed = armed;
  };

export const acts: Record<string, Act> = {
  "arms an alarm gateway": switches(true),
  "disarms an alarm gateway": switches(false),
  "renames an alarm terminal"({ estate }, which) {
    const terminal = chosen(terminals(estate), which);
    terminal.name = `新${terminal.name}`;
  },
  "deletes an alarm terminal"({ estate }, which) {
    const gone = chosen(terminals(estate), which);
    for (const gateway of reached(estate))
      gateway.terminals = gateway.terminals.filter(other => other !== gone);
  },
  "adds an alarm terminal"({ estate }, which) {
    const known = estate.alarmSdk.gateways.flatMap(gateway => gateway.terminals.map(({ sn }) => sn));
    const boxed = Object.values(boxes).filter(sn => !known.includes(sn));
    if (boxed.length === 0) throw new Error("All terminals are in use");
    chosen(reached(estate), which).terminals.push(newTerminal(boxed[0]));
  },
};
