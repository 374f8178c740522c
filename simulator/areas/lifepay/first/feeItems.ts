import type { Fee } from "../../property/propertyPayment/fees";

/** How the office has worked out a fee. Most are fixed. */
const details: Record<string, { calcText: string; formula: string; dosage?: string }> = {
  物业管理费: { calcText: "3.20元/㎡/月", formula: "单价×建筑面积89.5㎡" },
  公摊电费: { calcText: "0.65元/度", formula: "单价×用量", dosage: "19度" },
  水费: { calcText: "4.30元/吨", formula: "单价×用量", dosage: "9吨" },
};

export const monthName = ({ year, month }: Pick<Fee, "year" | "month">): string => `${year}年${month}月`;

/** The fields that an item has on every screen of this edition. */
export const itemOf = ({ dueName, year, month }: Pick<Fee, "dueName" | "year" | "month">) => ({
  name: dueName,
  timeStr: `${year}-${month}`,
  ...details[dueName],
});
