import { type Answer, askHost } from "../common/Requests";

/** Asks life payment's services through the host. */
export const askLifePay = <T>(
  requestUrl: string,
  parameters: object,
  road: { suffix?: string; way?: "0" | "1" } = {},
): Promise<Answer<T>> => askHost(requestUrl, parameters, { ...road, muteHost: true });
