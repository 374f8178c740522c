import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { shared } from "../../../../common/shared";
import { whileInHouse } from "../../../../smartHome/FB";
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

  private ofGateway: FeebiDevice[] = [];
  private ofHost: FeebiDevice[] = [];
  private readonly questions = new LatestQuestion();
  private readonly commands = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["ofGateway", "ofHost", "questions", "commands"], ref: ["devices"] });
  }

  /** Loads the gateway's devices; answers whether this is still the latest load of the house. */
  async getDevices(): Promise<boolean> {
    const isLatest = this.questions.ask();
    this.setState("loading");
    const answer = await whileInHouse(gatewayDevices());
    if (!isLatest()) return false;
    if (answer.ok) this.takeOfGateway(answer.data);
    else this.fail();
    return true;
  }

  setState(state: FeebiHomeDeviceVm["state"]): void {
    this.state = state;
    this.isIncomplete = false;
  }

  /** The house didn't answer. The devices that it has told of stay. */
  fail(): void {
    this.setState(this.isHaveMainDevice ? "loaded" : "failed");
  }

  /** The host's list didn't arrive. Remotes are only where a repeater is. */
  missHost(hasCameras: boolean): void {
    this.isIncomplete =
      hasCameras || this.ofGateway.some(({ deviceId }) => FeebiUtils.isRrReperter(deviceId));
  }

  private takeOfGateway(list: FeebiDevice[]): void {
    this.ofGateway = renewed(this.ofGateway, list, ({ uId }) => String(uId));
    if (list.length > 0) this.isHaveMainDevice = true;
    this.state = "loaded";
    this.join();
  }

  /**
   * Devices have perhaps been switched, and only the gateway knows which. Their states change, and of the rows only those
   * go whose device somebody else has deleted.
   */
  async followCommand(): Promise<void> {
    const isLatest = this.commands.ask();
    await whileInHouse(new Promise<void>(done => setTimeout(done, SWITCHING)));
    if (!isLatest()) return;
    const before = this.ofGateway.map(device => ({ device, state: device.deviceState }));
    const answer = await whileInHouse(gatewayDevices());
    if (!answer.ok) return;
    const told = new Map(answer.data.map(({ uId, deviceState }) => [String(uId), deviceState]));
    runInAction(() => {
      for (const { device, state } of before) {
        // What the resident has switched meanwhile is newer than this answer.
        if (device.deviceState === state) device.deviceState = told.get(String(device.uId)) ?? state;
      }
      const left = this.ofGateway.filter(({ uId }) => told.has(String(uId)));
      if (left.length === this.ofGateway.length) return;
      this.ofGateway = left;
      this.join();
    });
  }

  /** The house has no gateway any more. */
  forgetGateway(): void {
    // Nor does what it is still about to list count.
    this.questions.forget();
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
      return [key(device), record ? Object.assign(record, device) : shared(device)];
    }),
  );
  return [...now.values()];
}
