/** A kind of parking space, and its yuan a month. */
export interface ParkRate {
  /** 1 indoors. */
  type?: number | string;
  td?: string;
  rate?: number | string;
  /** What an application calls it. */
  index?: number | string;
}

export const rateLabel = ({ type, td = "", rate }: ParkRate): string =>
  `${td}${Number(type) === 1 ? "室内" : "室外"}(${rate}元/月)`;
