import { enciphered } from "../../../host/passwordCipher";
import { HomeRegister, newId, type Person } from "../register/HomeRegister";
import type { Automation, Gateway, GatewayDevice, SceneMember } from "./Gateway";
import { type KindName, kindOf } from "./kinds";

/** The server learns of a device that has joined a gateway. */
export function registerJoined(
  register: HomeRegister,
  kind: KindName,
  [{ IEEE, deviceName, deviceId, zoneType }]: GatewayDevice[],
  roomId?: number,
): void {
  register.register({
    deviceNo: String(IEEE),
    deviceName,
    deviceType: `${deviceId}_${zoneType}`,
    deviceTypeName: kindOf(kind).name,
    gatewayFlag: "true",
    srcType: "1",
    roomId,
  });
}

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
    registerJoined(register, kind, devices, register.rooms.find(({ name }) => name === room)?.id);
    return devices;
  };

  const scene = (
    senceName: string,
    senceIconPath: number,
    members: [GatewayDevice, state: number, light?: SceneMember["light"]][],
  ) => {
    const senceID = gateway.newNumber();
    const states = members.map(([{ uId }, state, light]) => ({ uId, state, light }));
    gateway.scenes.push({ senceID, senceName, senceIconPath, members: states });
    return senceID;
  };

  /** It runs a scene each time that a device tells of something, or on working days at an hour. */
  const automation = (taskName: string, sceneName: string, enabled: boolean, by: GatewayDevice | number) => {
    const trigger = typeof by === "number" ? undefined : by;
    const when: Automation["when"] =
      typeof by === "number"
        ? { time: { workMode: 0b0011111, h: by, m: 0, s: 0 } }
        : {
            trigger: {
              uId: by.uId,
              deviceId: by.deviceId,
              condition1: 2,
              data1: 1,
              condition2: 0,
              data2: 0,
            },
          };
    const sceneId = gateway.scenes.find(({ senceName }) => senceName === sceneName)?.senceID ?? 0;
    gateway.automations.push({ taskId: gateway.newNumber(), taskName, enabled, sceneId, when });
    register.scenes.push({
      id: newId(),
      name: taskName,
      taskId: taskName,
      status: enabled ? 1 : 0,
      srcType: 2,
      sceneName,
      sceneNo: String(sceneId),
      deviceName: trigger?.deviceName ?? "",
      deviceNo: trigger ? String(trigger.IEEE) : "",
      deviceType: trigger?.deviceId ?? "",
      zoneType: trigger?.zoneType ?? "",
    });
  };

  const timer = ({ uId }: GatewayDevice, state: 0 | 1, h: number, m: number, workMode: number) => {
    const rest = { s: 0, data2: 0, taskType: 1, AddressMode: 2 };
    gateway.timers.push({ timerId: gateway.newNumber(), device: uId, workMode, h, m, data1: state, ...rest });
  };

  /** A remote out of the gateway's library, or one that has learned keys: their names and codes by key codes. */
  const remote = (
    { IEEE, uId }: GatewayDevice,
    deviceName: string,
    deviceType: number,
    learned?: Record<number, [name: string, place: string]>,
  ) => {
    const codeSet = learned ? { codeIndex: 0, codeCmdData: "" } : { codeIndex: 3, codeCmdData: "1300ff" };
    const ofRepeater = { deviceNo: String(IEEE), puid: uId };
    const learnType = learned ? 1 : 0;
    const id = register.addRemote({ ...ofRepeater, deviceName, deviceType, learnType, ...codeSet });
    for (const [keyCode, [name, codeValue]] of Object.entries(learned ?? {})) {
      register.addKey({ deviceInfraredId: id, deviceName: name, keyCode: Number(keyCode), codeValue });
      if (codeValue) gateway.learn(uId, codeValue);
    }
  };

  return { register, place, scene, timer, automation, remote };
}
