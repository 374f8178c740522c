import { earlierAlarms, manyAlarms } from "../alarms";
import { invite } from "../families";
import { createDevice, WIFI_LOCK_KEY } from "../kinds";
import { gatewaySigns, ownerOf, people } from "../people";
import type { Notice, SmartHome } from "../SmartHome";
import { Type } from "../Type";
import { createGateway, ownGroup, parentsGroup, studioGroup } from "./residentGroups";
import { manyScenes } from "./residentScenes";

/** The resident isn't known yet; among their neighbours one has a smart home. */
export function emptySmartHome(): SmartHome {
  const { neighbour, newcomer } = people;
  return {
    users: [{ ...neighbour }, { ...newcomer }],
    groups: [
      {
        groupId: "group-neighbour",
        groupName: "周敏的家",
        plot: "锦绣花园",
        room: "6栋503",
        members: [ownerOf(neighbour)],
        invited: [],
        rooms: [],
        devices: [createGateway("gateway-neighbour", gatewaySigns.neighbour, neighbour)],
        scenes: [],
      },
    ],
    notices: [],
    alarms: [],
    bindable: bindableDevices(),
    pairing: { deviceType: Type.doorSensor, atPoll: 2 },
    search: null,
    ratings: [],
    lastNumber: 0,
  };
}

/** Wi-Fi devices can't be bound before they have joined the home's Wi-Fi. */
function bindableDevices(): SmartHome["bindable"] {
  const waits = Number.POSITIVE_INFINITY;
  const wifiLock = { deviceName: "WiFi智能门锁", productKey: WIFI_LOCK_KEY };
  const gateways = Object.values(gatewaySigns).map(sign => [sign, { deviceType: Type.gateway, waits: 0 }]);
  return {
    ...Object.fromEntries(gateways),
    "WIFI-LOCK-1A2B": { deviceType: Type.lock, fields: wifiLock, waits },
    "WIFI-IR-3C4D": { deviceType: Type.infraredBlaster, fields: { sn: "IR-9C203C4D" }, waits },
    "WIFI-ROBOT-5E6F": { deviceType: Type.robot, waits },
  };
}

/** The resident owns a home, into which they have invited their father, and a studio; their parents' home they joined. */
export function livedInHome(): SmartHome {
  const home = emptySmartHome();
  const { resident, partner, father } = people;
  home.users.push({ ...resident }, { ...partner }, { ...father });
  home.groups.unshift(ownGroup(), parentsGroup(), studioGroup());
  home.notices = [
    notice("notice-1", "水槽水浸电量不足，请及时更换电池", "MsgDevice_001"),
    notice("notice-2", "厨房烟感发出报警，请及时处理", "MsgAlarm_001"),
    notice("notice-3", "陈默已加入组3栋1201", "MsgFamily_002"),
  ];
  home.alarms = earlierAlarms();
  invite(home, father.userId, "group-home");
  return home;
}

const notice = (messageId: string, detail: string, templateFlag: string): Notice => ({
  messageId,
  userId: people.resident.userId,
  detail,
  templateFlag,
  readStatus: 0,
});

const manyKinds = [Type.lamp, Type.switch, Type.socket, Type.curtain, Type.doorSensor, Type.humiture];

/** The resident's own home, grown to 300 devices in 20 rooms, 200 automations and 1,000 alarms of its front door. */
export function largeHome(): SmartHome {
  const home = livedInHome();
  const [{ rooms, devices, scenes }] = home.groups;
  home.alarms = manyAlarms(1000);
  while (rooms.length < 20) {
    const number = rooms.length;
    const kind = ["客厅", "卧室", "书房", "走廊"][number % 4];
    rooms.push({ groupId: `room-${number}`, groupName: `${Math.floor(number / 4) + 1}楼${kind}` });
  }
  while (devices.length < 300) {
    const number = devices.length;
    const device = createDevice(`device-${number}`, manyKinds[number % manyKinds.length], {
      room: rooms[number % rooms.length].groupId,
      gatewayId: "gateway",
      online: number % 9 !== 0,
    });
    devices.push({ ...device, deviceName: `${device.deviceName}${number}` });
  }
  const lamps = devices.filter(({ deviceType }) => deviceType === Type.lamp);
  scenes.push(
    ...manyScenes(
      200 - scenes.length,
      lamps.map(({ deviceId }) => deviceId),
    ),
  );
  return home;
}

/** The resident's own home with one device of every product. */
export function showroom(): SmartHome {
  const home = livedInHome();
  const [group] = home.groups;
  const others = Object.values(Type).map(type =>
    createDevice(`new-${type}`, type, { room: group.rooms[0].groupId }),
  );
  for (const device of others)
    if (!group.devices.some(({ productKey }) => productKey === device.productKey)) group.devices.push(device);
  return home;
}

/** The resident's smart home has been frozen, for example after a report of a lost phone. */
export function frozenHome(): SmartHome {
  const home = livedInHome();
  for (const user of home.users) user.frozen = user.userId === people.resident.userId;
  return home;
}
