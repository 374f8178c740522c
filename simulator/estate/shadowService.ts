/*
 * Lets the app read and command the home's devices. Locks are handled by what `lockOf` returns;
 * other devices go through `reported` and `command`. Reading is not passive: `reported` first
 * moves an online curtain or robot on to the present, so a query can change the stored state.
 */
import { lockOf } from "../areas/newsmarthomealot/locks/lockOf";
import { climateHistory } from "./home/climate";
import { commandedDevice, type SmartHome, usableDevice } from "./home/SmartHome";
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
    if (!wish) {
      const { device } = usableDevice(home(), userId, groupId, deviceId);
      // Switches come out as 1 or 0, and a value the device does not report as 0.
      return { value: Number(reported(device)[code] ?? 0) };
    }
    const device = commandedDevice(home(), userId, groupId, deviceId);
    const lock = lockOf(state(), deviceId);
    // The lock is asked first, so its codes never reach the branches below. "ScanDevice" replaces
    // any earlier search, along with what it had found.
    if (lock) lock.command(code, wish);
    else if (code === "ScanDevice") home().search = { gatewayId: deviceId, found: [] };
    else command(device, code, wish);
    return undefined;
  });

  // A remote's state is kept with its blaster.
  post("/acquireDeviceState", ({ deviceIds, gatewayId, timestamp }) => {
    const lock = lockOf(state(), deviceIds[0]);
    // Devices without a `pDeviceId` always pass; the others only when the request names that same
    // gateway.
    const devices = found(home(), deviceIds).filter(({ pDeviceId }) => !pDeviceId || pDeviceId === gatewayId);
    return {
      timestamp: lock ? lock.stamp(timestamp) : timestamp,
      deviceStates: devices.map(device => ({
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

  // `reported` is called for its effect alone: it brings the robot's phase up to date before
  // `mapRecords` reads it. Status names other than "mapData" get an empty list.
  post("/acquireStatusRecord", ({ deviceId, statusName, startTime, endTime, pageSize }) => {
    const [device] = found(home(), [deviceId]);
    if (!device) throw new Refusal("404", "设备不存在");
    reported(device);
    const values = statusName === "mapData" ? mapRecords(device, startTime, endTime, pageSize) : [];
    return { content: values.map(statusValue => ({ statusName, statusValue })), totalPages: 1 };
  });
};

/**
 * Results follow the order of the home, not of the request; unknown ids are left out without an
 * error.
 */
const found = (home: SmartHome, deviceIds: string[]) =>
  home.groups.flatMap(({ devices }) => devices).filter(({ deviceId }) => deviceIds.includes(deviceId));
