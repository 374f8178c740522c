import { observable, runInAction } from "mobx";
import { DateFormat } from "../../../common/DateFormat";
import { LocalStore, stored } from "../../../common/LocalStore";
import { makeStore } from "../../../common/makeStore";
import type { ScreenLife } from "../../../common/ScreenLife";
import { bluetooth, type Characteristic, type NearbyDevice } from "../../../phone/bluetooth";
import { isAndroid } from "../../../phone/device";
import { RECEIVED, type Reading, readFrame } from "./frames";

/** What the screen shows. */
export const LinkView = { instructions: 0, search: 1, measurement: 2 } as const;
export type LinkView = (typeof LinkView)[keyof typeof LinkView];

export const MeasureStatus = { idle: 0, measuring: 1, measured: 2 } as const;
export type MeasureStatus = (typeof MeasureStatus)[keyof typeof MeasureStatus];

/** What the screen tells the resident. */
interface LinkCallbacks {
  /** `isFirst`: the resident has just paired it. */
  connected(isFirst: boolean): void;
  pairingFailed(): void;
  /** The thermometer of an earlier day doesn't answer. */
  notReached(): void;
  bluetoothOff(): void;
}

/** The thermometer that was paired last, as the phone keeps it. */
interface ThermometerDevice {
  id: string;
  name: string;
  macAddress: string;
}

const STORED = "thermometerBLEData";
const CHECKS = 3;
const CHECK_PAUSE = 6000;
/** The thermometer's characteristics: readings come from the first, and are confirmed to the second. */
const READINGS = "FFF4";
const ANSWERS = "FFF3";

const isThermometer = (name: string): boolean => name.includes("Belter_TP") || name.includes("e-Thermometer");
/** What fails here is tried again, or wasn't needed. */
const ignored = () => {};

/** The marker of the last reading taken, on whichever screen: an Android phone may get that reading once more. */
let lastMarker: number | undefined;

/** Finds a Bluetooth thermometer, keeps in touch with it, and takes its readings. */
export class ThermometerLink {
  isStart: LinkView = LinkView.instructions;
  status: MeasureStatus = MeasureStatus.idle;
  /** "36.5"; empty before there is one. */
  temperature = "";
  /** When it was taken. */
  time = "";
  /** The known thermometer isn't connected, and is being looked for. */
  isLooking = false;
  /** The resident's thermometer, connected or not. */
  private known?: ThermometerDevice = undefined;
  /** The connected devices by id, each with what it offers. */
  private readonly connections = observable.map<string, Characteristic[]>({}, { deep: false });
  private readonly central = bluetooth();
  private adapter = "";
  /** The thermometer that was found and is awaited. */
  private awaited?: ThermometerDevice = undefined;
  private isWanted = false;
  private taken?: Reading = undefined;
  private stopChecks = ignored;

  constructor(
    private readonly life: ScreenLife,
    private readonly callbacks: LinkCallbacks,
  ) {
    makeStore(this, {
      plain: ["connections", "central", "awaited", "taken", "stopChecks", "life", "callbacks"],
      ref: ["known"],
    });
  }

  get deviceName(): string {
    return this.known?.name ?? "";
  }

  get isConnected(): boolean {
    return this.known !== undefined && this.connections.has(this.known.id);
  }

  /** Begins to listen, and looks for the thermometer of an earlier day. */
  open(): void {
    const { central, life } = this;
    life.whenClosed(central.listen("state", this.setAdapter));
    life.whenClosed(central.listen("found", this.handleDiscoverPeripheral));
    life.whenClosed(central.listen("disconnected", this.handleDisconnect));
    life.whenClosed(central.listen("value", this.handleUpdateValue));
    life.whenClosed(() => {
      central.stopScan().catch(ignored);
      this.disconnectAll();
    });
    central.start().then(central.checkState).catch(ignored);
    LocalStore.inquireData<ThermometerDevice>(STORED, life.whileOpen(this.recall));
  }

  private setAdapter(state: string): void {
    this.adapter = state;
  }

  private recall(value: ThermometerDevice | null | Error): void {
    const device = stored(value);
    if (!device?.id) return;
    this.known = device;
    this.isStart = LinkView.measurement;
    this.isLooking = true;
    this.stopChecks = this.life.after(1000, this.startIntervalTimer);
  }

  /** Looks for the known thermometer a few times, then tells that it doesn't answer. */
  startIntervalTimer(): void {
    let checks = 1;
    this.isLooking = true;
    this.isPeripheralConnected();
    this.stopChecks = this.life.every(CHECK_PAUSE, () => {
      if (checks < CHECKS) this.isPeripheralConnected();
      else {
        this.endChecks();
        this.callbacks.notReached();
      }
      checks += 1;
    });
  }

  private endChecks(): void {
    this.stopChecks();
    this.isLooking = false;
  }

  /** Looks for a thermometer whose connection was lost. */
  reconnect(): void {
    if (this.hasBluetooth()) this.startIntervalTimer();
  }

