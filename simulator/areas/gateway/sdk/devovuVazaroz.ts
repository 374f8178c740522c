/*
 * Builds the host module through which the app reaches its gateways. A request is tied to a
 * gateway, then outcome runs perform and turns its result or an SdkError into the texts for the
 * callback. What the host remembers is read from the estate's gatewayHomes and changed in MobX
 * actions.
 */
import { runInAction } from "mobx";
import type { DevovuVazarozModule } from "../../../../src/host/DevovuVazaroz";
import type { NativeSdkRequest } from "../../../../src/host/NativeSdk";
import { ColourWheel } from "../../../host/ColourWheel";
import type { Host, HostModule } from "../../../host/Host";
import { deciphered, enciphered } from "../../../host/passwordCipher";
import { sdkReply } from "../../../host/sdkReply";
import type { Gateway } from "../home/Gateway";
import type { GatewayHomes } from "../home/GatewayHomes";
import { sdkOperations } from "./gatewayOperations";
import { type Operations, SdkError } from "./Operation";

/** The SDK of the ZigBee gateways, and what the host keeps for their home. */
export function devovuVazaroz(host: Host, operations: Operations): DevovuVazarozModule & HostModule {
  const wheel = new ColourWheel();
  // A function rather than a value, so that each use reads the state the estate holds at that
  // moment.
  const homes = () => host.estate.state.gatewayHomes;
  const set = (change: Partial<GatewayHomes>) => runInAction(() => Object.assign(homes(), change));
  /** The gateways that requests were made to, from before the phone turned away from them. */
  const addressed = new WeakMap<object, Gateway | undefined>();
  /** An order may hold a request back. On a phone it has gone out already, to the gateway that was connected. */
  const turnAway = () => {
    // Notes the connected gateway for the module's listed requests. The first note stays: a
    // request made while A was connected still goes to A after later switches to B and C.
    for (const { module, args } of host.calls) {
      const request = args[0];
      if (module !== "DevovuVazaroz" || !request || typeof request !== "object") continue;
      if (!addressed.has(request)) addressed.set(request, homes().connected);
    }
  };
  return {
    async request(request, answer) {
      // Asks has and not just get, because a noted undefined means that nothing was connected
      // then. Such a request must not fall through to the gateway connected now.
      const gateway = addressed.has(request) ? addressed.get(request) : homes().connected;
      // Has to come before outcome, which may change the connection and with it what would be
      // noted.
      if (request.requestId in sdkOperations) turnAway();
      const [error, result] = await outcome(host, operations, request, gateway);
      answer(error, result);
    },
    getInitInfo(_, answer) {
      const { baseInfo, housesWithGateways } = host.account;
      const { welcomed, lastHouse, offered } = homes();
      const mine = { houseList: housesWithGateways, chooseFeebiHouseId: lastHouse, smartPermission: offered };
      // Without a login the spread adds nothing, so the answer leaves out houses, last house and
      // permission.
      answer(null, JSON.stringify({ ...baseInfo, ...(baseInfo.loginState && mine), isFirstOpen: !welcomed }));
    },
    saveFirstOPenState: () => set({ welcomed: true }),
    saveLastChooseHouse: lastHouse => set({ lastHouse }),
    jumpToNativeModule: ({ jumpType }) =>
      jumpType === "2" ? host.identifyHouse() : host.showPage({ kind: "login" }),
    clearAll() {
      turnAway();
      homes().connect(undefined);
    },
    encryptStr: (text, answer) => answer(null, enciphered(text)),
    decryptStr(cipher, answer) {
      const text = deciphered(cipher);
      if (text === undefined) answer("解密失败");
      else answer(null, text);
    },
    // Copies the alarms with one gateway's entry replaced, so the settings of the others survive.
    // Only the number 1 turns an alarm on.
    resetFeebiPushServiceEnable: ({ gatewayName, enable }) =>
      set({ alarms: { ...homes().alarms, [gatewayName]: enable === 1 } }),
    stopPlayAlarm: () => host.notify(null),
    clearDelegate: _ => {},
    getClickLocationColor: (request, answer) => wheel.tell(request, answer),
    isSmartHomePage: answer => answer(host.opening?.keyPage === "feebismartHome" && !host.page),
  };
}

/** The texts of the SDK's answer. */
async function outcome(
  host: Host,
  operations: Operations,
  request: NativeSdkRequest,
  gateway: Gateway | undefined,
): Promise<[error: string | null, result?: string]> {
  try {
    // The await keeps a rejected promise inside this try; returning the bare promise would let its
    // SdkError escape.
    return [null, await sdkReply(() => perform(host, operations, request, gateway))];
  } catch (error) {
    if (error instanceof SdkError) return [JSON.stringify({ code: "-1", desc: error.message })];
    throw error;
  }
}

function perform(
  host: Host,
  operations: Operations,
  { requestId, parameters }: NativeSdkRequest,
  gateway: Gateway | undefined,
): unknown {
  host.estate.goOn();
  const homes = host.estate.state.gatewayHomes;
  const own = sdkOperations[requestId];
  // These run on the homes and come before the checks below, so a connection can be released even
  // when the phone has no network or no gateway.
  if (own) return runInAction(() => own(homes, parameters));
  // The checks go from the phone outwards and the first failure decides the text: an unreachable
  // phone with no gateway hears about the network.
  if (!host.handset.reachable) throw new SdkError("网络连接失败");
  if (!gateway) throw new SdkError("未连接主机");
  if (!gateway.online) throw new SdkError("主机不在线");
  const operation = operations[requestId];
  if (!operation) throw new SdkError("主机不支持该操作");
  // The action covers only what the operation does synchronously. Changes after a promise settles
  // need an action of their own.
  return runInAction(() => operation(gateway, parameters, host));
}
