/*
 * Carries out the app's requests to the alarm SDK on the simulated gateways. `perform` finds the
 * operation for a request code, runs it, and turns what it returns or throws into a pair of error
 * and result texts. The helpers look up gateways and terminals and check values, and they throw
 * when something doesn't fit. Which class they throw decides the side of the answer: an `SdkError`
 * fills the error, while an `SdkRefusal` fills the result with a status other than "OK".
 */
import { runInAction } from "mobx";
import { SHRequestCode as Code } from "../../../src/security/SHRequestCode";
import { pageOf } from "../../estate/replies/pages";
import type { AlarmGateway } from "./AlarmGateway";
import type { AlarmSdk } from "./AlarmSdk";
import { isLabel, newTerminal, SIREN, type Terminal } from "./terminals";

/** Ends a request with an error, by its `status`. */
export class SdkError extends Error {}

/** Ends it with a result that isn't "OK". */
class SdkRefusal extends Error {}

type Texts = Record<string, string>;
type Operation = (sdk: AlarmSdk, texts: Texts) => unknown;

function gatewayOf(sdk: AlarmSdk, { gatewayId }: Texts): AlarmGateway {
  // Looks through the gateways of all rooms, not just those of the current one.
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
  // Names have 1 to 10 characters. An empty or missing one is refused as well.
  if (!name || name.length > 10) throw new SdkRefusal("BAD_NAME");
  return name;
}

function hourOf(text: string): number {
  // Lets through "0", "07" and "23", but not "24", "7:00" or an empty text, so the number is
  // always a whole hour from 0 to 23.
  if (!/^([01]?\d|2[0-3])$/.test(text)) throw new SdkRefusal("BAD_TIME");
  return Number(text);
}

/**
 * Makes both the linking and the unlinking operation. `mainSn` has to be a siren of the gateway
 * and `subSn` the terminal that changes. The link is one flag on that terminal, not a pair, so
 * `sound` reaches every siren of the gateway.
 */
const link =
  (isaomrel: Terminal["isaomrel"]): Operation =>
  (sdk, { mainSn, subSn, ...texts }) => {
    const gateway = reachedGateway(sdk, texts);
    sirenOf(gateway, mainSn);
    terminalOf(gateway, subSn).isaomrel = isaomrel;
  };

/** What they return becomes the answer's `result`. */
const operations: Partial<Record<string, Operation>> = {
  [Code.INIT_SDK](sdk, { uid }) {
    // An unknown user ends in an error and leaves the user that was initialised before in place.
    const room = sdk.initialise(uid);
    if (!room) throw new SdkError("NO_USER");
    return room.gateways.map(({ record }) => record);
  },
  [Code.CHANGE_GATEWAY_NAME](sdk, texts) {
    // Goes through `gatewayOf`, so an offline gateway can be renamed, and deleted likewise.
    // Changes to its terminals, hours or arming need `reachedGateway`.
    gatewayOf(sdk, texts).name = checkName(texts.changeName);
  },
  [Code.DELTE_GATEWAY]: (sdk, texts) => sdk.remove(gatewayOf(sdk, texts)),
  [Code.GET_GATEWAY_LIST]({ current }, { page, size }) {
    // Before a user is initialised there is no current room, and the list is empty. Without a
    // `page` the whole list is returned.
    const all = current?.gateways.map(({ record }) => record) ?? [];
    return page ? pageOf(all, page, size) : all;
  },
  [Code.SET_ALARM_STATUS](sdk, texts) {
    // Requests say "1" to arm and "2" to disarm, whereas a gateway's `record` reports 1 and 0.
    if (texts.status !== "1" && texts.status !== "2") throw new SdkRefusal("BAD_STATUS");
    reachedGateway(sdk, texts).armed = texts.status === "1";
  },
  [Code.SET_ALARM_TIME](sdk, texts) {
    // Both hours are checked before either is stored, so a bad end leaves the old pair untouched.
    // A start after the end is fine: 22 to 6 passes midnight in `wakes`.
    const hours = { start: hourOf(texts.startTime), end: hourOf(texts.endTime) };
    reachedGateway(sdk, texts).hours = hours;
  },
  [Code.ADD_TERMINAL](sdk, { terminalSN: sn, type: code, mCode, scanResult, ...texts }) {
    const gateway = reachedGateway(sdk, texts);
    // Serial number, type and code have to agree with the scanned label. They serve only as a
    // check, since `newTerminal` needs just the serial number. That number may not be bound to a
    // gateway in any room yet.
    if (!isLabel(scanResult, { sn, code, mCode })) throw new SdkRefusal("UNKNOWN_TERMINAL");
    if (sdk.gateways.some(one => one.terminal(sn))) throw new SdkRefusal("BOUND_TERMINAL");
    gateway.terminals.push(newTerminal(sn));
  },
  [Code.DELETE_TERMINAL](sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    const terminal = terminalOf(gateway, texts.terminalSN);
    gateway.terminals = gateway.terminals.filter(other => other !== terminal);
  },
  [Code.GET_TERMINAL_BY_GATEWAY_ID]: (sdk, texts) => gatewayOf(sdk, texts).terminals,
  [Code.CHANGE_TERMINAL_NAME](sdk, texts) {
    terminalOf(reachedGateway(sdk, texts), texts.terminalSN).name = checkName(texts.changeName);
  },
  [Code.GET_LINKPAGE_TERMINALS]: (sdk, texts) =>
    gatewayOf(sdk, texts).terminals.filter(({ code }) => code !== SIREN),
  [Code.ADD_LINKPAGE_TERMINAL]: link("1"),
  [Code.DELETE_LINKPAGE_TERMINAL]: link("0"),
  [Code.PAIR_TERMINAL](sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    gateway.signal(sirenOf(gateway, texts.sn).sn, "pair");
  },
  [Code.CONTROL_TERMINAL](sdk, texts) {
    const gateway = reachedGateway(sdk, texts);
    // Only "001" switches the siren on. Any other `ocode` switches it off.
    gateway.signal(sirenOf(gateway, texts.sn).sn, texts.ocode === "001" ? "on" : "off");
  },
};

/** Carries a request out, and gives the answer's texts. */
export function perform(sdk: AlarmSdk, code: string, texts: Texts): [error: string | null, result?: string] {
  try {
    // The answer set in the panel comes before the operation is looked up, so a request that is
    // made to fail changes nothing. "late" isn't told apart from "prompt" here.
    if (sdk.answer === "failed") throw new SdkError("TIMEOUT");
    if (sdk.answer === "offline") throw new SdkError("OFFLINE");
    if (sdk.answer === "refused") throw new SdkRefusal("FAIL");
    const operation = operations[code];
    if (!operation) throw new SdkError("UNKNOWN_REQUEST");
    // An operation that returns nothing gives just `{"status":"OK"}`, because `JSON.stringify`
    // drops an undefined `result`. `runInAction` lets observers see the changes of one request
    // together.
    return [null, JSON.stringify({ status: "OK", result: runInAction(() => operation(sdk, texts)) })];
  } catch (error) {
    if (error instanceof SdkRefusal) return [null, JSON.stringify({ status: error.message })];
    if (error instanceof SdkError) return [JSON.stringify({ status: error.message })];
    // Other errors are mistakes in the simulator, and are passed on so that they don't look like
    // an answer of the SDK.
    throw error;
  }
}
