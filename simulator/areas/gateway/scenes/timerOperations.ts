/*
 * Answers four requests about the timers of the connected gateway, all of them kept in the single
 * list gateway.timers. Each timer points to its device by uId, which is how the handlers join
 * timers and devices. Bad input is refused before that list is touched.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import { Refusal } from "../../../estate/service";
import type { Operations } from "../sdk/Operation";

/** The devices' timers, which the connected gateway keeps and follows. */
export const timerOperations: Operations = {
  [Code.GET_ALL_TIMERS](gateway, _, { estate }) {
    // A gateway without a register yields no rooms, so each device gets an empty roomName.
    const rooms = estate.state.gatewayHomes.registerOfGateway(gateway)?.entries ?? [];
    return gateway.devices.map(({ uId, deviceId, zoneType, deviceName, IEEE }) => ({
      uId,
      deviceId,
      zoneType,
      deviceName,
      roomName: rooms.find(({ deviceNo }) => deviceNo === String(IEEE))?.roomName ?? "",
      isSetTiming: gateway.timers.some(({ device }) => device === uId),
    }));
  },

  [Code.GET_TIMING_IN_DEVICE](gateway, { uId }) {
    const device = gateway.device(uId);
    return gateway.timers.filter(timer => timer.device === device.uId);
  },

  [Code.ADD_TIMER](gateway, { uId, taskId, ...told }) {
    const { workMode, h, m, s, data1, data2 } = told;
    // A missing value becomes NaN and is refused, while "7" passes as 7. data2 is left out because
    // it may be absent and then counts as 0.
    if (![workMode, h, m, s, data1].every(value => Number.isInteger(Number(value))))
      throw new Refusal("400", "定时参数有误");
    gateway.timers.push({
      timerId: gateway.newNumber(),
      device: gateway.device(uId).uId,
      workMode: Number(workMode),
      h: Number(h),
      m: Number(m),
      s: Number(s),
      data1: Number(data1),
      data2: Number(data2 ?? 0),
      taskType: Number(taskId),
      AddressMode: 2,
    });
  },

  [Code.DELETE_TIMER](gateway, { timerId }) {
    const left = gateway.timers.filter(timer => timer.timerId !== Number(timerId));
    // An equal length means that no timer had this number, so the list stays as it was.
    if (left.length === gateway.timers.length) throw new Refusal("404", "定时不存在");
    gateway.timers = left;
  },
};
