import { PermissionsAndroid } from "react-native";
import BleManager, { BleScanMode, type Peripheral } from "react-native-ble-manager";
import { device, isAndroid } from "./device";

/** A device whose signal the phone receives. */
export interface NearbyDevice {
  /** What `connect` takes. */
  id: string;
  name?: string;
  /** Its MAC address. An iPhone knows it only of devices that send it along. */
  address: string;
}

/** Names a characteristic of a connected device. */
export interface Characteristic {
  device: string;
  service: string;
  /** The UUID, or its short form, in capitals. */
  characteristic: string;
}

export interface BluetoothEvents {
  /** "on": Bluetooth can be used. */
  state: string;
  found: NearbyDevice;
  scanStopped: undefined;
  /** The device's id. */
  connected: string;
  disconnected: string;
  /** What a characteristic notifies: a list of bytes. */
  value: number[];
}

/** The phone's Bluetooth. What can't be done rejects. */
export interface Bluetooth {
  /** Comes before everything else, as often as one likes. Android asks the resident where it has to. */
  start(): Promise<void>;
  /** Returns what ends the listening. */
  listen<Name extends keyof BluetoothEvents>(
    name: Name,
    listener: (payload: BluetoothEvents[Name]) => void,
  ): () => void;
  /** The event `state` tells it, too. */
  checkState(): Promise<string>;
  /** Android: asks the resident to switch Bluetooth on. */
  enable(): Promise<void>;
  /** Looks around for half a minute, unless it is stopped. */
  scan(): Promise<void>;
  stopScan(): Promise<void>;
  /** Answers what the device offers. */
  connect(id: string): Promise<Characteristic[]>;
  disconnect(id: string): Promise<void>;
  startNotification(characteristic: Characteristic): Promise<void>;
  stopNotification(characteristic: Characteristic): Promise<void>;
  writeWithoutResponse(characteristic: Characteristic, bytes: number[]): Promise<void>;
}

const SCAN_SECONDS = 30;
/** An iPhone itself would try to connect for ever. */
const CONNECT_LIMIT = 10_000;

/** From Android 12 on Bluetooth has permissions of its own; before, whoever scans could tell the place. */
async function askAndroid(): Promise<void> {
  const { ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } = PermissionsAndroid.PERMISSIONS;
  await PermissionsAndroid.requestMultiple(
    device().apiLevel < 31 ? [ACCESS_FINE_LOCATION] : [BLUETOOTH_SCAN, BLUETOOTH_CONNECT],
  );
}

/** Devices that send their MAC address along end their manufacturer's data with it. */
function addressOf({ id, advertising }: Peripheral): string {
  const bytes = advertising?.manufacturerRawData?.bytes.slice(-6) ?? [];
  if (isAndroid() || bytes.length < 6) return id;
  return bytes.map(byte => byte.toString(16).padStart(2, "0").toUpperCase()).join(":");
}

async function connect(id: string): Promise<Characteristic[]> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("The device doesn't answer")), CONNECT_LIMIT);
  });
  try {
    await Promise.race([BleManager.connect(id), late]);
    const { characteristics = [] } = await Promise.race([BleManager.retrieveServices(id), late]);
    return characteristics.map(({ service, characteristic }) => ({
      device: id,
      service,
      characteristic: characteristic.toUpperCase(),
    }));
  } catch (error) {
    BleManager.disconnect(id).catch(() => {});
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

type Subscribe = {
  [Name in keyof BluetoothEvents]: (listener: (payload: BluetoothEvents[Name]) => void) => { remove(): void };
};

const subscribe: Subscribe = {
  state: tell => BleManager.onDidUpdateState(({ state }) => tell(state)),
  found: tell =>
    BleManager.onDiscoverPeripheral(found => {
      const name = found.name ?? found.advertising?.localName;
      tell({ id: found.id, name, address: addressOf(found) });
    }),
  scanStopped: tell => BleManager.onStopScan(() => tell(undefined)),
  connected: tell => BleManager.onConnectPeripheral(({ peripheral }) => tell(peripheral)),
  disconnected: tell => BleManager.onDisconnectPeripheral(({ peripheral }) => tell(peripheral)),
  value: tell => BleManager.onDidUpdateValueForCharacteristic(({ value }) => tell(value)),
};

let started: Promise<void> | undefined;

const central: Bluetooth = {
  async start() {
    if (isAndroid()) await askAndroid();
    // An iPhone would get a second central from a second start.
    started ??= BleManager.start({ showAlert: false });
    try {
      await started;
    } catch (error) {
      started = undefined;
      throw error;
    }
  },
  listen(name, listener) {
    const subscription = subscribe[name](listener);
    return () => subscription.remove();
  },
  checkState: () => BleManager.checkState(),
  enable: () => BleManager.enableBluetooth(),
  scan: () => BleManager.scan({ seconds: SCAN_SECONDS, scanMode: BleScanMode.LowLatency }),
  stopScan: () => BleManager.stopScan(),
  connect,
  disconnect: id => BleManager.disconnect(id),
  startNotification: ({ device: id, service, characteristic }) =>
    BleManager.startNotification(id, service, characteristic),
  stopNotification: ({ device: id, service, characteristic }) =>
    BleManager.stopNotification(id, service, characteristic),
  writeWithoutResponse: ({ device: id, service, characteristic }, bytes) =>
    BleManager.writeWithoutResponse(id, service, characteristic, bytes),
};

/** The one central of the app. */
export const bluetooth = (): Bluetooth => central;
