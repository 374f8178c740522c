import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { climateOf } from "../../../base/devices/climate";
import type { FeebiDevice } from "../../../base/records";
import { decrypted, type GatewayAccount } from "../../../base/requests/vendorCloud";
import { FeebiHumitureModel, type HumitureQuery } from "./FeebiHumitureModel";
import type { HumitureRecord } from "./HumitureRecord";

type Series = "temperatureRecords" | "humidityRecords";

/** The ranges by their place in the choice. */
export const RANGES = ["今天", "最近一个月"];

/** What a sensor measures, and what it has measured today or in the last month. */
export class FeebiHumitureVm {
  temperatureRecords: HumitureRecord[] = [];
  humidityRecords: HumitureRecord[] = [];
  chooseTimeTypePosition = 0;
  isLoading = true;
  /** A part of the history didn't arrive. */
  hasFailed = false;
  private readonly model: FeebiHumitureModel;
  private readonly loads = new LatestQuestion();

  constructor(
    private readonly device: FeebiDevice,
    private readonly gateway: GatewayAccount,
    /** Tells the resident of a part that didn't arrive. */
    private readonly failed: () => void,
  ) {
    this.model = new FeebiHumitureModel(device);
    makeStore(this, {
      plain: ["model", "loads", "device", "gateway", "failed"],
      ref: ["temperatureRecords", "humidityRecords"],
    });
  }

  get currTemperatureValue(): number {
    return climateOf(this.device.Sensordata).temperature;
  }
  get currHumidityValue(): number {
    return climateOf(this.device.Sensordata).humidity;
  }

  choose(range: number): Promise<void> {
    this.chooseTimeTypePosition = range;
    return this.getHistoryRecordsFromServer();
  }

  /** Each series shows as soon as it has come, unless another load has begun by then. */
  async getHistoryRecordsFromServer(): Promise<void> {
    const isLatest = this.loads.ask();
    const isDay = this.chooseTimeTypePosition === 0;
    this.resetData();
    this.isLoading = true;
    const { gatewayName: name, gatewayPwd } = this.gateway;
    const pwd = await decrypted(gatewayPwd);
    const keep = (series: Series) => (records?: HumitureRecord[]) => {
      if (!isLatest()) return;
      if (records) runInAction(() => (this[series] = records));
      else this.fail();
    };
    if (pwd) {
      const query: HumitureQuery = { name, pwd, isDay };
      await Promise.all([
        this.model.getTemperatureRecordsFromServer(query).then(keep("temperatureRecords")),
        this.model.getHumidityRecordsFromServer(query).then(keep("humidityRecords")),
      ]);
    } else if (isLatest()) this.fail();
    if (isLatest()) runInAction(() => (this.isLoading = false));
  }

  resetData(): void {
    this.temperatureRecords = [];
    this.humidityRecords = [];
    this.hasFailed = false;
  }

  private fail(): void {
    this.hasFailed = true;
    this.failed();
  }
}
