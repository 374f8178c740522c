import type { ServiceOrder } from "./ServiceOrder";

/** A resident's praise of the property office, or of one of its people. The platform keeps it as an order. */
export interface PraiseRewardItem extends ServiceOrder {
  praisePersonName?: string;
}

/** What kind of praise it is. */
export const praiseType = ({ transMap }: PraiseRewardItem): string => transMap?.projectSecondType || "表扬";

/** A praise can carry a reward, which the resident has yet to pay. */
export const awaitsReward = ({ payStatus }: PraiseRewardItem): boolean =>
  Number.parseInt(String(payStatus), 10) === 1;
