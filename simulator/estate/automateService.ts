/*
 * Lists a family group's scenes, runs one, and switches scenes on or off. Each request first finds
 * the group and the asking member through `membership`; scenes withheld from that member stay in
 * the list but can be neither run nor switched.
 */
import { type Group, membership, reachable, refuseFrozen } from "./home/SmartHome";
import { command } from "./home/shadow";
import { answering, Refusal, type Service } from "./service";

/** Scenes: listed, run, switched on and off. */
export const automateService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");
  const home = () => state().home;

  post("/queryAutomaticList", ({ userId, familyGroup }) => {
    const { group, member } = membership(home(), userId, familyGroup);
    // `sets`, the wish for each device, is kept out of the reply.
    return group.scenes.map(({ sets, ...scene }) => ({
      ...scene,
      auth: member.withheld.includes(scene.automaticId) ? 0 : 1,
    }));
  });

  post("/execAutomatic", ({ userId, familyGroup, automaticId }) => {
    const { group, member } = membership(home(), userId, familyGroup);
    const scene = sceneOf(group, automaticId);
    refuseFrozen(home(), userId);
    if (member.withheld.includes(automaticId)) throw new Refusal("403", "您没有使用该场景的权限");
    if (scene.automaticState === 0) throw new Refusal("400", "场景已禁用");
    // Devices without a wish in the scene, or out of reach, are passed over without an error, so a
    // run can succeed and switch nothing.
    for (const device of group.devices) {
      const wish = scene.sets[device.deviceId];
      if (wish && reachable(group, device)) command(device, "OnOff", wish);
    }
  });

  post("/updateAutomaticState", ({ userId, familyGroup, automaticIds, automaticState }) => {
    const { group, member } = membership(home(), userId, familyGroup);
    const ids: string[] = automaticIds;
    // All ids are looked up before the first scene is switched, so an unknown id is refused with
    // nothing changed.
    for (const scene of ids.map(id => sceneOf(group, id))) {
      if (member.withheld.includes(scene.automaticId)) throw new Refusal("403", "您没有使用该场景的权限");
      scene.automaticState = automaticState;
    }
  });
};

function sceneOf(group: Group, automaticId: string) {
  const scene = group.scenes.find(known => known.automaticId === automaticId);
  if (!scene) throw new Refusal("404", "场景不存在");
  return scene;
}
