/*
 * Holds two tables of handlers by request code. Those in sdkOperations work on all homes and
 * decide which gateway is connected; those in gatewayOperations get the connected gateway and read
 * or change it. Handlers return plain results and throw on failure, an SdkError for a failed
 * connection and a Refusal for a request that is turned down.
 */
import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import { isAndroid } from "../../../../src/phone/device";
import { Refusal } from "../../../estate/service";
import type { Gateway, GatewayDevice } from "../home/Gateway";
import type { GatewayHomes } from "../home/GatewayHomes";
import { type Operations, type Parameters, SdkError } from "./Operation";

/**
 * Connects only after both checks pass, so a failed attempt leaves the earlier connection in
 * place. An unknown account and an offline gateway give the same error.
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
  // Adding a gateway also connects it, since the serial is taken from what reached returns.
  [Code.DEVICE_ADD_GATEWAY]: (homes, told) => ({ gatewaySnid: reached(homes, told).serial }),
  [Code.DEVICE_CONNECT_GATEWAY](homes, told) {
    reached(homes, told);
  },
  [Code.RELEASE_RESOURCE]: homes => homes.connect(undefined),
};

/** What the connected gateway does. */
export const gatewayOperations: Operations = {
  [Code.GET_GATEWAY_INFO]: ({ version }) => (isAndroid() ? { ver: version } : { gatewayVersion: version }),
  [Code.GET_FAMILY_ACCOUNT](gateway, _, { estate }) {
    const register = estate.state.gatewayHomes.registerOfGateway(gateway);
    // Members come before applicants, and being found among the members is what sets
    // userHasInvitated to 1. Without a register the list is empty.
    return [...(register?.members ?? []), ...(register?.applicants ?? [])].map(person => ({
      name: person.userName,
      telephone: person.tel,
      type: person.userType,
      userHasInvitated: register?.members.includes(person) ? 1 : 0,
    }));
  },
  [Code.GET_ADDED_DEVICE_LIST]: ({ devices }) => devices,
  [Code.CHANGE_DEVICE_NAME](gateway, { uId, newName }) {
    if (!newName) throw new Refusal("400", "请输入设备名称");
    gateway.device(uId).deviceName = newName;
  },
  [Code.DELETE_DEVICE]: (gateway, { uId }) => gateway.remove(uId),
  [Code.GET_SENSOR_LIST]: ({ devices }) =>
    devices.filter(({ deviceId }) => deviceId === DeviceType.ID_SENSOR_ZLL),
  [Code.GET_DEVICE_WITHTYPE]: ({ devices }, { deviceType }) =>
    devices.filter(({ deviceId }) => deviceId === Number(deviceType)),
  [Code.DEVICE_JOIN_GATEWAY]: (gateway, _, { estate }) =>
    new Promise<GatewayDevice[]>((found, fail) => {
      // The request stays open until the search calls back: a list of devices resolves it, and no
      // list rejects it with the Refusal.
      estate.state.gatewayHomes.joining.start(gateway, devices =>
        devices ? found(devices) : fail(new Refusal("500", "没有搜索到设备")),
      );
    }),
};
