import { membership, placeIn, reachable, refuseFrozen, type Scene } from "../../../estate/home/SmartHome";
import { command } from "../../../estate/home/shadow";
import { answering, Refusal, type Service } from "../../../estate/service";

/** Scenes: listed, run, switched on and off. */
export const automateService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");
  const home = () => state().home;

  post("/queryAutomaticList", ({ userId, familyGroup }) => {
    const { group, member } = placeIn(home(), userId, familyGroup);
    return group.scenes.map(({ sets, ...scene }) => ({
      ...scene,
      devCount: group.devices.filter(({ deviceId }) => deviceId in sets).length,
      auth: member.withheld.includes(scene.automaticId) ? 0 : 1,
    }));
  });

  post("/execAutomatic", ({ userId, familyGroup, automaticId }) => {
    const scene = sceneFor(userId, familyGroup, automaticId);
    if (scene.automaticState === 0) throw new Refusal("400", "场景已禁用");
    const { group } = membership(home(), userId, familyGroup);
    for (const device of group.devices) {
      const wish = scene.sets[device.deviceId];
      if (wish && reachable(group, device)) command(device, "OnOff", wish);
    }
  });

  post("/updateAutomaticState", ({ userId, familyGroup, automaticIds, automaticState }) => {
    const ids: string[] = automaticIds;
    for (const scene of ids.map(id => sceneFor(userId, familyGroup, id)))
      scene.automaticState = automaticState;
  });

  /** A scene for whoever moves something by it. */
  const sceneFor = (userId: string, familyGroup: string, automaticId: string): Scene => {
    const { group, member } = membership(home(), userId, familyGroup);
    const scene = group.scenes.find(known => known.automaticId === automaticId);
    if (!scene) throw new Refusal("404", "场景不存在");
    refuseFrozen(home(), userId);
    if (member.withheld.includes(automaticId)) throw new Refusal("403", "您没有使用该场景的权限");
    return scene;
  };
};
