/*
 * Gives the script engine the native side of the app's packages, answered from the simulated phone
 * and servers. What goes through `engine.add` has its answers copied into the script's world and
 * its callbacks guarded. Bluetooth and camera are bound directly, because they hand out objects
 * with methods, which a copy through JSON would lose.
 */
import { randomBytes } from "node:crypto";
import type { Simulator } from "../../simulator/Simulator";
import type { Device } from "../../src/phone/device";
import { constants, events, silent } from "./reactNativeModules";
import type { ScriptEngine } from "./ScriptEngine";

/** The native modules of the packages that the app uses. */
export function addPackages(engine: ScriptEngine, { phone, servers }: Simulator, device: Device): void {
  const { storage, secrets } = phone;
  const { apiLevel } = device;
  engine.add({
    ReactNativeBlobUtil: {
      ...events,
      ...constants({ CacheDir: "/cache" }),
      // Files are never read here: the answer counts.
      fetchBlob: async ({ path }, _task: string, method: string, url: string, headers, _body, tell) => {
        // Even a 404 reaches the script with null as its error and 404 as `status`, so the script
        // has to judge it. The body is dropped, and nothing is written at `path`.
        const { status } = await servers.fetch(new Request(url, { method, headers }));
        tell(null, "path", path, { status });
      },
      ...silent("fetchBlobForm"),
      unlink: (_path: string, tell) => tell(null),
    },
    RNAsyncStorage: {
      // An object such as { a: "1" } becomes [{ key: "a", value: "1" }].
      getValues: async (_store: string, keys: string[]) =>
        Object.entries(await storage.getMany(keys)).map(([key, value]) => ({ key, value })),
      setValues: async (_store: string, values: { key: string; value: string }[]) => {
        // Stored one after the other: if one fails, those before it stay.
        for (const { key, value } of values) await storage.setItem(key, value);
        return values;
      },
      removeValues: (_store: string, keys: string[]) => storage.removeMany(keys),
    },
    RNCGeolocation: {
      ...events,
      getCurrentPosition: async (_options, tell, fail) => {
        const coords = await phone.position();
        if (coords) tell({ coords, timestamp: Date.now() });
        else fail({ code: 2, message: "No position" });
      },
    },
    RNCNetInfo: {
      ...events,
      getCurrentState: async () => ({ type: "wifi", isConnected: true, isInternetReachable: true }),
    },
    // The host starts the script before it has a window.
    RNCSafeAreaContext: constants({ initialWindowMetrics: null }),
    RNDeviceInfo: {
      ...events,
      model: "Phone",
      systemVersion: String(apiLevel),
      getUniqueId: async () => "phone",
    },
    RNCWebViewModule: silent("shouldStartLoadWithLockIdentifier"),
    RNGestureHandlerModule: {
      ...silent("createGestureHandler", "attachGestureHandler", "dropGestureHandler", "configureRelations"),
      ...silent("setGestureHandlerConfig", "updateGestureHandlerConfig", "flushOperations"),
      installUIRuntimeBindings: () => false,
      getModuleId: () => 0,
    },
    RNGetRandomValues: { getRandomBase64: (count: number) => randomBytes(count).toString("base64") },
    RNKeychainManager: {
      getGenericPasswordForOptions: async ({ service }) => {
        const password = await secrets.getItem(service);
        // Without an entry the answer is false, not null. An empty password still counts as an
        // entry.
        return password !== null && { service, username: service, password };
      },
      // The user name isn't kept, which is why reading gives the service in its place.
      setGenericPasswordForOptions: ({ service }, _name: string, password: string) =>
        secrets.setItem(service, password),
      resetGenericPasswordForOptions: ({ service }) => secrets.removeMany([service]),
    },
    RNSModule: {},
  });
  // `define` hands over a value as it is, so the copy is what makes the result an object of the
  // script's own.
  engine.define("RN$LegacyInterop_UIManager_getConstants", () => engine.copy({ RCTVideo: {} }));
  engine.bind("BleManager", bluetooth);
  engine.bind("NitroModules", {
    // The proxy appears once the script calls `install`, and gives this one camera whatever object
    // is asked for.
    install: () => engine.define("NitroModulesProxy", { createHybridObject: () => camera }),
  });
}

type Tell = (error: null) => void;

/**
 * The listener is dropped, so no event arrives, but the caller still gets something to `remove`.
 */
const listening = () => ({ remove() {} });

/** Bluetooth that is on, with no device around. */
const bluetooth = {
  start: (_options: object, tell: Tell) => tell(null),
  checkState: (tell: (state: string) => void) => tell("on"),
  // Reports a started scan before returning; no found device or stop follows.
  scan: (_options: object, tell: Tell) => tell(null),
  stopScan: (tell: Tell) => tell(null),
  onDidUpdateState: listening,
  onDiscoverPeripheral: listening,
  onStopScan: listening,
  onConnectPeripheral: listening,
  onDisconnectPeripheral: listening,
  onDidUpdateValueForCharacteristic: listening,
};

/** The camera of a phone that has none: its picture stays black. */
const camera = {
  cameraPermissionStatus: "authorized",
  createDeviceFactory: async () => ({
    cameraDevices: [],
    // Agrees with the empty list above: no devices, hence no default one.
    getDefaultCamera: () => undefined,
    addOnCameraDevicesChangedListener: () => ({ remove() {} }),
  }),
};
