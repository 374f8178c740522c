import { type Answer, any200, callBackKey, fromHost, post, type ServerReply } from "../../common/Requests";
import { DoorBellManager } from "../../host/DoorBellManager";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { GatewayChange, markChanged } from "../gatewayChanges";
import type { AIoTDeviceRecord } from "../records";
import type { BellRegistration } from "./bellRegistration";
import { DoorbellRequestCode } from "./DoorbellRequestCode";

/** A bell on the home's network. */
export interface DoorBellLanRecord {
  /** The bell's own id, which isn't the smart home's. */
  deviceId: string;
  deviceName: string;
  ipAddress: string;
  customID: string;
  macAddress: string;
  /** 1 once the bell has a password: it must be reset before it can be added. */
  isInitPassword?: number;
}

export interface NewPassword {
  deviceId: string;
  password: string;
  customId?: string;
  macAddr?: string;
}

/** A bell that has taken its new password, with what the gateway smart home registers of it. */
export interface AddedBell extends NewPassword {
  deviceName?: string;
  deviceTypeName?: string;
  deviceSubtype?: string;
}

/** How a bell is reached once it has been added. */
interface BellAccess {
  deviceID: string;
  devicePassword: string;
  /** The password is the plain one that the bell was given, not as the servers keep it. */
  isNoEncrypt?: boolean;
}

/** Nothing where the host has failed, or the bell refuses. */
type Reply<T> = Promise<ServerReply<T> | undefined>;

export const MINUTE = 60_000;

/** The requests to the wired door bells, and the one that takes a bell into the smart home. */
export class DoorBellModel {
  getDoorBellList(limit: number): Reply<DoorBellLanRecord[]> {
    return askBell("GET_LAN_LIST", {}, limit);
  }

  refreshDoorBellList(): Reply<DoorBellLanRecord[]> {
    return askBell("REFRESH_DOORBELL_LIST", {}, MINUTE);
  }

  /** The answer holds the password that the bell now has. */
  async addDoorBell(given: NewPassword): Promise<AddedBell | undefined> {
    return (await askBell<AddedBell>("ADD_DOORBELL", given))?.data;
  }

  /** Registers a bell with its house; answers whether the server has done so, and nothing where nobody knows. */
  async deviceSendToServer(record: object): Promise<boolean | undefined> {
    const reply = await ask("ADD_DEVICE_TO_SERVER", record);
    const isDone = reply && (reply.code === undefined || any200(reply));
    if (isDone !== false) markChanged(GatewayChange.devices);
    return isDone;
  }

  getDeviceInfo(bell: BellAccess): Reply<{ volume?: number }> {
    return ask("GET_MULTIPLE_DEVICE_STATUS", bell);
  }

  setDoorBellVolume(order: BellAccess & { volume: number }): Reply<unknown> {
    return ask("SET_DOORBELL_VOLUME", order);
  }

  /** 0: offline. */
  getDoorBellOnlineState(deviceId: string): Reply<{ onlineState?: number | string }> {
    return askBell("GET_ONLINE_STATE", { deviceId });
  }

  /** Neither body nor reply goes into a log: the body holds the bell's password. */
  createVirtualDev(body: BellRegistration): Promise<Answer<AIoTDeviceRecord[] | null>> {
    return post(ServiceUrlTable.DEVICE_URL.createVirtualDev, body, any200);
  }
}

type Operation = keyof typeof DoorbellRequestCode;

/** Gives the reply whatever its code. */
async function ask<T>(operation: Operation, parameters: object, limit?: number): Reply<T> {
  const request = {
    requestId: DoorbellRequestCode[operation],
    callBackKey: callBackKey(),
    parameters: { ...parameters },
  };
  const { error, result } = await fromHost(answer => DoorBellManager.request(request, answer), { limit });
  return error ? undefined : ((result ?? {}) as ServerReply<T>);
}

async function askBell<T>(...request: Parameters<typeof ask>): Reply<T> {
  const reply = await ask<T>(...request);
  return reply && any200(reply) ? reply : undefined;
}
