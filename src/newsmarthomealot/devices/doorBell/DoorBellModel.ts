import { runInAction } from "mobx";
import type { Found } from "../../../common/callbacks";
import { any200, callBackKey, fromHost, post, type ServerReply } from "../../../common/Requests";
import { DoorBellManager } from "../../../host/DoorBellManager";
import type { HostMessage } from "../../../host/hostModule";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { GatewayChange, markChanged } from "../../gatewayChanges";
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
export interface BellAccess {
  deviceID: string;
  devicePassword: string;
  /** The password is the plain one that the bell was given, not as the servers keep it. */
  isNoEncrypt?: boolean;
}

/** Without an error the bell answered, but refused. */
type Failed = (error?: HostMessage) => void;

export const MINUTE = 60_000;

/** The requests to the wired door bells, and the one that takes a bell into the smart home. */
export class DoorBellModel {
  getDoorBellList(
    parameters: object,
    onSuccess: Found<DoorBellLanRecord[]>,
    onFailure: Failed,
    limit: number,
  ): void {
    ask("GET_LAN_LIST", parameters, ifDone(onSuccess, onFailure), onFailure, limit);
  }

  refreshDoorBellList(parameters: object, onSuccess: Found<DoorBellLanRecord[]>, onFailure: Failed): void {
    ask("REFRESH_DOORBELL_LIST", parameters, ifDone(onSuccess, onFailure), onFailure, MINUTE);
  }

  /** The answer holds the password that the bell now has. */
  addDoorBell(parameters: NewPassword, onSuccess: Found<AddedBell>, onFailure: Failed): void {
    ask("ADD_DOORBELL", parameters, ifDone(onSuccess, onFailure), onFailure);
  }

  /** Registers a bell with its house. The server's own refusal comes as an answer, too. */
  deviceSendToServer(parameters: object, onSuccess: Found<ServerReply>, onFailure: Failed): void {
    const answered = (reply: ServerReply) => {
      if (reply.code !== undefined && !any200(reply)) {
        onFailure();
        return;
      }
      markChanged(GatewayChange.devices);
      onSuccess(reply);
    };
    ask("ADD_DEVICE_TO_SERVER", parameters, answered, onFailure);
  }

  getDeviceInfo(
    parameters: BellAccess,
    onSuccess: Found<ServerReply<{ volume?: number }>>,
    onFailure: Failed,
  ): void {
    ask("GET_MULTIPLE_DEVICE_STATUS", parameters, onSuccess, onFailure);
  }

  setDoorBellVolume(
    parameters: BellAccess & { volume: number },
    onSuccess: Found<ServerReply>,
    onFailure: Failed,
  ): void {
    ask("SET_DOORBELL_VOLUME", parameters, onSuccess, onFailure);
  }

  /** 0: offline. */
  getDoorBellOnlineState(
    parameters: { deviceId: string },
    onSuccess: Found<{ onlineState?: number | string } | undefined>,
    onFailure: Failed,
  ): void {
    ask("GET_ONLINE_STATE", parameters, ifDone(onSuccess, onFailure), onFailure);
  }

  /** Neither body nor reply goes into a log: the body holds the bell's password. */
  async createVirtualDev(body: BellRegistration): Promise<ServerReply<{ deviceId: string }[]> | undefined> {
    return (await post(ServiceUrlTable.DEVICE_URL.createVirtualDev, body)).reply;
  }
}

/** What a callback changes in the stores shows as one change. */
async function ask(
  operation: keyof typeof DoorbellRequestCode,
  parameters: object,
  onAnswer: Found<ServerReply>,
  onFailure: Failed,
  limit?: number,
): Promise<void> {
  const request = {
    requestId: DoorbellRequestCode[operation],
    callBackKey: callBackKey(),
    parameters: { ...parameters },
  };
  const { error, result } = await fromHost(answer => DoorBellManager.request(request, answer), { limit });
  runInAction(() => {
    if (error) onFailure(error);
    else onAnswer((result ?? {}) as ServerReply);
  });
}

const ifDone =
  <T>(onSuccess: Found<T>, onFailure: Failed): Found<ServerReply<T>> =>
  reply => {
    if (any200(reply)) onSuccess(reply.data as T);
    else onFailure();
  };
