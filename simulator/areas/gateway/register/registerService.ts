/*
 * Answers requests about a house's rooms, devices, scene placeholders and automation copies. Each
 * handler checks `xid`, finds a `HomeRegister` and leaves the rules to its methods. Most requests
 * name their house and go through `registerOf`; the two deletions of a device and of a scene do
 * not, and go through `holding`.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import type { HomeRegister } from "./HomeRegister";
import { FEIBIT } from "./homeService";
import { residentOf } from "./resident";

/** The rooms of a house, its devices, and what the server keeps of its scenes and automations. */
export const registerService: Service = (app, state) => {
  const { post } = answering(app, FEIBIT);

  const registerOf = ({ xid, roomCode }: { xid?: string; roomCode: string }): HomeRegister => {
    residentOf(xid);
    return state().gatewayHomes.register(roomCode);
  };

  /** For requests that name a device or a scene without its house. */
  const holding = (xid: string, holds: (register: HomeRegister) => boolean): HomeRegister => {
    // The first register that holds the record wins, so the search runs over all houses.
    residentOf(xid);
    const register = state().gatewayHomes.registers.find(holds);
    if (!register) throw new Refusal("404", "记录不存在");
    return register;
  };

  post("/rooms", house => {
    const { rooms, roomCode } = registerOf(house);
    return rooms.map(room => ({ ...room, roomCode }));
  });
  post("/room/add", ({ name, ...house }) => registerOf(house).addRoom(name));
  post("/room/update", ({ id, name, ...house }) => registerOf(house).renameRoom(id, name));
  post("/room/del", ({ id, ...house }) => registerOf(house).removeRoom(id));

  post("/devices", ({ roomId, ...house }) => {
    const { entries } = registerOf(house);
    // Room 0 lists what is in no room, while leaving `roomId` out lists everything, remotes
    // included.
    return roomId === undefined ? entries : entries.filter(entry => entry.roomId === Number(roomId));
  });
  // `unitId` is taken out here because `register` stores every field it is handed.
  post("/device/add", ({ xid, unitId: _, roomCode, ...device }) =>
    registerOf({ xid, roomCode }).register(device),
  );
  post("/device/update", ({ deviceNo, deviceName, ...house }) =>
    registerOf(house).rename(deviceNo, deviceName),
  );
  post("/device/del", ({ xid, deviceNo }) =>
    holding(xid, ({ devices }) => devices.some(device => device.deviceNo === deviceNo)).removeDevice(
      deviceNo,
    ),
  );

  // Without `srcType` only entries that have none match, such as placeholders; "2" becomes 2 and
  // finds the automations.
  post("/scenes", ({ srcType, ...house }) =>
    registerOf(house).scenes.filter(scene => scene.srcType === (srcType && Number(srcType))),
  );
  // A scene that comes with a known `id` is changed, otherwise a new one is added.
  post("/scene/add", ({ xid, unitId: _, roomCode, ...scene }) =>
    registerOf({ xid, roomCode }).saveScene(scene),
  );
  post("/scene/update", ({ sceneNo, sceneName, ...house }) =>
    registerOf(house).renameScene(sceneNo, sceneName),
  );
  post("/scene/del", ({ xid, id }) =>
    holding(xid, ({ scenes }) => scenes.some(scene => scene.id === Number(id))).removeScene(Number(id)),
  );
};
