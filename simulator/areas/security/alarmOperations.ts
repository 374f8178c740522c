import { runInAction } from "mobx";
import type { AlarmGateway } from "./AlarmGateway";
import type { AlarmSdk } from "./AlarmSdk";
import { isLabel, newTerminal, SIREN, type Terminal } from "./terminals";

/** Ends a request with an error, by its `status`. */
export class SdkError extends Error {}

/** Ends it with a result that isn't "OK". */
export class SdkRefusal extends Error {}

type Texts = Record<string, string>;
type Operation = (sdk: AlarmSdk, texts: Texts) => unknown;

function gatewayOf(sdk: AlarmSdk, { gatewayId }: Texts): AlarmGateway {
  const gateway = sdk.gateways.find(({ sid }) => sid === gatewayId);
  if (!gateway) throw new SdkError("NO_GATEWAY");
  return gateway;
}

/** For what the gateway itself has to do. */
function reachedGateway(sdk: AlarmSdk, texts: Texts): AlarmGateway {
  const gateway = gatewayOf(sdk, texts);
  if (!gateway.online) throw new SdkError("OFFLINE");
  return gateway;
}

function terminalOf(gateway: AlarmGateway, sn: string): Terminal {
  const terminal = gateway.terminal(sn);
  if (!terminal) throw new SdkRefusal("NO_TERMINAL");
  return terminal;
}

function sirenOf(gateway: AlarmGateway, sn: string): Terminal {
  const siren = terminalOf(gateway, sn);
  if (siren.code !== SIREN) throw new SdkRefusal("NO_SIREN");
  return siren;
}

function checkName(name: string): string {
  if (!name || name.length > 10) throw new SdkRefusal("BAD_NAME");
  return name;
}

function hourOf(text: string): number {
  if (!/^([01]?\d|2[0-3])$/.test(text)) throw new SdkRefusal("BAD_TIME");
  return Number(text);
}

const link =
  (isaomrel: Terminal["isaomrel"]): Operation =>
  (sdk, { mainSn, subSn, ...texts }) => {
    const gateway = reachedGateway(sdk, texts);
    sirenOf(gateway, mainSn);
    terminalOf(gateway, subSn).isaomrel = isaomrel;
  };

/** By their codes in the SDK's table. What they return becomes the answer's `result`. */
const operations: Record<string, Operation> = {
  // The room's user becomes the current one.
  1(sdk, { uid }) {
    const room = sdk.initialise(uid);
    if (!room) throw new SdkError("NO_USER");
    return room.gateways.map(({ record }) => record);
  },
  // Renaming and deleting a gateway.
  3(sdk, texts) {
    gatewayOf(sdk, texts).name = checkName(texts.changeName);
  },
  4: (sdk, texts) => sdk.remove(gatewayOf(sdk, texts)),
  // The current user's gateways, whole or a page of them.
  5({ current }, { page, size }) {
    const all = current?.gateways.map(({ record }) => record) ?? [];
    return page ? all.slice((Number(page) - 1) * Number(size), Number(page) * Number(size)) : all;
  },
  // Arming, and the hours for it.
  6(sdk, texts) {
    if (texts.status !== "1" && texts.status !== "2") throw new SdkRefusal("BAD_STATUS");
    reachedGateway(sdk, texts).armed = texts.status === "1";
  },
  7(sdk, texts) {
    const hours = { start: hourOf(texts.startTime), end: hourOf(texts.endTime) };
    reachedGateway(sdk, texts).hours = hours;
  },
  // Terminals: added by their labels, deleted, listed, renamed.
  8(sdk, { terminalSN: sn, type: code, mCode, scanResult, ...texts }) {
    const gateway = reachedGateway(sdk, texts);
    if (!isLabel(scanResult, { sn, code, mCode })) throw new SdkRefusal("UNKNOWN_TERMINAL");
    if (sdk.gateways.some(one => one.terminal(sn))) throw new SdkRefusal("BOUND_TERMINAL");
    gateway.terminals.push(newTerminal(sn));
  },
  12(sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    const terminal = terminalOf(gateway, texts.terminalSN);
    gateway.terminals = gateway.terminals.filter(other => other !== terminal);
  },
  13: (sdk, texts) => gatewayOf(sdk, texts).terminals,
  14(sdk, texts) {
    terminalOf(reachedGateway(sdk, texts), texts.terminalSN).name = checkName(texts.changeName);
  },
  // The terminals for which the siren may sound.
  16: (sdk, texts) => gatewayOf(sdk, texts).terminals.filter(({ code }) => code !== SIREN),
  17: link("1"),
  18: link("0"),
  // Pairing a siren, switching it on and off.
  19(sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    gateway.signal(sirenOf(gateway, texts.sn).sn, "pair");
  },
  20(sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    gateway.signal(sirenOf(gateway, texts.sn).sn, texts.ocode === "001" ? "on" : "off");
  },
};

/** Carries a request out, and gives the answer's texts. */
export function perform(sdk: AlarmSdk, code: string, texts: Texts): [error: string | null, result?: string] {
  try {
    if (sdk.answer === "failed") throw new SdkError("TIMEOUT");
    if (sdk.answer === "offline") throw new SdkError("OFFLINE");
    if (sdk.answer === "refused") throw new SdkRefusal("FAIL");
    const operation = operations[code];
    if (!operation) throw new SdkError("UNKNOWN_REQUEST");
    return [null, JSON.stringify({ status: "OK", result: runInAction(() => operation(sdk, texts)) })];
  } catch (error) {
    if (error instanceof SdkRefusal) return [null, JSON.stringify({ status: error.message })];
    if (error instanceof SdkError) return [JSON.stringify({ status: error.message })];
    throw error;
  }
}
