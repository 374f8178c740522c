import { lockOf } from "../areas/newsmarthomealot/locks/lockOf";
import { climateHistory } from "./home/climate";
import { deviceOf, membership, reachable, refuseFrozen, type SmartHome } from "./home/SmartHome";
import { command, reported } from "./home/shadow";
import { mapRecords } from "./home/sweepRobot";
import { answering, Refusal, type Service } from "./service";

/** The devices' shadows: what they report, what they are told to do, and what they reported before. */
export const shadowService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-shadow-service/app/shadow");
  const home = () => state().home;

  // A command without a state asks for the value that its code names.
  post("/update", ({ userId, groupId, controlParam }) => {
    const { deviceId, code, state: wish } = controlParam;
    const { group, member } = membership(home(), userId, groupId);
    const device = deviceOf(group, deviceId);
    if (member.withheld.includes(deviceId)) throw new Refusal("403", "您没有使用该设备的权限");
    if (!wish) return { value: Number(reported(device)[code] ?? 0) };
    refuseFrozen(home(), userId);
    if (!reachable(group, device)) throw new Refusal("02004", "设备离线");
    const lock = lockOf(state(), deviceId);
    if (lock) lock.command(code, wish);
    else if (code === "ScanDevice") home().search = { gatewayId: deviceId, found: [] };
    else command(device, code, wish);
    return undefined;
  });

  post("/acquireDeviceState", ({ deviceIds, timestamp }) => {
    const lock = lockOf(state(), deviceIds[0]);
    return {
      timestamp: lock ? lock.stamp(timestamp) : timestamp,
      deviceStates: found(home(), deviceIds).map(device => ({
        deviceId: device.deviceId,
        state: lockOf(state(), device.deviceId)?.report() ?? reported(device),
      })),
    };
  });

  post("/thirdAcquireDeviceState", ({ deviceIds }) =>
    found(home(), deviceIds).map(device => ({ state: reported(device), timestamp: device.since })),
  );

  // Hours and days are cut by the clock of whoever runs the simulator.
  post("/acquireDevicePropertyRecord", ({ deviceId, type }) => {
    const [device] = found(home(), [deviceId]);
    if (!device) throw new Refusal("404", "设备不存在");
    return climateHistory(type, device.boundAt, Date.now());
  });

  post("/acquireStatusRecord", ({ deviceId, statusName, startTime, endTime, pageSize }) => {
    const [device] = found(home(), [deviceId]);
    if (!device) throw new Refusal("404", "设备不存在");
    reported(device);
    const values = statusName === "mapData" ? mapRecords(device, startTime, endTime, pageSize) : [];
    return { content: values.map(statusValue => ({ statusName, statusValue })), totalPages: 1 };
  });
};

const found = (home: SmartHome, deviceIds: string[]) =>
  home.groups.flatMap(({ devices }) => devices).filter(({ deviceId }) => deviceIds.includes(deviceId));
