/*
 * Keeps the chosen range and a pair of loaders, temperatures first and humidities second, and
 * offers the page their data and their combined state. Each request decrypts the gateway's
 * password and then asks the model. A choice replaces the pair as a whole, so a late answer lands
 * in loaders that the getters no longer read.
 */
import { Loaded } from "../../../../common/Loaded";
import { makeStore } from "../../../../common/makeStore";
import { NO_REPLY } from "../../../../common/Requests";
import { climateOf } from "../../../base/devices/climate";
import type { FeebiDevice } from "../../../base/records";
import { decrypted, type GatewayAccount } from "../../../base/requests/vendorCloud";
import { FeebiHumitureModel } from "./FeebiHumitureModel";
import type { HumitureRecord } from "./HumitureRecord";

/** The ranges by their place in the choice. */
export const RANGES = ["今天", "最近一个月"];

/** What a sensor measures, and what it has measured today or in the last month. */
export class FeebiHumitureVm {
  chooseTimeTypePosition = 0;
  private readonly model: FeebiHumitureModel;
  /** Its temperatures and its humidities. */
  private series: Loaded<HumitureRecord[]>[];

  constructor(
    private readonly device: FeebiDevice,
    private readonly gateway: GatewayAccount,
    /** Tells the resident of a series that didn't arrive. */
    private readonly failed: () => void,
  ) {
    // The model has to exist before `seriesOf` runs, which takes its two request functions.
    this.model = new FeebiHumitureModel(device);
    this.series = this.seriesOf(0);
    makeStore(this, { plain: ["model", "device", "gateway", "failed"], ref: ["series"] });
  }

  get currTemperatureValue(): number {
    return climateOf(this.device.Sensordata).temperature;
  }
  get currHumidityValue(): number {
    return climateOf(this.device.Sensordata).humidity;
  }
  get temperatureRecords(): HumitureRecord[] {
    return this.series[0].data ?? [];
  }
  get humidityRecords(): HumitureRecord[] {
    return this.series[1].data ?? [];
  }
  /** A part of the history didn't arrive. */
  get hasFailed(): boolean {
    return this.series.some(({ hasFailed }) => hasFailed);
  }
  get isLoading(): boolean {
    // A series that already has data doesn't count as loading, even if it is being asked for
    // again.
    return this.series.some(({ data, hasFailed }) => !data && !hasFailed);
  }

  choose(range: number): void {
    this.chooseTimeTypePosition = range;
    // The new pair has to be in place before the loading starts, which goes over `this.series`.
    // Choosing the same range again also starts afresh.
    this.series = this.seriesOf(range);
    this.getHistoryRecordsFromServer();
  }

  getHistoryRecordsFromServer(): void {
    for (const one of this.series) one.load();
  }

  lookAgain(): void {
    for (const one of this.series) one.lookAgain();
  }

  private seriesOf(range: number): Loaded<HumitureRecord[]>[] {
    const { gatewayName: name, gatewayPwd } = this.gateway;
    // Taken off the model without their object; that works because they are arrow functions.
    const { getTemperatureRecordsFromServer, getHumidityRecordsFromServer } = this.model;
    const series = [getTemperatureRecordsFromServer, getHumidityRecordsFromServer].map(
      ask =>
        new Loaded(
          async () => {
            const pwd = await decrypted(gatewayPwd);
            const data = pwd ? await ask({ name, pwd, isDay: range === 0 }) : undefined;
            // An empty list is still a success; a missing password or no reply is a failure.
            return data ? { ok: true, data, reply: {} } : { ok: false, desc: NO_REPLY };
          },
          // Of another choice the resident hears nothing any more.
          () => series === this.series && this.failed(),
        ),
    );
    return series;
  }
}
