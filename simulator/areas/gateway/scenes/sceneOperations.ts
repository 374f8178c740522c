/*
 * Lists, runs, fills, renames and deletes a gateway's scenes and binds them to the keys of scene
 * panels. Scenes are found by number, except when a device is added, which names its scene.
 * Members are stored in one form of their own; `lightOf` and `lightFields` translate light
 * settings from and to the names each phone's SDK uses. Names are checked before a scene is
 * created or renamed, so they stay unique within a gateway.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { FeebiSceneMember } from "../../../../src/gateway/base/records";
import { isAndroid } from "../../../../src/phone/device";
import { Refusal } from "../../../estate/service";
import type { Gateway, SceneMember, StoredScene } from "../home/Gateway";
import type { Operation, Operations } from "../sdk/Operation";
import { usableDevices } from "./usableDevices";

/**
 * Two requests share this answer, which leaves the members out.
 */
const list: Operation = gateway =>
  gateway.scenes.map(({ senceID, senceName, senceIconPath }) => ({ senceID, senceName, senceIconPath }));

/** The scenes of the connected gateway. */
export const sceneOperations: Operations = {
  [Code.GET_ALL_SCENE_LIST]: list,
  [Code.GET_ALL_SCENES_IN_HOST]: list,
  [Code.SET_TO_SENCE]: (gateway, { sceneId }) => gateway.run(sceneId),
  [Code.GET_CAN_ADDED_TO_SCENE_DEVICE_LIST]: (gateway, _, host) => usableDevices(gateway, host),

  [Code.GET_SCENE_DEVICE_LIST](gateway, { senceID }, host) {
    const devices = usableDevices(gateway, host);
    return gateway.scene(senceID).members.flatMap(({ uId, state, light }) => {
      // Members whose device is not usable at present are left out of the answer, but remain in
      // the scene.
      const device = devices.find(known => known.uId === uId);
      if (!device) return [];
      const { deviceId: deviceID, zoneType, deviceName, IEEE } = device;
      return [{ uID: uId, deviceID, zoneType, state, deviceName, IEEE, ...(light && lightFields(light)) }];
    });
  },

  [Code.ADD_DEVICE_TO_SENCE](gateway, told, host) {
    const uId = Number(told.uID);
    // Checked before `create`, so a refused device leaves no empty scene behind.
    if (!usableDevices(gateway, host).some(device => device.uId === uId))
      throw new Refusal("404", "设备不存在");
    // With the flag at 1 the name must be free, as a scene is made; otherwise it must belong to an
    // existing one.
    const isNew = Number(told.isEmptySence) === 1;
    const scene = isNew ? create(gateway, told.senceName) : named(gateway, told.senceName);
    const member = { uId, state: Number(told.state), light: lightOf(told) };
    // Adding a device again replaces its earlier entry, so each device is in a scene once.
    scene.members = [...scene.members.filter(other => other.uId !== uId), member];
    return isNew ? { senceID: scene.senceID, senceName: scene.senceName } : undefined;
  },

  [Code.DELETE_DEVICE_FROM_SENCE](gateway, { senceID, uid }) {
    const scene = gateway.scene(senceID);
    const left = scene.members.filter(({ uId }) => uId !== Number(uid));
    // An unchanged length means that nothing was removed.
    if (left.length === scene.members.length) throw new Refusal("404", "场景中没有该设备");
    scene.members = left;
  },

  [Code.DELETE_SCENE](gateway, { senceID }) {
    const scene = gateway.scene(senceID);
    // Automations and panel keys keep the number of the deleted scene. Such automations do nothing
    // when due, and such keys show no scene name.
    gateway.scenes = gateway.scenes.filter(other => other !== scene);
  },

  [Code.CHANGE_SENCE_NAME](gateway, { senceID, senceName }) {
    const scene = gateway.scene(senceID);
    // An unchanged name skips the check, which would otherwise find the scene itself and refuse.
    if (scene.senceName !== senceName) checkName(gateway, senceName);
    scene.senceName = senceName;
  },

  // A key of a scene panel.
  [Code.GET_ALL_SCENES_Switch_Detail](gateway, { uId }) {
    const bound = gateway.panels[gateway.device(uId).uId];
    return { senceName: gateway.scenes.find(({ senceID }) => senceID === bound)?.senceName };
  },
  [Code.MODIFY_SWITCH_SCENE](gateway, { uId, senceId }) {
    // A key has one scene, so binding it anew replaces the former.
    gateway.panels[gateway.device(uId).uId] = gateway.scene(senceId).senceID;
  },
};

function create(gateway: Gateway, senceName: string): StoredScene {
  checkName(gateway, senceName);
  gateway.scenes.push({ senceID: gateway.newNumber(), senceName, senceIconPath: 0, members: [] });
  // Read back from the list, so that the caller adds members to the stored scene.
  return gateway.scenes[gateway.scenes.length - 1];
}

function named(gateway: Gateway, name: string): StoredScene {
  const scene = gateway.scenes.find(({ senceName }) => senceName === name);
  if (!scene) throw new Refusal("404", "场景不存在");
  return scene;
}

function checkName({ scenes }: Gateway, name: string): void {
  if (!name) throw new Refusal("400", "请输入场景名称");
  if (scenes.some(({ senceName }) => senceName === name)) throw new Refusal("500", "场景名称已存在");
}

/** Both phones' SDKs have names of their own for brightness, hue and saturation. */
function lightOf(told: FeebiSceneMember): SceneMember["light"] {
  const [level, hue, sat] = isAndroid()
    ? [told.data2, told.data3, told.data4]
    : [told.level, told.color, told.huesat];
  // Without a brightness the member has no light setting at all. A brightness of 0 is kept, and a
  // missing hue or saturation counts as 0.
  if (level === undefined) return undefined;
  return { level, hue: hue ?? 0, sat: sat ?? 0 };
}

/** Android's SDK hands bytes on as signed numbers. */
const signed = (byte: number): number => (byte > 127 ? byte - 256 : byte);

/**
 * On Android a stored 200 goes out as 200 - 256 = -56, while 127 and below stay as they are.
 */
const lightFields = ({ level, hue, sat }: NonNullable<SceneMember["light"]>) =>
  isAndroid()
    ? { data2: signed(level), data3: signed(hue), data4: signed(sat) }
    : { level, color: hue, huesat: sat };
