import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { NewestAnswer } from "../../../../common/NewestAnswer";
import { shared } from "../../../../common/shared";
import { whileInHouse } from "../../../../smartHome/FB";
import { switchedFromNow } from "../../../../smartHome/switched";
import { deviceKey } from "../../../base/devices/deviceKey";
import { followRepeaters } from "../../../base/devices/deviceState";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import type { FeebiDevice } from "../../../base/records";
import { gatewayDevices } from "../../../base/requests/houseLists";

/** How long devices take to follow a command, in milliseconds. */
const SWITCHING = 1000;

/**
 * All devices of the house: those of its gateway, and behind them the cameras, door bells and virtual remotes that the
 * host lists. Each list replaces its own part when it arrives, whichever comes first.
 */
export class FeebiHomeDeviceVm {
  devices: FeebiDevice[] = [];
  /** A load has found devices at the gateway. */
  isHaveMainDevice = false;
  /** How the list stands that tells what is in the house: the gateway's, or without a gateway the host's. */
  state: "loading" | "loaded" | "failed" = "loading";
  /** What the host lists didn't arrive, though there is some. */
  isIncomplete = false;
  /** How often the gateway's devices were loaded: something may have moved each time. */
  loads = 0;

  private ofGateway: FeebiDevice[] = [];
  private ofHost: FeebiDevice[] = [];
  private readonly answers = new NewestAnswer();
  private readonly commands = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["ofGateway", "ofHost", "answers", "commands"], ref: ["devices"] });
  }

  /** Loads the gateway's devices. */
  async getDevices(): Promise<void> {
    this.setState("loading");
    this.loads += 1;
    const isKnown = await this.askGateway();
    if (isKnown !== undefined) this.setState(isKnown ? "loaded" : "failed");
  }

  /** Answers whether the gateway has told its devices; nothing where something newer is known. */
  private async askGateway(): Promise<boolean | undefined> {
    const counts = this.answers.ask();
    const isSwitched = switchedFromNow();
    const answer = await whileInHouse(gatewayDevices());
    if (!counts(answer.ok)) return undefined;
    if (answer.ok) this.takeOfGateway(answer.data, isSwitched);
    return answer.ok;
  }

  setState(state: FeebiHomeDeviceVm["state"]): void {
    this.state = state;
    this.isIncomplete = false;
  }

  /** The host's list didn't arrive. Remotes are only where a repeater is. */
  missHost(hasCameras: boolean): void {
    this.isIncomplete =
      hasCameras || this.ofGateway.some(({ deviceId }) => FeebiUtils.isRrReperter(deviceId));
  }

  /** What the resident has switched since the list was asked for is newer. */
  private takeOfGateway(list: FeebiDevice[], isSwitched: (device: FeebiDevice) => boolean): void {
    const switched = this.ofGateway.filter(isSwitched).map(device => ({ device, state: device.deviceState }));
    this.ofGateway = renewed(this.ofGateway, list, ({ uId }) => String(uId));
    for (const { device, state } of switched) device.deviceState = state;
    if (list.length > 0) this.isHaveMainDevice = true;
    if (this.state === "loading") this.state = "loaded";
    this.join();
  }

  /** Devices have perhaps been switched, and only the gateway knows which. */
  async followCommand(): Promise<void> {
    const isLatest = this.commands.ask();
    await whileInHouse(new Promise<void>(done => setTimeout(done, SWITCHING)));
    if (isLatest()) await this.askGateway();
  }

  /** The house has no gateway any more. */
  forgetGateway(): void {
    // Nor does what it is still about to list count.
    this.answers.outdate();
    this.ofGateway = [];
    this.isHaveMainDevice = false;
    this.join();
  }

  /** What the host lists of the house. */
  takeOfHost(list: FeebiDevice[]): void {
    this.isIncomplete = false;
    this.ofHost = renewed(this.ofHost, list, ({ deviceNo, deviceType, id }) =>
      [deviceNo, deviceType, id].join(),
    );
    this.join();
  }

  /** A remote is there while its repeater is. */
  private join(): void {
    const addresses = new Set(this.ofGateway.map(deviceKey));
    const present = this.ofHost.filter(
      ({ deviceType, deviceNo }) => !FeebiUtils.isFbIrControl(deviceType) || addresses.has(String(deviceNo)),
    );
    const devices = [...this.ofGateway, ...present];
    followRepeaters(devices);
    this.devices = devices;
  }

  clearAll(): void {
    this.ofHost = [];
    this.forgetGateway();
    this.setState("loading");
  }
}

/** A list that has arrived anew. What was known stays the same record: rows and open screens hold it. */
function renewed(
  known: FeebiDevice[],
  arrived: FeebiDevice[],
  key: (device: FeebiDevice) => string,
): FeebiDevice[] {
  const before = new Map(known.map(device => [key(device), device]));
  const now = new Map(
    arrived.map(device => {
      const record = before.get(key(device));
      // What isn't told any more doesn't hold: nobody may read an old measurement as today's.
      for (const name in record) if (!(name in device)) delete record[name as keyof FeebiDevice];
      return [key(device), record ? Object.assign(record, device) : shared(device)];
    }),
  );
  return [...now.values()];
}
