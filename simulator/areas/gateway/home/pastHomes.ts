/*
 * Builds the gateways and registers that a scenario starts with. The homes of others exist in each
 * scenario; the resident's own is added unless this is the first time, as a large or a varied one.
 * The builders work through the helpers of `furnish`, which fill gateway and register together, so
 * devices must be placed before the scenes, timers and automations that refer to them.
 */
import { DeviceType, SenceType } from "../../../../src/gateway/base/FeebiConstants";
import { CustomCode, StbCode } from "../../../../src/gateway/ir/remote/keys/keyCodes";
import { people } from "../../../estate/home/people";
import type { Scenario } from "../../../estate/state";
import { gatewayHouses, housings } from "../../../host/houses";
import { enciphered } from "../../../host/passwordCipher";
import { type HomeRegister, newId, numberAnew, type Person, person } from "../register/HomeRegister";
import { furnish } from "./furnish";
import { Gateway } from "./Gateway";
import { GatewayHomes } from "./GatewayHomes";
import { climate, type KindName, kinds } from "./kinds";

const { resident, partner, father, neighbour } = people;
const { parents, sister } = gatewayHouses;
const [own] = housings.owner;
const [rented] = housings.tenant;

/**
 * These are values of `userType`, not of an application's status, where 2 means something else.
 */
const OWNER = 2;
const FAMILY = 3;

/**
 * Appears twice: as a member of the parents' home, and as an applicant to the resident's own.
 */
const mother: Person = { userId: "user-1006", userName: "赵玉兰", tel: "13800001006", userType: FAMILY };
const sisterHerself: Person = { userId: "user-1007", userName: "林悦", tel: "13800001007", userType: OWNER };

/** The resident's own flat has something of everything, some of it out of reach. */
function ownHome(gateway: Gateway): HomeRegister {
  const family = [person(resident, OWNER), person(partner, FAMILY), person(father, FAMILY)];
  const rooms = ["客厅", "主卧", "厨房", "书房"];
  const { register, place, scene, timer, automation, remote } = furnish(own.rid, gateway, family, rooms);

  // A double switch is listed once for each key, so two devices come back. `registerJoined` reads
  // only the first of them, so the server learns of 客厅主灯 alone.
  const [ceiling, strip] = place(
    "doubleSwitch",
    "客厅",
    { deviceName: "客厅主灯" },
    { deviceName: "客厅灯带" },
  );
  const [curtain] = place("curtain", "客厅", { deviceName: "客厅窗帘" });
  const [repeater] = place("repeater", "客厅", { deviceName: "客厅红外转发器" });
  const [lock] = place("lock", "客厅", { deviceName: "入户门锁" });
  const [panel] = place(
    "scenePanel",
    "客厅",
    { deviceName: "玄关面板键1" },
    { deviceName: "玄关面板键2" },
    { deviceName: "玄关面板键3" },
  );
  const [lamp] = place("colourLamp", "主卧", { deviceName: "床头彩灯", deviceState: 1 });
  // Packs to 4700 × 65536 + 2400 = 308021600.
  place("climate", "主卧", { deviceName: "主卧温湿度", Sensordata: climate(24, 47) });
  const [door] = place("door", "主卧", { deviceName: "阳台门磁" });
  const [cooker] = place("socket", "厨房", { deviceName: "电饭煲插座" });
  place("smoke", "厨房", { deviceName: "厨房烟感" });
  place("gas", "厨房", { deviceName: "厨房燃气" });
  place("water", "厨房", { deviceName: "水槽水浸" });
  const [desk] = place("switch", "书房", { deviceName: "书房灯" });
  place("socket", "书房", { deviceName: "打印机插座", deviceStatus: 0 });
  const [away] = place("repeater", "书房", { deviceName: "书房红外转发器", deviceStatus: 0 });
  place("sos", "", { deviceName: "紧急按钮" });
  // The server has never heard of this one.
  gateway.join("motion", { deviceName: "走廊人体感应" });

  // Without learned keys the remote counts as one from the library, and no keys are added to the
  // register.
  remote(repeater, "客厅电视", DeviceType.IR_TV);
  remote(repeater, "客厅空调", DeviceType.IR_AIR);
  remote(repeater, "客厅机顶盒", DeviceType.IR_STB, {
    [StbCode.KEY_POWER]: ["电源", "310"],
    [StbCode.KEY_1]: ["1", "330"],
  });
  remote(repeater, "投影幕布", DeviceType.IR_CUSTOM, {
    [CustomCode.MIN_CODE]: ["上升", "5120"],
    [CustomCode.MIN_CODE + 1]: ["下降", "5340"],
    [CustomCode.MIN_CODE + 2]: ["暂停", ""],
  });
  remote(away, "书房空调", DeviceType.IR_AIR);

  // `scene` gives back its number, which binds the panel's first key to it.
  gateway.panels[panel.uId] = scene("回家", SenceType.BACK_HOME, [
    [ceiling, 1],
    [curtain, 1],
  ]);
  scene(
    "离家",
    SenceType.LEFT_HOME,
    [ceiling, strip, lamp, desk].map(device => [device, 0]),
  );
  scene("看电影", SenceType.VIDEO, [
    [ceiling, 0],
    [strip, 1],
    [lamp, 1, { level: 64, hue: 170, sat: 200 }],
  ]);
  // Only the register gets this one: the gateway has no scene behind it.
  register.scenes.push({ id: newId(), name: "早餐" });

  // The low five bits are the working days, as in `furnish`. So this runs at 7:10 on those, the
  // next at 22:30 on all seven days, and the cooker's at 6:40 on the other two.
  timer(curtain, 1, 7, 10, 0b0011111);
  timer(curtain, 0, 22, 30, 0b1111111);
  timer(cooker, 1, 6, 40, 0b1100000);
  // An automation finds its scene by name and falls back to number 0, so the scenes above must
  // exist by now. A device as the last argument makes a trigger; a number, as in the third call,
  // makes an hour.
  automation("开门亮灯", "回家", true, lock);
  automation("阳台门打开", "看电影", false, door);
  automation("工作日离家", "离家", true, 8);
  register.scenes.push({ id: newId(), name: "夜间有人经过", srcType: 2, status: 0, type: 4 });

  const bell = { deviceType: String(DeviceType.GW_DOOR_BELL), deviceTypeName: "可视门铃", srcType: "3" };
  const pwd = enciphered("580231746");
  // The bell and the camera don't join the gateway; they exist only in the register, with
  // `gatewayFlag` "false".
  register.register({ ...bell, deviceNo: "80012340", deviceName: "单元门铃", gatewayFlag: "false", pwd });
  const camera = { deviceType: "6", deviceTypeName: "摄像机", srcType: "2" };
  register.register({
    ...camera,
    deviceNo: "c5d20a17",
    deviceName: "客厅摄像机",
    gatewayFlag: "false",
    roomId: register.rooms[0].id,
  });
  register.apply(mother);
  return register;
}

