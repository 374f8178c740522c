import { masked } from "../../src/common/log";
import { understood } from "../estate/numberedIds";
import type { Host, HostModule } from "./Host";
import { orderedCall } from "./orderedCall";

/** Gives the callback of a call its values, as JSON text. */
type Deliver = (callback: number, values: string) => void;
export type BridgeCall = (
  module: string,
  operation: string,
  args: string,
  deliver: Deliver,
) => Promise<string> | undefined;

/**
 * The host's end of the bridge. Values cross it as JSON text, as on a phone, and answers never come inside the call.
 * Arguments arrive as texts; `{"$callback": 0}` stands for the first callback among them.
 */
export function bridgeTo(host: Host): BridgeCall {
  return (module, operation, text, deliver) => {
    const args: unknown[] = understood(text);
    const operate = host.modules[module][operation];
    if (args.length !== operate.length)
      throw new Error(`${module}.${operation} takes ${operate.length} arguments, not ${args.length}`);
    const told = args.filter(argument => callbackOf(argument) === undefined);
    // The wallet alone gets pay passwords in clear, to encrypt them. Nobody may read them in the list of calls.
    host.note({ module, operation, args: module === "UnionPayManager" ? JSON.parse(masked(told)) : told });
    const values = args.map(argument => {
      const callback = callbackOf(argument);
      if (callback === undefined) return argument;
      return (...told: unknown[]) =>
        setTimeout(() => deliver(callback, host.estate.told(JSON.stringify(told))));
    });
    const call = (given = values) => operate(...given);
    const order = host.estate.orders.forCall(`${module}.${operation}`, args);
    const result = order ? orderedCall(order, values, call) : call();
    return result instanceof Promise
      ? result.then(value => host.estate.told(JSON.stringify(value ?? null)))
      : undefined;
  };
}

const callbackOf = (argument: unknown): number | undefined =>
  (argument as { $callback?: number } | null | undefined)?.$callback;

/** The script's end: the native modules that screens find in `NativeModules`. */
export function nativeModules(
  operations: Record<string, string[]>,
  call: BridgeCall,
): Record<string, HostModule> {
  const moduleOf = (module: string, names: string[]): HostModule =>
    Object.fromEntries(names.map(operation => [operation, (...args) => send(call, module, operation, args)]));
  return Object.fromEntries(
    Object.entries(operations).map(([module, names]) => [module, moduleOf(module, names)]),
  );
}

function send(
  call: BridgeCall,
  module: string,
  operation: string,
  args: unknown[],
): Promise<unknown> | undefined {
  const callbacks: ((...values: unknown[]) => void)[] = [];
  const plain = args.map(argument =>
    typeof argument === "function" ? { $callback: callbacks.push(argument as () => void) - 1 } : argument,
  );
  const answer = call(module, operation, JSON.stringify(plain), (callback, values) =>
    callbacks[callback](...JSON.parse(values)),
  );
  return answer?.then(text => JSON.parse(text));
}

export const operationsOf = (host: Host): Record<string, string[]> =>
  Object.fromEntries(Object.entries(host.modules).map(([name, module]) => [name, Object.keys(module)]));
