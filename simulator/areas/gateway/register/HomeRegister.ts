import { makeAutoObservable } from "mobx";
import type { SmartHomeUser } from "../../../estate/home/SmartHome";
import { Refusal } from "../../../estate/service";

/** A device as the server registers it, by its `deviceNo`. */
interface RegisteredDevice {
  id: number;
  deviceNo: string;
  deviceName: string;
  deviceType: string;
  deviceTypeName: string;
  /** 0: none was chosen. */
  roomId: number;
  gatewayFlag: "true" | "false";
  srcType: string;
  /** A door bell's password, as the host enciphered it. */
  pwd?: string;
}

/** A virtual remote; its `deviceNo` is that of the repeater that sends for it. */
interface RegisteredRemote {
  id: number;
  deviceNo: string;
  puid: number;
  deviceName: string;
  deviceType: number;
  /** 1: it learns key by key. */
  learnType: number;
  /** The code set out of the gateway's library, if it has one. */
  codeIndex: number;
  codeCmdData: string;
}

/** A key of a virtual remote. */
interface RegisteredKey {
  id: number;
  deviceInfraredId: number;
  /** The key's name. */
  deviceName: string;
  keyCode: number;
  /** Empty until it has learned a code. */
  codeValue: string;
}

/** A placeholder for a scene still to be made, or the server's copy of an automation and of what it runs. */
interface SceneMirror {
  id: number;
  name: string;
  sceneNo?: string;
  sceneName?: string;
  /** 2: an automation. */
  srcType?: number;
  taskId?: string;
  [field: string]: unknown;
}

export interface Person {
  userId: string;
  userName: string;
  tel: string;
  userType: number;
}

export const person = ({ hostUserId, username, mobile }: SmartHomeUser, userType: number): Person => ({
  userId: hostUserId,
  userName: username,
  tel: mobile,
  userType,
});

const FIRST = 7001;

/** All houses share the numbers of what is new. */
let nextId = FIRST;
export const newId = (): number => {
  nextId += 1;
  return nextId - 1;
};

/** What an estate holds at first has the same numbers each time. */
export const numberAnew = (): void => {
  nextId = FIRST;
};

/** What the community's server keeps of a house's gateway home. */
export class HomeRegister {
  /** The bound gateway, its password as the host enciphered it. */
  gateway: { account: string; pwd: string; gatewayNo: string } | null = null;
  rooms: { id: number; name: string }[] = [];
  devices: RegisteredDevice[] = [];
  remotes: RegisteredRemote[] = [];
  keys: RegisteredKey[] = [];
  scenes: SceneMirror[] = [];
  members: Person[] = [];
  applicants: Person[] = [];

  constructor(readonly roomCode: string) {
    makeAutoObservable(this);
  }

  /** 0 outside, 1 applying, 2 inside. */
  statusOf(userId: string): 0 | 1 | 2 {
    const isTheirs = (person: Person) => person.userId === userId;
    if (this.members.some(isTheirs)) return 2;
    return this.applicants.some(isTheirs) ? 1 : 0;
  }

  apply(person: Person): void {
    if (this.statusOf(person.userId) === 0) this.applicants.push({ ...person });
  }

  admit(userId: string): void {
    const person = this.applicants.find(one => one.userId === userId);
    if (!person) throw new Refusal("404", "该申请已处理");
    this.applicants = this.applicants.filter(other => other !== person);
    this.members.push(person);
  }

  dismiss(userId: string): void {
    const stays = (person: Person) => person.userId !== userId;
    this.members = this.members.filter(stays);
    this.applicants = this.applicants.filter(stays);
  }

  addRoom(name: string): void {
    this.checkRoomName(name);
    this.rooms.push({ id: newId(), name });
  }

  renameRoom(id: unknown, name: string): void {
    const room = this.room(id);
    if (name !== room.name) this.checkRoomName(name);
    room.name = name;
  }

  /** Its devices are in no room then. */
  removeRoom(id: unknown): void {
    const room = this.room(id);
    this.rooms = this.rooms.filter(other => other !== room);
    for (const device of this.devices) if (device.roomId === room.id) device.roomId = 0;
  }

