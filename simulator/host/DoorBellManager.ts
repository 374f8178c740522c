/*
 * Takes the screens' requests to the wired bells and answers them through a callback, error first.
 * `host.doorBells.answers` decides whether and when an answer comes. `replyTo` sends the adding of
 * a device to the server and looks up the rest in `operations`, which work on the host's shared
 * `DoorBells`.
 */
import { runInAction } from "mobx";
import type { DoorBellManagerModule } from "../../src/host/DoorBellManager";
import type { NativeSdkRequest } from "../../src/host/NativeSdk";
import { DoorbellRequestCode as Code } from "../../src/smartHome/doorBell/DoorbellRequestCode";
import type { DoorBells } from "./DoorBells";
import type { Host, HostModule } from "./Host";
import { sendAsHost } from "./network/hostRequests";
import { enciphered } from "./passwordCipher";
import { sdkReply } from "./sdkReply";

/** Where a house's devices are registered. */
const REGISTER = "/tessel-ecommunity-api/outapi/switchapi/app/wygl/feibit/device/add";

export const doorBellManager = (host: Host): DoorBellManagerModule & HostModule => ({
  request(request, answer) {
    const { answers } = host.doorBells;
    // The callback never runs, so the caller is left waiting.
    if (answers === "missing") return;
    if (answers === "failing") {
      answer(JSON.stringify({ code: "-1", desc: "门铃没有响应" }));
      return;
    }
    // The request is passed on before the timer starts; only the telling waits, and longer still
    // if the reply hasn't settled by then.
    const reply = replyTo(request, host);
    const tell = () =>
      reply.then(
        text => answer(null, text),
        () => answer(JSON.stringify({ code: "-1", desc: "网络连接失败" })),
      );
    setTimeout(tell, answers === "late" ? 8000 : 300);
  },
  jumpToDoorBellNative: ({ deviceNo }) => host.showDevicePage("可视门铃", deviceNo),
  hideTabbar: () => host.setTabbar(false),
});

function replyTo({ requestId, parameters }: NativeSdkRequest, host: Host): Promise<string> {
  // The server gets a bell's password as it gets all others.
  if (requestId === Code.ADD_DEVICE_TO_SERVER)
    return sendAsHost(host, REGISTER, { ...parameters, pwd: enciphered(String(parameters.pwd)) });
  // The action lets operations change the bells' observable state. An unknown request and an
  // operation without a result, such as setting the volume, both give an empty object.
  return sdkReply(() => runInAction(() => operations[requestId]?.(host.doorBells, parameters) ?? {}));
}

// biome-ignore lint/suspicious/noExplicitAny: each request has parameters of its own
const operations: Partial<Record<string, (bells: DoorBells, told: any) => unknown>> = {
  [Code.GET_LAN_LIST]: bells => bells.list,
  [Code.REFRESH_DOORBELL_LIST]: bells => bells.list,
  [Code.ADD_DOORBELL]: (bells, { deviceId, password }) => bells.add(deviceId, password),
  [Code.GET_MULTIPLE_DEVICE_STATUS]: (bells, told) => ({ volume: bells.volume(told) }),
  // `told` is both the key to the bell and the carrier of the volume, which `setVolume` cuts to a
  // whole number from 0 to 9: "12.7" becomes 9.
  [Code.SET_DOORBELL_VOLUME]: (bells, told) => bells.setVolume(told, Number(told.volume)),
  [Code.GET_ONLINE_STATE]: bells => ({ onlineState: bells.online ? 1 : 0 }),
};
