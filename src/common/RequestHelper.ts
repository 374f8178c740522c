import type { NativeSdkRequest } from "../host/NativeSdk";
import { type NativeRequest, NetworkManager } from "../host/NetworkManager";
import { VezavaManager } from "../host/VezavaManager";
import { log } from "./log";
import { fromHost, type ServerReply } from "./Requests";

/** Requests for callers outside a screen, who take the host's word for a success whatever the reply's code. */
export class RequestHelper {
  /** Tells the outcome alone: "events" for an answer, "error" for none. */
  static async _requestForNative(
    request: NativeRequest,
    onSuccess: (outcome: string) => void,
    onFailure: (outcome: string) => void,
  ): Promise<void> {
    const { error } = await fromHost(answer => NetworkManager.request(request, answer));
    if (error) onFailure("error");
    else onSuccess("events");
  }

  static async _requestForVezava(
    request: NativeSdkRequest,
    onSuccess: (reply: ServerReply) => void,
    onFailure: (error: ServerReply) => void,
  ): Promise<void> {
    const { error, result } = await fromHost(answer => VezavaManager.request(request, answer));
    log("VEZAVA", error ?? result);
    if (error) onFailure(error);
    else onSuccess(result as ServerReply);
  }
}
