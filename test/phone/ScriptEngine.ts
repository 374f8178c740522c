import { performance } from "node:perf_hooks";
import { type Context, createContext, runInContext, type Script } from "node:vm";
import { Timers } from "./Timers";

/** Something of the script's own. */
// biome-ignore lint/suspicious/noExplicitAny: its form is the script's affair
export type Value = any;

type Operation = (...args: Value[]) => unknown;

/** A native module: its operations by name, and sometimes texts. What operations answer reaches the script as a copy. */
export type NativeModule = Record<string, Operation | string>;

/**
 * Runs inside the engine, before the script. The phone's engine knows text encoding, and lacks some of what this one
 * offers.
 */
const preparation = `utf8 => {
  for (const name of ["Atomics", "SharedArrayBuffer", "WebAssembly"]) delete globalThis[name];
  for (const name of ["DisplayNames", "ListFormat", "Locale", "PluralRules", "RelativeTimeFormat", "Segmenter"])
    delete Intl[name];
  globalThis.TextEncoder = class {
    encode(text = "") {
      return Uint8Array.from(utf8(text));
    }
  };
  return { JSON, Promise, Error };
}`;

/** From this one on, a line in the console is a fault. */
const WARNING = 2;

/** A JavaScript engine with what React Native puts into a phone's before it runs the script. */
export class ScriptEngine {
  /** Exceptions that nobody caught, and the console's errors and warnings. */
  readonly faults: string[] = [];
  /** Native modules and operations that the script looked for in vain. It can do without many of them. */
  readonly missing = new Set<string>();

  private readonly modules = new Map<string, object>();
  private readonly callable = new Map<string, () => Value>();
  private readonly timers = new Timers(work => this.guard(work));
  private readonly context: Context = createContext({
    ...this.timers.globals,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: () => Value) => this.callable.set(name, module),
    RN$handleException: (error: Value, _fatal: boolean, unlogged: boolean) => {
      if (unlogged) this.fail(error);
      return true;
    },
    HermesInternal: { hasPromise: () => true },
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= WARNING) this.faults.push(text);
    },
    nativePerformanceNow: () => performance.now(),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => this.find(String(name)) }),
    __turboModuleProxy: (name: string) => this.find(name),
  });
  /** The engine's own classes: the script doesn't take those around it for the same. */
  private readonly own = runInContext(preparation, this.context)((text: string) => Buffer.from(text));

  constructor() {
    this.bind("NativeMicrotasksCxx", {
      queueMicrotask: (work: () => void) => queueMicrotask(() => this.guard(work)),
    });
    this.bind("NativeIdleCallbacksCxx", {
      requestIdleCallback: (work: (deadline: object) => void) =>
        this.timers.after(0, () => work({ didTimeout: false, timeRemaining: () => 10 })),
      cancelIdleCallback: (id: number) => this.timers.stop(id),
    });
  }

  /** Puts a value into the script's world as it is. */
  define(name: string, value: object): void {
    this.context[name] = value;
  }

  /** Adds a native module whose operations take and give things of the script itself. */
  bind(name: string, operations: object): void {
    this.modules.set(name, this.noting(name, operations));
  }

  add(modules: Record<string, NativeModule>): void {
    for (const [name, operations] of Object.entries(modules)) {
      const crossing = Object.entries(operations).map(([operation, run]) => [operation, this.crossing(run)]);
      this.bind(name, Object.fromEntries(crossing));
    }
  }

  run(script: Script): void {
    this.guard(() => script.runInContext(this.context));
  }

  /** Calls into the script, as the native side does. */
  call(module: string, operation: string, ...args: unknown[]): void {
    this.guard(() => {
      const found = this.callable.get(module);
      if (!found) throw new Error(`The script offers no ${module}`);
      found()[operation](...args.map(value => this.copy(value)));
    });
  }

  emit(event: string, payload: unknown): void {
    this.call("RCTDeviceEventEmitter", "emit", event, payload);
  }

  /** Runs a piece of the script; what it throws is a fault and ends nothing else. */
  guard(work: () => void): void {
    if (this.timers.ended) return;
    try {
      work();
    } catch (error) {
      this.fail(error);
    }
  }

  fail(error: Value): void {
    this.faults.push(String(error?.stack ?? error));
  }

  copy(value: unknown): Value {
    return value === undefined ? undefined : this.own.JSON.parse(JSON.stringify(value));
  }

  /** Nothing of the script runs any more. */
  end(): void {
    this.timers.end();
  }

  private find(name: string): object | null {
    const module = this.modules.get(name);
    if (!module) this.missing.add(name);
    return module ?? null;
  }

  private noting(name: string, operations: object): object {
    return new Proxy(operations, {
      get: (_, operation) => {
        if (!(operation in operations)) this.missing.add(`${name}.${String(operation)}`);
        return Reflect.get(operations, operation);
      },
    });
  }

  private crossing(run: Operation | string): Operation | string {
    if (typeof run === "string") return run;
    const taken = (value: Value) =>
      typeof value === "function"
        ? (...answer: unknown[]) => this.guard(() => value(...answer.map(part => this.copy(part))))
        : value;
    return (...args) => {
      const answer = run(...args.map(taken));
      if (!(answer instanceof Promise)) return this.copy(answer);
      return new this.own.Promise((resolve: (value: Value) => void, reject: (error: Value) => void) =>
        answer.then(
          value => this.guard(() => resolve(this.copy(value))),
          error => this.guard(() => reject(new this.own.Error(error.message))),
        ),
      );
    };
  }
}
