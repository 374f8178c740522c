/*
 * Keeps the ids of the automations that each panel runs, in lists under the panel's device id.
 * Both writes go through idsFor, which checks the user's rights before a list is touched. Reading
 * and pressing keys share boundTo, so both see the same bindings.
 */
import { deviceOf, type Group, membership, refuseFrozen } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import type { EstateState } from "../../../estate/state";
import { type Concerned, usableAutomation } from "./rights";
import { startAutomation } from "./running/goOn";

interface Binding extends Omit<Concerned, "automaticId"> {
  /** The panel. */
  deviceId: string;
  automaticIds: string[];
}

/** The automations that the keys of scene-switch panels run. */
export const switchPanels: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");

  post("/querySceneAuto", ({ userId, familyGroup, deviceId }) => {
    const { group } = membership(state().home, userId, familyGroup);
    return boundTo(state(), group, deviceOf(group, deviceId).deviceId).map(({ automaticId }) => ({
      automaticId,
    }));
  });

  post("/bindSceneAuto", (asked: Binding) => {
    const { panels } = state().automating;
    // The set drops repeats: ["a", "b"] with ["b", "c"] added becomes ["a", "b", "c"].
    panels[asked.deviceId] = [...new Set([...(panels[asked.deviceId] ?? []), ...idsFor(asked)])];
  });

  post("/delSceneAuto", (asked: Binding) => {
    const { panels } = state().automating;
    // Worked out before the list is replaced, so a refusal leaves the bindings as they were.
    const released = idsFor(asked);
    panels[asked.deviceId] = (panels[asked.deviceId] ?? []).filter(id => !released.includes(id));
  });

  /** The automations of a request, once it is clear that the user may use them and the panel. */
  const idsFor = ({ deviceId, automaticIds, ...asked }: Binding): string[] => {
    const { home } = state();
    const { group, member } = membership(home, asked.userId, asked.familyGroup);
    refuseFrozen(home, asked.userId);
    deviceOf(group, deviceId);
    if (member.withheld.includes(deviceId)) throw new Refusal("403", "您没有使用该设备的权限");
    // By now `asked` has lost the panel and the list of ids, so each check gets the asker and a
    // single automation.
    return automaticIds.map(
      automaticId => usableAutomation(home, { ...asked, automaticId }).scene.automaticId,
    );
  };
};

/**
 * Goes through the group's scenes, not the stored ids: an id whose automation is gone yields
 * nothing, and the order is that of the scenes.
 */
const boundTo = ({ automating }: EstateState, { scenes }: Group, panelId: string) =>
  scenes.filter(({ automaticId }) => automating.panels[panelId]?.includes(automaticId));

/** The keys of a group's panels, each with what it runs. */
export const panelKeys = (estate: EstateState, group: Group) =>
  group.devices.flatMap(({ deviceId, deviceName }) =>
    boundTo(estate, group, deviceId).map(scene => ({
      title: `${deviceName}：${scene.automaticName}`,
      press: () => startAutomation(estate, group, scene),
    })),
  );
