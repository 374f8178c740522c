import { type Answer, askHost } from "../common/Requests";

/** A request about passes or the people in a house, such as "ncov/pass-voucher/query". */
export const askUnit = <T>(
  path: string,
  parameters: object,
  more?: Parameters<typeof askHost>[2],
): Promise<Answer<T>> => askHost<T>(`tessel-ecommunity-api/outapi/${path}`, parameters, more);
