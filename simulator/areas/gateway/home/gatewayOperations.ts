/*
 * Answers the app's requests by request code, from two tables. Requests to the SDK get all homes,
 * and connecting checks the account and password before it notes the gateway as connected.
 * Requests to a gateway get that gateway, and read or change its state directly. Failures are
 * thrown, as `SdkError` or as `Refusal`.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/home/base/FeebiRequestCode";
import { isAndroid } from "../../../../src/phone/device";
import { Refusal } from "../../../estate/service";
import type { Gateway, GatewayDevice } from "./Gateway";
import type { GatewayHomes } from "./GatewayHomes";

/** An error that the SDK itself tells, rather than the gateway. */
export class SdkError extends Error {}

// biome-ignore lint/suspicious/noExplicitAny: each request has parameters of its own
type Parameters = any;

/**
 * An unknown account and an unplugged gateway give the same error, and the password is compared
 * only after that. `connect` comes last, so a failed try leaves the earlier connection as it was.
 */
function reached(homes: GatewayHomes, { account, pwd }: Parameters): Gateway {
  const gateway = homes.gateway(account);
  if (!gateway?.online) throw new SdkError("主机不在线");
  if (gateway.password !== pwd) throw new SdkError("主机账号或密码错误");
  homes.connect(gateway);
  return gateway;
}

/** What the phone's SDK does by itself. */
export const sdkOperations: Partial<Record<string, (homes: GatewayHomes, told: Parameters) => unknown>> = {
  [Code.DEVICE_ADD_GATEWAY]: (homes, told) => ({ gatewaySnid: reached(homes, told).serial }),
  [Code.DEVICE_CONNECT_GATEWAY](homes, told) {
    reached(homes, told);
  },
  [Code.RELEASE_RESOURCE]: homes => homes.connect(undefined),
};

type Operation = (gateway: Gateway, told: Parameters, homes: GatewayHomes) => unknown;

const scenes: Operation = gateway =>
  gateway.scenes.map(({ senceID, senceName, senceIconPath }) => ({ senceID, senceName, senceIconPath }));

/** What the connected gateway does. */
export const gatewayOperations: Partial<Record<string, Operation>> = {
  [Code.GET_GATEWAY_INFO]: ({ version }) => (isAndroid() ? { ver: version } : { gatewayVersion: version }),
  // Members come first, then applicants: two members and one applicant get the flags 1, 1, 0. A
  // gateway without a register gives an empty list.
  [Code.GET_FAMILY_ACCOUNT](gateway, _, homes) {
    const register = homes.registerOfGateway(gateway);
    return [...(register?.members ?? []), ...(register?.applicants ?? [])].map(person => ({
      name: person.userName,
      telephone: person.tel,
      type: person.userType,
      userHasInvitated: register?.members.includes(person) ? 1 : 0,
    }));
  },
  [Code.GET_ALL_SCENE_LIST]: scenes,
  [Code.SET_TO_SENCE]: (gateway, { sceneId }) => gateway.run(sceneId),
  [Code.GET_ADDED_DEVICE_LIST]: ({ devices }) => devices,
  [Code.GET_ALL_SCENES_IN_HOST]: scenes,
  // A key bound to no scene gives an undefined `senceName`, not an error.
  [Code.GET_ALL_SCENES_Switch_Detail](gateway, { uId }) {
    const bound = gateway.panels[gateway.device(uId).uId];
    return { senceName: gateway.scenes.find(({ senceID }) => senceID === bound)?.senceName };
  },
  [Code.CHANGE_DEVICE_NAME](gateway, { uId, newName }) {
    if (!newName) throw new Refusal("400", "请输入设备名称");
    gateway.device(uId).deviceName = newName;
  },
  [Code.DELETE_DEVICE]: (gateway, { uId }) => gateway.remove(uId),
  [Code.SET_DEVICE_STATE]: (gateway, { device, newState }) => gateway.switch(device.uId, newState),
  // The strict comparison needs a number, so a type sent as "2" is converted first.
  [Code.GET_DEVICE_WITHTYPE]: ({ devices }, { deviceType }) =>
    devices.filter(({ deviceId }) => deviceId === Number(deviceType)),
  [Code.GET_ALL_TASKS]: ({ automations }) =>
    automations.map(({ taskId, taskName, taskType }) => ({
      taskName,
      taskType,
      [isAndroid() ? "taskId" : "taskID"]: taskId,
    })),
  // Flips the state whatever it was, and finds the task by name: with two of the same name, the
  // first one changes.
  [Code.SWITCH_TASK_STATE](gateway, { taskName }) {
    const task = gateway.automations.find(known => known.taskName === taskName);
    if (!task) throw new Refusal("404", "自动化不存在");
    task.enabled = !task.enabled;
    return { taskEnable: task.enabled ? 1 : 0 };
  },
  [Code.IR_FEEBI_GET_VERSION]: (gateway, { deviceId }) => {
    gateway.device(deviceId);
    return { version: "1.4" };
  },
  [Code.DEVICE_JOIN_GATEWAY]: (gateway, _, { joining }) =>
    new Promise<GatewayDevice[]>((found, fail) => {
      // Null rejects the promise, but an empty list is truthy and resolves as a search without
      // finds. While nothing waits in the "joins" mode, the promise stays pending.
      joining.start(gateway, devices =>
        devices ? found(devices) : fail(new Refusal("500", "没有搜索到设备")),
      );
    }),
};