const placed: KindName[] = [
  "switch",
  "socket",
  "colourLamp",
  "curtain",
  "door",
  "motion",
  "climate",
  "smoke",
];

/** 200 devices in 15 rooms, with a few out of reach. */
function largeHome(gateway: Gateway): HomeRegister {
  const rooms = Array.from({ length: 15 }, (_, index) => `房间${index + 1}`);
  const { register, place, scene } = furnish(own.rid, gateway, [person(resident, OWNER)], rooms);
  // Kinds repeat every 8 devices, rooms every 15. Index 9 gives a socket named 智能插座10 in 房间10, and
  // is out of reach because 9 divides by 9; so are 23 of the 200.
  for (let index = 0; index < 200; index += 1) {
    const kind = placed[index % placed.length];
    const deviceName = `${kinds[kind].name}${index + 1}`;
    place(kind, rooms[index % rooms.length], { deviceName, deviceStatus: index % 9 === 0 ? 0 : 1 });
  }
  scene(
    "全部关闭",
    SenceType.LIGHT_OFF,
    gateway.devices.slice(0, 3).map(device => [device, 0]),
  );
  return register;
}

/** The light tells one such home from the other. */
function smallHome(roomCode: string, gateway: Gateway, lamp: string, members: Person[]): HomeRegister {
  const { register, place, scene } = furnish(roomCode, gateway, members, ["客厅"]);
  const [light] = place("switch", "客厅", { deviceName: lamp });
  place("gas", "客厅", { deviceName: "燃气探测器" });
  // Below zero the mask in `climate` matters: -300 becomes 65236 in the lower 16 bits. Unmasked,
  // its set upper bits would overwrite the humidity.
  place("climate", "客厅", { deviceName: "客厅温湿度", Sensordata: climate(-3, 62) });
  scene("晚安", SenceType.SLEEPING, [[light, 0]]);
  return register;
}

/**
 * The number ends both the account and the serial, so it must differ for each gateway.
 */
const gateway = (number: string, password: string): Gateway =>
  new Gateway(`rz2007${number}`, password, `00158D00A2B3${number}`);

export function pastHomes(scenario: Scenario): GatewayHomes {
  // Comes before anything here draws a number.
  numberAnew();
  const ours = gateway("01", "k7m2p9xq");
  const theirs = gateway("02", "h3v8t1wd");
  const hers = gateway("03", "r5n6c4zb");
  const next = gateway("04", "y2f9j7ls");
  const unplugged = gateway("08", "d4g1s8ka");
  unplugged.online = false;
  // Like the unplugged one, it is never furnished and so is bound to no house, but it can be
  // reached.
  const free = gateway("09", "q6b3e5um");

  // On a first visit the resident is no member of the parents' home, has no register of their own
  // and hasn't passed the welcome. Their gateway still exists, unbound.
  const known = scenario !== "first-time";
  const registers = [
    smallHome(parents.rid, theirs, "爸妈家客厅灯", [
      person(father, OWNER),
      mother,
      ...(known ? [person(resident, FAMILY)] : []),
    ]),
    smallHome(sister.rid, hers, "儿童房灯", [sisterHerself]),
    smallHome(rented.rid, next, "出租屋客厅灯", [person(neighbour, OWNER)]),
  ];
  // Has to happen before `GatewayHomes` is made: MobX copies the plain array into an observable
  // one, so a later push to this one wouldn't show.
  if (known) registers.push(scenario === "large" ? largeHome(ours) : ownHome(ours));
  const homes = new GatewayHomes([ours, theirs, hers, next, unplugged, free], registers);
  homes.welcomed = known;
  // The resident has looked at both homes before.
  if (known) for (const { account } of [ours, theirs]) homes.alarms[account] = true;
  return homes;
}
