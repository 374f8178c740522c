import { type Answer, askHost } from "../common/Requests";

/** The service of the first edition for bills, their orders and whatever makes them cheaper. */
export const PAYMENT = "tessel-ecommunity-api/outapi/switchapi/app/wygl/payment";

/** Asks life payment's services through the host. */
export const askLifePay = <T>(
  requestUrl: string,
  parameters: object,
  options: { suffix?: string; way?: "0" | "1" } = {},
): Promise<Answer<T>> => askHost(requestUrl, parameters, { ...options, muteHost: true });
