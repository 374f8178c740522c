import { DateFormat } from "../../../../common/DateFormat";
import type { DeviceRecord } from "../deviceHistory";

/** What a sensor measured at a time. */
export interface HumitureRecord {
  /** Local: "2020/05/01 08:30:00". */
  updateTime: string;
  /** Degrees Celsius, or percent. */
  value: number;
}

export const humitureRecord = ({ time, value }: DeviceRecord): HumitureRecord => ({
  updateTime: DateFormat.formatDate(time, "yyyy/MM/dd hh:mm:ss"),
  value: value / 100,
});