  /** The resident hears of it where it is off. */
  private hasBluetooth(): boolean {
    if (this.adapter === "on") return true;
    this.central.checkState().catch(ignored);
    this.callbacks.bluetoothOff();
    return false;
  }

  private isPeripheralConnected(): void {
    if (this.known && this.adapter === "on" && !this.isConnected) this.scan(false);
  }

  /** With `reset` the next thermometer found counts, also while another one is still being connected to. */
  scan(reset: boolean): void {
    const { central, life } = this;
    if (!this.hasBluetooth()) return;
    if (!this.known) {
      this.isStart = LinkView.search;
      // A connected thermometer can't be found, and the resident may want the same one again.
      this.disconnectAll();
    }
    if (reset) this.awaited = undefined;
    life
      .until(central.stopScan().catch(ignored))
      .then(() => central.scan())
      .catch(ignored);
  }

  private disconnectAll(): void {
    for (const id of this.connections.keys()) this.central.disconnect(id).catch(ignored);
  }

  private handleDiscoverPeripheral({ id, name, address }: NearbyDevice): void {
    if (!id || !name || !isThermometer(name) || this.awaited || this.isConnected) return;
    this.awaited = { id, name, macAddress: address };
    this.connect(this.awaited);
  }

  private async connect(device: ThermometerDevice): Promise<void> {
    const { central, life } = this;
    central.stopScan().catch(ignored);
    const offers = await central.connect(device.id).catch(ignored);
    if (life.closed) {
      if (offers) central.disconnect(device.id).catch(ignored);
      return;
    }
    runInAction(() => {
      const isAwaited = this.awaited === device;
      if (isAwaited) this.awaited = undefined;
      if (offers) this.keep(device, offers);
      // Whatever else fails is tried again, or nobody waits for it any more.
      else if (isAwaited && !this.known) this.endSearch(true);
    });
  }

  private keep(device: ThermometerDevice, offers: Characteristic[]): void {
    const isFirst = !this.known;
    this.endChecks();
    this.known = device;
    this.connections.set(device.id, offers);
    this.isStart = LinkView.measurement;
    this.saveBleData(device);
    this.callbacks.connected(isFirst);
  }

  private saveBleData(device: ThermometerDevice): void {
    LocalStore.saveData(STORED, device);
  }

  /** A thermometer that is found later still counts. */
  endSearch(inVain = false): void {
    // One has been found, and tells soon how it went.
    if (inVain && this.awaited) return;
    this.awaited = undefined;
    this.isStart = LinkView.instructions;
    if (inVain) this.callbacks.pairingFailed();
  }

  /** The resident wants to pair a thermometer anew. The phone remembers this one until then. */
  forget(): void {
    this.central.stopScan().catch(ignored);
    this.endChecks();
    this.awaited = undefined;
    this.known = undefined;
    this.isStart = LinkView.instructions;
  }

  private handleDisconnect(id: string): void {
    this.connections.delete(id);
    if (id === this.known?.id) this.reset();
  }

  /** The last reading stays until another one is wanted. */
  reset(): void {
    this.status = MeasureStatus.idle;
    this.isWanted = false;
  }

  async _startNotify(): Promise<void> {
    this.temperature = "";
    const readings = this.offered(READINGS);
    if (!readings) return;
    // A reading may come before the answer.
    this.isWanted = true;
    const hasStarted = await this.central.startNotification(readings).then(
      () => true,
      () => false,
    );
    runInAction(() => {
      if (hasStarted && this.isWanted) this.status = MeasureStatus.measuring;
    });
  }

  stopNotify(): void {
    this.reset();
    const readings = this.offered(READINGS);
    if (readings) this.central.stopNotification(readings).catch(ignored);
  }

  private offered(name: string): Characteristic | undefined {
    const offers = this.known && this.connections.get(this.known.id);
    return offers?.findLast(({ characteristic }) => characteristic.includes(name));
  }

  /** Each reading is confirmed, also one that isn't wanted, or the thermometer would go on sending it. */
  private handleUpdateValue(frame: number[]): void {
    const reading = readFrame(frame);
    if (!reading) return;
    if (this.isWanted && this.isNew(reading)) this.take(reading);
    this.write();
  }

  private isNew({ temperature, marker }: Reading): boolean {
    const { taken } = this;
    if (taken?.temperature === temperature && taken.marker === marker) return false;
    return !isAndroid() || !lastMarker || marker !== lastMarker;
  }

  private take(reading: Reading): void {
    this.taken = reading;
    lastMarker = reading.marker;
    this.stopNotify();
    this.temperature = reading.temperature;
    this.time = DateFormat.currentDate();
    this.status = MeasureStatus.measured;
  }

  private write(): void {
    const answers = this.offered(ANSWERS);
    if (answers) this.central.writeWithoutResponse(answers, RECEIVED).catch(ignored);
  }
}
