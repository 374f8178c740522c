import type { ServerReply } from "../../common/Requests";
import { shared } from "../../common/shared";
import type { AIoTDeviceRecord } from "../home/base/records";
import { IrRemoteStore, type NewBlaster } from "./remote/IrRemoteStore";

/** Binds a Wi-Fi device to the current family group. Neither callback is called when no reply comes. */
export const bindGateway = (
  device: NewBlaster,
  success: (device: AIoTDeviceRecord) => void,
  /** The reply has a `msg` that can be shown. */
  failure: (reply: ServerReply) => void,
): Promise<void> =>
  new IrRemoteStore().bindGateway(
    device,
    bound => success(shared(bound)),
    reply => {
      if (reply.code !== undefined) failure(reply);
    },
  );