  /** All that the server lists: devices, and remotes in the rooms of their repeaters. */
  get entries() {
    const names = new Map(this.rooms.map(({ id, name }) => [id, name]));
    const devices = this.devices.map(device => ({ ...device, roomName: names.get(device.roomId) ?? "" }));
    const rooms = new Map(devices.map(({ deviceNo, roomId, roomName }) => [deviceNo, { roomId, roomName }]));
    const remotes = this.remotes.map(remote => ({
      ...remote,
      ...(rooms.get(remote.deviceNo) ?? { roomId: 0, roomName: "" }),
    }));
    return [...devices, ...remotes];
  }

  /** Registers a device, or changes what is registered of it. A room is kept unless another is named. */
  register({ roomId, ...fields }: Omit<RegisteredDevice, "id" | "roomId"> & { roomId?: unknown }): void {
    const room = roomId === undefined ? undefined : { roomId: Number(roomId) && this.room(roomId).id };
    const known = this.devices.find(({ deviceNo }) => deviceNo === fields.deviceNo);
    if (known) Object.assign(known, fields, room);
    else this.devices.push({ id: newId(), roomId: 0, ...fields, ...room });
  }

  knows(deviceNo: string): boolean {
    return this.devices.some(device => device.deviceNo === deviceNo);
  }

  rename(deviceNo: string, deviceName: string): void {
    this.device(deviceNo).deviceName = deviceName;
  }

  /** With a repeater go its remotes. */
  removeDevice(deviceNo: string): void {
    const device = this.device(deviceNo);
    this.devices = this.devices.filter(other => other !== device);
    for (const remote of this.remotes) if (remote.deviceNo === deviceNo) this.removeRemote(remote.id);
  }

  addRemote(remote: Omit<RegisteredRemote, "id">): number {
    const id = newId();
    this.remotes.push({ id, ...remote });
    return id;
  }

  renameRemote(id: number, deviceName: string): void {
    for (const remote of this.remotes) if (remote.id === id) remote.deviceName = deviceName;
  }

  removeRemote(id: number): void {
    this.remotes = this.remotes.filter(remote => remote.id !== id);
    this.keys = this.keys.filter(key => key.deviceInfraredId !== id);
  }

  keysOf(remoteId: number) {
    const deviceNo = this.remotes.find(({ id }) => id === remoteId)?.deviceNo;
    return this.keys.filter(key => key.deviceInfraredId === remoteId).map(key => ({ ...key, deviceNo }));
  }

  addKey(key: Omit<RegisteredKey, "id">): number {
    const id = newId();
    this.keys.push({ id, ...key });
    return id;
  }

  saveKey(id: number, change: Partial<RegisteredKey>): void {
    for (const key of this.keys) if (key.id === id) Object.assign(key, change);
  }

  removeKey(id: number): void {
    this.keys = this.keys.filter(key => key.id !== id);
  }

  /** Adds a copy or a placeholder, or changes the one with this id. */
  saveScene({ id, ...scene }: Partial<SceneMirror> & { name: string }): number {
    const known = this.scenes.find(other => other.id === Number(id));
    if (known) Object.assign(known, scene);
    else this.scenes.push({ id: newId(), ...scene });
    return known?.id ?? this.scenes[this.scenes.length - 1].id;
  }

  /** A scene has a new name, which the automations that run it show. */
  renameScene(sceneNo: unknown, sceneName: string): void {
    const renamed = this.scenes.filter(scene => String(scene.sceneNo) === String(sceneNo));
    for (const scene of renamed) scene.sceneName = sceneName;
  }

  removeScene(id: number): void {
    this.scenes = this.scenes.filter(scene => scene.id !== id);
  }

  bind(gateway: NonNullable<HomeRegister["gateway"]>): void {
    this.gateway = gateway;
  }

  /** The gateway goes, with all that hung on it. */
  unbind(): void {
    this.gateway = null;
    this.devices = this.devices.filter(({ gatewayFlag }) => gatewayFlag === "false");
    Object.assign(this, { remotes: [], keys: [], scenes: [] });
  }

  private device(deviceNo: string): RegisteredDevice {
    const device = this.devices.find(known => known.deviceNo === deviceNo);
    if (!device) throw new Refusal("404", "设备不存在");
    return device;
  }

  private room(id: unknown) {
    const room = this.rooms.find(known => known.id === Number(id));
    if (!room) throw new Refusal("404", "房间不存在");
    return room;
  }

  private checkRoomName(name: string): void {
    if (!name?.trim()) throw new Refusal("400", "请输入房间名称");
    if (this.rooms.some(room => room.name === name)) throw new Refusal("500", "房间名称已存在");
  }
}
