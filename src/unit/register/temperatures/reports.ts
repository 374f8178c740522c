import { DateFormat } from "../../../common/DateFormat";
import type { Answer } from "../../../common/Requests";
import type { HostParams } from "../../../host/HostLaunchProps";
import { askUnit } from "../../askUnit";

/** The host's parameters, with whom a report is about. */
export type MemberParams = HostParams & { name?: string; memberId?: string };

/** A temperature of somebody in a house, as it was reported. */
export interface TemperatureRecord {
  /** "36.5" */
  temperature: string | number;
  /** Epoch milliseconds, or a local time as text. */
  createTime?: string | number;
  /** A photo of the reading. */
  picUrl?: string;
}

export const reportTime = ({ createTime = "" }: TemperatureRecord): string => {
  const time = /^\d+$/.test(String(createTime))
    ? Number(createTime)
    : DateFormat.parserDateString(String(createTime))?.getTime();
  return time ? DateFormat.formatDate(time, "yyyy-MM-dd hh:mm:ss") : "";
};

type More = Parameters<typeof askUnit>[2];

/** A photo of the reading may go with it, in `more`. */
export const reportTemperature = (
  member: MemberParams,
  temperature: string,
  more?: More,
): Promise<Answer<unknown>> =>
  askUnit(
    "family-member/temperature/report",
    { ...member, temperature, EMS_CODE: "EMS_CODE" },
    { way: "1", ...more },
  );
