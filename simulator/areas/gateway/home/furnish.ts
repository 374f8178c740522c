import type { Gateway, GatewayDevice } from "./Gateway";
import { HomeRegister, newId, type Person } from "./HomeRegister";
import { type KindName, kindOf } from "./kinds";
import { enciphered } from "./passwordCipher";

/** Binds a gateway to a house with rooms. What it gives back fills both the gateway and the server's register. */
export function furnish(roomCode: string, gateway: Gateway, members: Person[], rooms: string[]) {
  const register = new HomeRegister(roomCode);
  const { account, password, serial } = gateway;
  register.gateway = { account, pwd: enciphered(password), gatewayNo: serial.toLowerCase() };
  register.members = members;
  for (const room of rooms) register.addRoom(room);

  /** A device that has joined the gateway, and that the server knows in a room. */
  const place = (kind: KindName, room: string, ...keys: Partial<GatewayDevice>[]): GatewayDevice[] => {
    const devices = gateway.join(kind, ...keys);
    const [{ IEEE, deviceName, deviceId, zoneType }] = devices;
    register.register({
      deviceNo: String(IEEE),
      deviceName,
      deviceType: `${deviceId}_${zoneType}`,
      deviceTypeName: kindOf(kind).name,
      gatewayFlag: "true",
      srcType: "1",
      roomId: register.rooms.find(({ name }) => name === room)?.id,
    });
    return devices;
  };

  const scene = (senceName: string, senceIconPath: number, members: [GatewayDevice, state: number][]) => {
    const senceID = gateway.scenes.length + 1;
    const states = members.map(([{ uId }, state]) => ({ uId, state }));
    gateway.scenes.push({ senceID, senceName, senceIconPath, members: states });
    register.scenes.push({ id: newId(), name: senceName, sceneNo: String(senceID) });
    return senceID;
  };

  const automation = (taskName: string, sceneName: string, enabled: boolean, trigger?: GatewayDevice) => {
    const taskId = gateway.automations.length + 1;
    gateway.automations.push({ taskId, taskName, taskType: trigger ? 2 : 1, enabled });
    register.scenes.push({
      id: newId(),
      name: taskName,
      taskId: taskName,
      status: enabled ? 1 : 0,
      srcType: 2,
      sceneName,
      deviceName: trigger?.deviceName ?? "",
      deviceNo: trigger ? String(trigger.IEEE) : "",
      deviceType: trigger?.deviceId ?? "",
      zoneType: trigger?.zoneType ?? "",
    });
  };

  const remote = ({ IEEE, uId }: GatewayDevice, deviceName: string, deviceType: number, learnType: 0 | 1) =>
    register.remotes.push({
      id: newId(),
      deviceNo: String(IEEE),
      puid: uId,
      deviceName,
      deviceType,
      learnType,
    });

  return { register, place, scene, automation, remote };
}
