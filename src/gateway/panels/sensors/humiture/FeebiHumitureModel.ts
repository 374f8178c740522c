import type { FeebiDevice } from "../../../base/records";
import { deviceHistory, MONTH } from "../deviceHistory";
import { type HumitureRecord, humitureRecord } from "./HumitureRecord";

/** A gateway's account, and whether today's records are wanted or those of the last month. */
export interface HumitureQuery {
  name: string;
  pwd: string;
  isDay: boolean;
}

type Records = Promise<HumitureRecord[] | undefined>;

/** The history of a sensor, as the cloud of the gateway's maker keeps it; nothing where that doesn't answer. */
export class FeebiHumitureModel {
  constructor(private readonly device: FeebiDevice) {}

  getTemperatureRecordsFromServer = (query: HumitureQuery): Records => this.records(query, 1);
  getHumidityRecordsFromServer = (query: HumitureQuery): Records => this.records(query, 2);

  private async records({ name, pwd, isDay }: HumitureQuery, type: number): Records {
    const account = { userNo: name, userPass: pwd };
    const records = await deviceHistory(account, this.device, type, isDay ? 1 : MONTH);
    return records
      ?.filter(({ time, value }) => Number.isFinite(value) && (!isDay || isTodayData(time)))
      .map(humitureRecord);
  }
}

/** The last 24 hours begin yesterday. */
const isTodayData = (time: number): boolean => time >= new Date().setHours(0, 0, 0, 0);
