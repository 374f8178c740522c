/*
 * Changes automations by asking the automation service, so that its checks apply to these acts as
 * well. Each act has inHome pick a record from those that a ScenesOf function offers, then sends
 * the record's data together with the fields in asked.
 */
import { AutomationType } from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type { Group, Scene } from "../../../estate/home/SmartHome";
import type { Act } from "../../Area";
import { inHome } from "../inHome";
import { recommended } from "./templates";

const SERVICE = "/tessel-automate-service/app/v1.0/automatic/app";
const { MANUAL, SECURITY } = AutomationType;

type ScenesOf = (group: Group) => Scene[];

const manual: ScenesOf = ({ scenes }) => scenes.filter(({ automaticType }) => automaticType === MANUAL);
/**
 * Whatever is neither manual nor security counts, linkages for car parks and entrances included.
 */
const automatic: ScenesOf = ({ scenes }) =>
  scenes.filter(({ automaticType }) => automaticType !== MANUAL && automaticType !== SECURITY);

const renames =
  (scenesOf: ScenesOf): Act =>
  ({ estate, servers }, which) => {
    const { record, asked } = inHome(estate, scenesOf, which);
    // The whole record goes along, as the service checks its actions and conditions too. "回家"
    // becomes "新回家", which also avoids the refusal of an unchanged record.
    const automaticName = `新${record.automaticName}`;
    servers.ask(`${SERVICE}/updateAutomatic`, { ...record, ...asked, automaticName });
  };

const deletes =
  (scenesOf: ScenesOf): Act =>
  ({ estate, servers }, which) => {
    const { record, asked } = inHome(estate, scenesOf, which);
    servers.ask(`${SERVICE}/automaticDel`, { ...asked, automaticId: record.automaticId });
  };

export const acts: Record<string, Act> = {
  "renames a scene": renames(manual),
  "deletes a scene": deletes(manual),
  "renames an automation": renames(automatic),
  "deletes an automation": deletes(automatic),
  "switches an automation off"({ estate, servers }, which) {
    // Offers just those switched on, so that switching off changes something.
    const running: ScenesOf = group => automatic(group).filter(({ automaticState }) => automaticState === 1);
    const { record, asked } = inHome(estate, running, which);
    const automaticIds = [record.automaticId];
    servers.ask(`${SERVICE}/updateAutomaticState`, { ...asked, automaticIds, automaticState: 0 });
  },
  "adds an automation"({ estate, servers }, which) {
    // Nothing needs to exist yet, so the home itself is offered as the record.
    const { group, asked } = inHome(estate, one => [one], which);
    const [reminder] = recommended;
    // The service refuses a taken name, so the count of scenes tells additions apart: the sixth
    // scene's name ends in 5, the next one's in 6.
    const automaticName = `${reminder.automaticName}${group.scenes.length}`;
    servers.ask(`${SERVICE}/createAutomatic`, { ...reminder, ...asked, automaticName });
  },
};
